import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';

import { settle } from '../../../components/list/listTest';
import { share } from '../../../platform/share';
import { store } from '../../../store';
import * as tickets from '../../helpdesk/actions/tickets';
import type { PolicyIssuanceTicket } from '../slices/records';
import {
  RequestDetailsClosePolicy,
  RequestDetailsOffLine,
  RequestDetailsOpen,
  RequestDetailsOpenPolicy,
} from './RequestTimeline';

jest.mock('../../../platform/files', () => ({}));
jest.mock('../../../platform/share', () => ({ share: jest.fn(async () => {}) }));

const Stack = createNativeStackNavigator<Record<string, object | undefined>>();
const show = (Screen: ComponentType, item?: Partial<PolicyIssuanceTicket>) =>
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Request" component={Screen} initialParams={item && { item }} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );

const request = (
  status: number,
  subStatus: number,
  news: string,
  steps = 3,
): Partial<PolicyIssuanceTicket> => ({
  ...{ policy_issuance_status: status, policy_issuance_sub_status: subStatus },
  followups: [{ title: 'Created' }, { title: 'Assigned' }, {}]
    .slice(3 - steps)
    .map((followup, place) => ({ ...followup, ...(place === steps - 1 && { followup_title: news }) })),
});
const quotes = [
  { insurer_name: 'Asked', insurer_quote_id: 'Q1', premium_amount: 900 },
  { insurer_name: 'Unwilling', insurer_quote_id: 'Q2', premium_amount: 800, decline_quote: true },
];
const MODIFY = 'Request Quote Modification';

test.each<[string, Partial<PolicyIssuanceTicket>, shown: string[], hidden: string[]]>([
  ['a demand', request(6, 1, 'Additional Demand'), ['Additional Requirements', 'Submit'], [MODIFY]],
  ['a demand after the payment link', request(6, 3, 'Additional Demand'), [], ['Submit']],
  ['a demand as the second news', request(6, 1, 'Additional Demand', 2), [], ['Submit']],
  ['a payment link', request(6, 3, 'Payment Link Received'), ['Remarks', 'Submit'], ['Download']],
  [
    'quotes',
    { ...request(7, 2, 'Reminder Mail Send'), insurer_preferences: quotes },
    ['₹ 900', 'Proceed for payment', 'Declined', MODIFY],
    ['Q2', '₹ 800', 'Submit'],
  ],
  [
    'no quotes yet',
    { ...request(7, 2, 'Quotation Received'), insurer_preferences: [] },
    [MODIFY],
    ['Submit'],
  ],
  ['no list of quotes', request(7, 2, 'Quotation Received'), [], [MODIFY, 'Submit']],
])('what the partner can answer to %s', (_, item, shown, hidden) => {
  show(RequestDetailsOpen, item);
  shown.forEach((text) => expect(screen.queryAllByText(text)).not.toHaveLength(0));
  hidden.forEach((text) => expect(screen.queryByText(text)).toBeNull());
});

test('a request that is done with takes no answer, and tells what was asked for', () => {
  show(RequestDetailsOffLine, {
    ...request(6, 1, 'Additional Demand'),
    ...{ ticket_id: 'PI1', product: 2, commercial_vehicle_class: 3, previous_policy_available: true },
    ...{ policy_issuance_extended: null, insurer_preferences: quotes, registration_date: '2019-06-14' },
  });
  ['Ticket N0', 'PI1', 'MIS_D', 'Yes', 'No', '14-Jun-2019', '%', '• Asked\n• Unwilling'].forEach((text) =>
    screen.getByText(text),
  );
  screen.getByText('Attached Documents');
  fireEvent.press(screen.getAllByText('+')[1]);
  expect(screen.queryByText('Submit')).toBeNull();
});

test('only a payment link that waits for the customer is shared', () => {
  const item = request(6, 3, 'Payment Link Received');
  item.followups![2].comment = 'Pay here';
  show(RequestDetailsOpenPolicy, item);
  fireEvent.press(screen.getByText('Pay here'));
  expect(share).toHaveBeenCalledWith({ message: 'Pay here' });
  screen.unmount();
  show(RequestDetailsClosePolicy, item);
  fireEvent.press(screen.getAllByText('+')[1]);
  fireEvent.press(screen.getByText('Pay here'));
  expect(share).toHaveBeenCalledTimes(1);
});

test('a request can be answered again only once the list has brought it anew', async () => {
  jest.spyOn(tickets, 'submitTicketFollowup').mockReturnValue(async () => ({}));
  const old = request(6, 1, 'Additional Demand');
  show(RequestDetailsOpen, old);
  fireEvent.changeText(screen.getByLabelText('Additional Requirements'), 'Here it is');
  fireEvent.press(screen.getByLabelText('Submit'));
  await settle();
  screen.unmount();
  show(RequestDetailsOpen, old);
  screen.getByText('Your answer has been sent.');
  expect(screen.queryByText('Submit')).toBeNull();
  screen.unmount();
  show(RequestDetailsOpen, { ...old });
  screen.getByText('Submit');
});

test('opened without a request it says so', () => {
  show(RequestDetailsOpenPolicy);
  screen.getByText('No data found.');
});
