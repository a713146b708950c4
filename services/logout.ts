import { LateAnswer } from '../api/failure';
import { removeTraces } from '../platform/files';
import { abortReads } from '../platform/http';
import { log } from '../platform/log';
import { setBadge, withdrawNotifications } from '../platform/push';
import { storage } from '../platform/storage';
import { persistor, store } from '../store';
import { LOGOUT } from '../store/session';
import { replace } from '../utils/navigation';
import { pause } from '../utils/pause';
import { updateDeviceInfoOnBackend } from './device';

/** The partner doesn't wait longer for the backend to forget his device. */
const PATIENCE = 5000;

let running: Promise<void> | undefined;

async function endSession(tokenIsDead: boolean) {
  abortReads(new LateAnswer()); // else the withdrawal and the next sign-in wait behind them
  if (!tokenIsDead) await Promise.race([updateDeviceInfoOnBackend(false), pause(PATIENCE)]);
  replace('Auth');
  store.dispatch({ type: LOGOUT });
  const traces = Promise.allSettled([withdrawNotifications(), setBadge(0), removeTraces()]);
  await persistor.purge();
  await storage.remove('skipWhatsAppVerification').catch(() => {});
  for (const trace of await traces)
    if (trace.status === 'rejected') log.warn('The partner left something behind', trace.reason);
}

/**
 * Every way out of the app's signed-in part. A second call while one is running joins it. With a dead token the
 * backend can't be asked to withdraw the device.
 */
export const logout = ({ tokenIsDead = false } = {}) =>
  (running ??= endSession(tokenIsDead).finally(() => {
    running = undefined;
  }));
