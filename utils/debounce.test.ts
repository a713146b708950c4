import { debounce } from './debounce';

test('only the last call of a burst runs', () => {
  jest.useFakeTimers();
  const search = jest.fn();
  const typed = debounce(search, 300);
  typed('a');
  jest.advanceTimersByTime(299);
  typed('ab');
  jest.advanceTimersByTime(299);
  expect(search).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(search.mock.calls).toEqual([['ab']]);
});
