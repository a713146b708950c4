import { type Change, tableReducer } from '../../../store/reducer';
import type { OldPage } from '../../transactions/slices/transactions';
import type {
  CvRenewalPrefill,
  MakeModelRow,
  PolicyIssuanceTicketPage,
  VahanRecord,
  VehicleSearchReply,
} from './records';

/** The last answer to each question, as the server gave it. A screen takes its own from the promise. */
const initial = {
  type: null as string | null,
  policyOpenData: null as PolicyIssuanceTicketPage | null,
  policyCloseData: null as PolicyIssuanceTicketPage | null,
  modelMaker: [] as MakeModelRow[],
  vehicleClassList: [] as { name: string }[],
  vhanList: null as VahanRecord | null,
  makerModelPrefill: null as VehicleSearchReply | null,
  motorDetails: null as OldPage | null,
  inspectionTicketId: '' as number | string,
  cvRaiseRequestPrefill: null as CvRenewalPrefill | null,
};
type State = typeof initial;

const keep =
  (field: keyof State): Change<State> =>
  (_, reply) => ({ [field]: reply });
const noPrefill = { cvRaiseRequestPrefill: null };

export const helpdeskV2Reducer = tableReducer<State>(initial, {
  HELPDESK_PROCESS: noPrefill,
  HELPDESKV2_FAILED: noPrefill,
  INWARDING_PROCESS: noPrefill,
  INWARDING_SUCCESS: noPrefill,
  POLICY_ISSUANCE_REQUEST_SUCCESS: noPrefill,
  POLICY_ISSUANCE_REQUEST_FAILED: noPrefill,

  GET_POLICY_OPEN_PENDING: {},
  GET_POLICY_OPEN_FAIL: {},
  GET_POLICY_OPEN_SUCCESS: keep('policyOpenData'),
  GET_POLICY_CLOSE_SUCCESS: keep('policyCloseData'),
  GET_POLICY_CLOSE_CLEAR: { policyOpenData: null, policyCloseData: null },

  MAKEMODEL_HELPDESK_V2: keep('modelMaker'),
  HELPDESKV2_MAKER_CLEAR: { modelMaker: [] },
  GET_VEHICLE_CLASS: keep('vehicleClassList'),
  VHAN_PROCESS: {},
  VHAN_DATA_SUCCESS: keep('vhanList'),
  MAKE_MODEL_PREFILL_PROCESS: { makerModelPrefill: null },
  MAKE_MODEL_PREFILL: keep('makerModelPrefill'),
  GET_CV_RAISEREQUEST_PREFILLS_PROCESS: noPrefill,
  GET_CV_RAISEREQUEST_PREFILLS: keep('cvRaiseRequestPrefill'),

  RAISE_QUOTATION_PROCESS: {},
  RAISE_QUOTATION: {},
  GET_MOTOR_TRANSACTION_PENDING: {},
  GET_MOTOR_TRANSACTION_SUCCESS: keep('motorDetails'),
  GET_MOTOR_TRANSACTION_CLEAR: { motorDetails: null },
  INSPECTION_PENDING: { inspectionTicketId: '' },
  SUBMIT_INSPECTION_SUCCESS: keep('inspectionTicketId'),
});
