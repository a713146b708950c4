import {
  calculateDate,
  dateformat,
  getAgeDiff,
  getDateOrdinal,
  getMonthNames,
  getValidAge,
  readDay,
  writeMoment,
} from './dates';

afterEach(() => jest.useRealTimers());

test.each([
  ['dd-MMM-yyyy', '05-Jan-2024'],
  ['yyyy-MM-dd', '2024-01-05'],
  [undefined, '01/05/2024'],
  ['', '01/05/2024'],
  ['MMM dd, yyyy', 'Jan 05, 2024'],
  ['yyyy yyyy YYYY', '2024 yyyy YYYY'],
  ['HH:mm:ss', '13:45:09'],
  ['hh:mm z', '01:45 PM'],
])('writes a date as %s', (pattern, text) => {
  expect(dateformat(new Date(2024, 0, 5, 13, 45, 9), pattern)).toBe(text);
});

test('tells noon from midnight, and writes nothing for a date that is none', () => {
  expect(dateformat(new Date(2024, 0, 5, 12, 30), 'hh:mm z')).toBe('12:30 PM');
  expect(dateformat(new Date(2024, 0, 5, 0, 15), 'hh:mm z')).toBe('00:15 AM');
  expect(dateformat(new Date('soon'), 'yyyy-MM-dd')).toBe('');
});

test('writes a moment in words, and nothing for one that is none', () => {
  const moments = ['2024-03-03T17:07:00', '2024-11-21T00:30:00', 'soon', undefined, null];
  expect(moments.map(writeMoment)).toEqual([
    '5:07 PM , 3rd Mar 2024',
    '12:30 AM , 21st Nov 2024',
    '',
    '',
    '',
  ]);
});

test.each([
  ['2023-03-15T18:00', '-30D', new Date(2023, 1, 13)],
  ['2024-03-15T18:00', '-30D', new Date(2024, 1, 14)],
  ['2024-02-29T18:00', '+3y', new Date(2027, 2, 1)],
  ['2024-12-20T18:00', '45D,-18y,', new Date(2007, 1, 3)],
])('on %s, %s leads to %s', (today, spec, date) => {
  jest.useFakeTimers({ now: new Date(today) });
  expect(calculateDate(spec)).toEqual(date);
});

test('counts years and days', () => {
  jest.useFakeTimers({ now: new Date(2024, 2, 5) });
  expect(getValidAge(30)).toBe('1994-3-5');
  expect(getAgeDiff(new Date(1990, 4, 10), new Date(2020, 4, 9))).toBe(29);
  expect(getAgeDiff(new Date(1990, 4, 10), new Date(2020, 4, 10))).toBe(30);
  const days = [1, 2, 3, 4, 11, 12, 13, 21, 22, 23, 30, 31];
  expect(days.map((day) => getDateOrdinal(new Date(2024, 0, day))).join(' ')).toBe(
    '1st 2nd 3rd 4th 11th 12th 13th 21st 22nd 23rd 30th 31st',
  );
  expect([1, 12, 0, 13, '1'].map(getMonthNames)).toEqual([
    'January',
    'December',
    ...Array(3).fill(undefined),
  ]);
});

test.each([
  ['05/03/2019', '2019-03-05'],
  ['05-03-2019', '2019-03-05'],
  ['2019-03-05', '2019-03-05'],
  ['5/3/2019', '2019-03-05'],
  ['2019-03-05T18:30:00Z', '2019-03-05'],
  ['29-02-2024 10:15', '2024-02-29'],
  ['31/2/2019', undefined],
  ['29-02-2023', undefined],
  ['05/13/2019', undefined],
  ['00/03/2019', undefined],
  ['05/03/20195', undefined],
  ['05/03/19', undefined],
  ['NA', undefined],
  [null, undefined],
])('reads %s as the day %s', (text, day) => {
  expect(readDay(text)?.format('YYYY-MM-DD')).toBe(day);
});
