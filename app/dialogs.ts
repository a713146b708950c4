import { MessageBox } from '../components/dialogs/MessageBox';
import type { Dialogs } from '../components/ModalRoot';

/** Every app-wide dialog by its key. All but the message box load when they are first opened. */
export const dialogs: Dialogs = {
  MESSAGE_BOX: MessageBox,
};
