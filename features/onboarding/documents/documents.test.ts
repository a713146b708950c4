import { businessDetailsOf, isChanged, isComplete } from './businessDetails';
import { firstMissing, labelOf, outcomeOf } from './documents';

const reviews = (...[photo, pan, aadhaar, certificate, cheque]: (string | null)[]) => ({
  profile_pic_status: photo,
  pan_status: pan,
  aadhar_status: aadhaar,
  education_cert_status: certificate,
  cancel_cheque_status: cheque,
});
const [Y, V, N] = ['Accepted', 'In Review', 'Rejected'];

test.each([
  [reviews(V, V, V, Y, Y), 'inReview', undefined],
  [reviews(Y, Y, Y, Y, Y), 'accepted', undefined],
  [reviews(V, V, V, N, V), 'open', '4'],
  [reviews(V, V, null, V, V), undefined, '3'],
  [reviews('', V, N, V, V), 'open', '1'],
  [reviews(Y, Y, Y, 'ACCEPTED', Y), undefined, undefined],
  [null, undefined, '1'],
])('reviews %j lead to %s, and from the cheque to %s', (status, outcome, missing) => {
  expect([outcomeOf(status), firstMissing(status)]).toEqual([outcome, missing]);
});

test('a review is known whatever its capitals, and any other one is pending', () => {
  const texts = ['ACCEPTED', 'progress', 'In Progress', '', null, 7];
  expect(texts.map((text) => labelOf(text).label)).toEqual([
    'Accepted',
    'In progress',
    ...Array(4).fill('Pending'),
  ]);
});

test('a record in place of a text is neither shown nor saved back', () => {
  const odd = { name: 'Asha' } as never;
  const saved = businessDetailsOf({ education: odd, primary_address: { address_line1: odd, city: 6 } });
  expect(saved).toMatchObject({ education: '', address: '', city: { id: 6 } });
});

test('saved business details are found in their lists, and only a real change counts', () => {
  const saved = businessDetailsOf({
    education: 4 as unknown as string,
    insurance_business: 'Life Insurance',
    occupation: 'Shopkeeper',
    primary_address: { address_line1: '14, Shivaji Nagar', city: '6' },
  });
  expect(saved).toMatchObject({
    education: '4',
    insurance_business: 'LIFE INSURANCE',
    occupation: 'Shopkeeper',
  });
  expect([isComplete(saved), isComplete(businessDetailsOf(null))]).toEqual([true, false]);
  expect(isChanged({ ...saved, city: { id: 6, name: 'Pune' } }, saved)).toBe(false);
  expect(isChanged({ ...saved, city: { id: 7, name: 'Jaipur' } }, saved)).toBe(true);
  expect(isChanged({ ...saved, address: '15, Shivaji Nagar' }, saved)).toBe(true);
});
