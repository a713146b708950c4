import { isMessagePage, isSecureAddress, isSessionPage } from './origins';
import { staticUrl } from './staticUrl';

test('only the exact sites of the journeys get the session', () => {
  const ours = [staticUrl.ORVEL_MOTOR_INSURANCE, `${staticUrl.MARKETING_MANAGER}/other?x#y`];
  const others = [
    staticUrl.PAYMENT_URL,
    'http://localhost/',
    'https://localhost:4001/',
    'http://localhost:4001.site.in/',
    'http://localhost:4001@site.in/',
    'about:blank',
    '',
  ];
  expect([...ours, ...others].filter(isSessionPage)).toEqual(ours);
});

test('the first page of a host may speak too, and nobody through it', () => {
  const first = 'https://short.in/a';
  expect(isMessagePage('https://short.in/b', first)).toBe(true);
  expect(isMessagePage(staticUrl.ZV_GRID, first)).toBe(true);
  expect(isMessagePage('https://evil.in/', first)).toBe(false);
  expect(isMessagePage('about:blank', 'about:blank')).toBe(false);
});

test('an address is secure by https, or on this machine', () => {
  const secure = ['https://a.in/x', 'http://localhost:4001/x', 'http://localhost'];
  expect([...secure, 'http://a.in', 'http://localhost.a.in', 'file:///x'].filter(isSecureAddress)).toEqual(
    secure,
  );
});
