import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { asked, beginSignedIn, choose, settle } from '../../../components/list/listTest';
import { alert } from '../../../platform/alert';
import { backend } from '../../../sample-backend/inProcess';
import { store } from '../../../store';
import { navigate, navigationRef } from '../../../utils/navigation';
import { LegacyPolicyIssuance } from './LegacyPolicyIssuance';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));
jest.mock('../../../platform/alert', () => ({ alert: jest.fn() }));
jest.mock('../../../platform/formFile', () => ({
  toFormFile: ({ name, type }: { name: string; type: string }) => new File(['photo'], name, { type }),
}));

const Stack = createNativeStackNavigator<Record<string, object | undefined>>();
const type = (field: string, text: string) => fireEvent.changeText(screen.getByLabelText(field), text);
const press = (button: string) => act(async () => fireEvent.press(screen.getByText(button)));
const setCertified = (pos_certified: string) => {
  const session = store.getState().app.user.auth.data!;
  const data = { ...session, user: { ...session.user, pos_certified } };
  act(() => void store.dispatch({ type: 'user:loginSuccess', payload: { data } }));
};

test('what was typed outlives a step back, and goes out once the partner is certified', async () => {
  beginSignedIn();
  setCertified('0');
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Home">{() => null}</Stack.Screen>
          <Stack.Screen name="Form" component={LegacyPolicyIssuance} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => navigate('Form'));
  choose('Product', 'Commercial Vehicle');
  choose('PCV/GCV/Mis-D', 'GCV');
  choose('Product', 'Private Car');
  choose('Coverage Type', 'SATP');
  fireEvent.press(screen.getByRole('combobox', { name: 'Insurer' }));
  await settle(); // the list loads
  fireEvent.press(screen.getByRole('option', { name: 'Himadri General' }));
  choose('Type of Business', 'New Vehicle');
  choose('Select Payment Mode', 'Cheque');
  type('Gross Premium', '12,500');
  type('Email', 'a@b');
  screen.getByText('Please enter valid email id');
  type('Phone No', '9000000001');
  type('Nominee Name', 'Asha Rao');
  await press('Next');
  expect(screen.queryByText('Prev')).toBeNull();
  type('Engine Number', 'EN 12-3');
  await press('Next');
  await press('Prev');
  await press('Next');

  await press('Submit');
  fireEvent.press(screen.getAllByLabelText('Upload Documents, Attach File')[2]);
  const { onImageSelect } = store.getState().common.modal.props as { onImageSelect: (file: object) => void };
  await act(async () => onImageSelect({ uri: 'file:///a.jpg', name: 'a.jpg', type: 'image/jpeg' }));
  await press('Submit');
  expect(alert).toHaveBeenCalledWith('User is not pos certified');
  expect(asked('createTickets')).toEqual([]);

  setCertified('1');
  await press('Submit');
  await settle();
  expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
  expect(backend.control.calls.at(-1)!.form).toEqual(
    expect.arrayContaining([
      ['gross_premium', '12500'],
      ['commercial_vehicle_class', '0'],
      ['engine_number', 'EN123'],
      ['chassis_number', ''],
      ['file2', { name: 'a.jpg', size: 5 }],
      ['nominee_name', 'AshaRao'],
    ]),
  );
});
