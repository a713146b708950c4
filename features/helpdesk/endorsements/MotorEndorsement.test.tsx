import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';

import { beginSignedIn, choose, open, settle } from '../../../components/list/listTest';
import { backend } from '../../../sample-backend/inProcess';
import { navigationRef } from '../../../utils/navigation';
import { MotorEndorsement } from './MotorEndorsement';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));

const Stack = createNativeStackNavigator<{ Form: { policyNumber: string } }>();
const App = () => (
  <NavigationContainer ref={navigationRef}>
    <Stack.Navigator>
      <Stack.Screen name="Form" component={MotorEndorsement} initialParams={{ policyNumber: '1111/1' }} />
    </Stack.Navigator>
  </NavigationContainer>
);
const askForEngine = () => {
  choose('Endorsement Type', 'Vehicle Detail');
  choose('Endorsement Sub Type', 'Engine Chassis Number');
};
const fill = () => {
  for (const field of ['New Engine Number', 'New Chassis Number'])
    fireEvent.changeText(screen.getByLabelText(field), 'K10');
};
const proceed = () => screen.getByRole('button', { name: 'Continue' });

test('a policy that takes no endorsement leaves the form of another one below it alone', async () => {
  beginSignedIn();
  await open(App);
  const release = backend.control.hold('endorsementDocumentList');
  askForEngine();

  act(() => navigationRef.dispatch(StackActions.push('Form', { policyNumber: '0000/2' })));
  await settle();
  askForEngine();
  await settle();
  fill();
  expect(proceed()).toBeDisabled();

  act(() => navigationRef.goBack());
  release();
  await settle();
  expect(screen.getAllByLabelText('Engine Number')[0]).not.toHaveDisplayValue('');
  fill();
  expect(proceed()).toBeEnabled();
});
