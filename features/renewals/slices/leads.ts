import { type Changes, tableReducer } from '../../../store/reducer';
import type { RenewalLinks } from './renewal';

export const SUCCESS_RENEWALS = 'renewalsTransaction';
export const SUCCESS_HEALTH_RENEWALS = 'renewalsHealth';
export const SUCCESS_LIFE_RENEWALS = 'renewalsLife';
export const SUCCESS_CV_RENEWALS = 'renewalsCV';
export const SUCCESS_MOTOR_LEADS = 'motorLeads';
export const SUCCESS_LIFE_INSURANCE = 'lifeInsurance';
export const SUCCESS_HEALTH_SAVE = 'healthSaveQuote';
export const SUCCESS_HEALTH_DELETE = 'healthDeleteQuote';
export const SUCCESS_SAVED_QUOTES_MOTOR = 'savedQuote';
export const SUCCESS_DELETE_SAVED_QUOTES = 'deleteQuotes';
export const SUCCESS_LIFE_SAVE = 'lifeSaveQuote';
export const SUCCESS_LIFE_DELETE = 'lifeDeleteQuote';
export const SUCCESS_PREVIOUSLY_LOST = 'previouslyLost';
export const SUCCESS_QUOTE_LOST = 'quoteLost';

/** Without a list of notices there never is one; an empty list says that it hasn't come yet. */
export type OlderLinks = Pick<RenewalLinks, 'renewal_link' | 'renewal_notice'> & {
  /** Leads to the insurer's own page. */
  bitly_link?: string | null;
};
export type LegacyHealthRenewal = OlderLinks & {
  pyp?: string | null;
  plan_name?: string;
  due_date?: string;
  proposer_name?: string;
  proposer_mobileno?: string;
  insurer_name?: string;
};
export type LegacyMotorRenewal = OlderLinks &
  Pick<RenewalLinks, 'rollover_link'> & {
    previous_policy_number?: string | null;
    registrationno?: string;
    previous_policy_enddate?: string;
    last_transaction?: string;
    vehicle_class?: number | null;
    customer?: { first_name?: string; last_name?: string; mobile?: string } | null;
    previous_insurer?: string;
  };
export type LegacyLifeRenewal = {
  policy_number?: string;
  renewal_due_date?: string | null;
  gross_premium?: number | string | null;
  installment_due?: number | null;
  total_benefit?: number | string | null;
  policy_status?: string;
  plan_name?: string;
  customer_name?: string | null;
  mobile_no?: string | null;
  renewal_mode?: string | null;
};
/** The health renewals may also come as the bare list. */
export type OlderRenewals<Row> = { current?: number; next?: string | null; results?: Row[] | null } | Row[];

/** The last reply to each of the older requests, as the server sent it. */
type LeadsState = {
  renewalsTransaction: OlderRenewals<LegacyMotorRenewal> | null;
  renewalsHealth: OlderRenewals<LegacyHealthRenewal> | null;
  renewalsLife: OlderRenewals<LegacyLifeRenewal> | null;
  renewalsCv: unknown;
  motorLeads: unknown;
  lifeInsurance: unknown;
  healthSave: unknown;
  healthDelete: unknown;
  savedQuotes: unknown;
  deleteSavedQuotes: unknown;
  lifeSaveQuote: unknown;
  lifeDeleteQuote: unknown;
  previouslyLost?: unknown;
  previouslyQuote?: unknown;
};
export type LeadsField = keyof LeadsState;

const initial: LeadsState = {
  renewalsTransaction: null,
  renewalsHealth: null,
  renewalsLife: null,
  renewalsCv: null,
  motorLeads: null,
  lifeInsurance: null,
  healthSave: null,
  healthDelete: null,
  savedQuotes: null,
  deleteSavedQuotes: null,
  lifeSaveQuote: null,
  lifeDeleteQuote: null,
};

/** Each action brings the one field that it fills. */
const keep = (_: LeadsState, reply: Partial<LeadsState>) => reply;
const changes: Changes<LeadsState> = {
  [SUCCESS_RENEWALS]: keep,
  [SUCCESS_HEALTH_RENEWALS]: keep,
  [SUCCESS_LIFE_RENEWALS]: keep,
  [SUCCESS_CV_RENEWALS]: keep,
  [SUCCESS_MOTOR_LEADS]: keep,
  [SUCCESS_LIFE_INSURANCE]: keep,
  [SUCCESS_HEALTH_SAVE]: keep,
  [SUCCESS_HEALTH_DELETE]: keep,
  [SUCCESS_SAVED_QUOTES_MOTOR]: keep,
  [SUCCESS_DELETE_SAVED_QUOTES]: keep,
  [SUCCESS_LIFE_SAVE]: keep,
  [SUCCESS_LIFE_DELETE]: keep,
  [SUCCESS_PREVIOUSLY_LOST]: keep,
  [SUCCESS_QUOTE_LOST]: keep,
};

export const leadsReducer = tableReducer(initial, {}, changes);
