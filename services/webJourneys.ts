import { store } from '../store';
import { sessionScript } from '../utils/script';
import { stringFormat } from '../utils/strings';

/** What the route `WebView` is opened with. */
export type WebJourneyParams = {
  title: string;
  url: string;
  showMenu: false;
  disableReload: true;
  injectJs: string;
};

function signedInPartner() {
  const { user, ams } = store.getState().app;
  const { token, user: person } = user.auth.data ?? {};
  return { token, person, cache: person?.ams_cache_data, profile: ams.userProfile?.data };
}

/** The partner as the quote platforms know him. */
function journeyPartner() {
  const { token, person } = signedInPartner();
  return {
    designation: null,
    first_name: person?.first_name,
    last_name: person?.last_name,
    middle_name: person?.middle_name,
    pos_code: person?.executive_code,
    token,
    user_type: 'Partner',
    username: person?.unique_code,
  };
}

/** The partner as the platform's single sign-on knows him. */
export function signOnPartner() {
  const { token, person, cache } = signedInPartner();
  return {
    token,
    user_type: cache?.user_type,
    first_name: cache?.first_name,
    last_name: cache?.last_name,
    middle_name: null,
    username: cache?.unique_code,
    pos_code: person?.executive_code,
    designation: null,
  };
}

function personEntries() {
  const { person, profile } = signedInPartner();
  return {
    middle_name: '',
    last_name: person?.last_name,
    email: person?.email,
    mobile: person?.mobile,
    is_web_user: false,
    aadhaar_number: person?.userprofile?.aadhar_number,
    pan_number: person?.userprofile?.pan_number,
    active: profile?.is_active,
    pos_status: !!profile?.gi_pos_status,
  };
}

function quoteEntries() {
  const { token, person } = signedInPartner();
  return {
    token,
    partner_code: person?.executive_code,
    username: person?.first_name,
    first_name: person?.first_name,
    ...personEntries(),
    items: journeyPartner(),
  };
}

const journey = (title: string, url: string, injectJs: string): WebJourneyParams => ({
  title,
  url,
  showMenu: false,
  disableReload: true,
  injectJs,
});

/** Motor journey of the quote platform. */
export const getWebParamForOrvel = (title: string, url: string) =>
  journey(title, url, sessionScript({ storage: 'sessionStorage', entries: quoteEntries() }));

/** Health journey of the quote platform. */
export const getWebParamForHealthOrvel = (title: string, url: string) =>
  journey(title, url, sessionScript({ entries: quoteEntries() }));

/** Term plans of the life platform. */
export function getWebParamForLife(title: string, url: string) {
  const { token, person } = signedInPartner();
  const entries = {
    ta_token: token,
    code: person?.unique_code,
    ta_pos_code: person?.executive_code,
    userInfo: journeyPartner(),
    ta_user_type: 'Partner',
    ta_user_name: person?.first_name,
    ...personEntries(),
  };
  return journey(title, url, sessionScript({ entries }));
}

/** Health journeys behind the single sign-on. Their address may ask for the partner's code. */
export function getWebParamForRoruvid(title: string, url: string) {
  const { token, person } = signedInPartner();
  const address = stringFormat(url, { agent_id: encodeURIComponent(person?.executive_code ?? '') });
  return journey(
    title,
    address,
    sessionScript({ entries: { SSO_user_motor: token, SSO_user: signOnPartner() } }),
  );
}

export const getWebParamForTrivona = getWebParamForRoruvid;

/** For the route `HealthWeb`: a platform that takes the partner's session from a posted form. */
export const getWebParamForForm = (title: string, url: string, fields: object = {}) => ({
  title,
  url,
  method: 'POST',
  headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
  body: { token: signedInPartner().token, ...fields },
});

/** The script alone; the caller adds the title and the address. */
export function getWebParamForPayoutGrid() {
  const { token, person, cache, profile } = signedInPartner();
  const items = {
    username: cache?.unique_code,
    token,
    user_type: cache?.user_type,
    first_name: cache?.first_name,
    last_name: cache?.last_name,
    middle_name: null,
    pos_code: person?.executive_code,
    designation: profile?.designation,
    referral_code: cache?.referral_code,
    phone: person?.mobile,
    registration_date: profile?.registration_date,
    is_active: profile?.is_active,
    cluster: null,
    city: null,
  };
  return { injectJs: sessionScript({ entries: { token, items }, reload: true }) };
}
