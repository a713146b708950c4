// What the offline requests offer, and the codes that go out for it. Requests that are paid directly number their
// proposers in another way, and the help desk its coverages: they have tables of their own.

type Named<Value> = { id: number; name: string; value: Value };

export const PRODUCT_TYPES: Named<{ product: number; commercial_vehicle_class?: number }>[] = [
  { id: 0, name: 'Private Car', value: { product: 1 } },
  { id: 1, name: 'GCV', value: { product: 2, commercial_vehicle_class: 2 } },
  { id: 2, name: 'PCV', value: { product: 2, commercial_vehicle_class: 1 } },
  { id: 3, name: 'MISC-D', value: { product: 2, commercial_vehicle_class: 3 } },
];

export const BUSINESS_TYPE_LIST = [
  { id: 0, name: 'New', value: { business_type: 1 } },
  { id: 1, name: 'Renewal', value: { business_type: 2 } },
  { id: 2, name: 'Rollover', value: { business_type: 3 } },
  { id: 3, name: 'Break-In', value: { business_type: 4 } },
];

export const COVERAGE_TYPE_LIST = [
  { id: 0, name: 'Comprehensive', value: { coverage_type: 1 } },
  { id: 1, name: 'Third Party', value: { coverage_type: 2 } },
  { id: 2, name: 'SAOD', value: { coverage_type: 3 } },
];

export const PRIVATE_CAR = 'Private Car';

/** Only private cars can have their own damage insured alone. */
export const coveragesOf = (product: string) =>
  product ? COVERAGE_TYPE_LIST.filter(({ name }) => product === PRIVATE_CAR || name !== 'SAOD') : [];

/** The fields of a form that are set to true; their names go out with the dot. */
type Flags = Record<string, true>;

export const AddonsPVTTypeList: Named<Flags>[] = [
  {
    id: 1,
    name: 'Nil Depreciation',
    value: { 'policy_issuance_extended.has_nil_depreciation_coverage': true },
  },
  { id: 2, name: 'Consumable', value: { 'policy_issuance_extended.includes_consumables_coverage': true } },
  { id: 3, name: 'Engine', value: { 'policy_issuance_extended.includes_engine_coverage': true } },
  { id: 4, name: 'Tyre', value: { 'policy_issuance_extended.includes_tyre_coverage': true } },
];

export const AddonsCVTypeList: Named<Flags>[] = [
  {
    id: 1,
    name: 'Nil Depreciation',
    value: { 'policy_issuance_extended.has_nil_depreciation_coverage': true },
  },
  { id: 2, name: 'IMT 23', value: { 'policy_issuance_extended.includes_imt_23_extension': true } },
  {
    id: 3,
    name: 'Geographical Extension',
    value: { 'policy_issuance_extended.has_geographical_extension_coverage': true },
  },
];

export const PROPOSER_TYPE = [
  { id: 1, title: 'Individual', value: 1 },
  { id: 2, title: 'Corporate', value: 2 },
];

export const MODE_OF_PAYMENT: Record<number, string | undefined> = { 1: 'Online', 2: 'Cheque' };

/** Whether there is a previous policy. */
export const POLICY_DATA = [
  { id: 1, title: 'No', value: { previous_policy_available: false } },
  { id: 2, title: 'Yes', value: { previous_policy_available: true } },
];

/** Whether there was a claim in the previous year. */
export const PREVIOUS_DATA = [
  { id: 1, title: 'No' },
  { id: 2, title: 'Yes' },
];

export const NCB_LIST = ['0%', '20%', '25%', '35%', '45%', '50%'].map((name, id) => ({ id, name }));

export const IMAGE_TYPE_VALUE = {
  PYP: 1,
  RC_COPY: 2,
  INVOICE_COPY: 3,
  PERMIT: 4,
  VIR: 5,
  EXISTING_QUOTE: 6,
  PAN_CARD: 7,
  AADHAR_CARD: 8,
  CHEQUE_COPY: 9,
  OTHERS: 10,
  AGREEMENT_COPY: 11,
  SCHOOL_DECLARATION_LETTER: 12,
  INSPECTION_LEAD_ID: 13,
  RENEWAL_NOTICE: 14,
};

export type DocumentChoice = { title: string; value: number };

