import { getRequestHeader, getRequestUrl } from '../api/router';
import { apiTable, type HostKey } from '../config/apiTable';
import { appConfig } from '../config/appConfig';
import { createBackend, type Backend } from './app';
import { credentialFault } from './credentials';
import { findCall } from './routing';

const hosts = Object.keys(apiTable) as HostKey[];

const ask = ({ api, signIn }: Backend, name: string, token: string | undefined = signIn().token) =>
  api.request(getRequestUrl('zovimoV1', name, {}), {
    method: appConfig.host.zovimoV1.api[name].method,
    headers: getRequestHeader('zovimoV1', false, token ? { Authorization: `Token ${token}` } : {}),
  });

it('finds the api name behind every address that the app can build', () => {
  const lost: string[] = [];
  for (const host of hosts)
    for (const [name, { method, path }] of Object.entries(appConfig.host[host].api)) {
      const keys = [...path.matchAll(/[=/]\{(\w+)\}/g)].map(([, key]) => key);
      const params = Object.fromEntries(keys.map((key, i) => [key, `A&B/${i}`]));
      const call = findCall(method, getRequestUrl(host, name, { is_due: '', endpoint: '', ...params }));
      const isRight = call?.host === host && call.twins.includes(name);
      // Only calls that look alike may be taken for each other.
      const shape = (api: string) => appConfig.host[host].api[api].path.replace(/\{\w+\}/g, '{}');
      if (!isRight || call.twins.some((twin) => shape(twin) !== shape(name))) lost.push(`${host}.${name}`);
      else if (call.api === name) expect(call.params).toMatchObject(params);
    }
  expect(lost).toEqual([]);
});

it('knows the credentials of every service, and refuses those of another', () => {
  const fault = (host: HostKey, of: HostKey) =>
    credentialFault(host, new Headers(getRequestHeader(of, false)));
  expect(hosts.filter((host) => fault(host, host))).toEqual([]);
  expect(fault('ams', 'zovimo')).toBeTruthy();
  expect(fault('loyalty', 'ams')).toBeTruthy();
  expect(
    credentialFault('crop', new Headers({ 'Api-Key': '', 'SECRET-KEY': '', Authorization: 'Token x' })),
  ).toBe('This service takes no token');
});

it('lets nobody in without a living token, and says which call has no handler', async () => {
  const backend = createBackend();
  expect((await ask(backend, 'getUserDetails')).status).toBe(200);
  expect((await ask(backend, 'getUserDetails', '')).status).toBe(401);
  expect((await ask(backend, 'getUserDetails', 'old')).status).toBe(401);
  const gap = await backend.api.request(getRequestUrl('uat', 'priceList', {}), {
    method: 'POST',
    headers: getRequestHeader('uat', false),
  });
  expect([gap.status, await gap.text()]).toEqual([501, expect.stringContaining('uat.priceList')]);
});

it('refuses an address that the app has not filled in, whatever the partner has typed', async () => {
  const { api, signIn } = createBackend();
  const headers = getRequestHeader('zovimo', false, { Authorization: `Token ${signIn().token}` });
  const ask = async (params: Record<string, string>) => {
    const answer = await api.request(getRequestUrl('zovimo', 'searchTransaction', params), { headers });
    return [answer.status, await answer.text()];
  };
  expect(await ask({ query: '' })).toEqual([400, expect.stringContaining('executive was')]);
  expect(await ask({ executive: 'SP10001' })).toEqual([400, expect.stringContaining('query was')]);
  for (const query of ['{query}', '100%', '%7Bquery%7D'])
    expect((await ask({ executive: 'SP10001', query }))[0]).toBe(200);
});

it('remembers the fields of a form in their order, and no secrets', async () => {
  const { api, signIn, control } = createBackend();
  const body = new FormData();
  body.append('documents[0]file', new File(['RC'], 'rc.jpg'));
  body.append('otp', '123456');
  body.append('documents[0]type', 'RC');
  const headers = getRequestHeader('zovimo', true, { Authorization: `Token ${signIn().token}` });
  await api.request(getRequestUrl('zovimo', 'createTicketsV2', {}), { method: 'POST', headers, body });
  expect(control.calls[0].form).toEqual([
    ['documents[0]file', { name: 'rc.jpg', size: 2 }],
    ['documents[0]type', 'RC'],
  ]);
});

it('fails, delays and holds the calls that it is told to, and forgets it after a reset', async () => {
  const backend = createBackend();
  const { control } = backend;
  const status = async (name = 'getUserDetails') => (await ask(backend, name)).status;

  control.fail('getUserDetails');
  control.fail('getUserDetails', 204);
  expect([await status(), await status(), await status()]).toEqual([500, 204, 200]);
  control.block('zovimoV1.getUserDetails');
  expect(await (await ask(backend, 'getUserDetails')).text()).toContain('<h1>');

  control.fail('getUserDetails', 0);
  await expect(ask(backend, 'getUserDetails')).rejects.toBeDefined();

  const release = control.hold('getUserDetails');
  const order: string[] = [];
  const first = status().then(() => order.push('held'));
  await status().then(() => order.push('free'));
  release();
  await first;
  expect(order).toEqual(['free', 'held']);

  control.expireSession();
  expect([await status(), await status('updateDeviceDetail')]).toEqual([401, 401]);
  control.reset();
  expect(await status()).toBe(200);
  expect(control.calls).toEqual([
    { method: 'GET', host: 'zovimoV1', api: 'getUserDetails', params: { embed: 'userprofile' } },
  ]);
});
