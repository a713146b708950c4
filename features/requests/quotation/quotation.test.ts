import { fromRegister, fromRenewal, fromVehicles } from './lookUps';
import {
  blank,
  change,
  documentFault,
  fillBlanks,
  isComplete,
  type Quotation,
  quotationBody,
} from './quotation';

const photo = { uri: 'file:///1.jpg', type: 'image/jpeg', name: '1.jpg' };
const car: Quotation = {
  ...blank,
  ...{ productType: 'Private Car', businessType: 'Rollover', coverageType: 'SAOD', vehicleNum: 'MH12ab3456' },
  ...{ modelName: { id: 101, name: 'A car' }, registrationDate: '14/06/2019', proposerType: 2 },
  ...{ previous_policy: 'Yes', previous_policyDate: '01/02/2027', previous_claim: 'No', ncbPer: '20%' },
  ...{ insuranceCompany: [2, 99], addonsType: ['Tyre'], preferredIdv: '400000', desc: 'CNG' },
};
const lorry: Quotation = {
  ...blank,
  ...{ productType: 'GCV', businessType: 'New', coverageType: 'Third Party', chassisNum: 'MA31' },
  ...{
    modelName: { id: 300, name: 'A lorry' },
    registrationDate: '14/06/2026',
    proposerType: 1,
    gvw: '4000',
  },
};
const extended = 'policy_issuance_extended';

test('a request goes out field by field, its complete documents counted from 0', () => {
  const documents = [
    { document_type: 2, document_file: photo },
    {},
    { document_type: 10, document_file: photo },
  ];
  expect(
    Object.entries(quotationBody(car, 'P1', [{ id: 2 }], documents)).filter(
      ([, value]) => value !== undefined,
    ),
  ).toEqual([
    ['partner_code', 'P1'],
    ['ticket_source', 2],
    ['product', 1],
    ['business_type', 3],
    ['coverage_type', 3],
    ['registration_date', '2019-06-14'],
    ['previous_policy_available', true],
    ['is_quotation_ticket', true],
    ['proposer_type', 2],
    [`${extended}.policy_issuance_motor_variant`, 101],
    ['insurer', '2'],
    ['registration_number', 'MH12ab3456'],
    [`${extended}.previous_policy_expiry_date`, '2027-02-01'],
    ['has_claim_in_prev_year', false],
    [`${extended}.ncb`, 20],
    [`${extended}.includes_tyre_coverage`, true],
    [`${extended}.vehicle_idv`, '400000'],
    ['remarks', 'CNG'],
    ['quotation_documents.0.document_type', 2],
    ['quotation_documents.0.document_file', photo],
    ['quotation_documents.1.document_type', 10],
    ['quotation_documents.1.document_file', photo],
  ]);
});

test('a new lorry has a chassis number and a weight; insurers count only against a list that came', () => {
  expect(quotationBody(lorry, 'P1', [], [])).toMatchObject({
    ...{ product: 2, commercial_vehicle_class: 2, chassis_number: 'MA31', registration_number: undefined },
    ...{ [`${extended}.policy_issuance_cv_variant`]: 300, gvw: '4000', insurer: undefined },
    ...{ previous_policy_available: false, has_claim_in_prev_year: true },
  });
  expect(quotationBody(car, 'P1', [], []).insurer).toBe('');
  expect(quotationBody(car, 'P1', undefined, []).insurer).toBe('2,99');
});

test.each<[string, Quotation, Partial<Quotation>]>([
  ['a registration number', car, { vehicleNum: '' }],
  ['the expiry of a previous policy', car, { previous_policyDate: '' }],
  ['the bonus of a year without claims', car, { ncbPer: '' }],
  ['the weight of a goods carrier', lorry, { gvw: '' }],
  ['the seats of a bus', { ...lorry, seatingCapacity: '7' }, { productType: 'PCV', seatingCapacity: '' }],
  [
    'the class for special uses',
    { ...lorry, vehicleClass: 'Crane' },
    { productType: 'MISC-D', vehicleClass: '' },
  ],
  ['the proposer', lorry, { proposerType: undefined }],
])('a request needs %s', (_, whole, changes) => {
  expect(isComplete(whole)).toBe(true);
  expect(isComplete({ ...whole, ...changes })).toBe(false);
});

test('a change takes along what hung on the old choice, but choosing the same again nothing', () => {
  expect(change(car, { productType: 'Private Car' })).toEqual(car);
  expect(change(car, { vehicleNum: 'KA01' })).toMatchObject({
    ...{ vehicleNum: 'KA01', modelName: undefined, registrationDate: '', previous_policy: 'No' },
    ...{ previous_policyDate: '', previous_claim: 'Yes', ncbPer: '', preferredIdv: '400000' },
  });
  expect(change(car, { coverageType: 'Comprehensive' }).preferredIdv).toBe('');
});

test('of incomplete documents the last one is told', () => {
  expect(documentFault([{ document_file: photo }, { document_type: 2 }, {}])).toBe('Please attach document');
  expect(documentFault([{ document_type: 2 }, { document_file: photo }])).toBe('Please select document type');
  expect(documentFault([{}, { document_type: 2, document_file: photo }])).toBeUndefined();
});

test.each([
  [{ previous_policy_exp_date: 'NA' }, { previous_claim: 'No', ncbPer: '', registrationDate: '' }],
  [
    { previous_policy_exp_date: '31/02/2026', previous_year_ncb: 22 },
    { previous_policy: 'Yes', previous_policyDate: '', ncbPer: '' },
  ],
  [
    { previous_policy_exp_date: '2026-12-05', previous_year_ncb: 25, registration_day: 31 },
    { previous_policyDate: '05/12/2026', ncbPer: '25%', registrationDate: '' },
  ],
  [
    { is_claimed: true, registration_day: 4, registration_month: '6', registration_year: 2019 },
    { previous_claim: 'Yes', registrationDate: '04/06/2019' },
  ],
])('from the register only what the form offers', (record, found) =>
  expect(fromRegister({ registration_month: 2, registration_year: 2019, ...record })).toMatchObject(found),
);

test('what the partner has said himself stays', () => {
  const typed = { ...blank, registrationDate: '01/01/2020' };
  expect(fillBlanks(typed, { registrationDate: '14/06/2019', ncbPer: '20%' })).toEqual({
    ...typed,
    ncbPer: '20%',
  });
});

test('a vehicle is named by the parts that are known', () => {
  const known = { zv_mmv_id: 5, zv_make_name: 'Suvaris', zv_variant_name: 'VXI' };
  expect(fromVehicles([known])).toMatchObject({ id: 5, name: 'Suvaris VXI' });
  expect(fromVehicles({ message: 'No vehicle found' })).toBeUndefined();
});

test.each([
  [
    { vehicle_class: 2, coverage_type: 3, gross_vehicle_weight: 4000 },
    { productType: 'GCV', coverageType: '', gvw: '4000' },
  ],
  [
    { vehicle_class: 1, coverage_type: 1, seating_capacity: 7 },
    { coverageType: 'Comprehensive', seatingCapacity: '7' },
  ],
  [
    { vehicle_class: 9, coverage_type: 1 },
    { productType: '', coverageType: '' },
  ],
  [{ mmv_id: 3 }, { productType: '', modelName: undefined }],
])('a renewal fills in what its product has', (renewal, found) =>
  expect(fromRenewal(renewal)).toMatchObject(found),
);
