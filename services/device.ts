import { LateAnswer } from '../api/failure';
import { zovimoV1ApiRouter } from '../api/router';
import { buildNumber, manufacturer, model, osVersion, uniqueId } from '../platform/device';
import { pushToken } from '../platform/push';
import { store } from '../store';
import { sessionNumber } from '../store/session';
import { pause } from '../utils/pause';
import { isIOS } from '../utils/platform';

/** A logout waits for the withdrawal, and the push service may never answer. */
const TOKEN_PATIENCE = 3000;

async function send(is_active: boolean): Promise<unknown> {
  const session = sessionNumber();
  const gcm_id = await (is_active ? pushToken() : Promise.race([pushToken(), pause(TOKEN_PATIENCE)]));
  if (!gcm_id) throw new Error('This device has no push token');
  const body = {
    app: 1,
    model,
    gcm_id,
    device_id: await uniqueId(),
    os_version: osVersion,
    app_version: buildNumber,
    manufacturer,
    is_active,
    is_last_launched: true,
    platform: isIOS ? 1 : 2,
  };
  // The partner may have left meanwhile: his device must not be registered again.
  if (session !== sessionNumber()) throw new LateAnswer();
  const { user, setToken, onBoarding } = store.getState().app;
  const token = user.auth.data?.user?.token || setToken.token || onBoarding.regData?.token;
  return zovimoV1ApiRouter('updateDeviceDetail', body, {}, false, { Authorization: `Token ${token}` });
}

/**
 * Registers this device for push messages, or withdraws it. It never rejects; the callback gets the answer or
 * the failure, once.
 */
export async function updateDeviceInfoOnBackend(is_active: boolean, callback?: (outcome: unknown) => void) {
  const outcome = await send(is_active).catch((failure: unknown) => failure);
  callback?.(outcome);
}
