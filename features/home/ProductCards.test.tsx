import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { serve } from '../../platform/__mocks__/server';
import { store } from '../../store';
import { LOGOUT } from '../../store/session';
import { navigate } from '../../utils/navigation';
import type { ProfileUser } from '../auth/slices/user';
import { FeaturesCard, InsuranceCard, TrivonaCard } from './ProductCards';

jest.mock('../../platform/http');
jest.mock('../../utils/navigation', () => ({ navigate: jest.fn(), replace: jest.fn() }));
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  useIsFocused: () => mockIsFocused,
  useNavigation: () => ({ isFocused: () => mockIsFocused }),
}));

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const settle = () => act(async () => {});
const opened = () => jest.mocked(navigate).mock.calls.map(([route, params]) => [route, params]);

function open(user: ProfileUser) {
  store.dispatch({
    type: 'user:loginSuccess',
    payload: { data: { token: 't', user: { executive: 7, executive_code: 'PC1', ...user } } },
  });
  render(
    <Provider store={store}>
      <InsuranceCard />
      <TrivonaCard />
      <FeaturesCard />
    </Provider>,
  );
}

const none = { pos_certified: '0', pos_life_certified: false };
const corporate = (allowed: boolean): ProfileUser => ({
  ...none,
  is_corporate: true,
  userprofile: { allowing_broking_products: allowed, allowing_trivona_products: allowed },
});
const bank = { pan_number: 'ABCPS1001K', ac_number: '501', ac_ifsc_code: 'SAHY0000411' };

beforeEach(() => {
  jest.clearAllMocks();
  mockIsFocused = true;
  store.dispatch({ type: LOGOUT });
  serve({ '7': bank });
});

const REFUSED = 'Please Contact to RM for Further Onboarding Process';
const TRAINING = 'TrainingContainerScreen';

test.each<[string, ProfileUser, string[]]>([
  ['certified for general insurance', { ...none, pos_certified: '1' }, ['WebView', TRAINING, 'PaymentView']],
  ['certified for life', { ...none, pos_life_certified: true }, [TRAINING, 'HealthWeb', 'PaymentView']],
  ['not certified, with bank details', none, [TRAINING, TRAINING, 'PaymentView']],
  ['corporate with the right to sell', corporate(true), ['WebView', 'HealthWeb', 'PaymentView']],
  ['corporate without it', corporate(false), []],
])('motor, life and a card for a partner who is %s', async (_, user, routes) => {
  open(user);
  for (const tile of ['Motor', 'Life', 'ZV Cards']) {
    press(tile);
    await settle();
  }
  expect(opened().map(([route]) => route)).toEqual(routes);
  expect(store.getState().common.modal.props.message).toBe(routes.length ? undefined : REFUSED);
});

test('incomplete bank details lead to the onboarding', async () => {
  serve({ '7': { ...bank, ac_ifsc_code: '' } });
  open(none);
  press('ZV Health');
  await settle();
  expect(opened()).toEqual([['KycAuth', undefined]]);
});

test('of two products tapped during the check the last one opens, once', async () => {
  open(none);
  press('ZV Health');
  press('ZV Cards');
  await settle();
  expect(opened()).toEqual([['PaymentView', { title: 'ZV Cards' }]]);
});

test('nothing opens on top of the screen to which the partner went meanwhile', async () => {
  open(none);
  press('ZV Health');
  mockIsFocused = false;
  await settle();
  expect(opened()).toEqual([]);
});

test('instant payouts are offered only to those who may have them', () => {
  open(none);
  expect(screen.queryByRole('button', { name: 'InstaPay' })).toBeNull();
  act(() => void store.dispatch({ type: 'userProfile', payload: { data: { instapay_option: true } } }));
  expect(screen.getByRole('button', { name: 'InstaPay' })).toBeVisible();
});
