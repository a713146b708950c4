import { readDay } from '../../../utils/dates';
import { addonsType, businessType, CommercialType, coverageType } from '../../../utils/labels';
import { readRows } from '../../../utils/rows';
import type { InsurerPreference, PolicyIssuanceTicket } from '../slices/records';
import { MODE_OF_PAYMENT } from '../tables';

type Values = Record<string, string | number | undefined>;

/** What a request asked for, as labels and values. */
export type Summary = {
  /** Two to a line. */
  short: Values;
  /** One to a line. */
  long: Values;
  /** What the customer's payment needs, two to a line. */
  kyc?: Values;
  /** Their addresses; missing where not even the heading shows. */
  documents?: (string | undefined)[];
};

const writeDate = (text?: string) => readDay(text)?.format('DD-MMM-YYYY') ?? '';

/** The labels of a request that is done with differ a little. */
const begin = (item: PolicyIssuanceTicket, isOpen: boolean): Values => ({
  [isOpen ? 'Ticket No' : 'Ticket N0']: item.ticket_id,
  'Product Type': item.product === 1 ? 'Private Car' : CommercialType(item.commercial_vehicle_class),
  'Business Type': businessType(item.business_type),
  'Coverage Type': coverageType(item.coverage_type),
});

function documentsOf({ quotation_documents }: PolicyIssuanceTicket, isOpen: boolean) {
  const files = readRows<{ ticket_document_file?: string }>(quotation_documents);
  return files.length || !isOpen ? files.map((file) => file.ticket_document_file) : undefined;
}

export function quotationSummary(item: PolicyIssuanceTicket, isOpen: boolean): Summary {
  const { policy_issuance_extended: extended } = item;
  const [yes, no] = isOpen ? ['YES', 'NO'] : ['Yes', 'No'];
  const insurers = readRows<InsurerPreference>(item.insurer_preferences);
  return {
    short: {
      ...begin(item, isOpen),
      'Registration Date': writeDate(item.registration_date),
      'Previous Policy Available': item.previous_policy_available === true ? yes : no,
      'Previous Policy Expiry Date': writeDate(extended?.previous_policy_expiry_date),
      'Claim in Previous Policy': item.has_claim_in_prev_year === true ? yes : no,
      'Preferred IDV': extended?.vehicle_idv ? `₹ ${extended.vehicle_idv}` : '',
      'Previous Year NCB': `${extended?.ncb ?? ''}%`,
    },
    long: {
      'Addons Required': extended ? addonsType(extended) : '',
      'Insurance Company': insurers.map(({ insurer_name }) => `• ${insurer_name ?? ''}`).join('\n'),
      'Additional Requirements': item.remarks || '-',
    },
    documents: documentsOf(item, isOpen),
  };
}

export const directPaymentSummary = (item: PolicyIssuanceTicket, isOpen: boolean): Summary => ({
  short: begin(item, isOpen),
  long: {
    'Insurance Company': [item.insurer_name].flat()[0],
    'Additional Requirements': item.remarks || '-',
  },
  kyc: {
    'Mode of Payment': MODE_OF_PAYMENT[Number(item.payment_mode)],
    'Customer Email': item.customer_email_id,
    'Customer Phone': item.contact_number,
    'Nominee Name': item.nominee_name,
    'Nominee Age': item.nominee_age,
    'Nominee Relation': item.nominee_relationship,
  },
  documents: documentsOf(item, isOpen),
});
