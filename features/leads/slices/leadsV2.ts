import { type Change, tableReducer } from '../../../store/reducer';
import type { NextPage } from '../../transactions/slices/rows';

export type LeadInsurer = { id: number; insurer_name: string };
export type LeadPlan = { plan_name?: string };

type Amount = number | string | null;
type PlanGroup = { insurer?: string[]; zv_pellar_lead_status?: number };

/** What the service advises to offer a lead. */
export type RecommendationData = {
  potential?: string;
  /** The lead's report at the service that writes the documents. */
  telwa_id?: string | number | null;
  health?: PlanGroup & { premium_min?: Amount; premium_max?: Amount; sum_insured?: Amount[] };
  saving?: PlanGroup & { plan_name?: string; premium?: Amount; benefit?: Amount };
  term?: PlanGroup & { premium_min?: Amount; premium_max?: Amount; sum_insured?: Amount };
};

/** The answer to a save. A lead of the list can stand in its place. */
export type LeadRecommendation = {
  id?: number;
  /** Empty when the lead was saved, else the reason why not. */
  msg?: string;
  lead_id?: number;
  recommendation_data?: RecommendationData | '' | null;
};

/** A possible customer. The coded fields hold ids of the vocabularies. */
export type CrmLead = {
  id: number;
  customer_name?: string;
  mobile?: string;
  gender?: number;
  dob?: string;
  family_size?: number | string;
  pincode?: string;
  annual_income?: number;
  qualification?: number;
  occupation?: number;
  ped?: string | null;
  is_smoker?: boolean | null;
  /** Empty stands for health and life. */
  line_of_business?: number | '' | null;
  source?: number;
  status?: number;
  recommendation_data?: RecommendationData | '' | null;

  // Only older leads have these.
  email?: string;
  alternate_number?: string;
  address_line_1?: string;
  address_line_2?: string;
  city?: string;
  state?: string;
  insurer?: number | null;
  plan?: string;
  probable_premium?: Amount;
  expected_product?: number | null;
  probable_sale?: string;
  payment_date?: string;
};
export type LeadsPage = NextPage<CrmLead>;

export type LeadNote = { notes_content?: string; created_at?: string };
export type LeadMeeting = {
  meeting_id?: number;
  leads_id?: number;
  customer_name?: string;
  mobile?: string;
  customer_mobile?: string;
  meeting_datetime?: string;
  meeting_agenda?: string;
  /** 1 on call, 2 in person. */
  meeting_type?: number;
  meeting_address?: string;
};
export type LeadMeetings = { future_meetings?: LeadMeeting[]; past_meetings?: LeadMeeting[] };

type LeadsState = {
  type: string | null;
  loading: boolean;
  leads: LeadsPage | null;
  leadsCount: number | null;
  insurers: LeadInsurer[] | null;
  insurersLead: LeadInsurer[] | null;
  plans: LeadPlan[] | null;
  notes: LeadNote[] | null;
  meetings: LeadMeetings | null;
  leadRecommendations: LeadRecommendation | null;
};

const initial: LeadsState = {
  type: null,
  loading: false,
  leads: null,
  leadsCount: null,
  insurers: null,
  insurersLead: null,
  plans: null,
  notes: null,
  meetings: null,
  leadRecommendations: null,
};

const idle = { loading: false };
const keep =
  (field: keyof LeadsState): Change<LeadsState> =>
  (_, reply) => ({ [field]: reply, loading: false });

export const leadsV2Reducer = tableReducer<LeadsState>(initial, {
  LEAD_PROCESS: { loading: true, meetings: null },
  LEAD_FAILED: idle,
  CLEAR_LEADS: { loading: false, leads: null, leadsCount: null },
  GET_LEADS: keep('leads'),
  GET_LEADS_COUNT: keep('leadsCount'),
  GET_LEAD_INSURERS_ALL: keep('insurers'),
  GET_LEAD_INSURERS: keep('insurersLead'),
  GET_LEAD_PLANS: keep('plans'),
  // The list that is asked for next ends the busy state.
  DELETE_LEADS: {},
  ADD_LEAD: keep('leadRecommendations'),
  SCHEDULE_MEETING: idle,
  GET_MEETINGS: keep('meetings'),
  GET_NOTES: keep('notes'),
  SET_NOTES: idle,
});
