import { persistor, store } from '../store';
import { LOGOUT } from '../store/session';
import { replace } from '../utils/navigation';

let running: Promise<void> | undefined;

async function endSession() {
  replace('Auth');
  store.dispatch({ type: LOGOUT });
  await persistor.purge();
}

/** Every way out of the app's signed-in part. A second call while one is running joins it. */
export const logout = (_options: { tokenIsDead?: boolean } = {}) =>
  (running ??= endSession().finally(() => {
    running = undefined;
  }));
