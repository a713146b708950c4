import { store } from '../../store';
import { LOGOUT } from '../../store/session';
import { navigate } from '../../utils/navigation';
import { notificationRedirection } from './carousel/notificationRedirection';
import { followProductTag } from './followProductTag';

jest.mock('../../utils/navigation', () => ({ navigate: jest.fn() }));

const signIn = (token: string, certificates: { pos_certified: string; pos_life_certified: boolean }) =>
  store.dispatch({
    type: 'user:loginSuccess',
    payload: { data: { token, user: { executive_code: 'PC1', ...certificates } } },
  });

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch({ type: LOGOUT });
});

test.each([
  ['1', false],
  ['0', true],
])('a web journey needs both certificates: %s, %s', (pos_certified, pos_life_certified) => {
  signIn('token-1', { pos_certified, pos_life_certified });
  expect(followProductTag(notificationRedirection, 'health')).toBe(true);
  expect(navigate).toHaveBeenCalledWith('TrainingContainerScreen');
});

test('a journey opens with the session of the moment', () => {
  signIn('token-1', { pos_certified: '1', pos_life_certified: true });
  signIn('token-2', { pos_certified: '1', pos_life_certified: true });
  followProductTag(notificationRedirection, 'cv');
  expect(navigate).toHaveBeenCalledWith(
    'WebView',
    expect.objectContaining({ title: 'Motor Insurance', injectJs: expect.stringContaining('token-2') }),
  );
});

test.each<[string | null, unknown[] | undefined]>([
  ['zv_loans', ['PaymentView', { title: ' ZV Loans' }]],
  ['proposal', ['Proposal']],
  ['constructor', undefined],
  ['', undefined],
  [null, undefined],
])('the tag %p leads to %j', (tag, target) => {
  expect(followProductTag(notificationRedirection, tag)).toBe(!!target);
  expect(jest.mocked(navigate).mock.calls).toEqual(target ? [target] : []);
});
