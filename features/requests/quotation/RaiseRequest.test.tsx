import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { asked, beginSignedIn, settle } from '../../../components/list/listTest';
import { backend } from '../../../sample-backend/inProcess';
import { store } from '../../../store';
import { RaiseRequest } from './RaiseRequest';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));
jest.mock('../../../platform/alert', () => ({ alert: jest.fn() }));
jest.mock('../../../platform/files', () => ({}));

const Stack = createNativeStackNavigator();

test('insurers that did not come are asked for again when the partner opens their list', async () => {
  beginSignedIn();
  backend.control.fail('leadInsurers');
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Form" component={RaiseRequest} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await settle();
  expect(asked('leadInsurers')).toHaveLength(1);
  fireEvent.press(screen.getByLabelText('Insurance Company (Select Maximum 3)'));
  await settle();
  expect(asked('leadInsurers')).toHaveLength(2);
});
