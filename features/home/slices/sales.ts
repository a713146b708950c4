import { type Change, tableReducer } from '../../../store/reducer';

type Policies = { number_of_policies?: number; total_premium?: number };
export type SalesDetails = { motor?: Policies; health?: Policies; life?: Policies };
export type HomeCarouselItem = {
  path_mobile: string;
  app_product_tag?: string | null;
  app_redirect_url?: string | null;
};
export type TopAdItem = { contest: string; contest_link_app?: string | null };

/** The window of time of the business figures. */
export type Period = {
  /** 2 last seven days, 3 last month, 4 custom, 5 this month. */
  id: number;
  /** DD/MM/YYYY, for a custom period only. */
  startDate: string | null;
  endDate: string | null;
};

type SalesState = {
  type: string | null;
  isRequesting: boolean;
  /** Those of the chosen period. Until all are there, some of the records below may be those of another one. */
  figures: 'coming' | 'there' | 'failed';
  sales_details: SalesDetails | null;
  zvsales_details: { POC?: number; Premium?: number } | null;
  zvlifesales_details: { NOP?: number; Premium?: number } | null;
  zvcard_count: { NOP?: number } | null;
  zvloan: { loan_disbursed?: number; total_amount?: number } | null;
  zvAutoloans: { loan_disbursed?: number } | null;
  carousalData: HomeCarouselItem[] | null;
  addsCarousalData: TopAdItem[] | null;
  selectedFilterTab: Period;
};

const initial: SalesState = {
  type: null,
  isRequesting: false,
  figures: 'coming',
  sales_details: null,
  zvsales_details: null,
  zvlifesales_details: null,
  zvcard_count: null,
  zvloan: null,
  zvAutoloans: null,
  carousalData: null,
  addsCarousalData: null,
  selectedFilterTab: { id: 5, startDate: null, endDate: null },
};

const keep =
  (field: keyof SalesState): Change<SalesState> =>
  (_, payload) => ({ [field]: payload, isRequesting: false });

export const salesReducer = tableReducer<SalesState>(initial, {
  FIGURES_PENDING: { figures: 'coming' },
  FIGURES_SUCCESS: { figures: 'there' },
  FIGURES_FAILED: { figures: 'failed' },
  GET_SALES_SUCCESS: keep('sales_details'),
  GET_ZVSALES_SUCCESS: keep('zvsales_details'),
  GET_ZVLIFESALES_SUCCESS: keep('zvlifesales_details'),
  GET_ZVCARDSALES_SUCCESS: keep('zvcard_count'),
  GET_ZVLOANS_SUCCESS: keep('zvloan'),
  GET_AUTOLOAN_SUCCESS: (_, zvAutoloans) => ({ zvAutoloans }),
  GET_CAROUSAL_PENDING: { addsCarousalData: null, isRequesting: true },
  GET_CAROUSAL_SUCCESS: keep('carousalData'),
  GET_ADDS_CAROUSAL_SUCCESS: keep('addsCarousalData'),
  FILTER_TAB_CHANGE: keep('selectedFilterTab'),
});

/** Picks the period of the business figures. Only a custom one (4) has dates of its own. */
export const changeFilterTabs = (
  id = 5,
  startDate: string | null = null,
  endDate: string | null = null,
): { type: string; payload: Period } => ({
  type: 'FILTER_TAB_CHANGE',
  payload: id === 4 ? { id, startDate, endDate } : { id, startDate: null, endDate: null },
});
