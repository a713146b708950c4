import type { SearchListItem } from '../../config/masterLists';
import type { LocalNotificationRecord } from './notifications';
import * as types from './types';

export const showLoading = () => ({ type: types.SHOW_LOADING, payload: { isLoading: true } });
export const hideLoading = () => ({ type: types.HIDE_LOADING, payload: { isLoading: false } });

/** A message that the screen in front shows once and then clears with null. */
export const updateMessage = (message: string | null) => ({
  type: types.UPDATE_MESSAGE,
  payload: { message },
});

export const showDialog = () => ({ type: types.SHOW_DIALOG, payload: { isVisible: true } });
export const hideDialog = () => ({ type: types.HIDE_DIALOG, payload: { isVisible: false } });

/** Opens an app-wide dialog by its key, in place of the one that is open. A message lies over that one. */
export const showModal = (type: string, props: Record<string, unknown>) => ({
  type: types.SHOW_MODAL,
  payload: { type, props },
});
/** Callers pass `{ show: false }`, so that the dialog stays in place, hidden. */
export const hideModal = (type: string, props: Record<string, unknown>) => ({
  type: types.HIDE_MODAL,
  payload: { type, props },
});
/** Tells of a failure in the app-wide message dialog. */
export const showError = (message: string) =>
  showModal('MESSAGE_BOX', { show: true, message, cancelable: false, messageType: 'error' });

/** Tells that something is done; the partner's "OK" then goes on. */
export const showSuccess = (message: string, onModalClose: () => void) =>
  showModal('MESSAGE_BOX', { show: true, message, cancelable: false, messageType: 'success', onModalClose });

export const saveNewPushNotification = (newNotification: LocalNotificationRecord) => ({
  type: types.NEW_PUSH_NOTIFICATION,
  payload: { newNotification },
});
export const saveNewPushNotificationBadge = (newNotificationBadge: number) => ({
  type: types.NEW_PUSH_NOTIFICATION_BADGE,
  payload: { newNotificationBadge },
});
export const notificationOpen = () => ({ type: types.NOTIFICATION_OPEN });
export const notificationFlagClear = () => ({ type: types.CLEAR_NOTIFICATION_FLAG });
export const showNotificationLoading = () => ({ type: types.NOTIFICATION_LOADING_SHOW });
/** Empties the list of the server's notifications. */
export const setInitiallSavedNotification = () => ({
  type: types.NOTIFICATION_AVAILABLE,
  payload: { notification: [] },
});

/** The home tab opens the route when it next mounts. */
export const navigateFromHome = (screenName: string, param: object | null = null) => ({
  type: types.NAVIAGTE_FROM_HOMESCREEN,
  payload: { screenName, param },
});
export const navigateFromHomeClear = () => ({ type: types.NAVIAGTE_FROM_HOMESCREEN_CLEAR });

export const resetEndorsementError = () => ({ type: types.RESET_ENDORSEMENT_DETAILS_ERROR });
export const resetPartnerRepotee = () => ({ type: types.PARTNER_REPOTEE_RESET });
/** Asks the open web page of the help desk to load anew; the page takes the request back. */
export const reloadOpenTicketWebView = (reload: boolean) => ({
  type: types.RELOAD_WEBVIEW,
  payload: { reload },
});

/** Delivers a list as it stands. */
export const searchResponse = (result: SearchListItem[]) => ({
  type: types.SEARCH_REPONSE,
  payload: { result },
});

/** Delivers a server's list that the slice makes into picker entries, each type in its way. */
const delivery = (type: string) => (result: unknown) => ({ type, payload: { result } });
export const searchResponseSumInsured = delivery(types.SEARCH_RESPONSE_INSURED);
export const searchResponseRto = delivery(types.SEARCH_REPONSERTO);
export const searchResponseModel = delivery(types.SEARCH_MAKEMODEL);
export const searchResponseVariant = delivery(types.SEARCH_REPONSERVARIANT);
export const searchResponseVariantCv = delivery(types.SEARCH_REPONSERVARIANTCV);
export const searchResponseHealth = delivery(types.SEARCH_REPONSEHEALTH);
export const searchCityResponse = delivery(types.CITY_KYC_SEARCH);
export const searchResponseLIfeSalutation = delivery(types.SEARCH_REPONSE_LIFE_SALUTATION);
export const searchResponseLIfeOccupation = delivery(types.SEARCH_REPONSE_LIFE_OCCUPATION);
export const searchResponseCropState = delivery(types.SEARCH_RESPONSE_CROP_STATE);
export const searchResponseCropDistrict = delivery(types.SEARCH_RESPONSE_CROP_DISTRICT);
export const searchResponseCropBlock = delivery(types.SEARCH_RESPONSE_CROP_BLOCK);
export const searchResponseCropGramPanchayat = delivery(types.SEARCH_RESPONSE_CROP_GRAM_PANCHAYAT);
export const searchResponseCropVillage = delivery(types.SEARCH_RESPONSE_CROP_VILLAGE);
export const searchResponseWC = delivery(types.SEARCH_WORKMAN);
export const searchResponseSubWC = delivery(types.SEARCH_WORKMAN_SUB);
export const searchResponseWcLocation = delivery(types.SEARCH_WORKMAN_LOCATION);
