import example from '../settings/example.json';
import sample from '../settings/sample.json';
import { Events } from './events';

test('no two events have one name', () => {
  const names = Object.values(Events);
  expect(new Set(names).size).toBe(names.length);
});

const keysOf = (value: unknown): unknown =>
  typeof value === 'object' && value !== null && !Array.isArray(value)
    ? Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, keysOf(inner)]))
    : typeof value;

test('the example settings name everything that the app reads', () => {
  expect(keysOf(example)).toEqual(keysOf(sample));
});
