/*
 * Checks the rules of an endorsement without drawing a form. The first table runs typed texts
 * through the checks of a sub-category and expects the first message the partner should hear. The
 * other tests follow the exchange with the service: which details are asked for, how the answering
 * rows are matched to them, and which typed text survives once the data type is known.
 */
import { findFault } from '../../../components/kit/validation';
import { begin, checksOf, detailsRequest, isFilled, typed, withDetails } from './endorsement';

/**
 * The category is set, so that check passes and the faults come from the details. Shown and sent
 * text are the same here.
 */
const filled = (subCategory: string, texts: Record<string, string>) => ({
  ...begin('Any', subCategory),
  values: Object.fromEntries(Object.entries(texts).map(([name, text]) => [name, typed(text)])),
});

const PHONE = 'Change in Contact Numbers';
const EMAIL = 'Correction in Email Id';
/**
 * The rows with two possible faults fix the order. An empty age is reported before the digit in
 * "R2", because the checks follow the order of the form. The last row is a single detail, where a
 * lone blank counts as empty.
 */
const faults: [subCategory: string, texts: Record<string, string>, fault: string | undefined][] = [
  [
    'Phone Number Email Change',
    { [PHONE]: '5000000001', [EMAIL]: 'a@b.in' },
    'Please enter valid  mobile number',
  ],
  ['Phone Number Email Change', { [PHONE]: '9000000001', [EMAIL]: '' }, 'Please enter email id'],
  ['Phone Number Email Change', { [PHONE]: '9000000001', [EMAIL]: 'a@b.in' }, undefined],
  ['Nominee Change', { 'Nominee Age': '', 'Nominee Name': 'R2' }, 'Please enter age'],
  ['Nominee Change', { 'Nominee Age': '41', 'Nominee Name': 'R2' }, 'Only alphabet allowed in name'],
  ['Nominee Change', { 'Nominee Age': '41', 'Nominee Name': 'Asha Rao' }, undefined],
  ['Change in Address', { 'Change in Address': ' ' }, 'Please enter new value'],
];
test.each(faults)('%s: %j', (subCategory, texts, fault) => {
  expect(findFault(filled(subCategory, texts), checksOf(subCategory))).toBe(fault);
});

test('the present values of a nominee are asked for, and taken, in the order of the service', () => {
  const policy = { selectedEndorsement: 'motor', policyNumber: '12/34' } as const;
  // The form shows the age first, but the request starts with the name. Only the first entry
  // carries the endorsement's own category; the rest take the group's.
  const { endorsement_request } = detailsRequest(policy, begin('Policy Detail', 'Nominee Change'));
  expect(endorsement_request.map(({ category, sub_category }) => [category, sub_category])).toEqual([
    ['Policy Detail', 'Nominee Name'],
    ['Communication Detail', 'Nominee Relation'],
    ['Communication Detail', 'Nominee Age'],
  ]);
  // Rows are matched by position, so the null must keep its place: it gives an empty relation, and
  // 41 still reaches the age, as text.
  const rows = [{ existing_detail: 'Asha' }, null, { existing_detail: 41 }];
  const { details } = withDetails(begin('Policy Detail', 'Nominee Change'), { endorsement_response: rows });
  expect(details).toMatchObject({
    present: { 'Nominee Name': 'Asha', 'Nominee Relation': '', 'Nominee Age': '41' },
    documents: [],
  });
});

test('a text that was typed before the details came never goes out as a day or as the id of an entry', () => {
  const subCategory = 'Correction in RTO Details';
  const answer = (data_type: unknown) => ({ endorsement_response: [{ existing_detail: 'Pune', data_type }] });
  const typedAhead = filled(subCategory, { [subCategory]: 'Mumbai' });
  // Types 1 and 2 keep "Mumbai", so the endorsement stays filled. Date (3) and list (4) throw it
  // away. The "4" is a string because the data type may come as text and is turned into a number.
  expect([1, 2, 3, '4'].map((type) => isFilled(withDetails(typedAhead, answer(type))))).toEqual([
    true,
    true,
    false,
    false,
  ]);
});
