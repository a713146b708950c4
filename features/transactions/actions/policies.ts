import { request } from '../../../api/request';
import { transactionsApiRouter } from '../../../api/router';
import type { Thunk } from '../../../store';
import type { CountedPage, Insurer, LifeInsurer, NextPage, Policy } from '../slices/rows';

/** What a list of sold policies can be asked by; several values are joined by commas. */
export type PolicyQuery = {
  executive_code?: string;
  insurer_name?: string;
  payment_status?: string;
  customer_name?: string;
  policy_number?: string;
  /** The last so many days, or "ALL". */
  day?: number | string;
  business_type?: string;
  /** Two days, DD-MM-YYYY. */
  custom_dates?: string;
  page?: number;
};
export type MotorQuery = PolicyQuery & { coverage_type?: number; registration_number?: string };

const NO_POLICY_QUERY = {
  insurer_name: '',
  payment_status: '',
  customer_name: '',
  policy_number: '',
  day: '',
  business_type: '',
  custom_dates: '',
  page: 1,
};
const NO_MOTOR_QUERY = { ...NO_POLICY_QUERY, coverage_type: 0, registration_number: '' };

const LOADING = 'TRANSACTION_LOADING';

export const getTwoWheelerTransaction = (query: MotorQuery) =>
  request({
    start: LOADING,
    call: () =>
      transactionsApiRouter<NextPage<Policy>>(
        'getTwoWheelerTransaction',
        {},
        { ...NO_MOTOR_QUERY, ...query },
      ),
    success: 'GET_TWO_WHEELER_TRANSACTION_SUCCESS',
  });

export const getPrivateCarTransaction =
  ({
    clearPreviousData = false,
    ...query
  }: MotorQuery & { clearPreviousData?: boolean }): Thunk<Promise<NextPage<Policy> | undefined>> =>
  (dispatch) => {
    if (clearPreviousData) dispatch({ type: 'CLEAR_PRIVATECAR_TRANSACTION' });
    return dispatch(
      request({
        start: LOADING,
        call: () => transactionsApiRouter('getPrivateCarTransaction', {}, { ...NO_MOTOR_QUERY, ...query }),
        success: 'GET_PRIVATE_CAR_TRANSACTION_SUCCESS',
      }),
    );
  };

export const getCVTransaction =
  (query: MotorQuery): Thunk<Promise<NextPage<Policy> | undefined>> =>
  (dispatch) => {
    const asked = { ...NO_MOTOR_QUERY, ...query };
    dispatch({ type: LOADING });
    if (asked.page === 1) dispatch({ type: 'CLEAR_CV_TRANSACTIONS' });
    return dispatch(
      request({
        call: () => transactionsApiRouter('getCVTransaction', {}, asked),
        success: 'GET_CV_TRANSACTION_SUCCESS',
      }),
    );
  };

export const getHealthTransaction = (query: PolicyQuery) =>
  request({
    start: LOADING,
    call: () =>
      transactionsApiRouter<CountedPage<Policy>>(
        'getHealthTransaction',
        {},
        { ...NO_POLICY_QUERY, day: 'ALL', ...query },
      ),
    success: 'GET_HEALTH_TRANSACTION_SUCCESS',
  });

export const getLifeTransactionList = (query: PolicyQuery) =>
  request({
    start: LOADING,
    call: () =>
      transactionsApiRouter<NextPage<Policy>>('getLifeTransactionList', {}, { ...NO_POLICY_QUERY, ...query }),
    success: 'GET_LIFE_TRANSACTION_SUCCESS',
  });

/** The insurers whose policies of this kind the partner can sell. */
const insurerList =
  <Entry = Insurer>(product: string, success: string) =>
  (executive_code: string | undefined) =>
    request({
      call: () => transactionsApiRouter<Entry[]>('getInsurerList', {}, { executive_code, product }),
      success,
      nullMeans: [],
      isBackground: true,
    });

export const getTwoWheelerInsurerList = insurerList('2W', 'GET_TWO_WHEELER_INSURER_LIST_SUCCESS');
export const getPrivateCarInsurerList = insurerList('4W', 'GET_PRIVATE_CAR_INSURER_LIST_SUCCESS');
export const getCVInsurerList = insurerList('CV', 'GET_CV_INSURER_LIST_SUCCESS');
export const getHealthInsurerList = insurerList('Health', 'GET_HEALTH_INSURER_LIST_SUCCESS');
export const getLifeInsurerList = insurerList<LifeInsurer>('Life', 'GET_LIFE_INSURER_LIST_SUCCESS');
