import { tableReducer } from '../../../store/reducer';

const initial = {
  count: 0,
  current: 0,
  next: null as string | null,
  previous: null,
  results: null as unknown[] | null,
  loading: false,
  updatedInspection: null as unknown,
  error: null as unknown,
};

/** The partner's self-inspections, page by page. */
export const inspectionReducer = tableReducer(
  initial,
  {},
  {
    'inspection:inspectionListLooding': { loading: true },
    'inspection:inspectionListError': (_, { error }) => ({ error, loading: false }),
    'inspection:inspectionList': (_, { data }) => ({
      results: data.results,
      current: data.current,
      next: data.next,
      loading: false,
    }),
    'inspection:updateInspection': (_, { inspection }) => ({ updatedInspection: inspection }),
    'inspection:resetInspectionList': initial,
  },
);
