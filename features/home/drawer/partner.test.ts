import { badgeText, codeLine, headerName } from './partner';

test('the header cuts a first name after 20 letters', () => {
  expect(headerName({ first_name: 'Venkatanarasimharaju' })).toBe('Venkatanarasimharaju');
  expect(headerName({ first_name: 'Venkatanarasimharajuv' })).toBe('Venkatanarasimharaju...');
  expect(headerName(undefined)).toBe('');
});

test.each([
  [{ pos_certified: '0', pos_life_certified: false }, 'Code: SP1'],
  [{ pos_certified: '0', pos_life_certified: true }, 'POS Code: SP1'],
  [{ pos_certified: '1', pos_life_certified: false }, 'POS Code: SP1'],
])('the code line of %j is "%s"', (certificates, line) => {
  expect(codeLine({ executive_code: 'SP1', ...certificates })).toBe(line);
});

test('a partner without a code has no code line', () => {
  expect(codeLine({ pos_certified: '1' })).toBeUndefined();
});

test.each([
  [undefined, undefined],
  [0, undefined],
  [98, '98'],
  [99, '99+'],
  [1200, '99+'],
])('%p unread notifications show as %p', (unread, text) => {
  expect(badgeText(unread)).toBe(text);
});
