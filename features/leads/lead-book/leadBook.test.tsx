import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { backend } from '../../../sample-backend/inProcess';
import { store } from '../../../store';
import { navigate, navigationRef } from '../../../utils/navigation';
import { beginSignedIn, choose, settle } from '../../../components/list/listTest';
import * as actions from '../actions/leads';
import type { CrmLead } from '../slices/leadsV2';
import { AddLeadV3 } from './AddLeadV3';
import { validatName } from './fieldChecks';
import { LeadDetail } from './lead-page/LeadDetail';
import { LeadRecommendations } from './LeadRecommendations';
import { AddLead } from './older/AddLead';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));
jest.mock('../../../platform/files', () => ({ maySave: jest.fn(), saveAndOpen: jest.fn() }));

const { control } = backend;
const Stack = createNativeStackNavigator();
const press = (label: string) => fireEvent.press(screen.getByLabelText(label));
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const nothing = async () => undefined;

/** Opens a route as the app does, above an empty one. */
async function open(name: string, params?: object) {
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Leads">{() => null}</Stack.Screen>
          <Stack.Screen name="AddLead" component={AddLeadV3} />
          <Stack.Screen name="LeadDetail" component={LeadDetail} />
          <Stack.Screen name="LeadRecommendations" component={LeadRecommendations} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  act(() => navigate(name, params));
  await settle();
}

const lead: CrmLead = {
  id: 7,
  customer_name: 'A&B Traders',
  mobile: '9812345678',
  gender: 2,
  dob: '1990-04-05',
  family_size: '3',
  pincode: '411001',
  annual_income: 8,
  qualification: 3,
  occupation: 1,
  ped: 'Yes',
  is_smoker: null,
  line_of_business: 3,
};

beforeEach(beginSignedIn);

test('an edit sends what the form holds, the line of business only if it is another one', async () => {
  const update = jest.spyOn(actions, 'updateLead').mockReturnValue(nothing);
  await open('AddLead', { data: lead });
  press('Save');
  await settle();
  const { id, mobile, line_of_business, ...rest } = lead;
  const data_to_update = { ...rest, family_size: 3, ped: 'yes', is_smoker: undefined };
  expect(update).toHaveBeenLastCalledWith({ lead_id: id, mobile, data_to_update });

  choose('Interested Insurance', 'Life');
  press('Smoker');
  type('Pincode', '4110O1'); // no digit: the change doesn't happen
  press('Save');
  await settle();
  expect(update).toHaveBeenLastCalledWith({
    ...{ lead_id: id, mobile },
    data_to_update: { ...data_to_update, line_of_business: '5', is_smoker: true },
  });

  // The name came with the lead; now that it is changed it must be right.
  type('Customer Name', 'A&B');
  press('Save');
  await settle();
  expect(update).toHaveBeenCalledTimes(2);
});

test.each([
  ['', true],
  ['K. Ramesh', true],
  ["D'Souza-Rao", true],
  ['  ', false],
  ['Asha 2', false],
])('the name "%s" is fine: %s', (name, isFine) => expect(!validatName(name)).toBe(isFine));

test('recommendations show amounts in short, and no report where there is none', async () => {
  const premiums = { premium_min: 0, premium_max: 25_000 };
  const advised = {
    id: 7,
    recommendation_data: {
      health: { ...premiums, sum_insured: [9_950_000, 1] },
      saving: null,
      term: { ...premiums, sum_insured: '15000000', insurer: 'none' },
    },
  };
  await open('LeadRecommendations', { lead: advised });
  expect(screen.getAllByText(/₹/).map(({ props }) => props.children)).toEqual(['₹0 - ₹25K', '₹100L', '₹2Cr']);
  expect(screen.queryByLabelText('Share')).toBeNull();
});

test('a note stays in its field until it is saved, and what is typed meanwhile stays too', async () => {
  await open('LeadDetail', { preFilled: lead });
  control.fail('setNotes');
  type('Note', 'Call on Monday');
  press('Send note');
  await settle();
  expect(screen.getByLabelText('Note').props.value).toBe('Call on Monday');

  const release = control.hold('setNotes');
  press('Send note');
  type('Note', 'Ask for');
  release();
  await settle();
  expect(screen.getByLabelText('Note').props.value).toBe('Ask for');
  expect(screen.getByText('Call on Monday')).toBeTruthy();
});

test('a lead whose meetings and notes did not load offers no second meeting, and keeps a saved note', async () => {
  control.fail('getMeetings');
  control.fail('getNotes', 500, {}, 2);
  await open('LeadDetail', { preFilled: lead });
  await settle();
  expect(screen.queryByText('Schedule Meeting')).toBeNull();
  type('Note', 'Ask for the papers');
  press('Send note');
  await settle();
  screen.getByText('Ask for the papers');

  fireEvent.press(screen.getByText(/^The notes did not load/));
  fireEvent.press(screen.getByText(/^The meetings did not load/));
  await settle();
  screen.getByText('Wants the quote on WhatsApp.');
  expect(screen.getAllByText('Ask for the papers')).toHaveLength(1);
  expect(screen.queryByText(/did not load/)).toBeNull();
});

test('the older form keeps an insurer and a plan whose lists did not come', async () => {
  const add = jest.spyOn(actions, 'addLead').mockReturnValue(nothing);
  control.fail('leadInsurers');
  control.fail('getPlan');
  const preFilled = { ...lead, insurer: 2, plan: 'Suraksha 2', city: 'Pune', status: 2 };
  render(
    <Provider store={store}>
      <AddLead preFilled={preFilled} onSaved={jest.fn()} />
    </Provider>,
  );
  await settle();
  type('City', '');
  press('Save');
  await settle();
  const { customer_name, mobile, gender, dob, pincode } = lead;
  expect(add).toHaveBeenCalledWith({
    ...{ customer_name, mobile, gender, dob, pincode, lead_id: 7, line_of_business: '3' },
    ...{ status: 2, probable_premium: null, expected_product: null },
    ...{ insurer: 2, plan: 'Suraksha 2', city: '' },
  });
});
