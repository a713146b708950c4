import { appConfig } from '../../config/appConfig';
import { alert } from '../../platform/alert';

/** Reminds the partner to check the policy against the vehicle's papers before its copy is downloaded. */
export const confirmDownload = (download: () => void) =>
  alert(
    '',
    `Please check the policy details with RC for correctness of policy, if policy details are incorrect contact ${appConfig.supportEmail} or call ${appConfig.tollFree} immediately`,
    [
      { text: 'Cancel', style: 'cancel' },
      { text: 'OK', onPress: download },
    ],
    { cancelable: false },
  );
