import type { PickedFile } from '../../../platform/pickers';
import { Validators } from '../../../utils/validators';
import { numberFields } from '../documents';
import type { InsurerPreference, PolicyIssuanceTicket } from '../slices/records';
import { IMAGE_TYPE_VALUE } from '../tables';
import type { RequestFields } from './policyRequest';

/** How the customer pays, as the services count it. */
export const PaymentMode = { LINK: 1, CHEQUE: 2 } as const;

export type Customer = {
  /** Missing until something was typed. */
  email?: string;
  phone?: string;
  nomineeName: string;
  nomineeAge: string;
  nomineeRelationship: string;
};

export type Payment = {
  mode: (typeof PaymentMode)[keyof typeof PaymentMode];
  customer: Customer;
  files: Partial<Record<'aadhaar' | 'pan' | 'cheque', PickedFile>>;
  /** Whatever else proves something. */
  others: PickedFile[];
};

export const isPaymentComplete = ({ mode, customer: { email = '', phone = '' }, files }: Payment) =>
  Validators.emailValidator(email) &&
  Validators.mobileValidator(phone) &&
  !!files.aadhaar &&
  !!files.pan &&
  (mode === PaymentMode.LINK || !!files.cheque);

function documentsOf({ mode, files: { aadhaar, pan, cheque }, others }: Payment) {
  const { AADHAR_CARD, PAN_CARD, CHEQUE_COPY, OTHERS } = IMAGE_TYPE_VALUE;
  const last =
    mode === PaymentMode.CHEQUE
      ? [{ document_type: CHEQUE_COPY, document_file: cheque }]
      : others.map((document_file) => ({ document_type: OTHERS, document_file }));
  return [
    { document_type: AADHAR_CARD, document_file: aadhaar },
    { document_type: PAN_CARD, document_file: pan },
    ...last,
  ];
}

/** A request for a policy that is paid directly, whole and in this order. */
export function policyRequestBody(
  { imageIndex, ...request }: RequestFields,
  payment: Payment,
  partner_code?: string | null,
) {
  const { email, phone, nomineeName, nomineeAge, nomineeRelationship } = payment.customer;
  return {
    ...request,
    customer_email_id: email,
    contact_number: phone,
    partner_code,
    ticket_source: 2,
    payment_mode: payment.mode,
    nominee_name: nomineeName || undefined,
    nominee_age: nomineeAge || undefined,
    nominee_relationship: nomineeRelationship || undefined,
    ...numberFields('direct_payment_documents', documentsOf(payment), imageIndex),
  };
}

/** A quote of an insurer, and the request on which it came. */
export type Quote = Pick<
  PolicyIssuanceTicket,
  'ticket_id' | 'policy_issuance_status' | 'policy_issuance_sub_status'
> & { insurancePreference: InsurerPreference };

/** The partner's answer by which he accepts a quote. */
export function acceptanceBody(quote: Quote, payment: Payment) {
  const { email, phone, nomineeName, nomineeAge, nomineeRelationship } = payment.customer;
  const accepted = { ...quote.insurancePreference, payment_mode: payment.mode, confirm_quote: true };
  return {
    customer_email_id: email,
    contact_number: phone,
    nominee_name: nomineeName,
    nominee_age: nomineeAge,
    nominee_relationship: nomineeRelationship,
    is_partner: true,
    ...numberFields(
      'quotation_documents',
      documentsOf(payment).map(({ document_type, document_file }) => ({ document_file, document_type })),
    ),
    // As a text: a list would be split into fields.
    insurer_preferences: JSON.stringify([accepted]),
    is_additional_demand: true,
    ticket_id: quote.ticket_id,
    ticket_status: quote.policy_issuance_status,
    ticket_sub_status: quote.policy_issuance_sub_status,
  };
}
