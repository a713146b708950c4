import { errorHandler } from '../api/failure';
import { request } from '../api/request';
import { amsApiRouter, authApiRouter, zovimoApiRouter, zovimoV1ApiRouter } from '../api/router';
import type { Thunk } from '../store';
import type { NotificationItem } from '../store/common/notifications';
import { showError, updateMessage } from '../store/common/plain';
import * as types from '../store/common/types';
import { showToast } from '../utils/toast';

/** The server's notifications. The app itself asks for them at its start, in the background. */
export const fetchNotification = ({ isBackground = false } = {}) =>
  request({
    call: () => zovimoV1ApiRouter<NotificationItem[]>('get_notification'),
    success: (notification) => ({ type: types.NOTIFICATION_AVAILABLE, payload: { notification } }),
    failure: () => ({ type: types.NOTIFICATION_LOADING_HIDE }),
    isBackground,
    // An older list would bring back marks that the partner has cleared.
    newestOf: 'notifications',
    nullMeans: [],
  });

/** Marks all as read: the phone's own at once, whatever the server says. */
export const resetNotification = () =>
  request({
    start: types.RESET_NOTIFICATION,
    call: () => zovimoV1ApiRouter('mark_notification_as_read'),
    ignoresReply: true,
  });

export const notificationCount = () =>
  request({
    start: types.NOTIFICATION_COUNT_PROCESS,
    call: () => zovimoV1ApiRouter<{ unread_count: number }>('notification_count'),
    success: types.NOTIFICATION_COUNT_SUCCESS,
    isBackground: true,
  });

export const notificationRead = (notificationid: number | string) =>
  request({
    start: types.NOTIFICATION_READ_PROCESS,
    call: () => zovimoV1ApiRouter('read', {}, { notificationid }),
    success: (payload) => [{ type: types.NOTIFICATION_READ_SUCCESS, payload }, notificationCount()],
    ignoresReply: true,
    isBackground: true,
  });

export const fetchOffers = () =>
  request({
    call: () => zovimoApiRouter('offers'),
    success: (offers) => ({ type: types.OFFERS_AVAILABLE, payload: { offers } }),
  });

/** What a policy says now of the details that the partner wants to have changed. */
export const getExistingDetails = (endorsement: { policy_number?: string }) =>
  request({
    call: () => zovimoApiRouter('endorsementDocumentList', endorsement),
    success: (details) => ({ type: types.ENDORSEMENT_DETAILS_AVAILABLE, payload: { details } }),
    failure: ({ message }) => ({
      type: types.ENDORSEMENT_DETAILS_ERROR,
      payload: { error: message },
      policy_number: endorsement.policy_number,
    }),
  });

export const getPartnerRepotee = () =>
  request({
    start: types.PARTNER_REPOTEE_LOADING,
    call: () => zovimoApiRouter('partnerRepotee'),
    success: (partnerRepotee) => ({ type: types.PARTNER_REPOTEE_SUCCESS, payload: { partnerRepotee } }),
    failure: ({ message }) => ({ type: types.PARTNER_REPOTEE_ERROR, payload: { error: message } }),
  });

/** The people who support this partner. */
export const dedicatedCall = () =>
  request({
    start: types.DEDICATED_CONTACT_PROCESS,
    // The service wants an empty JSON text, not an empty record.
    call: () => authApiRouter('callManager', ''),
    success: types.DEDICATED_CONTACT_SUCCESS,
    nullMeans: [],
  });

export const managerDetails = (user_id: string) =>
  request({
    start: types.MANAGER_DETAILS_PROCESS,
    call: () => amsApiRouter('managersDetails', { user_id }),
    success: types.MANAGER_DETAILS_SUCCESS,
    isBackground: true,
  });

type AcademyReply = {
  status?: number;
  data?: { response_url?: string };
  error_code?: unknown;
  errors?: unknown;
};

/** Signs the partner in to the academy; the reply holds the page to open. */
export const getZvAcademyUrl =
  (signIn: object): Thunk<Promise<AcademyReply | undefined>> =>
  async (dispatch) => {
    const reply = await dispatch(
      request({
        start: types.GET_ZVACADEMY_PROCESS,
        call: () => authApiRouter<AcademyReply>('zvAcademy', signIn),
        success: (answer) =>
          answer.status === 1
            ? { type: types.GET_ZVACADEMY_SUCCESS, payload: answer }
            : { type: types.GET_ZVACADEMY_FAILED },
      }),
    );
    if (!reply || reply.status === 1) return reply;
    const message = reply.error_code ? errorHandler(reply.errors) : undefined;
    if (message) dispatch(showError(message));
    else showToast('error', 'Something went wrong');
    return undefined;
  };

export const locationSend = (location: object) =>
  request({
    call: () => authApiRouter('location', location),
    success: () => ({ type: types.LOCATION_SEND_SUCCESS }),
    ignoresReply: true,
    isBackground: true,
  });

export const submitUserFeedBack = (feedback: object) =>
  request({
    call: () => zovimoV1ApiRouter('feedback', feedback),
    success: (data) => [
      { type: types.FEEDBACK_REPONSE, payload: { data } },
      updateMessage('Thank for your valuable feedback'),
    ],
    ignoresReply: true,
  });
