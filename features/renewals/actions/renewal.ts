import { request } from '../../../api/request';
import { trivonaApiRouter, zovimoApiRouter } from '../../../api/router';
import type { Thunk } from '../../../store';
import { showModal } from '../../../store/common/plain';
import { lastDays, nextDays } from '../../../utils/dates';
import type {
  CVRenewalItem,
  HealthRenewalRow,
  MotorRenewalRow,
  RenewalPage,
  ZVHealthRenewalPage,
} from '../slices/renewal';

const START = { type: 'RENEWAL_LOADING', payload: { loading: true } };
const ISO = 'YYYY-MM-DD';

/** What a list of due or missed renewals can be asked by; a date that is empty gives way to the usual window. */
export type RenewalQuery = {
  executives?: string;
  page_number?: number;
  items_per_page?: number;
  filter?: string;
  policy_no?: string;
  customer_name?: string;
  is_due?: boolean;
  start_date?: string;
  end_date?: string;
  insurers?: string;
};
export type MotorRenewalQuery = RenewalQuery & { registration_no?: string };

const NO_QUERY = {
  page_number: 1,
  items_per_page: 10,
  policy_no: '',
  registration_no: '',
  customer_name: '',
  insurers: '',
};

type List = {
  api: 'getMotorRenewal' | 'getCVRenewal' | 'getHealthRenewal';
  success: string;
  filter: string;
  /** Stands before every filter. */
  vehicleClass?: string;
  missedDays?: number;
  format?: string;
};

const renewals =
  <Row>({ api, success, vehicleClass = '', missedDays = 90, format = ISO, ...list }: List) =>
  ({ is_due = true, filter = list.filter, start_date, end_date, ...query }: MotorRenewalQuery) => {
    const [start, end] = is_due ? nextDays(60, format) : lastDays(missedDays, format);
    return request({
      start: START,
      call: () =>
        zovimoApiRouter<RenewalPage<Row>>(
          api,
          {},
          {
            ...NO_QUERY,
            ...query,
            filter: vehicleClass + filter,
            start_date: start_date || start,
            end_date: end_date || end,
            // A ready piece of the query: a request for missed renewals has no such key at all.
            is_due: is_due ? '&is_due=true' : '',
          },
        ),
      success,
    });
  };

const motor = { api: 'getMotorRenewal', filter: 'CO,TP,OD' } as const;

export const getTwoWheelerRenewals = renewals<MotorRenewalRow>({
  ...motor,
  vehicleClass: '2W,',
  success: 'GET_TWO_WHEELER_RENEWAL_SUCCESS',
});
export const getPrivateCarRenewals = renewals<MotorRenewalRow>({
  ...motor,
  vehicleClass: '4W,',
  success: 'GET_PRIVATE_CAR_RENEWAL_SUCCESS',
});
export const getCVRenewals = renewals<CVRenewalItem>({
  api: 'getCVRenewal',
  filter: 'null,CO,TP',
  success: 'GET_CV_RENEWAL_SUCCESS',
});
export const getHealthRenewals = renewals<HealthRenewalRow>({
  api: 'getHealthRenewal',
  filter: '',
  missedDays: 30,
  format: 'DD/MM/YYYY',
  success: 'GET_HEALTH_RENEWAL_SUCCESS',
});

/** Dates are YYYY-MM-DD; without them come all renewals. */
export type ZVHealthRenewalQuery = {
  pageNo?: number;
  is_due?: boolean;
  /** The window's first day, and its last. */
  created_at?: string;
  due_date?: string;
  customer_name?: string;
  insurer_Name?: string;
  policy_no?: string;
};

export const getZVHealthRenewals = ({ is_due = true, ...query }: ZVHealthRenewalQuery = {}) =>
  request({
    start: START,
    call: () =>
      trivonaApiRouter<ZVHealthRenewalPage>(
        'getZVHealthRenewal',
        {},
        {
          ...{ pageNo: 1, created_at: '', due_date: '', customer_name: '', insurer_Name: '', policy_no: '' },
          ...query,
          isDue: is_due ? '' : 'missed',
        },
      ),
    success: 'GET_ZV_HEALTH_RENEWAL_SUCCESS',
  });

export const getZVHealthRenewalsInsurers = () =>
  request({
    start: START,
    call: () => trivonaApiRouter<string[]>('getZVHealthRenewalInsurer'),
    success: 'GET_ZV_HEALTH_RENEWAL_INSURER_SUCCESS',
    nullMeans: [],
    isBackground: true,
  });

type InsurerQuery = Omit<MotorRenewalQuery, 'is_due' | 'items_per_page' | 'insurers'>;

/** The insurers behind a list of renewals. */
const insurersOf =
  (
    api: 'getMotorRenewalInsurers' | 'getCVRenewalInsurers' | 'getHealthRenewalInsurers',
    success: string,
    usual = '',
  ) =>
  ({ filter = usual, ...query }: InsurerQuery) =>
    request({
      start: START,
      call: () =>
        zovimoApiRouter<unknown>(api, {}, { ...NO_QUERY, start_date: '', end_date: '', ...query, filter }),
      success,
      isBackground: true,
    });

const motorInsurers = insurersOf('getMotorRenewalInsurers', 'GET_MOTOR_RENEWAL_INSURERS_SUCCESS');
export const getMotorRenewalsInsurers = ({
  motorType = '2W',
  filter = 'CO,TP,OD',
  ...query
}: InsurerQuery & { motorType?: string }) => motorInsurers({ ...query, filter: `${motorType},${filter}` });
export const getCVRenewalsInsurers = insurersOf(
  'getCVRenewalInsurers',
  'GET_CV_RENEWAL_INSURERS_SUCCESS',
  'null,CO,TP',
);
export const getHealthRenewalsInsurers = insurersOf(
  'getHealthRenewalInsurers',
  'GET_HEALTH_RENEWAL_INSURERS_SUCCESS',
);

/** Tells the partner that a mail has gone out, then the slice. */
const mailSent = (type: string) => (payload: unknown) => [
  showModal('TOPSNACKBAR', { show: true, message: 'Mail Sent Successfully', messageType: 'success' }),
  { type, payload },
];

export type RenewalEmailRequest = { emailID: string; id: number; link: string; product: 'MOTOR' | 'CV' };

/** Mails a customer the link where his renewal can be bought. */
export const sendEmail = (executives: string | undefined, mail: RenewalEmailRequest) =>
  request({
    call: () => zovimoApiRouter('renewalEmail', mail, { executives }),
    success: mailSent('SEND_EMAIL'),
    ignoresReply: true,
  });

export const sendHealthEmail = (executives: string | undefined, row: HealthRenewalRow) =>
  request({
    call: () => zovimoApiRouter('renewalHealthEmail', row, { executives, start_date: '', end_date: '' }),
    success: mailSent('SEND_EMAIL'),
    ignoresReply: true,
  });

export const getZVHealthEmail = ({ policy_number = '' } = {}) =>
  request({
    start: START,
    call: () => trivonaApiRouter('trivonaEmailLinks', {}, { policy_number }),
    success: mailSent('GET_ZV_HEALTH_RENEWAL_EMAIL_SUCCESS'),
    ignoresReply: true,
  });

const onTheirWay = new Set<string>();

/** Sends the mail of one row, unless it is on its way already. Kept here, since a list reuses its cards for other rows. */
export const mailOnce =
  (row: string, mail: Thunk<Promise<unknown>>): Thunk<Promise<void>> =>
  async (dispatch) => {
    if (onTheirWay.has(row)) return;
    onTheirWay.add(row);
    await dispatch(mail);
    onTheirWay.delete(row);
  };
