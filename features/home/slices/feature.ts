import { tableReducer } from '../../../store/reducer';

export type ConsentStatus = { consent_details?: { consent_doc: number; is_accepted?: boolean }[] };
/** First the communication preferences, then the terms. */
export type ConsentContract = { file: string }[];
type ProductRenewals = { renewals_sum?: number | string };
export type PartnerRenewal = {
  /** What the renewals of the next days are worth. */
  response?: { data_1_days?: number; data_3_days?: number; data_7_days?: number; data_30_days?: number };
  all_prodcuts_renewals_sum?: number | string;
  motor?: ProductRenewals;
  health?: ProductRenewals;
  life?: ProductRenewals;
};

export const FEATURE__WHATS_UP_ENABLE_DISABLE = 'enable';
export const CONSENT_GET_CONTRACT_USER = 'get_contract';
export const CONSENT_FETCH_USER_FETCH_STATUS = 'fetch_user_consent';
export const CONSENT_FETCH_USER_UPDATE_STATUS = 'update_user_consent';
export const PATNER_RENEWAL_PROCESS = 'PATNER_RENEWAL_PROCESS';
export const PATNER_RENEWAL_REPONSE = 'partnerRenewal';

/** Each field is an empty record until its answer has come. */
type FeatureState = {
  type: string | null;
  enable: { data?: unknown };
  fetch_user_consent: { data?: ConsentStatus };
  update_user_consent: { data?: ConsentStatus };
  get_contract: { data?: ConsentContract };
  partnerRenewal: { result?: PartnerRenewal };
};

const initial: FeatureState = {
  type: null,
  enable: {},
  fetch_user_consent: {},
  update_user_consent: {},
  get_contract: {},
  partnerRenewal: {},
};

export const featureReducer = tableReducer<FeatureState>(
  initial,
  {
    [PATNER_RENEWAL_PROCESS]: {},
    [PATNER_RENEWAL_REPONSE]: (_, partnerRenewal) => ({ partnerRenewal }),
  },
  {
    [FEATURE__WHATS_UP_ENABLE_DISABLE]: (_, enable) => ({ enable }),
    [CONSENT_GET_CONTRACT_USER]: (_, get_contract) => ({ get_contract }),
    [CONSENT_FETCH_USER_FETCH_STATUS]: (_, fetch_user_consent) => ({ fetch_user_consent }),
    [CONSENT_FETCH_USER_UPDATE_STATUS]: (_, update_user_consent) => ({ update_user_consent }),
  },
);

export const enabledFeature = (data: unknown) => ({
  type: FEATURE__WHATS_UP_ENABLE_DISABLE,
  payload: { data },
});
export const contract = (data: ConsentContract) => ({ type: CONSENT_GET_CONTRACT_USER, payload: { data } });
export const fetch = (data: ConsentStatus) => ({ type: CONSENT_FETCH_USER_FETCH_STATUS, payload: { data } });
export const update = (data: ConsentStatus) => ({
  type: CONSENT_FETCH_USER_UPDATE_STATUS,
  payload: { data },
});
export const partnerRenewalData = (result: PartnerRenewal) => ({
  type: PATNER_RENEWAL_REPONSE,
  payload: { result },
});
