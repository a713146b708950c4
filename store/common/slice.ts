import type { SearchListItem } from '../../config/masterLists';
import { asList } from '../../utils/rows';
import { tableReducer, type Change } from '../reducer';
import * as lists from './lists';
import { filterNotification, type LocalNotificationRecord, type NotificationGroup } from './notifications';
import * as types from './types';

export type Modal = { type: string | null; props: Record<string, any> };
type PinCode = { name: string; id: SearchListItem['id']; pinCode: string };

const initial = {
  /** Not a count: of two requests under way, the first to end takes it down. */
  isLoading: false,
  message: null as string | null,
  /** The list of the list picker. A form takes its own from the promise of what fetches them. */
  searchResult: [] as SearchListItem[],
  searchResultPin: [] as PinCode[],
  offers: [] as unknown[],
  /** Pushes kept on the phone, newest first. All else in this slice is forgotten when the app ends. */
  notification: [] as LocalNotificationRecord[],
  allNotification: [] as NotificationGroup[],
  notificationBadgeCount: undefined as number | undefined,
  notificationCount: undefined as { unread_count?: number } | undefined,
  notificationLoading: false,
  /** The app-wide dialog that was opened last, or one that is still open when that has closed. */
  modal: { type: null, props: {} } as Modal,
  /** Those that can be open together: each kind of message in a place of its own, all others as `dialog`. */
  modals: {} as Record<string, Modal>,
  rateUsVisible: false,
  reload: false,
  isNotificationClicked: false,
  type: null as string | null,
  /** What the home tab opens when it next mounts. */
  navigateTo: { screenName: null as string | null, param: null as object | null },
  partnerRepotee: { loading: false, error: null as string | null, data: null as unknown },
  cityList: [] as SearchListItem[],
  endorsementDetail: null as Record<string, any> | null,
  endorsementDetailError: null as string | null,
  managerData: null as unknown,
  isRequesting: false,
  zvAcademy: null as { status?: number; data?: { response_url?: string } } | null,
};
export type CommonState = typeof initial;

const takeFields: Change<CommonState> = (_, fields) => fields;

const MESSAGES = ['MESSAGE_BOX', 'INSTAPAY_BOX', 'TOPSNACKBAR'];
/** A message tells of something that the partner may have done long ago, so it takes the place of no other dialog. */
const placeOf = ({ type, props }: Modal) => {
  // A failure would take away the "OK" that goes on after a success.
  if (type === 'MESSAGE_BOX' && props.messageType === 'success') return 'success';
  return type && MESSAGES.includes(type) ? type : 'dialog';
};
const takeModal: Change<CommonState> = (state, newest: Modal) => {
  const modals = { ...state.modals, [placeOf(newest)]: newest };
  return { modals, modal: [newest, ...Object.values(modals)].find(({ props }) => props.show) ?? newest };
};

const takeResult =
  (shape: (answer: unknown) => SearchListItem[]): Change<CommonState> =>
  (_, { result }) => ({ searchResult: shape(result) });

