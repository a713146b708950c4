import { appConfig } from '../config/appConfig';
import type { ApiName, HostKey } from '../config/apiTable';
import { log } from '../platform/log';
import { store } from '../store';
import { sessionNumber } from '../store/session';
import { LateAnswer } from './failure';
import { formDataParserWrapper } from './formData';
import { fetchWrapper, fetchWrapperForUplaodDocument } from './wrapper';

export type UrlParams = Record<string, unknown>;
type Headers = Record<string, string>;

const getHostConfig = (host: HostKey) => appConfig.host[host];

/** A value in a path is encoded whole; in a query the marks ", : /" stay readable. */
export const encodeUrlValue = (value: string, inQuery = true) =>
  inQuery ? encodeURIComponent(value).replace(/%(2C|3A|2F)/g, decodeURIComponent) : encodeURIComponent(value);

/**
 * The address of a call. A placeholder behind "=" or "/" takes a value, which is encoded; any other takes a
 * piece of a query that its caller has made ready. A placeholder without a parameter stays as written.
 */
export function getRequestUrl(host: HostKey, api: string, urlParams: UrlParams) {
  const { url, api: endpoints } = getHostConfig(host);
  const template = url + endpoints[api].path;
  const queryStart = template.indexOf('?');
  const values = new Map(Object.entries(urlParams).map(([key, value]) => [key.toLowerCase(), value]));
  return template.replace(/([=/]?)\{(\w+)\}/g, (placeholder, before: string, key: string, at: number) => {
    if (!values.has(key.toLowerCase())) return placeholder;
    const value = values.get(key.toLowerCase());
    const text = value === undefined ? '' : String(value);
    return before + (before ? encodeUrlValue(text, queryStart >= 0 && at > queryStart) : text);
  });
}

/** The names under which a service takes the app's client id and secret. */
const CREDENTIAL_NAMES: Partial<Record<HostKey, [string, string]>> = {
  ams: ['Api-Key', 'SECRET-KEY'],
  crop: ['Api-Key', 'SECRET-KEY'],
  uat: ['Api-Key', 'SECRET-KEY'],
  imeetings: ['Api-Key', 'SECRET-KEY'],
  marketing: ['Api-Key', 'SECRET-KEY'],
  auth: ['api-key', 'secret-key'],
  zvpellar: ['api-key', 'secret-key'],
  loyalty: ['CLIENT-ID', 'CLIENT-SECRET'],
};

export function baseHeaders(host: HostKey): Headers {
  const { appId, apiSecretKey } = getHostConfig(host);
  const [idName, secretName] = CREDENTIAL_NAMES[host] ?? ['App-ID', 'API-SECRET-KEY'];
  return {
    [idName]: appId,
    [secretName]: apiSecretKey,
    ...(host === 'loyalty' && { 'x-client-host': 'zovimo' }),
  };
}

const WITHOUT_TOKEN: HostKey[] = ['crop', 'uat', 'zvpellar', 'telwa', 'zvautoloan', 'tallyon'];

/** The second product line's token: of the last sign-in there, else that on the partner's record, else of his registration. */
function getBXToken() {
  const { user, bryxo } = store.getState().app;
  return bryxo.login?.token || user.auth.data?.user?.tp_tokens?.bx_token || bryxo.register?.token;
}

export function getToken(host: HostKey) {
  const { user, setToken } = store.getState().app;
  if (WITHOUT_TOKEN.includes(host)) return undefined;
  if (host === 'ams') return user.auth.data?.token;
  return host === 'bryxo' ? getBXToken() : setToken.token;
}

/** Extra headers, even none, take the place of the stored token: the caller sends one of his own choice. */
export function getRequestHeader(host: HostKey, isFormData: boolean, extra?: Headers): Headers {
  const headers = baseHeaders(host);
  // The phone or browser names the type of form data itself, with the boundary of its parts.
  if (!isFormData) headers['Content-Type'] = 'application/json';
  if (extra) {
    const given = Object.keys(extra).map((name) => name.toLowerCase());
    const kept = Object.entries(headers).filter(([name]) => !given.includes(name.toLowerCase()));
    return { ...Object.fromEntries(kept), ...extra };
  }
  const token = getToken(host);
  return token ? { ...headers, Authorization: `Token ${token}` } : headers;
}

