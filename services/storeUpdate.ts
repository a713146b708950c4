import { appConfig } from '../config/appConfig';
import { log } from '../platform/log';
import { checkInAppUpdate, isUpdateInStore } from '../platform/storeUpdate';
import { store } from '../store';
import { hideModal, showModal } from '../store/common/plain';
import { isIOS } from '../utils/platform';

const DIALOG = 'UPDATE_POP';

/** Offers the newer version when the app store has one. */
export async function checkCurrentVersion() {
  try {
    if (!(await isUpdateInStore())) return;
    store.dispatch(
      showModal(DIALOG, {
        show: true,
        message: 'A Newer Version of your App is available',
        cancelable: false,
        messageType: 'String',
        storeUrl: isIOS ? appConfig.storeUrl.ios : appConfig.storeUrl.android,
        closeModal: () => store.dispatch(hideModal(DIALOG, { show: false })),
      }),
    );
  } catch (error) {
    log.warn('The app store could not be asked for a newer version', error);
  }
}

/** Android updates the app by itself; on iOS the partner is sent to the store. */
export const checkNewUpdateForApp = () =>
  isIOS
    ? checkCurrentVersion()
    : checkInAppUpdate().catch((error) => log.warn('The app could not be updated', error));
