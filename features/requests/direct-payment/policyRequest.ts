import type { LeadInsurer } from '../../leads/slices/leadsV2';
import { numberFields } from '../documents';
import type { CvRenewalPrefill } from '../slices/records';
import {
  coveragesOf,
  getBusinessTypeValueByName,
  getCoverageTypeNameByValue,
  getCoverageTypeValueByName,
  getProductNameByValue,
  getProductValueByName,
  IMAGE_TYPE_VALUE,
  PRIVATE_CAR,
} from '../tables';

/** Quotation requests count their proposers from 1. */
export const PROPOSER_TYPE = [
  { label: 'Individual', value: 0 },
  { label: 'Corporate', value: 1 },
];

/** What the partner has filled in. Choices stand by their names, days as DD/MM/YYYY. */
export type PolicyRequest = {
  productType: string;
  proposerType?: number;
  businessType: string;
  coverageType: string;
  chassisNumber: string;
  engineNumber: string;
  registrationNumber: string;
  preferedInsurer?: LeadInsurer;
  additionalRequirment: string;
  shortTermPolicy: boolean;
  shortTermStartDate: string;
  shortTermEndDate: string;
};

const noShortTerm = { shortTermPolicy: false, shortTermStartDate: '', shortTermEndDate: '' };
export const blank: PolicyRequest = {
  productType: '',
  businessType: '',
  coverageType: '',
  chassisNumber: '',
  engineNumber: '',
  registrationNumber: '',
  additionalRequirment: '',
  ...noShortTerm,
};

const SHORT_TERM_COVERAGE = 'Comprehensive';

/** The form after a change by the partner. Choosing the same again changes nothing. */
export function change(form: PolicyRequest, changes: Partial<PolicyRequest>): PolicyRequest {
  const next = { ...form, ...changes };
  if (next.productType !== form.productType) {
    const keepsCoverage = form.shortTermPolicy && next.productType !== PRIVATE_CAR;
    return { ...next, ...noShortTerm, coverageType: keepsCoverage ? SHORT_TERM_COVERAGE : '' };
  }
  if (next.businessType !== form.businessType) return { ...next, chassisNumber: '', engineNumber: '' };
  if (next.shortTermPolicy !== form.shortTermPolicy)
    return { ...next, coverageType: SHORT_TERM_COVERAGE, shortTermStartDate: '', shortTermEndDate: '' };
  return next;
}

/** What is known of a vehicle whose policy is to be renewed. What the fields don't offer stays empty. */
export function fromRenewal(renewal: CvRenewalPrefill): Partial<PolicyRequest> {
  const { vehicle_class, previous_insurer_id: id, previous_insurer_name: insurer_name } = renewal;
  const productType = getProductNameByValue(Number(vehicle_class));
  const coverage = getCoverageTypeNameByValue(Number(renewal.coverage_type));
  return {
    productType,
    coverageType: coveragesOf(productType).find(({ name }) => name === coverage)?.name ?? '',
    registrationNumber: renewal.registration_number ?? '',
    preferedInsurer: id && insurer_name ? { id, insurer_name } : undefined,
  };
}

/** Whether all is there that a request needs before it comes to the payment. */
export function isComplete(form: PolicyRequest) {
  const needed: (keyof PolicyRequest | false)[] = [
    ...(['productType', 'businessType', 'coverageType', 'preferedInsurer'] as const),
    ...(form.businessType === 'New'
      ? (['chassisNumber', 'engineNumber'] as const)
      : (['registrationNumber'] as const)),
    ...(form.shortTermPolicy ? (['shortTermStartDate', 'shortTermEndDate'] as const) : []),
  ];
  return form.proposerType !== undefined && needed.every((field) => !field || form[field]);
}

const wireDay = (day: string) => day.replaceAll('/', '-');

/**
 * The first half of what goes out, in this order, and how many documents it holds.
 *
 * @param files picked files, and the links of documents that are there already
 * @param hasClaim only of a renewal: whether there was a claim in the previous year
 */
export function requestFields(form: PolicyRequest, files: unknown[], hasClaim?: boolean) {
  const { shortTermPolicy, shortTermStartDate, shortTermEndDate } = form;
  const documents = files.filter(Boolean);
  return {
    ...getProductValueByName(form.productType),
    proposer_type: form.proposerType,
    ...getBusinessTypeValueByName(form.businessType),
    ...getCoverageTypeValueByName(form.coverageType),
    insurer: form.preferedInsurer?.id,
    ...(form.businessType === 'New'
      ? { chassis_number: form.chassisNumber, engine_number: form.engineNumber }
      : { registration_number: form.registrationNumber }),
    ...(form.additionalRequirment && { remarks: form.additionalRequirment }),
    ...(form.productType !== PRIVATE_CAR && { is_short_term_policy: shortTermPolicy }),
    ...(shortTermPolicy && {
      short_term_start_date: wireDay(shortTermStartDate),
      short_term_end_date: wireDay(shortTermEndDate),
    }),
    ...numberFields(
      'direct_payment_documents',
      documents.map((document_file) => ({ document_type: IMAGE_TYPE_VALUE.OTHERS, document_file })),
    ),
    imageIndex: documents.length,
    ...(hasClaim !== undefined && { has_claim_in_prev_year: hasClaim }),
  };
}
export type RequestFields = ReturnType<typeof requestFields>;
