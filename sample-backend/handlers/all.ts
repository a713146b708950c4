import type { Handlers } from '../call';
import { authHandlers } from './auth';
import { homeHandlers } from './home';
import { lifeHandlers } from './life';
import { listHandlers } from './lists';
import { profileHandlers } from './profile';
import { transactionHandlers } from './transactions';

/** One table a room of the app; two rooms may answer for the same host. */
const rooms: Handlers[] = [
  authHandlers,
  profileHandlers,
  homeHandlers,
  listHandlers,
  transactionHandlers,
  lifeHandlers,
];

const merged: Record<string, object> = {};
for (const room of rooms)
  for (const [host, table] of Object.entries(room)) merged[host] = { ...merged[host], ...table };

export const handlers = merged as Handlers;
