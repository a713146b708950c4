import type { PickedFile } from '../../../platform/pickers';
import { readDay } from '../../../utils/dates';
import type { LeadInsurer } from '../../leads/slices/leadsV2';
import { numberFields } from '../documents';

export const InwardingProductType = [
  { id: 0, name: 'Private Car', value: 5 },
  { id: 1, name: 'GCV', value: 1 },
  { id: 2, name: 'PCV', value: 1 },
  { id: 3, name: 'MISC-D', value: 1 },
  { id: 4, name: 'School Bus', value: 1 },
  { id: 5, name: 'Two Wheeler Vehicle', value: 4 },
];

export const PAYMENT_TYPES = [
  { id: 0, name: 'Cheque/DD', value: 1 },
  { id: 1, name: 'Card/Net Banking', value: 0 },
];

/** What the partner has filled in. Choices stand by their names, the day as DD/MM/YYYY. */
export type Inward = {
  product: string;
  policyNumber: string;
  insurer?: LeadInsurer;
  paymentMode: string;
  chequeNumber: string;
  chequeDate: string;
  micrCode: string;
};
const noCheque = { chequeNumber: '', chequeDate: '', micrCode: '' };
export const blank: Inward = { product: '', policyNumber: '', paymentMode: '', ...noCheque };

/** The form after the choice of another way to pay. */
export const payBy = (form: Inward, paymentMode: string): Inward => ({ ...form, ...noCheque, paymentMode });

const CHEQUE = PAYMENT_TYPES[0].name;
export const isByCheque = ({ paymentMode }: Inward) => paymentMode === CHEQUE;
const needsPermit = ({ product }: Inward) => product === 'School Bus';

type Slot = {
  name: 'policy' | 'cheque' | 'permit' | 'confirmation';
  title: string;
  document_type: number;
  isRequired?: boolean;
  isAsked?: (form: Inward) => boolean;
};

/** The documents in the order in which they are shown and sent. */
const SLOTS: Slot[] = [
  { name: 'policy', title: 'Policy Copy in PDF', document_type: 1, isRequired: true },
  { name: 'cheque', title: 'Cheque Copy', document_type: 6, isRequired: true, isAsked: isByCheque },
  {
    name: 'permit',
    title: 'Contract/Permit Copy',
    document_type: 4,
    isRequired: true,
    isAsked: needsPermit,
  },
  { name: 'confirmation', title: 'Insurer Cheque received confirmation', document_type: 16 },
];
export const slotsOf = (form: Inward) => SLOTS.filter(({ isAsked }) => !isAsked || isAsked(form));

type Files = Record<string, PickedFile | undefined>;

export function isComplete(form: Inward, files: Files) {
  const { product, policyNumber, insurer, paymentMode, chequeNumber, chequeDate } = form;
  return (
    [product, policyNumber, insurer, paymentMode].every(Boolean) &&
    (!isByCheque(form) || !!(chequeNumber && chequeDate)) &&
    slotsOf(form).every(({ name, isRequired }) => !isRequired || files[name])
  );
}

const valueOf = (list: { name: string; value: number }[], chosen: string) =>
  list.find(({ name }) => name === chosen)?.value;

/** What goes out, in this order. */
export function inwardingBody(form: Inward, files: Files, executive_code?: string | null) {
  const documents = slotsOf(form)
    .filter(({ name }) => files[name])
    .map(({ name, document_type }) => ({ document_type, document: files[name] }));
  const first = (count: number) => numberFields('documents', documents.slice(0, count));
  return {
    executive_code,
    product_type: valueOf(InwardingProductType, form.product),
    policy_number: form.policyNumber,
    'payment_detail.referenceid': form.policyNumber,
    insurer: form.insurer?.id,
    is_direct_inwarded: true,
    'payment_detail.payment_instrument': valueOf(PAYMENT_TYPES, form.paymentMode),
    source_type: 3,
    ...first(1),
    ...(isByCheque(form) && {
      'payment_detail.cheque_number': form.chequeNumber,
      'payment_detail.cheque_date': readDay(form.chequeDate)?.format('YYYY-MM-DD'),
      ...first(2),
      'payment_detail.cheque_micr_code': form.micrCode || undefined,
    }),
    ...first(documents.length), // what stands already keeps its place
  };
}
