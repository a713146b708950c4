import { appConfig } from '../../config/appConfig';
import { alert } from '../../platform/alert';
import { downloadFile } from '../../services/downloads';

/** Reminds the partner to check the policy against the vehicle's papers, then downloads its copy. */
export const confirmDownload = (policy_document: string | null | undefined, onConfirm = () => {}) =>
  alert(
    '',
    `Please check the policy details with RC for correctness of policy, if policy details are incorrect contact ${appConfig.supportEmail} or call ${appConfig.tollFree} immediately`,
    [
      { text: 'Cancel', style: 'cancel' },
      {
        text: 'OK',
        onPress: () => {
          onConfirm();
          void downloadFile(policy_document ?? '');
        },
      },
    ],
    { cancelable: false },
  );