const documents = {
  pyp: { title: 'PYP', value: IMAGE_TYPE_VALUE.PYP },
  pypOrNotice: { title: 'PYP/Renewal Notice', value: IMAGE_TYPE_VALUE.PYP },
  notice: { title: 'RENEWAL NOTICE', value: IMAGE_TYPE_VALUE.RENEWAL_NOTICE },
  rc: { title: 'RC COPY', value: IMAGE_TYPE_VALUE.RC_COPY },
  invoice: { title: 'INVOICE COPY', value: IMAGE_TYPE_VALUE.INVOICE_COPY },
  quote: { title: 'EXISTING QUOTE', value: IMAGE_TYPE_VALUE.EXISTING_QUOTE },
  agreement: { title: 'AGREEMENT COPY', value: IMAGE_TYPE_VALUE.AGREEMENT_COPY },
  permit: { title: 'PERMIT COPY', value: IMAGE_TYPE_VALUE.PERMIT },
  school: { title: 'SCHOOL DECLARATION LETTER', value: IMAGE_TYPE_VALUE.SCHOOL_DECLARATION_LETTER },
  lead: { title: 'INSPECTION LEAD ID', value: IMAGE_TYPE_VALUE.INSPECTION_LEAD_ID },
  others: { title: 'OTHERS', value: IMAGE_TYPE_VALUE.OTHERS },
};
const { pyp, pypOrNotice, notice, rc, invoice, quote, agreement, permit, school, lead, others } = documents;

/** The documents of a request by its business type; `pcv` is for vehicles that carry passengers. */
export const IMAGE_TYPE: Record<string, Record<'all' | 'pcv', DocumentChoice[]>> = {
  new: {
    all: [invoice, quote, others],
    pcv: [invoice, quote, agreement, school, others],
  },
  renewal: {
    all: [pyp, notice, rc, quote, others],
    pcv: [pyp, notice, rc, quote, agreement, permit, school, others],
  },
  rollover: {
    all: [pyp, rc, quote, others],
    pcv: [pyp, rc, quote, agreement, permit, school, others],
  },
  breakin: {
    all: [rc, quote, pypOrNotice, lead, others],
    pcv: [rc, quote, pypOrNotice, agreement, permit, school, lead, others],
  },
};

const BUSINESS_KEYS = new Map([
  ['New', 'new'],
  ['Renewal', 'renewal'],
  ['Rollover', 'rollover'],
  ['Break-In', 'breakin'],
]);

/** The documents that a request can carry, by the names of its business type and product. */
export const getImageTypeList = (businessType: string, product: string) =>
  IMAGE_TYPE[BUSINESS_KEYS.get(businessType) ?? '']?.[product === 'PCV' ? 'pcv' : 'all'] ?? [];

const valueByName =
  <Value>(list: readonly Named<Value>[]) =>
  (name: string) =>
    list.find((entry) => entry.name === name)?.value;

export const getProductValueByName = valueByName(PRODUCT_TYPES);
export const getBusinessTypeValueByName = valueByName(BUSINESS_TYPE_LIST);
export const getCoverageTypeValueByName = valueByName(COVERAGE_TYPE_LIST);

/** The product of a class of commercial vehicles; without a class it is the private car. */
export const getProductNameByValue = (vehicleClass?: number) =>
  PRODUCT_TYPES.find(({ value }) => value.commercial_vehicle_class === vehicleClass)?.name ?? '';
export const getBusinessTypeNameByValue = (code?: number) =>
  BUSINESS_TYPE_LIST.find(({ value }) => value.business_type === code)?.name ?? '';
export const getCoverageTypeNameByValue = (code?: number) =>
  COVERAGE_TYPE_LIST.find(({ value }) => value.coverage_type === code)?.name;
export const getProposerTypeTitle = (id?: number) => PROPOSER_TYPE.find((type) => type.id === id)?.title;

const flagsOf =
  (list: readonly Named<Flags>[]) =>
  (names: readonly string[]): Flags =>
    Object.assign({}, ...list.filter(({ name }) => names.includes(name)).map(({ value }) => value));

/** The fields that stand for the chosen add-ons of a private car, and of a commercial vehicle. */
export const getAddOnsPVValues = flagsOf(AddonsPVTTypeList);
export const getAddOnsCVValues = flagsOf(AddonsCVTypeList);
