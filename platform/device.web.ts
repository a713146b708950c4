import { version } from '../package.json';
import { storage } from './storage';

export const model = 'Browser';
export const manufacturer = navigator.vendor;
export const osVersion = navigator.platform;
export const buildNumber = version;
export const appVersion = version;

const KEY = 'device-id';

export async function uniqueId() {
  const known = await storage.get(KEY);
  if (typeof known === 'string') return known;
  const id = crypto.randomUUID();
  await storage.set(KEY, id);
  return id;
}
