/** The records that the offline requests read. Any field can be missing from an answer. */

export type TicketFollowup = {
  id?: number;
  date?: string;
  /** The status that the request reached. */
  followup_title?: string;
  title?: string;
  comment?: string;
  payment_links?: string[];
  attached_attachments?: { file?: string }[];
};

export type InsurerPreference = {
  insurer_name?: string;
  attached_quote_copy?: string;
  insurer_quote_id?: number | string;
  premium_amount?: number | string;
  decline_quote?: boolean;
};

/** A request to the back office: for quotations, or for a policy that is paid directly. */
export type PolicyIssuanceTicket = {
  id: number;
  ticket_id?: string;
  queue?: string;
  title?: string;
  transaction_date?: string;
  created?: string;
  branch?: string;
  assigned_to?: string;
  /** 1 private car, 2 commercial vehicle. */
  product?: number;
  /** 1 PCV, 2 GCV, 3 MISC-D. */
  commercial_vehicle_class?: number;
  /** 1 new, 2 renewal, 3 rollover, 4 break-in. */
  business_type?: number;
  coverage_type?: number;
  chassis_number?: string;
  registration_number?: string;
  registration_date?: string;
  previous_policy_available?: boolean;
  has_claim_in_prev_year?: boolean;
  policy_issuance_extended?: {
    policy_issuance_motor_vehicle_name?: string;
    policy_issuance_cv_vehicle_name?: string;
    previous_policy_expiry_date?: string;
    ncb?: number;
    vehicle_idv?: number;
    has_nil_depreciation_coverage?: boolean;
    includes_consumables_coverage?: boolean;
    includes_engine_coverage?: boolean;
    includes_tyre_coverage?: boolean;
    includes_imt_23_extension?: boolean;
    has_geographical_extension_coverage?: boolean;
  } | null;
  insurer_preferences?: InsurerPreference[];
  insurer_name?: string[];
  remarks?: string;
  /** 1 online, 2 cheque. */
  payment_mode?: number;
  customer_email_id?: string;
  contact_number?: string;
  nominee_name?: string;
  nominee_age?: number | string;
  nominee_relationship?: string;
  quotation_documents?: { ticket_document_file?: string }[];
  policy_issuance_status?: number;
  policy_issuance_sub_status?: number;
  /** Oldest first. */
  followups?: TicketFollowup[];
};

export type PolicyIssuanceTicketPage = { page?: number; total_page?: number; data?: PolicyIssuanceTicket[] };

export type MakeModelRow = {
  id: number;
  name: string;
  cubic_capacity?: number;
  cc?: number;
  fuel_type?: string;
  gross_weight?: number;
  seating_capacity?: number;
};

/** What the register of vehicles knows of one. */
export type VahanRecord = {
  /** "NA" when there was none. */
  previous_policy_exp_date?: string;
  is_claimed?: boolean;
  /** In percent, without the sign. */
  previous_year_ncb?: number | string;
  zv_mmv_id?: number | string;
  registration_day?: number | string;
  registration_month?: number | string;
  registration_year?: number | string;
};

export type VehicleSearchRecord = {
  zv_mmv_id?: number | string;
  zv_make_name?: string;
  zv_model_name?: string;
  zv_variant_name?: string;
  fuel?: string;
  cubic_capacity?: number;
};
/** With a message when no vehicle was found. */
export type VehicleSearchReply = VehicleSearchRecord[] | { message?: string };

/** What a renewal of a commercial vehicle brings along. Its days are YYYY-MM-DD. */
export type CvRenewalPrefill = {
  /** 1 PCV, 2 GCV, 3 MISC-D. */
  vehicle_class?: number;
  coverage_type?: number;
  registration_number?: string;
  registration_date?: string;
  previous_policy_expiry_date?: string;
  /** The name of the vehicle's class. */
  category?: string;
  mmv_id?: number;
  mmv_full_name?: string;
  seating_capacity?: number;
  gross_vehicle_weight?: number;
  previous_insurer_id?: number;
  previous_insurer_name?: string;
  pyp_document?: string;
  renewal_notice_document?: string;
};
