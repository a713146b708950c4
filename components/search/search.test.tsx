import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { SearchBar } from './SearchBar';
import { TabBar } from './TabBar';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const fields = [
  { id: 1, label: 'Policy No.' },
  { id: 2, label: 'Reg. No.' },
];

test('a search follows the end of editing with the newest text, once, and never a closed screen', async () => {
  const searched: string[] = [];
  const bar = (text: string) => (
    <SearchBar
      dropdownData={fields}
      searchTxt={text}
      onChangeText={jest.fn()}
      onDropDown={jest.fn()}
      onSearch={() => searched.push(text)}
      onLeave={() => searched.push(text)}
    />
  );
  const { rerender, unmount } = render(bar('MH'));
  const input = screen.getByLabelText('Search Policy No.');
  const endEditing = () => fireEvent(input, 'blur');
  endEditing();
  act(() => jest.advanceTimersByTime(200));
  endEditing();
  rerender(bar('MH12'));
  act(() => jest.advanceTimersByTime(299));
  expect(searched).toEqual([]);
  act(() => jest.advanceTimersByTime(1));
  expect(searched).toEqual(['MH12']);

  // The button takes the place of the search that waits.
  endEditing();
  fireEvent.press(screen.getByRole('button', { name: 'Search' }));
  act(() => jest.runAllTimers());
  expect(searched).toEqual(['MH12', 'MH12']);

  endEditing();
  unmount();
  jest.runAllTimers();
  expect(searched).toHaveLength(2);
});

test('opening the list of fields cancels the search, and where only the button searches, nothing else does', async () => {
  const search = jest.fn();
  const bar = (onLeave?: () => void) => (
    <SearchBar
      dropdownData={fields}
      onChangeText={jest.fn()}
      onDropDown={jest.fn()}
      onSearch={search}
      onLeave={onLeave}
    />
  );
  const { rerender } = render(bar(search));
  const input = () => screen.getByLabelText('Search Policy No.');
  const leave = () => fireEvent(input(), 'blur');
  leave();
  fireEvent.press(screen.getByRole('combobox', { name: 'Search by' }));
  leave(); // a phone's field loses the focus only now
  act(() => jest.runAllTimers());
  fireEvent(screen.getByTestId('backdrop'), 'responderRelease');
  rerender(bar());
  leave();
  fireEvent(input(), 'submitEditing');
  act(() => jest.runAllTimers());
  expect(search).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Search' }));
  expect(search).toHaveBeenCalledTimes(1);
});

test.each([
  { reportsEveryTap: false, reported: ['Missed', 'Due'] },
  { reportsEveryTap: true, reported: ['Due', 'Missed', 'Missed', 'Due'] },
])('a tab reports its selection, and a tap on the selected one if wanted: %j', (props) => {
  const reported: string[] = [];
  const tabs = ['Due', 'Missed'].map((title, id) => ({ id, title }));
  render(
    <TabBar
      tabData={tabs}
      reportsEveryTap={props.reportsEveryTap}
      onChange={({ title }) => reported.push(title)}
    />,
  );
  for (const name of ['Due', 'Missed', 'Missed', 'Due']) fireEvent.press(screen.getByRole('tab', { name }));
  expect(reported).toEqual(props.reported);
});
