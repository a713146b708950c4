import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { backend } from '../../sample-backend/inProcess';
import { LIST_CODES, type ListQuery } from '../../services/lists/codes';
import { store } from '../../store';
import { searchResponse } from '../../store/common/plain';
import { navigate, navigationRef } from '../../utils/navigation';
import { Entry } from './Entry';
import { SearchView, type SearchParams } from './SearchView';

jest.mock('../../platform/http', () => jest.requireActual('../../sample-backend/inProcess'));

const Stack = createNativeStackNavigator<Record<string, object | undefined>>();

async function open(params: SearchParams) {
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Form">{() => null}</Stack.Screen>
          <Stack.Screen name="Search" component={SearchView} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => navigate('Search', params));
}
const type = (text: string) => act(async () => fireEvent.changeText(screen.getByLabelText('Search'), text));
const rows = () => screen.queryAllByTestId('entry').length;

test('the chosen entry comes back once, with its list', async () => {
  const callback = jest.fn();
  await open({ type: LIST_CODES.NOMINEE_RELATION, callback });
  const all = rows();
  await type('TER');
  expect([all, rows()]).toEqual([7, 2]);
  const row = screen.getByText('Sister');
  fireEvent.press(row);
  fireEvent.press(row);
  const extra = expect.objectContaining({ name: 'Sister' });
  const { id } = callback.mock.lastCall[0].extra;
  expect(callback.mock.calls).toEqual([[{ id, name: 'Sister', extra, type: 52 }]]);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Form');
  expect(store.getState().common.searchResult).toEqual([]);
});

test('a list that comes for another screen leaves an open picker alone', async () => {
  await open({ type: LIST_CODES.NOMINEE_RELATION });
  await act(async () => void store.dispatch(searchResponse([{ id: 1, name: 'Vehicle Detail' }])));
  expect(screen.queryByText('Vehicle Detail')).toBeNull();
  expect(rows()).toBe(7);
});

test('the life plans start with all of them', async () => {
  const callback = jest.fn();
  await open({ type: LIST_CODES.LIST_LIFE_ACTIVE_PLANS, callback });
  await screen.findByText('Suraksha Term');
  expect(screen.queryByLabelText('Search')).toBeNull();
  fireEvent.press(screen.getAllByTestId('entry')[0]);
  expect(callback).toHaveBeenCalledWith(expect.objectContaining({ id: '', name: 'All' }));
});

test('pin codes are searched while typing, and the hint tells how far it is', async () => {
  await open({ type: LIST_CODES.HEALTH_PIN_CODE });
  const hint = 'Enter your pincode or city name to search';
  await screen.findByText(hint);
  await type('4000');
  await screen.findByText(hint);
  expect(backend.control.calls.filter(({ api }) => api === 'healthPinCode')).toEqual([]);
  await type('99999');
  await screen.findByText('No Data Found');
  await type('40000');
  await screen.findByText(/^400001 - /);
  fireEvent.press(screen.getByRole('button', { name: 'Clear' }));
  expect(rows()).toBe(1);
});

test.each<[type: number, queryParams: ListQuery]>([
  [1, {}],
  [2, { modelId: 10 }],
  [3, { modelId: 100 }],
  [4, {}],
  [5, {}],
  [14, { modelId: 1 }],
  [15, { modelId: 1, category: 'Communication Detail' }],
  [16, {}],
  [17, { categoryId: 1 }],
  [18, { modelId: 30, categoryId: 1 }],
  [19, { modelId: 300, categoryId: 1 }],
  [21, { modelId: 1 }],
  [22, {}],
  [30, { modelId: 1 }],
  [41, {}],
  [42, { params: '1' }],
  [43, { params: '1' }],
  [44, { params: '1' }],
  [45, { params: '1' }],
  [62, {}],
  [68, {}],
  [70, {}],
])('the backend fills list %i', async (type, queryParams) => {
  await open({ type, queryParams });
  expect((await screen.findAllByTestId('entry')).length).toBeGreaterThan(1);
});

test('a name of an unexpected shape costs only its own text', () => {
  render(<Entry item={{ name: {} as string }} onChoose={() => {}} />);
  expect(screen.getByTestId('entry')).toBeOnTheScreen();
});