type Call = {
  host: HostKey;
  api: string;
  body?: object | string;
  urlParams?: UrlParams;
  isFormData?: boolean;
  isUpload?: boolean;
  onProgress?: (part: string) => void;
  headers?: Headers;
};

async function baseApiRouter({
  host,
  api,
  body = {},
  urlParams = {},
  isFormData = false,
  isUpload = false,
  onProgress,
  headers,
}: Call): Promise<any> {
  log.info(`${host} ${api}`);
  const session = sessionNumber();
  const call = {
    method: getHostConfig(host).api[api].method,
    url: getRequestUrl(host, api, urlParams),
    headers: getRequestHeader(host, isFormData, headers),
    body: isFormData ? await formDataParserWrapper(host, body as object) : JSON.stringify(body),
  };
  if (session !== sessionNumber()) throw new LateAnswer(); // the partner left while his files were read
  return isUpload ? fetchWrapperForUplaodDocument(call, onProgress) : fetchWrapper(call);
}

/** `headers` are for a token of the caller's choice. */
const router =
  <Host extends HostKey>(host: Host) =>
  <Reply = any>(
    api: ApiName<Host>,
    body?: object | string,
    urlParams?: UrlParams,
    isFormData?: boolean,
    headers?: Headers,
  ): Promise<Reply> =>
    baseApiRouter({ host, api, body, urlParams, isFormData, headers });

export const advisorApiRouter = router('advisor');
export const amsApiRouter = router('ams');
export const authApiRouter = router('auth');
export const autotransactionsApiRouter = router('autoLoantransactions');
export const bankApiRouter = router('bankDetails');
export const bryxoApiRouter = router('bryxo');
export const CrossSalesApiRouter = router('crossSales');
export const helpDeskApiRouter = router('helpDesk');
export const iMeetingApiRouter = router('imeetings');
export const leadsApiRouter = router('lead');
export const lifeApiRouter = router('life');
export const lifeJouneryApiRouter = router('lifejourney');
export const loyaltyApiRouter = router('loyalty');
export const marketingApiRouter = router('marketing');
export const miravoApiRouter = router('miravo');
export const orvelApiRouter = router('orvel');
export const proposalsApiRouter = router('proposal');
export const ruvokApiRouter = router('ruvok');
export const salesApiRouter = router('sales');
export const tallyonApiRouter = router('tallyon');
export const tallyonV2ApiRouter = router('tallyonV2');
export const telwaApiRouter = router('telwa');
export const transactionsApiRouter = router('transactions');
export const trivonaApiRouter = router('trivona');
export const trivonaUAtApiRouter = router('trivonaUat');
export const trivonatransactionsApiRouter = router('trivonatransactions');
export const uatApiRouter = router('uat');
export const zovimoCropApiRouter = router('crop');
export const zovimoV1ApiRouter = router('zovimoV1');
export const zvAutoLoansApiRouter = router('zvautoloan');
export const zvLoanApiRouter = router('zvloan');
export const zvPellarApiRouter = router('zvpellar');
export const zvlifesalesApiRouter = router('zvlifesales');
export const zvsalesApiRouter = router('zvsales');

export const zovimoApiRouter = <Reply = any>(
  api: ApiName<'zovimo'>,
  body?: object | string,
  urlParams?: UrlParams,
  isFormData?: boolean,
  isUpload = false,
  onProgress?: (part: string) => void,
): Promise<Reply> =>
  baseApiRouter({ host: 'zovimo', api, body, urlParams, isFormData, isUpload, onProgress });

/** Uploads unless told otherwise. Mind the order: the progress comes before the flag here. */
export const uploadDocApiRouter = <Reply = any>(
  api: ApiName<'uploadDocument'>,
  body?: object | string,
  urlParams?: UrlParams,
  isFormData?: boolean,
  onProgress?: (part: string) => void,
  isUpload = true,
): Promise<Reply> =>
  baseApiRouter({ host: 'uploadDocument', api, body, urlParams, isFormData, isUpload, onProgress });
