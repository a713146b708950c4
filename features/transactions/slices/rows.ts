/** What the lists of sold business hold, as far as the app reads it. A field may be missing from any row. */

/** `next` is empty on the last page. */
export type NextPage<Row> = { count?: number; current?: number; next?: string | null; results?: Row[] };
export type CountedPage<Row> = { count?: number; current?: number; total_pages?: number; results?: Row[] };

export type Policy = {
  id?: number;
  insurer_short_name?: string;
  policy_number?: string | null;
  transaction_date?: string;
  payment_status?: string;
  customer_name?: string;
  vehicle_number?: string;
  sum_insured?: number | string;
  total_premium?: number | string;
  total_odpremium?: number | string;
  net_premium?: number | string;
  instapay_status?: string;
  policy_document?: string | null;
};

export type Insurer = { premium__insurer__id: number; premium__insurer__insurer_name: string };
export type LifeInsurer = {
  policy__proposal__product__insurer__id: number;
  policy__proposal__product__insurer__name: string;
};

export type HealthOrder = {
  plan_type?: number | string;
  plan_name?: string;
  customer_name?: string;
  customer_gender?: string;
  customer_email?: string;
  customer_phone_no?: string;
  valid_from?: string;
  expired_on?: string;
  policies_details?: { DOC_NAME?: string; NAME?: string; DOC_LINK?: string }[];
};
export type HealthOrderPage = {
  transaction_details?: HealthOrder[];
  total_records?: number;
  total_pages?: number;
};
export type HealthPlanSummary = {
  'Plan Name'?: string;
  'Total Policy'?: number;
  'Total Amount'?: number;
};

export type LifeOrder = {
  plan?: { name?: string } | null;
  customer?: { name?: string; gender?: string; email?: string; mobile_no?: string } | null;
  transaction_date?: string;
  expiry_date?: string;
  policydocuments?: { document_type?: string; document?: string }[];
};
export type LifePlanSummary = { result?: { category_name?: string; nop?: number; premium?: number }[] };

export type CardLead = {
  id?: number;
  card_name?: string;
  customer_name?: string;
  issued_date?: string;
  bank_name?: string;
  lead_id?: string;
};
export type CardLeadPage = { Credit_Card?: CardLead[]; total?: number; total_pages?: number };

export type LoanLead = {
  id?: number;
  selected_lender?: string;
  name?: string;
  loan_disbursed_date?: string;
  loan_amount_disbursed?: number | string;
  lead_id?: string;
};

export type AutoLoan = {
  _id?: string;
  id?: number;
  customer?: { first_name?: string; last_name?: string; mobile_no?: string } | null;
  created_at?: string;
  vehicle_mmv?: string;
  bank_name?: string;
  lead_status?: number;
  lead_sub_status?: number;
  next_lead_status?: number;
  loan_disbursed_at?: string;
  loan_amount?: number | string;
};
export type AutoLoanPage = { data?: AutoLoan[]; total_count?: number; total_pages?: number };

export type CkycCase = {
  id?: number;
  insurer_name?: string;
  insured_name?: string;
  ckyc_status?: string;
  product?: string;
  payment_id?: string;
  chassis_no?: string;
  registrationno?: string;
  urn_no?: string;
  verified_raise_date?: string;
  verified_raise_time?: string;
  insurer_tat?: string;
  /** The page on which the customer goes on. */
  action?: string;
};

export type RecoveryCase = {
  id?: number;
  reg_no?: string;
  policyno?: string;
  customer_name?: string;
  customer_mobile_no?: string;
  discrepancy_category?: number;
};

export type HelpdeskTicket = {
  id: number;
  queue?: string;
  title?: string;
  status?: number;
  transaction_date?: string;
  created?: string;
  assigned_to?: string;
  followups?: { title?: string; comment?: string; date?: string; attachments?: { file?: string }[] }[];
};

/** A sold motor policy of the older lists. One service has customer and vehicle in `premium`, another in the row. */
export type MotorPolicyRecord = {
  id?: number;
  policy_number?: string;
  insurer?: string;
  payment_date?: string;
  payment_amount?: number;
  policy_document?: string | null;
  lob?: string;
  is_cv?: boolean;
  customer?: MotorCustomer;
  vehicle?: MotorVehicle;
  premium?: {
    premium_payable?: number;
    odpremium?: number;
    customer?: MotorCustomer;
    vehicle?: MotorVehicle;
  };
};
type MotorCustomer = { first_name?: string; last_name?: string; mobile?: string; email?: string };
/** Class 0 is a car, 1 a two-wheeler, any other a commercial vehicle. */
type MotorVehicle = { name?: string; vehicle_class?: number };

/** A proposal that was paid a short while ago; its policy may still be missing. */
export type RecentProposalRecord = {
  id?: number;
  insurer?: string;
  payment_date?: string;
  customer?: { first_name?: string; last_name?: string; email?: string };
  vehicle?: { short_name?: string };
  premium_payable?: number;
  /** Empty for a new vehicle. */
  registrationno?: string;
};

/** A sold health policy of the older lists. */
export type OldHealthPolicy = {
  policy_no?: string | null;
  payment_date?: string;
  payment_amount?: number | string;
  policy_document?: string | null;
  premium?: {
    insurer_name?: string | null;
    proposer_fname?: string;
    proposer_lname?: string;
    sum_insured?: number | string;
  } | null;
};

/** A sold life policy of the older lists. */
export type OldLifePolicy = {
  insurer_name?: string | null;
  application_no?: string | null;
  payment_date?: string;
  customer_name?: string;
  sum_assured?: number | string;
  premium?: number | string;
  policy_document?: string | null;
  /** The certificate of insurance. */
  coi?: string | null;
};

/** A sold cover against accidents on the road. */
export type OldAccidentPolicy = {
  /** The payment's. */
  id?: number;
  payment_date?: string;
  payment_amount?: number | string;
  proposal?: {
    policy_number?: string | null;
    policy_document?: string | null;
    customer?: { firstname?: string; lastname?: string; mobileno?: string; email?: string } | null;
  } | null;
};
