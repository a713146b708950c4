import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { reply, serve } from '../../../platform/__mocks__/server';
import { store } from '../../../store';
import { navigationRef } from '../../../utils/navigation';
import { ResetPasswordScreen } from './ResetPasswordScreen';

jest.mock('../../../platform/http');

const Stack = createNativeStackNavigator<Record<string, undefined>>();

test.each([
  ['ResetPasswordScreen', 'the server fails', reply({}, 500)],
  ['ResetPasswordScreen', 'the password is refused', reply({ Error_Code: 'E1', message: 'Too old' })],
  ['Login', 'the temporary token is refused', reply({ detail: 'Invalid token.' }, 401)],
  ['Login', 'the password is set', reply({ status: 'SUCCESS' })],
])('the partner is on %s after %s', async (route, _, answer) => {
  store.dispatch({ type: 'TEMP_LOGIN_SUCCESS', payload: { token: 'temporary' } });
  serve({ reset_partner_password: answer });
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="ResetPasswordScreen" component={ResetPasswordScreen} />
          <Stack.Screen name="Login">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  for (const label of ['New Password', 'Confirm New Password'])
    fireEvent.changeText(screen.getByLabelText(label), 'Fresh@2026');
  await act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Update Password' })));
  expect(navigationRef.getCurrentRoute()?.name).toBe(route);
  expect(store.getState().app.onBoarding.isRequesting).toBe(false);
});
