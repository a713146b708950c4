import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Provider } from 'react-redux';

import { serve } from '../../platform/__mocks__/server';
import { store } from '../../store';
import { CallView } from './CallView';

jest.mock('../../platform/http');

const show = async (answer: unknown, supportContacts: unknown) => {
  const calls = serve({ current_managers_personal_details: answer });
  store.dispatch({ type: 'user:loginSuccess', payload: { data: { user: { executive_code: 'E1' } } } });
  store.dispatch({ type: 'DEDICATED_CONTACT_SUCCESS', payload: supportContacts });
  render(
    <Provider store={store}>
      <CallView show />
    </Provider>,
  );
  await act(async () => {});
  return calls;
};
const manager = (reporting_type: unknown, mobile_no: string | null) => ({ reporting_type, mobile_no });
const numbers = () => screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel);

test.each([
  ['of its own answer', [manager(5, '1'), manager(9, '2'), manager(9, '3')], [manager(9, '4')], '2'],
  ['of the support contacts', [manager('9', '2')], [manager(9, '4')], '4'],
  ['without a number', [manager(9, null)], null, 'NA'],
  ['missing', {}, null, undefined],
])('the life manager %s', async (_, answer, supportContacts, number) => {
  const calls = await show(answer, supportContacts);
  expect(calls.map(({ json }) => json)).toEqual([{ user_id: 'E1' }]);
  expect(numbers().slice(1)).toEqual(number ? [`Call your life manager ${number}`] : []);
});

test('calls a number, and as an app-wide dialog closes by itself', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await show([manager(9, '9000100005')], null);
  fireEvent.press(screen.getByLabelText(/life manager/));
  await act(async () => {});
  expect(open).toHaveBeenCalledWith('tel:9000100005');

  fireEvent(screen.getByTestId('backdrop'), 'responderRelease');
  expect(store.getState().common.modal).toEqual({ type: 'CALLING', props: { show: false } });
});
