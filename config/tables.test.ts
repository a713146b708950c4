import example from '../settings/example.json';
import sample from '../settings/sample.json';
import { apiTable } from './apiTable';
import { Events } from './events';
import { appRoutes } from './routes';
import { staticUrl } from './staticUrl';

test('the tables are whole', () => {
  const calls = Object.values(apiTable).flatMap(({ api }) => Object.values(api));
  const names = Object.values(Events);
  expect({
    hosts: Object.keys(apiTable).length,
    calls: calls.length,
    routes: Object.keys(appRoutes).length,
    events: names.length,
    differentEvents: new Set(names).size,
    links: Object.keys(staticUrl).length,
  }).toEqual({ hosts: 36, calls: 303, routes: 139, events: 517, differentEvents: 517, links: 56 });
});

const keysOf = (value: unknown): unknown =>
  typeof value === 'object' && value !== null && !Array.isArray(value)
    ? Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, keysOf(inner)]))
    : typeof value;

test('the example settings name everything that the app reads', () => {
  expect(keysOf(example)).toEqual(keysOf(sample));
});
