import { serve } from '../platform/__mocks__/server';
import { setTokenInStore, setUserToken } from '../features/auth/slices/user';
import { store } from '../store';
import { LOGOUT } from '../store/session';
import {
  amsApiRouter,
  bryxoApiRouter,
  getRequestUrl,
  loyaltyApiRouter,
  tallyonApiRouter,
  uploadDocApiRouter,
  zovimoApiRouter,
  zovimoCropApiRouter,
  zovimoV1ApiRouter,
} from './router';

jest.mock('../platform/http');

beforeEach(() => store.dispatch({ type: LOGOUT }));

test.each([
  [
    'a value in a path',
    'zovimo',
    'financial_records_get',
    { USER_ID: 'a/b?c' },
    'user/a%2Fb%3Fc/financial_records',
  ],
  ['a value in a query', 'ams', 'citySearch', { city: 'A&B #1+x, y/z' }, '?city=A%26B%20%231%2Bx,%20y/z'],
  ['no value', 'ams', 'citySearch', {}, '?city={city}'],
  ['an empty and an unknown value', 'ams', 'citySearch', { city: undefined, other: 1 }, '?city='],
  [
    'a ready piece of a query',
    'zovimo',
    'getMotorRenewal',
    { insurers: 'A B', is_due: '&is_due=true' },
    '=A%20B&is_due=true',
  ],
] as const)('builds the address with %s', (_, host, api, params, end) => {
  expect(getRequestUrl(host, api, params)).toMatch(new RegExp(`${end.replace(/[?+{}]/g, '\\$&')}$`));
});

test('sends each service its credentials and the token that it knows', async () => {
  const calls = serve({});
  const sent = async (call: Promise<unknown>) => {
    await call.catch(() => {});
    return calls.at(-1)!.headers!;
  };
  store.dispatch(setUserToken('service'));
  expect(await sent(amsApiRouter('login'))).not.toHaveProperty('Authorization');
  store.dispatch(setTokenInStore('signed-in'));
  expect(await sent(tallyonApiRouter('passbook'))).not.toHaveProperty('Authorization');

  expect(await sent(amsApiRouter('login'))).toMatchObject({
    'Api-Key': 'sample-ams',
    Authorization: 'Token signed-in',
  });
  expect(await sent(loyaltyApiRouter('getLoyaltyDashboard'))).toMatchObject({
    'CLIENT-ID': 'sample-loyalty',
    'x-client-host': 'zovimo',
    Authorization: 'Token signed-in',
  });
  expect(await sent(zovimoV1ApiRouter('getUserDetails', {}, {}, false, {}))).not.toHaveProperty(
    'Authorization',
  );
  expect(
    await sent(
      zovimoV1ApiRouter('getUserDetails', {}, {}, false, { authorization: 'Bearer x', 'APP-ID': 'own' }),
    ),
  ).toEqual({
    'API-SECRET-KEY': '',
    'Content-Type': 'application/json',
    authorization: 'Bearer x',
    'APP-ID': 'own',
  });

  store.dispatch({ type: 'user:updateUser', payload: { user: { tp_tokens: { bx_token: 'second-line' } } } });
  expect(await sent(bryxoApiRouter('login'))).toHaveProperty('Authorization', 'Token second-line');
});

test('sends form fields and files in their order, for crop insurance under names of its own', async () => {
  const calls = serve({});
  const sent = async (call: Promise<unknown>) => {
    await call.catch(() => {});
    return [...(calls.at(-1)!.body as FormData)].map(([name, value]) => [
      name,
      typeof value === 'string' ? value : `${value.name}, ${value.size} bytes`,
    ]);
  };
  const file = { uri: 'file:///a.jpg', name: 'a.jpg', type: 'image/jpeg', size: 3 };
  const documents = [
    { file, type: 'RC' },
    { type: 'DL', file: undefined },
  ];
  expect(
    await sent(
      zovimoApiRouter('endorsementDocumentList', { id: 7, documents, none: null, last: '' }, {}, true),
    ),
  ).toEqual([
    ['id', '7'],
    ['documents[0]file', 'a.jpg, 3 bytes'],
    ['documents[0]type', 'RC'],
    ['documents[1]type', 'DL'],
    ['last', ''],
  ]);
  const crops = [{ type: 'RC', at: new Date(0), none: null }];
  expect(await sent(zovimoCropApiRouter('cropState', { crops }, {}, true))).toEqual([
    ['crops.0.type', 'RC'],
    ['crops.0.at', '1970-01-01T00:00:00.000Z'],
  ]);
});

test('an upload reports its progress and takes no other good status than 200 and 201', async () => {
  const progress = jest.fn();
  const calls = serve({ doc_upload: { saved: true } });
  await expect(uploadDocApiRouter('uploadDoc', { id: 1 }, {}, false, progress)).resolves.toEqual({
    saved: true,
  });
  calls.at(-1)!.onUpload!(1, 3);
  expect(progress).toHaveBeenCalledWith('0.33');
});
