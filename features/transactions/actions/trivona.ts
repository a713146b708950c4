import { request } from '../../../api/request';
import { trivonaApiRouter } from '../../../api/router';
import type { ApiName } from '../../../config/apiTable';
import type { Thunk } from '../../../store';
import { pause } from '../../../utils/pause';
import type { HealthOrderPage } from '../slices/rows';
import type { Order } from '../slices/trivona';

/** The types of one request: the one that begins it, and the one that carries the reply. */
const call = <Reply>(
  [start, success]: [start: string, success: string],
  api: ApiName<'trivona'>,
  body: object = {},
  urlParams = {},
) => request({ start, call: () => trivonaApiRouter<Reply>(api, body, urlParams), success });

export const setOrder = (body: object) =>
  call<Order>(['PLACE_ORDER_PENDING', 'PLACE_ORDER_SUCCESS'], 'setOrder', body);

export const updateOrder = (body: object) =>
  call(['UPDATE_ORDER_PENDING', 'UPDATE_ORDER_SUCCESS'], 'updateOrder', body);

export const getOrderStatus = (order_id: string) =>
  call(['GET_ORDER_STATUS_PROCESSING', 'GET_ORDER_STATUS_SUCESS'], 'getOrderStatus', {}, { order_id });

export const getPlans = () => call(['GET_PLANS_PENDING', 'GET_PLANS_SUCCESS'], 'getPlans');

export const getCreditCardList = () =>
  call(['GET_CREDIT_CARD_PENDING', 'GET_CREDIT_CARD_SUCCESS'], 'getCreditCardList');

export const getSubProductList = () =>
  call(['PRODUCT_DEATAILS_PENDING', 'PRODUCT_DEATAILS_SUCCESS'], 'getSubProductList');

/** The sold health plans of our own. */
export const getOrderList = (page_no: number) =>
  call<HealthOrderPage>(
    ['ORDER_DEATAILS_PENDING', 'ORDER_DEATAILS_SUCCESS'],
    'orderDetails',
    {},
    { page_no },
  );

/** The sold life plans of our own. */
export const getTrivonaLifeList = (page_no: number) =>
  call<HealthOrderPage>(
    ['ORDER_TRIVONA_LIFE_PENDING', 'ORDER_TRIVONA_LIFE_SUCCESS'],
    'getLifeTransaction',
    {},
    { page_no },
  );

/** Hands on what a payment is made with, once the screen that asked for it has had time to close. */
export const payment =
  (payload: unknown): Thunk<Promise<void>> =>
  async (dispatch) => {
    await pause(300);
    dispatch({ type: 'PAYMENT_DEATAILS_SUCCESS', payload });
  };