export const commonReducer = tableReducer<CommonState>(
  initial,
  {
    [types.SEARCH_REPONSE]: takeResult(asList),
    [types.ENDORSEMENT_CATEGORY_LIST]: (_, { data }) => ({ searchResult: lists.toCategories(data) }),
    [types.ENDORSEMENT_SUBCATEGORY_LIST]: (_, { data, filter }) => ({
      searchResult: lists.filterSubCategory(data, filter),
    }),
    // Lists of forms: one that comes late must not fill the picker that is open by then.
    [types.GET_MODEL_LIST_SUCCESS]: {},
    [types.GET_MANUFACTURER_LIST_SUCCESS]: {},
    [types.GET_VARIANT_LIST_SUCCESS]: {},
    [types.GET_NCB_ENDORSEMENT_LIST_SUCCESS]: {},
    [types.GET_MAKEMODEL_LIST_SUCCESS]: {},
    [types.GET_INSURER_LIST_SUCCESS]: {},
    [types.GET_RTO_CITY_LIST_SUCCESS]: {},
    [types.GET_PRODUCT_LIST_SUCCESS]: {},
    [types.GET_BUSINESS_TYPE_LIST_SUCCESS]: {},
    [types.GET_PAYMENT_MODE_LIST_SUCCESS]: {},
    [types.GET_COVERAGE_TYPE_LIST_SUCCESS]: {},
    [types.GET_COMMERCIAL_VEHICLE_CLASS_LIST_SUCCESS]: {},
    [types.RESET_SEARCH_RESULT_SUCCESS]: { searchResult: [] },
    [types.CITY_LIST_PROCESS]: {},
    [types.CITY_LIST_SUCCESS]: {},

    [types.NEW_PUSH_NOTIFICATION]: ({ notification }, { newNotification }) => ({
      notification: [{ ...newNotification, read: false }, ...notification],
    }),
    [types.NOTIFICATION_OPEN]: { isNotificationClicked: true },
    [types.CLEAR_NOTIFICATION_FLAG]: { isNotificationClicked: false },
    [types.NOTIFICATION_READ_PROCESS]: {},
    [types.NOTIFICATION_READ_SUCCESS]: {},
    [types.NOTIFICATION_COUNT_PROCESS]: {},
    [types.NOTIFICATION_COUNT_SUCCESS]: (_, notificationCount) => ({
      notificationCount,
      isRequesting: false,
    }),
    [types.NOTIFICATION_LOADING_SHOW]: { notificationLoading: true },

    [types.DEDICATED_CONTACT_PROCESS]: { isRequesting: true },
    [types.DEDICATED_CONTACT_SUCCESS]: (_, managerData) => ({ managerData, isRequesting: false }),
    [types.DEDICATED_CONTACT_FAIL]: (_, { message }) => ({ message, isRequesting: false }),
    [types.GET_ZVACADEMY_PROCESS]: { zvAcademy: null, isRequesting: true },
    [types.GET_ZVACADEMY_SUCCESS]: (_, zvAcademy) => ({ zvAcademy, isRequesting: false }),
    [types.GET_ZVACADEMY_FAILED]: { zvAcademy: null, isRequesting: false },
    [types.RESET_COMMON_REQUESTING]: { isRequesting: false },

    [types.NAVIAGTE_FROM_HOMESCREEN]: (_, navigateTo) => ({ navigateTo }),
    [types.NAVIAGTE_FROM_HOMESCREEN_CLEAR]: { navigateTo: initial.navigateTo },
    [types.LOCATION_SEND_SUCCESS]: {},
  },
  {
    [types.SHOW_LOADING]: takeFields,
    [types.HIDE_LOADING]: takeFields,
    [types.UPDATE_MESSAGE]: takeFields,
    [types.OFFERS_AVAILABLE]: takeFields,
    [types.RELOAD_WEBVIEW]: takeFields,
    [types.SHOW_DIALOG]: (_, { isVisible }) => ({ rateUsVisible: isVisible }),
    [types.HIDE_DIALOG]: (_, { isVisible }) => ({ rateUsVisible: isVisible }),
    [types.SHOW_MODAL]: takeModal,
    [types.HIDE_MODAL]: takeModal,

    [types.SEARCH_RESPONSE_INSURED]: takeResult(lists.toAmounts),
    [types.SEARCH_REPONSERTO]: takeResult(lists.toRtoCities),
    [types.SEARCH_MAKEMODEL]: takeResult(asList),
    [types.SEARCH_REPONSERVARIANT]: takeResult(lists.toVariants),
    [types.SEARCH_REPONSERVARIANTCV]: takeResult(lists.toVariants),
    [types.SEARCH_REPONSEHEALTH]: (_, { result }) => ({ searchResultPin: lists.toPinCodes(result) }),
    [types.SEARCH_REPONSE_LIFE_SALUTATION]: takeResult(lists.toSalutations),
    [types.SEARCH_REPONSE_LIFE_OCCUPATION]: takeResult(lists.toOccupations),
    [types.SEARCH_RESPONSE_CROP_STATE]: takeResult(lists.toCropStates),
    [types.SEARCH_RESPONSE_CROP_DISTRICT]: takeResult(lists.toCropDistricts),
    [types.SEARCH_RESPONSE_CROP_BLOCK]: takeResult(lists.toCropBlocks),
    [types.SEARCH_RESPONSE_CROP_GRAM_PANCHAYAT]: takeResult(lists.toCropGramPanchayats),
    [types.SEARCH_RESPONSE_CROP_VILLAGE]: takeResult(lists.toCropVillages),
    [types.CITY_KYC_SEARCH]: (_, { result }) => ({
      cityList: asList(result),
      searchResult: lists.toCitiesWithState(result),
    }),
    [types.LIFE_ACTIVE_PLANS]: (_, { data }) => ({ searchResult: lists.toPlans(data?.active_plans) }),
    [types.BANK_LIST_DATA]: (_, { data }) => ({ searchResult: lists.toBanks(data) }),

    [types.NOTIFICATION_AVAILABLE]: (_, { notification }) => ({
      allNotification: filterNotification(notification),
      isLoading: false,
      notificationLoading: false,
    }),
    [types.NOTIFICATION_LOADING_HIDE]: { notificationLoading: false },
    [types.NEW_PUSH_NOTIFICATION_BADGE]: (_, { newNotificationBadge }) => ({
      notificationBadgeCount: newNotificationBadge,
    }),
    [types.RESET_NOTIFICATION]: ({ notification }) => ({
      notification: notification.map((record) => ({ ...record, read: true })),
    }),

    [types.ENDORSEMENT_DETAILS_AVAILABLE]: (_, { details }) => ({ endorsementDetail: details }),
    [types.ENDORSEMENT_DETAILS_ERROR]: (_, { error }) => ({ endorsementDetailError: error }),
    [types.RESET_ENDORSEMENT_DETAILS_ERROR]: { endorsementDetailError: null },

    [types.PARTNER_REPOTEE_LOADING]: ({ partnerRepotee }) => ({
      partnerRepotee: { ...partnerRepotee, loading: true },
    }),
    [types.PARTNER_REPOTEE_SUCCESS]: ({ partnerRepotee }, payload) => ({
      partnerRepotee: { ...partnerRepotee, loading: false, data: payload.partnerRepotee },
    }),
    [types.PARTNER_REPOTEE_ERROR]: ({ partnerRepotee }, { error }) => ({
      partnerRepotee: { ...partnerRepotee, loading: false, error },
    }),
    [types.PARTNER_REPOTEE_RESET]: { partnerRepotee: initial.partnerRepotee },
  },
);
