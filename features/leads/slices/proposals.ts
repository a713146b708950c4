import { type Change, tableReducer } from '../../../store/reducer';
import type { CountedPage, NextPage } from '../../transactions/slices/rows';

/** A page of unfinished proposals. The services tell of further pages in two ways. */
export type DropOffPage<Row> = NextPage<Row> & CountedPage<Row>;

export type MotorDropOff = {
  id?: number;
  proposal_id?: number;
  customer_name?: string;
  contact_no?: string;
  registrationno?: string;
  total_premium?: number | string;
  last_updated?: string;
  status?: string;
  /** The address of the web journey; missing once it has expired. */
  action?: string | null;
};

export type HealthDropOff = {
  id?: number;
  proposal_id?: number;
  customer_name?: string;
  phone_number?: string;
  amount?: number | string;
  last_updated?: string;
  action?: string | null;
  status?: string | null;
  complete_status?: string | null;
};

export type ZVHealthDropOff = {
  id?: number;
  /** The one that a deletion takes. */
  Id?: number;
  proposer_name?: string;
  proposer_mobile?: string;
  customer_name?: string;
  Amount?: number | string;
  last_updated?: string;
  /** 2 failed, 3 pending, 6 to be paid. */
  action?: number;
  complete_status?: string | null;
};

export type ZVLifeDropOff = {
  id?: number;
  customer?: { name?: string; mobile_no?: string } | null;
  lead?: { status?: string } | null;
  plan?: { name?: string } | null;
  amount?: number | string;
  created_at?: string;
  status?: string;
};

/** The last page of each list, as the server sent it. */
type ProposalsState = {
  type: string | null;
  loading: boolean;
  twoWheelerleads: DropOffPage<MotorDropOff> | null;
  privateCarleads: DropOffPage<MotorDropOff> | null;
  cvleads: DropOffPage<MotorDropOff> | null;
  zvhealthproposalleads: DropOffPage<HealthDropOff> | null;
  zvhealthleads: DropOffPage<ZVHealthDropOff> | null;
  zvlifeleads: DropOffPage<ZVLifeDropOff> | null;
  shareMessage: { message?: string } | null;
};

const initial: ProposalsState = {
  type: null,
  loading: false,
  twoWheelerleads: null,
  privateCarleads: null,
  cvleads: null,
  zvhealthproposalleads: null,
  zvhealthleads: null,
  zvlifeleads: null,
  shareMessage: null,
};

const idle = { loading: false };
const keep =
  (field: keyof ProposalsState): Change<ProposalsState> =>
  (_, reply) => ({ [field]: reply, loading: false });

export const proposalsReducer = tableReducer<ProposalsState>(initial, {
  PROPOSAL_LOADING: { loading: true },
  PROPOSAL_LOADING_CLOSE: idle,

  GET_TWO_WHEELER_PROPOSALS_SUCCESS: keep('twoWheelerleads'),
  GET_PRIVATE_CAR_PROPOSALS_SUCCESS: keep('privateCarleads'),
  GET_CV_PROPOSALS_SUCCESS: keep('cvleads'),
  GET_HEALTH_PROPOSALS_SUCCESS: keep('zvhealthproposalleads'),
  GET_ZV_HEALTH_PROPOSALS_SUCCESS: keep('zvhealthleads'),
  GET_ZV_LIFE_PROPOSALS_SUCCESS: keep('zvlifeleads'),

  DELETE_MOTOR_LEADS_SUCCESS: idle,
  DELETE_ZVHEALTH_LEADS_SUCCESS: idle,
  DELETE_ZVLIFE_LEADS_SUCCESS: idle,
  GET_TWO_WHEELER_PROPOSALS_AFTER_DELETE_SUCCESS: keep('twoWheelerleads'),
  GET_PRIVATE_CAR_PROPOSALS_AFTER_DELETE_SUCCESS: keep('privateCarleads'),
  GET_CV_PROPOSALS_AFTER_DELETE_SUCCESS: keep('cvleads'),
  GET_HEALTH_PROPOSALS_AFTER_DELETE_SUCCESS: keep('zvhealthproposalleads'),
  GET_ZV_HEALTH_PROPOSALS_AFTER_DELETE_SUCCESS: keep('zvhealthleads'),
  GET_ZV_LIFE_PROPOSALS_AFTER_DELETE_SUCCESS: keep('zvlifeleads'),

  SHARE_LINK_SUCCESS: keep('shareMessage'),
});
