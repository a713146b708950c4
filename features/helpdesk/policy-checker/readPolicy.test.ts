/*
 * Runs sample texts through readPolicy and compares only the values found. The samples cover the
 * known layouts, then texts that fall back to their first two pieces, then one returned whole and
 * one that can't be read.
 */
import { readPolicy } from './readPolicy';

/**
 * Table values come out as registration, holder, end date; a string or undefined passes through
 * unchanged.
 */
const read = (text: string) => {
  const details = readPolicy(text);
  return typeof details === 'object' ? Object.values(details) : details;
};
/** A code whose pieces have these labels and are numbered from 0. */
const code = (...labels: string[]) => labels.map((label, i) => `${label}:${i}`).join('|');

// Since code() numbers its pieces, an expected value is the place it was read from: "REGNO" as the
// seventh label gives "6". A place beyond the last piece gives "-", and a time after the end date
// is cut off.
test.each([
  [
    'PolNo:7|ClientName:Asha|a|ExpDate:31-OCT-2024|b|c|RegNo:MH12AB1234',
    ['MH12AB1234', 'Asha', '31-OCT-2024'],
  ],
  [code('a', 'Custname', 'b', 'RED', 'c', 'd', 'RegNo'), ['6', '1', '3']],
  [code('a', 'CUSTNAME', 'b', 'RED', 'c', 'd', 'REGNO'), ['6', '1', '3']],
  [code('a', 'b', 'Policy End Date', 'c', 'd', 'Registration number', 'Insured Name'), ['5', '6', '2']],
  ['CustName:Asha|RED:1|a|b|RegNo:MH12|c|PolEnddate:2024-05-01T00:00:00', ['MH12', 'Asha', '2024-05-01']],
  [code('a', 'b', 'c', 'd', 'Validity', 'PH Name', 'Reg. No'), ['6', '5', '4']],
  [code('a', 'b', 'c', 'CustName', 'd', 'e', 'RED', 'f', 'g', 'RegNo'), ['9', '3', '6']],
  [code('a', 'b', 'Name', 'Period', 'c', 'Vehicle Reg No'), ['5', '2', '3']],
  [code('a', 'b', 'ToDate', 'CustName', 'RegnNo'), ['4', '3', '2']],
  [code('a', 'Customer Name', 'b', 'c', 'Vehicle No', 'd', 'Policy Period'), ['4', '1', '6']],
  [
    'Vehicle No:MH12|Product Name:Car|Policy Period:01/05/2023 TO 30/04/2024',
    ['MH12', '-', '01/05/2023 TO 30/04/2024'],
  ],

  [
    'an end without a colon: ClientName|ExpDate;b;RegNo;d',
    ['-', 'an end without a colon: ClientName|ExpDate', 'b'],
  ],
  ['RegnNo|CustName|ToDate:5', ['-', '-', '5']],
  ['a|b;c_d', ['-', 'a|b', 'c_d']],
  ['MH12AB1234_', ['-', 'MH12AB1234', '']],
  ['https://newindia.example/7;ClientName:A|RegNo:B', 'https://newindia.example/7;ClientName:A|RegNo:B'],
  ['https://zovimo.example', undefined],
])('%s', (text, details) => expect(read(text)).toEqual(details));

test('without a domain in the settings no text is shown whole', () => {
  // This text has no separator, so undefined is expected once the domain check is passed over.
  expect(readPolicy('a shopping list', '')).toBeUndefined();
});
