import settings from 'app-settings';

import type { HostKey } from '../config/apiTable';

/** The headers under which a service expects the app's client id and secret. */
const schemes: Partial<Record<HostKey, [string, string]>> = {
  ams: ['Api-Key', 'SECRET-KEY'],
  crop: ['Api-Key', 'SECRET-KEY'],
  uat: ['Api-Key', 'SECRET-KEY'],
  imeetings: ['Api-Key', 'SECRET-KEY'],
  marketing: ['Api-Key', 'SECRET-KEY'],
  auth: ['api-key', 'secret-key'],
  zvpellar: ['api-key', 'secret-key'],
  loyalty: ['CLIENT-ID', 'CLIENT-SECRET'],
};

const WITHOUT_TOKEN: HostKey[] = ['crop', 'uat', 'zvpellar', 'telwa', 'zvautoloan', 'tallyon'];

export const ALLOWED_HEADERS = [
  'Authorization',
  'Content-Type',
  ...['App-ID', 'API-SECRET-KEY', 'Api-Key', 'SECRET-KEY', 'CLIENT-ID', 'CLIENT-SECRET', 'x-client-host'],
];

/** What is wrong with the client's credentials, or nothing. */
export function credentialFault(host: HostKey, headers: Headers) {
  const { appId, apiSecretKey } = settings.hosts[host];
  const [id, secret] = schemes[host] ?? ['App-ID', 'API-SECRET-KEY'];
  if (headers.get(id) !== appId) return `${id} is missing or wrong`;
  if (headers.get(secret) !== apiSecretKey) return `${secret} is missing or wrong`;
  if (host === 'loyalty' && headers.get('x-client-host') !== 'zovimo') return 'x-client-host is missing';
  if (WITHOUT_TOKEN.includes(host) && headers.has('Authorization')) return 'This service takes no token';
  return undefined;
}

/** The token that a call carries; the contest service knows it as a "Bearer". */
export const sentToken = (headers: Headers) =>
  /^(?:Token|Bearer) (.+)$/.exec(headers.get('Authorization') ?? '')?.[1];
