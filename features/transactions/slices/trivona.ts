import { type Change, tableReducer } from '../../../store/reducer';
import type { HealthOrderPage } from './rows';

/** An order as the service created it, with what its payment needs. */
export type Order = {
  order_summary?: {
    order_id?: string;
    name?: string;
    email?: string;
    mobile_no?: string;
    plane_name?: string;
  };
  razorpay_data?: { id?: string; receipt?: string; amount?: number; razorpayKey?: string };
};

/** The lists are emptied whenever anything is asked for. */
type Emptied<Reply> = Reply | never[] | null;

type OrderState = {
  type: string | null;
  /** One flag for every request of the slice. */
  isRequesting: boolean;
  message: string;
  /** A newer version of the app is announced. */
  is_update: boolean;
  order: Order | null;
  plan_list: unknown;
  payment_details: unknown;
  payment_summary: unknown;
  orderDetails: Emptied<HealthOrderPage>;
  trivonaLife: Emptied<HealthOrderPage>;
  detailsCreditCard: unknown;
  Sub_Product: unknown;
  cykcDetails: unknown;
};

const initial: OrderState = {
  type: null,
  isRequesting: false,
  message: '',
  is_update: false,
  order: null,
  plan_list: null,
  payment_details: null,
  payment_summary: null,
  orderDetails: null,
  trivonaLife: null,
  detailsCreditCard: null,
  Sub_Product: null,
  cykcDetails: null,
};

const asked: Partial<OrderState> = {
  isRequesting: true,
  orderDetails: [],
  trivonaLife: [],
  detailsCreditCard: [],
  Sub_Product: [],
  cykcDetails: [],
};
const idle: Partial<OrderState> = { isRequesting: false, message: '' };
const keep =
  (field: keyof OrderState): Change<OrderState> =>
  (_, reply) => ({ [field]: reply, isRequesting: false });

/** The orders of the financial products, and beside them whether the app is out of date. */
export const orderReducer = tableReducer<OrderState>(initial, {
  PLACE_ORDER_PENDING: asked,
  UPDATE_ORDER_PENDING: asked,
  GET_PLANS_PENDING: asked,
  ORDER_DEATAILS_PENDING: asked,
  ORDER_TRIVONA_LIFE_PENDING: asked,
  GET_CREDIT_CARD_PENDING: asked,
  PRODUCT_DEATAILS_PENDING: asked,
  CYKC_PENDING_PENDING: asked,
  VERSION_UPDATE_PROCESS: asked,

  PLACE_ORDER_FAIL: idle,
  UPDATE_ORDER_FAIL: idle,
  ORDER_DEATAILS_FAIL: idle,
  ORDER_TRIVONA_LIFE_FAIL: idle,
  GET_CREDIT_CARD_FAIL: idle,
  PRODUCT_DEATAILS_FAIL: idle,
  // The start of a request, and yet it leaves the lists alone.
  GET_ORDER_STATUS_PROCESSING: idle,

  PLACE_ORDER_SUCCESS: keep('order'),
  UPDATE_ORDER_SUCCESS: keep('payment_summary'),
  GET_ORDER_STATUS_SUCESS: keep('payment_summary'),
  GET_PLANS_SUCCESS: keep('plan_list'),
  ORDER_DEATAILS_SUCCESS: keep('orderDetails'),
  ORDER_TRIVONA_LIFE_SUCCESS: keep('trivonaLife'),
  PAYMENT_DEATAILS_SUCCESS: keep('payment_details'),
  GET_CREDIT_CARD_SUCCESS: keep('detailsCreditCard'),
  PRODUCT_DEATAILS_SUCCESS: keep('Sub_Product'),
  CYKC_PENDING_SUCCESS: keep('cykcDetails'),
  VERSION_UPDATE_SUCCESS: keep('is_update'),
});
