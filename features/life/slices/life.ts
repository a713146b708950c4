import { type Change, tableReducer } from '../../../store/reducer';
import { asList } from '../../../utils/rows';
import { text } from '../../../utils/strings';

/** A prompt, and the second of the recording at which it is shown. */
export type LifeVideoQuestion = { title?: string | null; arriving_time?: number | string | null };

/** A customer's photo and film on their way through the quality check. */
export type LifeVideoRequestItem = {
  qc_id?: number | string | null;
  document_detail?: {
    created_at?: string | null;
    /** The kind of document: 1 Aadhaar, 2 PAN, 3 application number. */
    document_name?: number | null;
    document_number?: string | null;
    remarks?: string | null;
    status?: number | null;
    uuid?: string | null;
  } | null;
};

type LifeState = {
  /** What the search found; anything but a falsy value lets the recording begin. */
  videoRegest: unknown;
  /** 0 while no document has been searched. */
  document_type: number;
  document_number: string;
  /** Of the rejected request that is recorded again. */
  document_UUID: string;
  videoInstrustion: LifeVideoQuestion[];
  totalVideoTiming: number;
  videoList: LifeVideoRequestItem[];
  isRequesting: boolean;
  isListRequesting: boolean;
  proposalPremium?: { quotes_url?: string; uuid?: string };
  proposalSaving: { quotes_url?: string; uuid?: string } | null;
  proposalProtection: { uuid?: string; id?: number | string } | null;
  proposalNosPosSaving: { uuid?: string; proposal_id?: number | string } | null;
};

const noDocument = { videoRegest: false, document_type: 0, document_number: '', document_UUID: '' };
const idle = { isRequesting: false, isListRequesting: false };

const initial: LifeState = {
  ...noDocument,
  ...idle,
  videoInstrustion: [],
  totalVideoTiming: 0,
  videoList: [],
  proposalSaving: null,
  proposalProtection: null,
  proposalNosPosSaving: null,
};

const toQuotes = ({ response }: { response?: { url?: string; uuid?: string } }) => ({
  quotes_url: text(response?.url).replaceAll('-', ''),
  uuid: response?.uuid,
});

const changes: Record<string, Change<LifeState>> = {
  LIFE_VIDEO_PROCESS: { isRequesting: true },
  LIFE_VIDEO_PROCESS_LIST: { isListRequesting: true },
  LIFE_VIDEO_PROCESS_ERROR: idle,
  LIFE_VIDEO_REQUEST: (_, { data, document_type, document_number, document_UUID }) => ({
    videoRegest: data.response,
    document_type,
    document_number,
    document_UUID,
    isRequesting: false,
  }),
  LIFE_VIDEO_REQUEST_RESET: { ...noDocument, ...idle },
  LIFE_VIDEO_INSTRUATION: (_, { question_list, sumTime }) => ({
    videoInstrustion: question_list,
    totalVideoTiming: sumTime,
    isRequesting: false,
  }),
  LIFE_VIDEO_LIST: (_, { results }) => ({ videoList: asList(results), ...idle }),
  LIFE_VIDEO_LIST_RESET: { videoList: [] },

  proposalPremium: (_, { data }) => ({ proposalPremium: toQuotes(data) }),
  proposalSaving: (_, { data }) => ({ proposalSaving: toQuotes(data), isRequesting: false }),
  proposalProtection: (_, { data }) => ({
    proposalProtection: { uuid: data.uuid, id: data.proposal_id },
    isRequesting: false,
  }),
  proposalNonPosSaving: (_, { data }) => ({
    proposalNosPosSaving: { uuid: data.uuid, proposal_id: data.proposal_id },
    isRequesting: false,
  }),
  resetPremium: { proposalPremium: undefined },
  resetSaving: { proposalSaving: null },
  resetProtection: { proposalProtection: null },
};

/** The video check of a life policy, from the search for its document to the list of requests. */
export const lifeReducer = tableReducer<LifeState>(initial, {}, changes);
