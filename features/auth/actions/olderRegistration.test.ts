/*
 * Runs the older account actions against the real store with HTTP mocked, and checks that a
 * failure leaves neither a half-made session nor a loading flag behind.
 */
import { reply, serve } from '../../../platform/__mocks__/server';
import { store } from '../../../store';
import { LOGOUT } from '../../../store/session';
import { submitExecutive, submitForget, submitLogin } from './olderRegistration';

jest.mock('../../../platform/http');

const user = () => store.getState().app.user;
// The tests share one store, so each begins with a logout to shed what the one before left.
beforeEach(() => void store.dispatch({ type: LOGOUT }));

test.each([
  ['both steps answered', { authenticate: { token: 'T' }, me: { executive: 7 } }, 'T'],
  ['a reply without a token', { authenticate: {}, me: { executive: 7 } }, null],
  ['no record', { authenticate: { token: 'T' }, me: reply({}, 500) }, null],
])('signs in only when the token and the record have come: %s', async (_, replies, token) => {
  serve(replies);
  await store.dispatch(submitLogin('a@b.in', 'pw'));
  // `token && …` is null in the rows without a token, so these expect no session data at all, even
  // where a token had come.
  expect(user().auth).toEqual({ loading: false, data: token && { token, user: { executive: 7 } } });
  expect(store.getState().app.setToken.token).toBe(token);
});

test('a failure ends what was under way', async () => {
  // With no replies prepared, both calls fail.
  serve({});
  await store.dispatch(submitExecutive('9'));
  await store.dispatch(submitForget('a@b.in'));
  expect(user().executiveData).toEqual({ loading: false, mobile: null });
  expect(user().forgotPassword).toEqual({ loading: false, type: 'user:forgot_password_complete' });
  // The failed `submitForget` leaves the slice's own `type` at the earlier error; its outcome
  // stands in `forgotPassword`.
  expect(user().type).toBe('user:executiveError');
});
