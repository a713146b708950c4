import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { alert } from '../../../platform/alert';
import { backend } from '../../../sample-backend/inProcess';
import { store } from '../../../store';
import { navigationRef } from '../../../utils/navigation';
import { findRegistrationError } from './findRegistrationError';
import { MakeExecutiveScreen } from './MakeExecutiveScreen';
import { RegisterView } from './RegisterView';
import { typed } from './typed';
import { VerifyOtp } from './VerifyOtp';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));
jest.mock('../../../platform/alert', () => ({ alert: jest.fn() }));

const valid = {
  name: 'Asha Rao',
  mobile: '9811100001',
  email: 'asha@example.in',
  password: 'Asha@12345',
  pincode: 'DIRECT',
  hasAgreed: true,
};

test.each([
  [{}, undefined],
  [{ name: 'A', mobile: '' }, 'Name should be minimum 2 characters'],
  [{ name: 'Asha 2' }, 'Only alphabet allowed in name'],
  [{ mobile: '5811100001' }, 'Please enter valid  mobile number'],
  [{ email: 'asha@' }, 'Please enter valid email id'],
  [{ password: 'zOvImO@12' }, 'Password should not contains Zovimo'],
  [{ pincode: 'DIR-ECT' }, 'Referral code should be alphanumeric '],
  [{ hasAgreed: false }, 'Please agree to the terms and conditions '],
])('checks the entries of a registration: %j', (changed, message) => {
  expect(findRegistrationError({ ...valid, ...changed })).toBe(message);
});

const Stack = createNativeStackNavigator();
const Home = () => <Text>Home</Text>;

const type = (placeholder: string, text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(placeholder), text);
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));

async function verifyCode() {
  jest.mocked(alert).mockClear();
  type('Enter OTP ', backend.db.secrets.code);
  await press('Verify');
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(1));
  const [, text, buttons] = jest.mocked(alert).mock.calls[0];
  expect(text).toBe('OTP verified successfully.');
  buttons?.[0].onPress?.();
}

test('registers, makes the partner an executive and signs him in', async () => {
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator initialRouteName="Register">
          <Stack.Screen name="Register" component={RegisterView} />
          <Stack.Screen name="Otp" component={VerifyOtp} />
          <Stack.Screen name="MakeExecutiveScreen" component={MakeExecutiveScreen} />
          <Stack.Screen name="App" component={Home} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await press('Submit');
  expect(alert).toHaveBeenLastCalledWith('', 'Please enter full name');
  type('Full Name', valid.name);
  type('Mobile', valid.mobile);
  type('Email', valid.email);
  type('Password', valid.password);
  type('Referral Code', valid.pincode);
  fireEvent(screen.getByLabelText(/^I agree/), 'valueChange', true);
  await press('Submit');
  await screen.findByPlaceholderText('Enter OTP ');
  expect(JSON.stringify(navigationRef.getRootState())).not.toContain(valid.password);

  backend.control.fail('getUserDetails', 200, { email: valid.email });
  await verifyCode();
  type((await screen.findByPlaceholderText('Enter Mobile Number ')).props.placeholder, valid.mobile);
  await press('SUBMIT');
  await waitFor(() => expect(screen.queryByPlaceholderText('Enter Mobile Number ')).toBeNull());
  expect(store.getState().app.user.auth.data).toBeNull();

  await verifyCode();
  await screen.findByText('Home');
  expect(store.getState().app.user.auth.data?.user?.email).toBe(valid.email);
  expect(typed.password).toBe('');
});
