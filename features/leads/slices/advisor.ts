import { tableReducer } from '../../../store/reducer';

export type AdvisorCaseCall = { call_sid?: string; start_time?: string; notes?: string[] };

/** A customer's question, and the calls that were held on it. */
export type AdvisorCase = {
  case_id: string | number;
  date?: string;
  /** As the server has it; "closed" ends the case. */
  status?: string;
  customer_name?: string;
  partner_name?: string;
  remark?: string;
  product_code?: number;
  call_count?: number;
  call_details?: AdvisorCaseCall[];
};
export type AdvisorCasePage = { data?: AdvisorCase[]; total_pages?: number };

type Options = { list?: string[] };
export type AdvisorOptionLists = {
  data?: { Status?: Options; 'Add Remarks'?: Options; 'Cancel Call'?: Options };
};

type AdvisorState = {
  type: string | null;
  isRequesting: boolean;
  /** The last answer whole; an empty list until there is one, and while another is on its way. */
  partner_history: AdvisorCasePage | never[];
  option_list: AdvisorOptionLists | never[];
};

const initial: AdvisorState = { type: null, isRequesting: false, partner_history: [], option_list: [] };
const busy = { isRequesting: true };
const idle = { isRequesting: false };

export const advisorReducer = tableReducer<AdvisorState>(initial, {
  PARTNER_HISTORY_PROCESS: { isRequesting: true, partner_history: [] },
  PARTNER_HISTORY_SUCCESS: (_, { data }) => ({ partner_history: data, isRequesting: false }),
  OPTION_LIST_SUCCESS: (_, { data }) => ({ option_list: data }),
  UPDATE_REMARKS_PROCESS: busy,
  UPDATE_REMARKS_SUCCESS: idle,
  CALL_CONNECT_PROCESS: busy,
  CALL_CONNECT_SUCCESS: idle,
  CALL_CONNECT_FAILD: idle,
});
