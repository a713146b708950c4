import { backend } from '../../../sample-backend/inProcess';
import { store } from '../../../store';
import {
  getCollateralList,
  getListTag,
  personalizeMarketingList,
  personalizeSaveApi,
  saveDownload,
  saveEditDownload,
} from './marketing';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));

const marketing = () => store.getState().app.marketing;
const envelope = <Body extends object>(body: Body) => ({ body, type: 'POST' as const });
const text = { name: 'Asha', phoneNumber: '9000000001', collateralID: 1, languageID: 1, type: 2 as const };
const own = { id: 'SP10001', pageNo: 1, pageSize: 10 };

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  const session = backend.signIn();
  store.dispatch({ type: 'user:loginSuccess', payload: { data: session } });
  store.dispatch({ type: 'user:setAMSToken', payload: { token: session.token } });
});
afterEach(() => jest.useRealTimers());

test('a partner chooses a poster, puts his name on it and finds it among his own', async () => {
  await store.dispatch(getListTag(envelope({})));
  expect(marketing()).toMatchObject({ categoryIndex: 1, isRequesting: false });
  await store.dispatch(getCollateralList(envelope({ collateralTypeID: 1, tagID: 1, languageID: 2 })));
  const [poster] = (marketing().collateral as { data: { collateralID: number }[] }).data;

  await store.dispatch(saveDownload(envelope(text)));
  expect(marketing().saveDownload).toMatchObject({ data: { byteData: expect.stringMatching(/^iVBOR/) } });
  await store.dispatch(personalizeSaveApi({ collateralId: poster.collateralID, name: 'Asha' }));
  await store.dispatch(personalizeMarketingList(own));
  expect(marketing().personalizeData).toEqual({
    result: [expect.objectContaining({ collateralID: poster.collateralID, name: 'Asha' })],
  });
});

test.each([
  { api: 'getListTag', errors: ['Not for you'], ask: () => getListTag(envelope({})), told: 'Not for you' },
  { api: 'getListTag', ask: () => getListTag(envelope({})), told: 'Something went wrong' },
  { api: 'personalizeMarketingSave', ask: () => personalizeSaveApi({}), told: 'Something went wrong' },
  {
    api: 'saveCollateralDownlaod',
    ask: () => saveDownload(envelope(text)),
    told: 'Please try again after sometime',
  },
  {
    api: 'saveCollateralDownlaod',
    ask: () => saveEditDownload(envelope(text)),
    told: 'Please try after sometime, server not respond ',
  },
])('a refused $api changes nothing and says "$told"', async ({ api, errors, ask, told }) => {
  const { collateralType, personalizeDataSave, saveDownload: drawn } = marketing();
  backend.control.fail(api, 200, { status: 'failure', errors, data: { collateral: [] } });
  expect(await store.dispatch(ask())).toBeUndefined();
  jest.runAllTimers();
  expect(store.getState().common.modal.props?.message).toBe(told);
  const kept = { collateralType, personalizeDataSave, saveDownload: drawn, isRequesting: false };
  expect(marketing()).toMatchObject(kept);
});
