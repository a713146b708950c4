import { badgeText, codeLine, fullName, headerName } from './partner';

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

test('a partner without a code has no code line, one without a last name no blank after the first', () => {
  expect(codeLine({ pos_certified: '1' })).toBeUndefined();
  expect(fullName({ first_name: 'Sunita', last_name: null })).toBe('Sunita');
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
