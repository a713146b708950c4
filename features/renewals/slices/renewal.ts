import { type Change, tableReducer } from '../../../store/reducer';

/** Where a renewal can be bought, and what tells of it. */
export type RenewalLinks = {
  renewal_link?: string | null;
  rollover_link?: string | null;
  renewal_notice?: string[] | null;
};
export type MotorRenewalRow = RenewalLinks & {
  id?: number;
  customer?: { first_name?: string; last_name?: string; email?: string | null } | null;
  previous_insurer?: string;
  previous_policy_number?: string;
  previous_policy_enddate?: string;
  registrationno?: string;
  last_transaction?: string;
};
export type CVRenewalItem = MotorRenewalRow & {
  vehicle_class?: number;
  last_year_premium?: number | string | null;
  bitly_link?: string | null;
};
export type HealthRenewalRow = RenewalLinks & {
  id?: number;
  insurer_name?: string;
  policy_no?: string;
  proposer_name?: string;
  plan_name?: string;
  sum_insured?: number | string;
  due_date?: string;
};
export type ZVHealthRenewalRow = {
  id?: number;
  insurer?: string;
  policy_no?: string;
  customer_name?: string;
  plan_variant?: string;
  sum_insured?: number | string;
  expiry_date?: string;
  /** "Buy_Now" on a missed policy that can be bought afresh. */
  remark?: string | null;
};

export type RenewalPage<Row> = {
  data?: Row[] | null;
  count?: number;
  page_number?: number | string;
  next?: string | null;
};
export type ZVHealthRenewalPage = {
  results?: ZVHealthRenewalRow[] | null;
  count?: number;
  total_pages?: number;
};

/** The last page of each list, as the server sent it. A screen keeps the rows that it shows itself. */
type RenewalState = {
  type: string | null;
  loading: boolean;
  twoWheeler: RenewalPage<MotorRenewalRow> | null;
  privateCar: RenewalPage<MotorRenewalRow> | null;
  motorInsurers: unknown;
  cv: RenewalPage<CVRenewalItem> | null;
  cvInsurers: unknown;
  health: RenewalPage<HealthRenewalRow> | null;
  healthInsurers: unknown;
  healthZV: ZVHealthRenewalPage | null;
  healthZVInsurers: string[] | null;
};

const initial: RenewalState = {
  type: null,
  loading: false,
  twoWheeler: null,
  privateCar: null,
  motorInsurers: null,
  cv: null,
  cvInsurers: null,
  health: null,
  healthInsurers: null,
  healthZV: null,
  healthZVInsurers: null,
};

const idle = { loading: false };
const keep =
  (field: Exclude<keyof RenewalState, 'type' | 'loading'>): Change<RenewalState> =>
  (_, reply) => ({ [field]: reply, ...idle });

export const renewalReducer = tableReducer(initial, {
  RENEWAL_LOADING: { loading: true },
  RENEWAL_FAILED: idle,
  GET_TWO_WHEELER_RENEWAL_SUCCESS: keep('twoWheeler'),
  GET_PRIVATE_CAR_RENEWAL_SUCCESS: keep('privateCar'),
  GET_MOTOR_RENEWAL_INSURERS_SUCCESS: keep('motorInsurers'),
  GET_CV_RENEWAL_SUCCESS: keep('cv'),
  GET_CV_RENEWAL_INSURERS_SUCCESS: keep('cvInsurers'),
  GET_HEALTH_RENEWAL_SUCCESS: keep('health'),
  GET_HEALTH_RENEWAL_INSURERS_SUCCESS: keep('healthInsurers'),
  GET_ZV_HEALTH_RENEWAL_SUCCESS: keep('healthZV'),
  GET_ZV_HEALTH_RENEWAL_INSURER_SUCCESS: keep('healthZVInsurers'),
  GET_ZV_HEALTH_RENEWAL_EMAIL_SUCCESS: idle,
  SEND_EMAIL: idle,
});
