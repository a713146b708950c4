/*
 * Reads and changes the signed-in partner's own records: user, account, bank, consents and photo.
 * Handlers write straight to `partner`, so a later read shows the change. The rest gives sales
 * links, contacts of managers, a city search and fixed loyalty figures.
 */
import settings from 'app-settings';

import { fail, type Call, type Handlers } from '../call';
import { FILES } from '../data/files';
import { has } from '../data/filters';
import { merge } from '../data/merge';
import { CITIES } from '../data/random';

/** The main backend answers with a partner's bank record under the number of his executive record. */
function bankOf({ partner, params }: Call) {
  // `user_id` is text, so the stored number is turned into text before comparing. Throwing stops
  // both the reading and the updating of the bank record.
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

/**
 * The product is a part of the path and the partner's code a parameter: "car" and "P1" give
 * "/sell/car?partner=P1" on the public site.
 */
const salesLink = (product: string, partner: string) =>
  `${settings.sites.publicSite}/sell/${product}?partner=${partner}`;

/**
 * Documents are numbered from 1 by their place in `partner.consent`; `updateUserConsent` takes the
 * 1 off again.
 */
const consentStatus = ({ partner }: Call) => ({
  consent_details: partner.consent.map((is_accepted, i) => ({ consent_doc: i + 1, is_accepted })),
});

export const profileHandlers: Handlers = {
  zovimoV1: {
    getUserDetails: ({ partner }) => partner.user,
    // Here and in `profileUpdate`, `merge` combines the body with the stored record, whereas the
    // bank update below replaces field by field.
    updateUserDetails: ({ partner, body }) => merge(partner.user, body),
    financial_records_get: bankOf,
    bankDetail: bankOf,
    // `bankOf` runs before anything is assigned, so a request for another record changes nothing.
    // Fields that aren't sent keep their values.
    financial_records_update: (call) => Object.assign(bankOf(call), call.body),
    updateDeviceDetail({ partner, body }) {
      // `Boolean` makes any text that isn't empty true, even "false", so the body has to carry a
      // real boolean. The same holds for the other switches here.
      partner.isDeviceActive = Boolean(body.is_active);
      return { is_active: partner.isDeviceActive };
    },
    update_bx_token({ partner, body }) {
      // Tokens are added or replaced by name, and those not sent stay. The answer holds the whole
      // set.
      Object.assign(partner.user.tp_tokens, body);
      return partner.user.tp_tokens;
    },
  },
  zovimo: {
    async uploadPhoto({ db, partner, body }) {
      // The image is stored first and the profile changed after that, so a failed upload leaves
      // the old photo in place.
      partner.user.userprofile.image = await db.store(body.image);
      return partner.user.userprofile;
    },
    // The partner's code comes from the request here, while the card, health plan and loan links
    // take it from the signed-in partner.
    insuranceQRLinks: ({ params }) => ({
      ...Object.fromEntries(
        ['bike', 'car', 'cv', 'health'].map((product) => [product, salesLink(product, params.partner_code)]),
      ),
      life_term: '',
    }),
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
      // Consents that aren't named keep their value, and without a list nothing changes. Document
      // 2, for example, sets place 1.
      for (const { consent_doc, is_accepted } of call.body.consent_details ?? [])
        call.partner.consent[consent_doc - 1] = Boolean(is_accepted);
      return consentStatus(call);
    },
    consentContract: () => [{ file: FILES.policy }, { file: FILES.policy }],
    // Cities are numbered before the filter, so an id doesn't depend on the search.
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
  trivona: {
    trivonaQRLinks: ({ partner }) => ({
      zv_health: salesLink('health-plans', partner.user.executive_code),
      zv_card: salesLink('credit-cards', partner.user.executive_code),
    }),
  },
  zvloan: {
    getLoanQRLnk: ({ partner }) => ({ zv_loan: salesLink('loans', partner.user.executive_code) }),
  },
  miravo: {
    // Grouped in the Indian way, the number is 425000.
    loyalty: () => ({ response: { total_net_permium: 4_25_000, final_club: 'Gold' } }),
  },
};
