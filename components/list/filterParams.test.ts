import type { FilterOption, FilterSelection } from '../search/filterSelection';
import { customRange, joinedAt, lastDays, nameSearch } from './filterParams';

const selected = (...selectedFilters: FilterOption[]): FilterSelection => [
  { id: 1, title: '', selectedFilters },
];
const custom = { id: 7, title: 'Custom', value: { startDate: '05-03-2024', endDate: '09-03-2024' } };

test('choices go out in the order of ticking, a range in the form that the service reads', () => {
  const [a, b] = [9, 'B'].map((value, id) => ({ id, title: '', value }));
  expect(joinedAt(selected(b, a), 0)).toBe('B,9');
  expect(joinedAt(null, 0)).toBe('');
  expect(customRange(custom, 'MM/DD/YYYY')).toEqual(['03/05/2024', '03/09/2024']);
  expect(customRange(a)).toBeUndefined();
});

test('a name is searched by its parts', () => {
  expect(nameSearch('  ab cd ef ')).toBe('ab,cd ef');
});

test('the last days end today, however long the app has been open', () => {
  jest.useFakeTimers({ now: new Date('2024-05-10T12:00:00') });
  expect(lastDays(7, 'YYYY-MM-DD')).toEqual(['2024-05-03', '2024-05-10']);
  jest.setSystemTime(new Date('2024-05-12T12:00:00'));
  expect(lastDays(7, 'DD/MM/YYYY')).toEqual(['05/05/2024', '12/05/2024']);
  jest.useRealTimers();
});
