import { nextDays } from '../../utils/dates';
import type { FilterOption, FilterSelection } from '../search/filterSelection';
import { chosenDays, customRange, joinedIn, nameSearch } from './filterParams';

const selected = (...selectedFilters: FilterOption[]): FilterSelection => [
  { id: 1, title: 'Any', selectedFilters },
];
const custom = { id: 7, title: 'Custom', value: { startDate: '05-03-2024', endDate: '09-03-2024' } };

test('choices go out in the order of ticking, a range in the form that the service reads', () => {
  const [a, b] = [9, 'B'].map((value, id) => ({ id, title: '', value }));
  expect(joinedIn(selected(b, a), 'Any')).toBe('B,9');
  expect(joinedIn(null, 'Any')).toBe('');
  expect(customRange(custom, 'MM/DD/YYYY')).toEqual(['03/05/2024', '03/09/2024']);
  expect(customRange(a)).toBeUndefined();
});

test('a name is searched by its parts', () => {
  expect(nameSearch('  ab cd ef ')).toBe('ab,cd ef');
});

test('a number of days is counted from today, however long the app has been open', () => {
  const week = selected({ id: 1, title: '', value: 7 });
  jest.useFakeTimers({ now: new Date('2024-05-10T12:00:00') });
  expect(chosenDays(week, 'Any', 'YYYY-MM-DD')).toEqual(['2024-05-03', '2024-05-10']);
  jest.setSystemTime(new Date('2024-05-12T12:00:00'));
  expect(chosenDays(week, 'Any', 'DD/MM/YYYY')).toEqual(['05/05/2024', '12/05/2024']);
  expect(chosenDays(week, 'Any', 'DD/MM/YYYY', nextDays)).toEqual(['12/05/2024', '19/05/2024']);
  jest.useRealTimers();
});
