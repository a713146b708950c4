/*
 * Runs the check lists of the bank, GST and business forms, and the save functions of all four
 * forms. The checks are tried without a store: each row lays a few changes over valid entries and
 * names the first fault that should come out. The saves go through the real store to a sample
 * backend in the same process, and the tests then read that backend's own record. All save tests
 * share one partner, so what one of them saved is still on his record when the next one runs.
 */
import { findFault } from '../../../components/kit/validation';
import { backend } from '../../../sample-backend/inProcess';
import { store } from '../../../store';
import { bankForm, businessForm, gstForm, personalForm, type Records } from './details';

// Requests end in the in-process backend. The factory loads it by itself because jest lifts this
// call above the imports, where `backend` isn't bound yet.
jest.mock('../../../platform/http', () => jest.requireActual('../../../sample-backend/inProcess'));

/**
 * PAN and IFSC code are in small letters here: the row without changes expects no fault, and the
 * save test expects them back unchanged.
 */
const bank = {
  ac_name: 'Asha Rao',
  ac_number: '5010000123',
  ac_bank_name: 'Sahyadri Sahakari Bank',
  ac_bank_branch: 'Pune',
  ac_ifsc_code: 'sahy0000411',
  pan_number: 'abcpe1234k',
};
const gst = { gstin: '27ABCPS1001K1Z5', address_line1: '14, Shivaji Nagar', pin_code: '411005', city: 6 };
/**
 * The form's entries hold the city's name beside its id; the name is for display and isn't part of
 * what is saved.
 */
const gstEntries = { ...gst, city_name: 'Pune' };
const business = { insurance_business: 'Life Insurance', occupation: 'Others', other: 'Tailor' };

test.each([
  [{}, undefined],
  [{ ac_name: '' }, 'Only alphabet allowed in bank Account Holder name'],
  [{ ac_name: 'Asha 2', ac_number: '' }, 'Only alphabet allowed in bank Account Holder name'],
  [{ ac_number: ' ' }, 'Enter account number'],
  [{ ac_number: '5010 123' }, 'We dont allow -,space '],
  [{ pan_number: 'ABCPE1234' }, 'Enter 10 digit pan  Number'],
  [{ pan_number: 'ABCPE12345' }, 'Enter valid pan number'],
  [{ ac_ifsc_code: 'SAHY000041' }, 'Enter 11 digit ifsc  code'],
  [{ ac_ifsc_code: 'SAHY1000411' }, 'Enter valid ifsc code '],
  [{ ac_bank_branch: ' ' }, 'Enter branch name'],
])('the bank account with %j: %s', (changes, message) =>
  expect(findFault({ ...bank, ...changes }, bankForm.checks)).toBe(message),
);

test.each([
  [{}, undefined],
  [{ gstin: '27 ABCPS' }, 'We dont allow -, space '],
  [{ pin_code: '41100 ' }, 'Pin code should be at least 6 digit '],
  [{ city: undefined }, 'Enter city name '],
])('the GST registration with %j: %s', (changes, message) =>
  expect(findFault({ ...gstEntries, ...changes }, gstForm.checks)).toBe(message),
);

test('another occupation must be told, and only then', () => {
  expect(findFault({ ...business, other: ' ' }, businessForm.checks)).toBe(
    'Please enter other core business ',
  );
  expect(findFault({ ...business, occupation: 'TW Dealer', other: '' }, businessForm.checks)).toBeUndefined();
});

describe('what is saved', () => {
  // Signing in happens once, while jest collects the tests. `partner` is the backend's own record,
  // so looking at it after a save shows what has arrived.
  const session = backend.signIn('uncertified');
  const partner = backend.db.find('uncertified')!;
  const records: Records = { user: { first_name: 'Anil', last_name: 'Kumar Rao' }, bank: {} };
  beforeEach(() => {
    store.dispatch({ type: 'user:loginSuccess', payload: { data: session } });
    store.dispatch({ type: 'user:setAMSToken', payload: { token: session.token } });
  });

  test('the bank account as it was typed', async () => {
    await store.dispatch(bankForm.save(bank, records, partner.user.executive));
    expect(partner.bank).toEqual(bank);
  });

  // ' Ravi ' is trimmed to a single word, which leaves an empty last name. The two spaces in 'Asha
  // Rao' count as one border between words.
  test.each([
    ['Anil Kumar Rao', { first_name: 'Anil', last_name: 'Kumar Rao' }],
    [' Ravi ', { first_name: 'Ravi', last_name: '' }],
    ['Asha  Rao', { first_name: 'Asha', last_name: 'Rao' }],
    ['Lakshmi Devi Iyer', { first_name: 'Lakshmi', last_name: 'Devi Iyer' }],
  ])('the name "%s"', async (name, names) => {
    await store.dispatch(personalForm.save({ name, gender: null, dob: '1990-07-05' }, records));
    // The gender is null in the entries and goes out as undefined; the record is expected to show
    // 1 all the same.
    expect(partner.user).toMatchObject({ ...names, userprofile: { dob: '1990-07-05', gender: 1 } });
  });

  test('the GST address with its city, and an occupation of his own', async () => {
    // Each save sends just its own part of the user profile. Checking both parts at the end shows
    // that the second save left the GST number of the first in place.
    await store.dispatch(gstForm.save({ ...gstEntries, city: 3 }, records));
    await store.dispatch(businessForm.save(business, records));
    expect(partner.user.userprofile).toMatchObject({
      gstin: gst.gstin,
      gstin_address: { city: 3 },
      insurance_business: 'Life Insurance',
      occupation: 'Tailor',
    });
  });
});

test('a choice that was saved in capitals is found in its list, one of his own stays', () => {
  const read = (occupation: string) =>
    businessForm.read({ user: { userprofile: { occupation } }, bank: {} }).occupation;
  expect([read('CAR DEALER'), read('Tailor')]).toEqual(['Car Dealer', 'Tailor']);
});
