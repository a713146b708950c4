import { tableReducer } from '../../../store/reducer';

export type LeadInsurer = { id: number; insurer_name: string };

const initial = {
  type: null as string | null,
  loading: false,
  insurers: null as LeadInsurer[] | null,
};

export const leadsV2Reducer = tableReducer(initial, {
  LEAD_PROCESS: { loading: true },
  LEAD_FAILED: { loading: false },
  GET_LEAD_INSURERS_ALL: (_, insurers) => ({ insurers, loading: false }),
});
