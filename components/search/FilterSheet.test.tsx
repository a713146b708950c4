import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import { alert } from '../../platform/alert';
import { FilterSheet } from './FilterSheet';
import { type FilterCategory, type FilterSelection, rangeProblem, setInitialState } from './filterSelection';

jest.mock('../../platform/alert', () => ({ alert: jest.fn() }));

const pickedDay = { 'Start Date': 5, 'End Date': 9 };
/** Opens a date's picker and confirms a day in it. */
const pick = (label: keyof typeof pickedDay) => {
  fireEvent.press(screen.getByRole('button', { name: label }));
  const { onValueChange } = jest.mocked(DateTimePickerAndroid.open).mock.lastCall![0];
  act(() => onValueChange?.({} as never, new Date(2024, 2, pickedDay[label])));
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const data: FilterCategory[] = [
  {
    id: 1,
    title: 'Date',
    initialSelectedIndex: 0,
    startEndDateId: 2,
    subCategories: {
      type: 'SingleSelect',
      data: [
        { id: 1, title: 'All Time', value: 'ALL' },
        { id: 2, title: 'Custom' },
      ],
    },
  },
  {
    id: 2,
    title: 'Status',
    initialSelectedIndex: 2,
    subCategories: {
      type: 'MultiSelect',
      data: [
        { id: 7, title: 'Issued', value: 7 },
        { id: 8, title: 'Pending', value: 8 },
      ],
    },
  },
];

const applied = jest.fn<void, [FilterSelection]>();
const cleared = jest.fn();

function Screen() {
  const [isOpen, setOpen] = useState(false);
  const [selection, setSelection] = useState<FilterSelection | null>(null);
  return (
    <>
      <Text onPress={() => setOpen(true)}>Open</Text>
      <FilterSheet
        data={data}
        openFilter={isOpen}
        closeFilter={() => setOpen(false)}
        selection={selection}
        onApply={(chosen) => {
          applied(chosen);
          setSelection(chosen);
        }}
        onClear={() => {
          cleared();
          setSelection(null);
        }}
      />
    </>
  );
}

const tap = (text: string) => {
  fireEvent.press(screen.queryByLabelText(text) ?? screen.getByText(text));
  act(() => jest.runAllTimers());
};
const isChecked = (name: string) => !!screen.getByLabelText(name).props.accessibilityState.checked;

test('the sheet hands over what was applied, forgets what was not, and starts anew after clearing', () => {
  render(<Screen />);
  tap('Open');
  tap('Custom');
  tap('Apply');
  expect(alert).toHaveBeenLastCalledWith('Error', 'Select start date');
  pick('Start Date');
  tap('Apply');
  expect(alert).toHaveBeenLastCalledWith('Error', 'Select end date');
  pick('End Date');
  tap('Status');
  for (const name of ['Pending', 'Issued', 'Pending', 'Pending']) tap(name);
  expect(applied).not.toHaveBeenCalled();
  tap('Apply');
  expect(applied.mock.calls[0][0].map(({ selectedFilters }) => selectedFilters)).toEqual([
    [{ id: 2, title: 'Custom', value: { startDate: '05-03-2024', endDate: '09-03-2024' } }],
    [data[1].subCategories.data[0], data[1].subCategories.data[1]],
  ]);
  // The screen's own table stays as it was.
  expect(data[0].subCategories.data[1]).toEqual({ id: 2, title: 'Custom' });

  tap('Open');
  tap('Issued');
  tap('Close');
  tap('Open');
  expect(isChecked('Issued')).toBe(true);

  tap('Clear Filters');
  expect(cleared).toHaveBeenCalledTimes(1);
  tap('Close');
  tap('Open');
  expect(isChecked('Issued')).toBe(false);
  tap('Date');
  expect(isChecked('All Time')).toBe(true);
  tap('Custom');
  tap('Apply');
  expect(alert).toHaveBeenLastCalledWith('Error', 'Select start date');
});

test('the sheet goes on when the screen turns to fewer categories', () => {
  const sheet = (categories: FilterCategory[]) => (
    <FilterSheet openFilter closeFilter={cleared} data={categories} />
  );
  const { rerender } = render(sheet(data));
  tap('Status');
  rerender(sheet(data.slice(0, 1)));
  expect(isChecked('All Time')).toBe(true);
});

test('a category starts with the option at its index, if there is one', () => {
  expect(setInitialState(data).map(({ selectedFilters }) => selectedFilters.length)).toEqual([1, 0]);
});

test('a range may begin and end on one day, whatever the time', () => {
  const day = (date: number, hour: number) => new Date(2024, 2, date, hour);
  expect(rangeProblem({ start: day(5, 18), end: day(5, 0) }, 'end')).toBeUndefined();
  expect(rangeProblem({ start: day(6, 0), end: day(5, 18) }, 'start')).toBe(
    'Start date should come before the end date.',
  );
});
