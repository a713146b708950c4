import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { store } from '../../store';
import { hideModal, showError } from '../../store/common/plain';
import { LOGOUT } from '../../store/session';
import { fetch } from './slices/feature';
import { useConsentCheck } from './watch';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }));
jest.mock('../../utils/navigation', () => ({}));

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const wait = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));
const dispatch = (action: Parameters<typeof store.dispatch>[0]) => act(() => void store.dispatch(action));
const modal = () => store.getState().common.modal;
const isAsked = () => modal().type === 'POSCONSENT' && modal().props.show;

const missing = () => fetch({ consent_details: [{ consent_doc: 1, is_accepted: true }] });

beforeEach(() => {
  jest.useFakeTimers();
  mockIsFocused = true;
  store.dispatch({ type: LOGOUT });
});
afterEach(() => jest.useRealTimers());

test.each([
  [undefined, false],
  [[], true],
  [[true], true],
  [[true, false], true],
  [[false, true], false],
])('with the answers %j the partner is asked: %s', async (answers, expected) => {
  store.dispatch(
    fetch({ consent_details: answers?.map((is_accepted, i) => ({ consent_doc: i + 1, is_accepted })) }),
  );
  renderHook(useConsentCheck, { wrapper });
  await wait(500);
  expect(!!isAsked()).toBe(expected);
});

test('it waits for another dialog, and asks once for each answer', async () => {
  renderHook(useConsentCheck, { wrapper });
  dispatch(showError('Internal Server Error'));
  dispatch(missing());
  await wait(5000);
  expect(isAsked()).toBe(false);
  dispatch(hideModal('MESSAGE_BOX', { show: false }));
  await wait(500);
  expect(isAsked()).toBe(true);
  // The dialog asks the server again, then the partner accepts, and the reply takes its time.
  dispatch(missing());
  dispatch(hideModal('POSCONSENT', { show: false }));
  await wait(5000);
  expect(isAsked()).toBe(false);
  // The acceptance has failed.
  dispatch(missing());
  await wait(500);
  expect(isAsked()).toBe(true);
  // An earlier acceptance has reached the server after all.
  dispatch(fetch({ consent_details: [1, 2].map((consent_doc) => ({ consent_doc, is_accepted: true })) }));
  expect(isAsked()).toBe(false);
});

test('a partner who has left is not asked', async () => {
  const { unmount } = renderHook(useConsentCheck, { wrapper });
  dispatch(missing());
  unmount();
  await wait(1000);
  expect(isAsked()).toBe(false);
});
