import type { Dialogs } from '../components/ModalRoot';
import { late as dialog } from '../utils/screen';

// Loaded ahead: the one must be able to tell that there is no connection, the other answers a tap at once.
export const MessageBox = dialog(() => import('../components/dialogs/MessageBox').then((m) => m.MessageBox));
export const ProgressBar = dialog(() =>
  import('../components/dialogs/ProgressBar').then((m) => m.ProgressBar),
);

const results = (name: keyof typeof import('../features/onboarding/steps/resultDialogs')) =>
  dialog(() => import('../features/onboarding/steps/resultDialogs').then((m) => m[name]));

/** Every app-wide dialog by its key. Their code loads when they are first opened. */
export const dialogs: Dialogs = {
  MESSAGE_BOX: MessageBox,
  TOPSNACKBAR: dialog(() => import('../components/dialogs/TopSnackBar').then((m) => m.TopSnackBar)),
  PROGRESS_BAR: ProgressBar,
  INSTAPAY_BOX: dialog(() =>
    import('../components/dialogs/InstaPayMessageBox').then((m) => m.InstaPayMessageBox),
  ),
  POSCONSENT: dialog(() => import('../features/home/popups/PosConsent').then((m) => m.PosConsent)),
  RATEUS: dialog(() => import('../components/dialogs/RateUs').then((m) => m.RateUs)),
  SHAREUS: dialog(() => import('../components/dialogs/ShareUs').then((m) => m.ShareUs)),
  MEETING: dialog(() => import('../components/dialogs/MeetingBook').then((m) => m.MeetingBook)),
  DOWNLOADBOTTOM: dialog(() => import('../components/dialogs/DownloadBottom').then((m) => m.DownloadBottom)),
  IMAGEPICKER: dialog(() => import('../components/dialogs/ImagePicker').then((m) => m.ImagePicker)),
  OPEN_CAMERA: dialog(() => import('../components/dialogs/OpenCamera').then((m) => m.OpenCamera)),
  IMAGEVIEWER: dialog(() => import('../components/dialogs/ImageViewer').then((m) => m.ImageViewer)),
  IMAGEVIEWER2: dialog(() => import('../components/dialogs/ImageViewer2').then((m) => m.ImageViewer2)),
  CALLING: dialog(() => import('../features/life/screens').then((m) => m.CallView)),
  INFODIS: dialog(() => import('../features/life/screens').then((m) => m.InfoDisclaimer)),
  INFOGOAL: dialog(() => import('../features/life/screens').then((m) => m.InfoDisclaimerGoal)),
  UPDATE_POP: dialog(() => import('../components/UpdateAppPopup').then((m) => m.UpdateAppPopup)),
  KYCVERIFICATION: results('KycVerfication'),
  UNDERVERIFICATION: results('UnderVerfication'),
  USEREXISTBOX: results('UserExistBox'),
  VERIFICATIONREJECT: results('VerficationReject'),
  PANEXISTBOX: results('PANExistBox'),
  Zoom: dialog(() => import('../components/dialogs/ZoomView').then((m) => m.ZoomView)),
};
