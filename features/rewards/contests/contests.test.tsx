import { NavigationRouteContext } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, type TextStyle } from 'react-native';
import { Provider } from 'react-redux';

import { asked, beginSignedIn, settle } from '../../../components/list/listTest';
import { backend } from '../../../sample-backend/inProcess';
import { store } from '../../../store';
import { navigate } from '../../../utils/navigation';
import { ContestDetailsScreen } from './ContestDetailsScreen';
import { ContestScreen } from './ContestScreen';
import { ZVContest } from './ZVContest';

jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));
jest.mock('../../../utils/navigation', () => ({ navigate: jest.fn() }));

const REACHED = '#D68E1F';
const styleOf = ({ props }: { props: { style?: object } }) => StyleSheet.flatten<TextStyle>(props.style);

test.each<[points: number, parts: string[], markers: number, reached: string[]]>([
  [0, ['0%', '0%', '0%'], 0, []],
  [1500, ['100%', '0%', '0%'], 0, ['1.5 K']],
  [2000, ['100%', '25%', '0%'], 1, ['1.5 K']],
  [9000, ['100%', '100%', '100%'], 2, ['1.5 K', '3.5 K', '5.0 K']],
])('%i points on the way to the milestones', (points, parts, markers, reached) => {
  render(
    <ZVContest points={points} dataList={[0, 1500, 3500, 5000].map((value) => ({ title: value, value }))} />,
  );
  expect(screen.getAllByTestId('part').map((part) => styleOf(part).width)).toEqual(parts);
  const full = screen
    .getAllByTestId('marker')
    .filter((marker) => styleOf(marker).backgroundColor === '#ffa55c');
  expect(full).toHaveLength(markers);
  const labels = screen.getAllByText(/ K$/).filter((label) => styleOf(label).color === REACHED);
  expect(labels.map(({ props }) => props.children)).toEqual(reached);
});

test('thresholds out of order fill no part that the partner has not begun', () => {
  render(<ZVContest points={1000} dataList={[0, 5000, 1500].map((value) => ({ title: value, value }))} />);
  expect(screen.getAllByTestId('part').map((part) => styleOf(part).width)).toEqual(['20%', '0%']);
});

async function open(Screen: typeof ContestScreen, params?: object) {
  render(
    <Provider store={store}>
      <NavigationRouteContext value={{ key: 'own', name: 'ContestScreen', params }}>
        <Screen />
      </NavigationRouteContext>
    </Provider>,
  );
  await settle();
}

describe('the contests', () => {
  beforeEach(beginSignedIn);

  test('each tab shows its own, and what came before stays after a failure', async () => {
    await open(ContestScreen, { Tag: 2 });
    screen.getByText(/^Expired on \d/);
    fireEvent.press(screen.getByRole('tab', { name: 'Current' }));
    await settle();
    screen.getByText('1 days left');
    screen.getByText('2.0 K/5.0 K Sold');
    expect(screen.queryByText(/Expired/)).toBeNull();

    backend.control.fail('getContestPayouts');
    fireEvent.press(screen.getByRole('tab', { name: 'Current' }));
    await settle();
    expect(asked('getContestPayouts').map(({ month_type }) => month_type)).toEqual(['2', '0', '0']);
    fireEvent.press(screen.getByText('Monsoon contest'));
    expect(navigate).toHaveBeenCalledWith('ContestDetails', expect.objectContaining({ id: 1 }));
  });

  test('an answer for the other tab changes nothing on show', async () => {
    const release = backend.control.hold('getContestPayouts');
    await open(ContestScreen);
    fireEvent.press(screen.getByRole('tab', { name: 'Previous' }));
    await settle();
    release();
    await settle();
    screen.getByText('New year contest');
    expect(screen.queryByText('Monsoon contest')).toBeNull();
  });

  test.each<[params: object | undefined, shown: string[]]>([
    [undefined, ['Contest Rules/ Terms & Conditions']],
    [{ table_data: [['A', 7], [null]], tnc: ['Be fair'], contest_name: {} }, ['A', '7', '1 - Be fair']],
  ])('the details of %j', async (params, shown) => {
    jest.spyOn(console, 'error').mockImplementation();
    await open(ContestDetailsScreen, params);
    for (const text of shown) screen.getByText(text);
  });
});
