import { fail, type Call, type Handlers } from '../call';
import { FILES } from '../data/files';
import { has } from '../data/filters';
import { CITIES } from '../data/random';

/** Changes a record as the backend does: inner records field by field, anything else replaced. */
function merge(record: Record<string, any>, changes: Record<string, any>) {
  for (const [key, value] of Object.entries(changes)) {
    const isRecord = value && typeof value === 'object' && !Array.isArray(value);
    if (isRecord) record[key] = merge({ ...record[key] }, value);
    else record[key] = value;
  }
  return record;
}

/** The main backend answers with a partner's bank record under the number of his executive record. */
function bankOf({ partner, params }: Call) {
  if (String(partner.user.executive) !== params.user_id) throw fail(403, { detail: ['Not your record.'] });
  return partner.bank;
}

/** Long, short and missing details. */
const MANAGERS = [
  {
    name: 'Venkatanarasimharajuvaripeta Balasubramaniam',
    reporting_type: 20,
    mobile_no: '9000100001',
    email: 'balasubramaniam.relationship.manager@example.in',
  },
  { name: 'Suresh Pillai', reporting_type: 5, mobile_no: '9000100002', email: null },
  { name: '', reporting_type: null, mobile_no: null, email: 'renewals@example.in' },
  { name: 'Anjali Deshpande', reporting_type: 25, mobile_no: '9000100004', email: 'anjali@example.in' },
  { name: 'Farhan Qureshi', reporting_type: 9, mobile_no: '9000100005', email: 'farhan@example.in' },
];

const consentStatus = ({ partner }: Call) => ({
  consent_details: partner.consent.map((is_accepted, i) => ({ consent_doc: i + 1, is_accepted })),
});

export const profileHandlers: Handlers = {
  zovimoV1: {
    getUserDetails: ({ partner }) => partner.user,
    updateUserDetails: ({ partner, body }) => merge(partner.user, body),
    financial_records_get: bankOf,
    bankDetail: bankOf,
    financial_records_update: (call) => Object.assign(bankOf(call), call.body),
    updateDeviceDetail({ partner, body }) {
      partner.isDeviceActive = Boolean(body.is_active);
      return { is_active: partner.isDeviceActive };
    },
    update_bx_token({ partner, body }) {
      Object.assign(partner.user.tp_tokens, body);
      return partner.user.tp_tokens;
    },
  },
  zovimo: {
    uploadPhoto({ partner }) {
      partner.user.userprofile.image = FILES.banner;
      return partner.user.userprofile;
    },
  },
  ams: {
    getAmsUserProfileDetails: ({ partner }) => partner.account,
    profileUpdate: ({ partner, body }) => merge(partner.account, body),
    enableWhatsUp({ partner, body }) {
      partner.account.whatsapp_notification_enabled = Boolean(body.whatsapp_notification_enabled);
      return { whatsapp_notification_enabled: partner.account.whatsapp_notification_enabled };
    },
    managersDetails: () => MANAGERS,
    fetchUserConsentStatus: consentStatus,
    updateUserConsent(call) {
      for (const { consent_doc, is_accepted } of call.body.consent_details ?? [])
        call.partner.consent[consent_doc - 1] = Boolean(is_accepted);
      return consentStatus(call);
    },
    consentContract: () => [{ file: FILES.policy }, { file: FILES.policy }],
    citySearch: ({ params }) =>
      CITIES.map((city, i) => ({ id: i + 1, city })).filter(({ city }) => has(city, params.city)),
  },
  auth: {
    updateInstapay({ partner, body }) {
      partner.account.instant_payout_status = Boolean(body.instant_payout);
      return { instant_payout_status: partner.account.instant_payout_status };
    },
    callManager: () => MANAGERS,
  },
  miravo: {
    loyalty: () => ({ response: { total_net_permium: 4_25_000, final_club: 'Gold' } }),
  },
};
