import { staticUrl } from '../../../config/staticUrl';
import { appVersion } from '../../../platform/device';
import { send } from '../../../platform/http';
import { log } from '../../../platform/log';
import type { Thunk } from '../../../store';
import { pause } from '../../../utils/pause';

/** The app's start waits for the answer, so a slow site gets no more than this. */
const PATIENCE = 5000;

async function readNewestVersion(): Promise<unknown> {
  // A new address each time keeps every cache on the way out of it.
  const answer = await send({ method: 'GET', url: `${staticUrl.APP_UPDATE}?_=${Date.now()}` });
  return JSON.parse(answer.data).curent_version;
}

const VERSION = /^\d+(\.\d+)*$/;

/** Compares versions number by number: 1.10 is newer than 1.9. What can't be read is not newer. */
function isNewer(version: unknown, than: string) {
  if (!VERSION.test(String(version)) || !VERSION.test(than)) return false;
  const [newest, present] = [String(version), than].map((text) => text.split('.').map(Number));
  for (let at = 0; at < newest.length; at++) {
    const difference = newest[at] - (present[at] ?? 0);
    if (difference) return difference > 0;
  }
  return false;
}

/** Finds out whether a newer version of the app is announced; a failure counts as "no". */
export const appUpdate = (): Thunk<Promise<boolean>> => async (dispatch) => {
  dispatch({ type: 'VERSION_UPDATE_PROCESS' });
  const newest = await Promise.race([readNewestVersion(), pause(PATIENCE)]).catch((error) =>
    log.warn('The newest version is not known', error),
  );
  const isUpdate = isNewer(newest, appVersion);
  dispatch({ type: 'VERSION_UPDATE_SUCCESS', payload: isUpdate });
  return isUpdate;
};
