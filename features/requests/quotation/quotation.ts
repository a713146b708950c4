import { readDay } from '../../../utils/dates';
import type { RequestDocument } from '../DocumentCards';
import { numberFields } from '../documents';
import type { MakeModelRow } from '../slices/records';
import {
  getAddOnsCVValues,
  getAddOnsPVValues,
  getBusinessTypeValueByName,
  getCoverageTypeValueByName,
  getProductValueByName,
  PRIVATE_CAR,
} from '../tables';

export type MakeModel = Pick<MakeModelRow, 'name' | 'fuel_type' | 'cubic_capacity' | 'cc'> & {
  id: number | string;
};

/** What the partner has filled in. Choices stand by their names, days as DD/MM/YYYY. */
export type Quotation = {
  productType: string;
  businessType: string;
  coverageType: string;
  vehicleNum: string;
  chassisNum: string;
  /** The class of a vehicle for special uses. */
  vehicleClass: string;
  modelName?: MakeModel;
  registrationDate: string;
  previous_policy: string;
  previous_policyDate: string;
  previous_claim: string;
  ncbPer: string;
  proposerType?: number;
  gvw: string;
  seatingCapacity: string;
  addonsType: string[];
  insuranceCompany: (number | string)[];
  preferredIdv: string;
  desc: string;
};

export const blank: Quotation = {
  productType: '',
  businessType: '',
  coverageType: '',
  vehicleNum: '',
  chassisNum: '',
  vehicleClass: '',
  modelName: undefined,
  registrationDate: '',
  previous_policy: 'No',
  previous_policyDate: '',
  previous_claim: 'Yes',
  ncbPer: '',
  proposerType: undefined,
  gvw: '',
  seatingCapacity: '',
  addonsType: [],
  insuranceCompany: [],
  preferredIdv: '',
  desc: '',
};

type Field = keyof Quotation;

/** What hangs on a field, and starts anew when that changes. */
const dependents: Partial<Record<Field, Field[]>> = {
  productType: [
    ...(['coverageType', 'addonsType', 'seatingCapacity', 'gvw', 'preferredIdv'] as const),
    ...(['vehicleClass', 'vehicleNum', 'modelName'] as const),
  ],
  businessType: [
    ...(['vehicleNum', 'gvw', 'seatingCapacity', 'modelName'] as const),
    ...(['previous_policy', 'previous_policyDate', 'previous_claim', 'ncbPer'] as const),
  ],
  coverageType: ['preferredIdv'],
  vehicleNum: [
    ...(['previous_policy', 'previous_policyDate', 'previous_claim', 'ncbPer'] as const),
    ...(['modelName', 'registrationDate', 'vehicleClass', 'gvw', 'seatingCapacity'] as const),
  ],
  vehicleClass: ['modelName'],
  previous_policy: ['previous_policyDate'],
  previous_claim: ['ncbPer'],
};

const fieldsOf = (changes: Partial<Quotation>) => Object.keys(changes) as Field[];

/** The form after a change by the partner. Choosing the same again changes nothing. */
export function change(form: Quotation, changes: Partial<Quotation>): Quotation {
  const stale = fieldsOf(changes)
    .filter((field) => changes[field] !== form[field])
    .flatMap((field) => dependents[field] ?? []);
  return { ...form, ...Object.fromEntries(stale.map((field) => [field, blank[field]])), ...changes };
}

/** The form with what a look-up found, as far as the partner hasn't said it himself meanwhile. */
export const fillBlanks = (form: Quotation, found: Partial<Quotation>): Quotation => ({
  ...form,
  ...Object.fromEntries(
    fieldsOf(found)
      .filter((field) => form[field] === blank[field])
      .map((field) => [field, found[field]]),
  ),
});

/** Whether all is there that a request needs. */
export function isComplete(form: Quotation) {
  const { productType, businessType, previous_policy, previous_claim } = form;
  const needed: (Field | false)[] = [
    ...(['productType', 'businessType', 'coverageType'] as const),
    ...(['modelName', 'registrationDate', 'proposerType'] as const),
    productType === 'MISC-D' && 'vehicleClass',
    productType === 'GCV' && 'gvw',
    productType === 'PCV' && 'seatingCapacity',
    businessType !== 'New' && 'vehicleNum',
    previous_policy === 'Yes' && 'previous_policyDate',
    previous_claim === 'No' && 'ncbPer',
  ];
  return needed.every((field) => !field || form[field]);
}

/** What is missing from the documents; the last one counts. Without type and file a card is no document yet. */
export const documentFault = (documents: RequestDocument[]) =>
  documents
    .filter(({ document_type, document_file }) => !document_type !== !document_file)
    .map(({ document_type }) => (document_type ? 'Please attach document' : 'Please select document type'))
    .at(-1);

const wireDay = (text: string) => readDay(text)?.format('YYYY-MM-DD');

/** What goes out, in this order. A field without a value stays out. */
export function quotationBody(
  form: Quotation,
  partner_code: string | null | undefined,
  insurers: { id: number | string }[] | undefined,
  documents: RequestDocument[],
) {
  const isCar = form.productType === PRIVATE_CAR;
  const isNew = form.businessType === 'New';
  const hasClaim = form.previous_claim === 'Yes';
  const hasPolicy = form.previous_policy === 'Yes';
  const chosen = form.insuranceCompany.filter(
    (id) => !insurers || insurers.some((insurer) => String(insurer.id) === String(id)),
  );
  return {
    partner_code,
    ticket_source: 2,
    ...getProductValueByName(form.productType),
    ...getBusinessTypeValueByName(form.businessType),
    ...getCoverageTypeValueByName(form.coverageType),
    registration_date: wireDay(form.registrationDate),
    previous_policy_available: hasPolicy,
    is_quotation_ticket: true,
    proposer_type: form.proposerType,
    [`policy_issuance_extended.policy_issuance_${isCar ? 'motor' : 'cv'}_variant`]: form.modelName?.id,
    insurer: form.insuranceCompany.length ? chosen.join(',') : undefined,
    chassis_number: (isNew && form.chassisNum) || undefined,
    registration_number: isNew ? undefined : form.vehicleNum,
    'policy_issuance_extended.previous_policy_expiry_date': hasPolicy
      ? wireDay(form.previous_policyDate)
      : undefined,
    has_claim_in_prev_year: hasClaim,
    'policy_issuance_extended.ncb': hasClaim ? undefined : parseInt(form.ncbPer, 10),
    gvw: form.gvw || undefined,
    seating_capacity: form.seatingCapacity || undefined,
    ...(isCar ? getAddOnsPVValues : getAddOnsCVValues)(form.addonsType),
    'policy_issuance_extended.vehicle_idv': form.preferredIdv || undefined,
    remarks: form.desc || undefined,
    ...numberFields(
      'quotation_documents',
      documents.filter(({ document_type, document_file }) => document_type && document_file),
    ),
  };
}
