import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { Provider } from 'react-redux';

import { asked, beginSignedIn, choose, open, search, settle } from '../../../components/list/listTest';
import { appConfig } from '../../../config/appConfig';
import { backend } from '../../../sample-backend/inProcess';
import { store } from '../../../store';
import { navigationRef } from '../../../utils/navigation';
import { ClaimsReport } from './ClaimsReport';
import { RaisedClaimScreen } from './RaisedClaimScreen';
import { ClaimScreen } from './ClaimScreen';
import { RaiseIssued } from './RaiseIssued';
import { RaiseIssuedThank } from './RaiseIssuedThank';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));
const told = jest.spyOn(Alert, 'alert').mockImplementation();

const { control } = backend;
const Stack = createNativeStackNavigator();
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const front = () => navigationRef.getCurrentRoute()?.name;

beforeEach(beginSignedIn);

test('a matter about a claim is raised on a policy, whose list then asks again', async () => {
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="ClaimScreen" component={ClaimScreen} />
          <Stack.Screen name="RaiseIssuedScreen" component={RaiseIssued} />
          <Stack.Screen name="RaiseIssuedThankScreen" component={RaiseIssuedThank} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await settle();
  await search('Customer Email', 'customer7@');
  const question = { page: '1', query: 'customer7@', startDate: '', endDate: '' };
  expect(asked('motortransaction').at(-1)).toMatchObject(question);
  press('Raise Issue');

  choose('Select Sub-Issue Type', 'Dispute in DO');
  choose('Select Issue Type', 'Operational Issues');
  expect(screen.queryByText('Dispute in DO')).toBeNull();
  fireEvent.changeText(screen.getByLabelText('Short Description'), '   No order');
  press('Continue');
  choose('Select Sub-Issue Type', 'Pending for DO ');
  expect(asked('createTickets')).toHaveLength(0);

  control.fail('createTickets');
  press('Continue');
  await settle();
  expect(front()).toBe('RaiseIssuedScreen');
  expect(screen.getByLabelText('Short Description')).toHaveDisplayValue('No order');

  const before = asked('motortransaction').length;
  press('Continue');
  press('Continue');
  await settle();
  expect(asked('createTickets')).toHaveLength(2);
  expect(screen.getByText(/^Ticket No: \d+$/)).toBeTruthy();
  expect(asked('motortransaction').slice(before)).toMatchObject([question]);
  press('Go to home page');
  expect(front()).toBe('ClaimScreen');
});

test('claims are searched from the third letter on, and all come back with an empty field', async () => {
  await open(RaisedClaimScreen);
  expect(screen.getByText('92% (23/25)')).toBeTruthy();
  press('More Data');
  await settle();
  expect(asked('listClaim')).toMatchObject([{ page: '1', claim_status: 'both' }, { page: '2' }]);

  const type = async (text: string) => {
    fireEvent.changeText(screen.getByLabelText('Search'), text);
    await settle();
  };
  await type('CL');
  await type('CL-7');
  expect(told).toHaveBeenCalledWith('', 'Special characters not allowed', undefined, undefined);
  expect(asked('listSearchClaim')).toEqual([]);
  await type('CL7');
  expect(asked('listSearchClaim')).toMatchObject([{ search_text: 'CL7', claim_status: 'both' }]);
  expect(screen.queryByText('More Data')).toBeNull();
  await type('');
  expect(asked('listClaim')).toHaveLength(3);

  const claims = () => screen.getAllByRole('button', { name: /^Policy No:/ });
  fireEvent.press(claims()[1]);
  fireEvent.press(claims()[0]);
  expect(screen.getAllByText('Claim Number')).toHaveLength(1);
});

test('an insurer whose numbers the settings lack still has his row', () => {
  jest.replaceProperty(appConfig, 'claimHelplines', { Liberty: ['18001230000'] });
  render(<ClaimsReport />);
  expect(screen.getByText('18001230000')).toBeTruthy();
  expect(screen.getByText('Religare')).toBeTruthy();
});
