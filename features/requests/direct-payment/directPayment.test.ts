import { isPaymentComplete, type Payment } from './payment';
import { blank, change, fromRenewal, isComplete, type PolicyRequest, requestFields } from './policyRequest';

const insurer = { id: 2, insurer_name: 'Sagar Suraksha' };
const lorry: PolicyRequest = {
  ...blank,
  ...{ productType: 'GCV', proposerType: 0, businessType: 'New', coverageType: 'Third Party' },
  ...{ chassisNumber: '123456', engineNumber: 'E1', preferedInsurer: insurer },
};
const shortTerm = change(lorry, { shortTermPolicy: true });

test.each<[string, PolicyRequest, Partial<PolicyRequest>]>([
  ['the proposer', lorry, { proposerType: undefined }],
  ['the engine of a new vehicle', lorry, { engineNumber: '' }],
  [
    'the registration number of any other',
    { ...lorry, businessType: 'Break-In', registrationNumber: 'MH12' },
    { registrationNumber: '' },
  ],
  [
    'both days of a short term',
    { ...shortTerm, shortTermStartDate: '01/02/2027', shortTermEndDate: '01/05/2027' },
    { shortTermEndDate: '' },
  ],
])('a request needs %s', (_, whole, changes) => {
  expect(isComplete(whole)).toBe(true);
  expect(isComplete({ ...whole, ...changes })).toBe(false);
});

test('a short term fixes the coverage, which then stays until the product changes to a car', () => {
  expect(shortTerm.coverageType).toBe('Comprehensive');
  const dated = { ...shortTerm, shortTermStartDate: '01/02/2027' };
  const open = { shortTermPolicy: false, shortTermStartDate: '', coverageType: 'Comprehensive' };
  expect(change(dated, { shortTermPolicy: false })).toMatchObject(open);
  expect(change(dated, { productType: 'PCV' })).toMatchObject(open);
  expect(change(dated, { productType: 'Private Car' })).toMatchObject({ ...open, coverageType: '' });
  expect(change(lorry, { productType: 'PCV' }).coverageType).toBe('');
  expect(change(dated, { productType: 'GCV' })).toEqual(dated);
});

test.each([
  [
    { vehicle_class: 2, coverage_type: 3 },
    { productType: 'GCV', coverageType: '' },
  ],
  [
    { vehicle_class: '2', coverage_type: '1' },
    { productType: 'GCV', coverageType: 'Comprehensive' },
  ],
  [
    { vehicle_class: 1, coverage_type: 1, previous_insurer_id: 2, previous_insurer_name: 'Sagar Suraksha' },
    { productType: 'PCV', coverageType: 'Comprehensive', preferedInsurer: insurer },
  ],
  [
    { coverage_type: 1, previous_insurer_id: 2 },
    { productType: '', preferedInsurer: undefined },
  ],
])('a renewal fills in only what the fields offer', (renewal, found) =>
  expect(fromRenewal(renewal as object)).toMatchObject(found),
);

test('a car says nothing of short terms, and a new request nothing of claims', () => {
  const fields = requestFields({ ...lorry, productType: 'Private Car' }, []);
  expect(fields).toMatchObject({ product: 1, chassis_number: '123456', imageIndex: 0 });
  ['is_short_term_policy', 'has_claim_in_prev_year', 'registration_number', 'remarks'].forEach((name) =>
    expect(fields).not.toHaveProperty(name),
  );
});

const photo = { uri: 'file:///1.jpg', type: 'image/jpeg', name: '1.jpg' };
const payment: Payment = {
  mode: 1,
  customer: {
    ...{ email: 'asha@example.in', phone: '9000000002' },
    ...{ nomineeName: '', nomineeAge: '', nomineeRelationship: '' },
  },
  files: { aadhaar: photo, pan: photo },
  others: [],
};
test.each<[string, Partial<Payment>]>([
  ['a number that is none', { customer: { ...payment.customer, phone: '5000000002' } }],
  ['an address without a dot', { customer: { ...payment.customer, email: 'asha@example' } }],
  ['no PAN card', { files: { aadhaar: photo } }],
  ['a cheque that is not attached', { mode: 2 }],
])('a payment waits with %s', (_, changes) => {
  expect(isPaymentComplete(payment)).toBe(true);
  expect(isPaymentComplete({ ...payment, ...changes })).toBe(false);
});
