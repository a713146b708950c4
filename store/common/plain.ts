import { HIDE_LOADING, HIDE_MODAL, SHOW_LOADING, SHOW_MODAL } from './types';

export const showLoading = () => ({ type: SHOW_LOADING, payload: { isLoading: true } });
export const hideLoading = () => ({ type: HIDE_LOADING, payload: { isLoading: false } });

/** Opens an app-wide dialog by its key, in place of the one that is open. */
export const showModal = (type: string, props: Record<string, unknown>) => ({
  type: SHOW_MODAL,
  payload: { type, props },
});
/** Callers pass `{ show: false }`, so that the dialog stays in place, hidden. */
export const hideModal = (type: string, props: Record<string, unknown>) => ({
  type: HIDE_MODAL,
  payload: { type, props },
});

/** Tells of a failure in the app-wide message dialog. */
export const showError = (message: string) =>
  showModal('MESSAGE_BOX', { show: true, message, cancelable: false, messageType: 'error' });
