import { reply, serve } from '../../../platform/__mocks__/server';
import { store } from '../../../store';
import { LOGOUT } from '../../../store/session';
import { pause } from '../../../utils/pause';
import { setTokenInStore, setUserToken, updateUser } from '../slices/user';
import { doLoginWithPrevToken, getUserDetailsAfterLogin } from './user';

jest.mock('../../../platform/http');

const session = () => store.getState().app.user.auth;
const tokens = () => [store.getState().app.setToken.token, session().data?.token];

beforeEach(() => void store.dispatch({ type: LOGOUT }));

test('each action writes its own tokens', async () => {
  store.dispatch(setUserToken('service'));
  expect(tokens()).toEqual(['service', undefined]);
  expect(store.getState().app.user.type).toBeUndefined();

  const calls = serve({ me: { executive: 7 } });
  await store.dispatch(getUserDetailsAfterLogin({ token: 'service' }));
  expect(calls[0].headers).toMatchObject({ Authorization: 'Token service' });
  expect(session()).toEqual({ loading: false, data: { token: 'service', user: { executive: 7 } } });

  store.dispatch(setTokenInStore('renewed'));
  expect(tokens()).toEqual(['renewed', 'renewed']);
});

test('a sign-in that cannot be completed leaves no token behind', async () => {
  store.dispatch(setUserToken('service'));
  serve({ me: reply({}, 500) });
  expect(await store.dispatch(getUserDetailsAfterLogin({ token: 'service' }))).toBeUndefined();
  expect(tokens()).toEqual([null, undefined]);
});

describe('the stored session at a start', () => {
  beforeEach(() => {
    store.dispatch(setTokenInStore('stored'));
    store.dispatch(updateUser({ executive: 7 }));
  });

  test.each([
    ['the server fails', { me: reply({}, 500) }],
    ['nothing comes back', {}],
    ['a page comes instead of a record', { me: '<html>' }],
    ['a firewall on the way refuses', { me: reply('<html>', 403) }],
  ])('stays when %s', async (_, replies) => {
    serve(replies);
    expect(await store.dispatch(doLoginWithPrevToken())).toBeUndefined();
    expect(session().data).toEqual({ token: 'stored', user: { executive: 7 } });
  });

  test.each([401, 403])(
    'ends wholly when the server answers %i, and the partner is told why',
    async (status) => {
      serve({ me: reply({ detail: 'Invalid token.' }, status) });
      expect(await store.dispatch(doLoginWithPrevToken())).toBeUndefined();
      expect(tokens()).toEqual([null, undefined]);
      await pause(0);
      expect(store.getState().common.modal.props.message).toBe('Invalid token.');
    },
  );

  test('takes the new record, unless the partner has logged out meanwhile', async () => {
    serve({ me: { executive: 8 } });
    expect(await store.dispatch(doLoginWithPrevToken())).toEqual({ executive: 8 });
    expect(session()).toMatchObject({
      type: 'user:TokenLoginSuccess',
      data: { token: 'stored', user: { executive: 8 } },
    });

    const late = store.dispatch(doLoginWithPrevToken());
    store.dispatch({ type: LOGOUT });
    expect(await late).toBeUndefined();
    expect(session().data).toBeNull();
  });
});
