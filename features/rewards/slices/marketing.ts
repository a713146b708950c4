import { tableReducer } from '../../../store/reducer';

type Id = number | string;

export type CollateralType = { collateralTypeID: Id; collaterlTypeName?: string };
export type MarketingTag = { tagsID: Id; tagsName?: string };
export type MarketingLanguage = { languageID: Id; langName?: string };
/** What a poster can be chosen by. */
export type MarketingFilters = {
  collateral?: CollateralType[];
  list_of_tags?: MarketingTag[];
  list_of_languages?: MarketingLanguage[];
};
/** One poster; a personalised one also has the name and number printed on it. */
export type CollateralItem = {
  collateralID?: Id;
  languageID?: Id;
  thumbPath?: string;
  imagePath?: string;
  name?: string;
  mobileNumber?: string;
};
/** `byteData` is a PNG in Base64. The status "failure" marks a failed rendering. */
export type RenderedPoster = { status?: string; data?: { byteData?: string } };

/** Every field begins as an empty list, which stands for "nothing yet". */
type Nothing = never[];

type MarketingState = {
  type: string;
  isRequesting: boolean;
  collateralType: MarketingFilters | Nothing;
  categoryIndex: Id;
  tabIndex: number;
  collateral: { data?: CollateralItem[] } | Nothing;
  personalizeData: { result?: CollateralItem[] } | Nothing;
  saveDownload: RenderedPoster | Nothing;
  personalizeDataSave: unknown;
  tagList: unknown;
  language: unknown;
  saveCollateral: unknown;
  shareImage: unknown;
};

const initial: MarketingState = {
  type: '',
  isRequesting: false,
  collateralType: [],
  categoryIndex: 0,
  tabIndex: 0,
  collateral: [],
  personalizeData: [],
  saveDownload: [],
  personalizeDataSave: [],
  tagList: [],
  language: [],
  saveCollateral: [],
  shareImage: [],
};

const begin = { isRequesting: true };
const end = { isRequesting: false };

export const marketingReducer = tableReducer<MarketingState>(initial, {
  MARKETING_TAGLIST_PROCESS: begin,
  MARKETING_TAG_LIST_SUCCESS: (_, { data }) => ({ ...end, tagList: data }),
  MARKETING_TAGLIST_ERROR: end,
  MARKETING_LANGUAGE_PROCESS: begin,
  MARKETING_LANGUAGE_SUCCESS: (_, { data }) => ({ ...end, language: data }),
  MARKETING_LANGUAGE_ERROR: end,
  MARKETING_COLLATERALTYPE_PROCESS: begin,
  MARKETING_COLLATERALTYPE_SUCCESS: (_, { data }) => ({
    ...end,
    collateralType: data,
    categoryIndex: data?.collateral?.[0]?.collateralTypeID ?? 0,
  }),
  MARKETING_COLLATERALTYPE_ERROR: end,
  MARKETING_COLLATERAL_PROCESS: { ...begin, collateral: [] },
  MARKETING_COLLATERAL_SUCCESS: (_, { data }) => ({ ...end, collateral: data }),
  MARKETING_COLLATERAL_ERROR: end,
  MARKETING_COLLATERAL_RESET: { ...end, collateral: [] },
  MARKETING_PERSONALIZE_MARKETING_PROCESS: begin,
  MARKETING_PERSONALIZE_MARKETING_SUCCESS: (_, { data }) => ({ ...end, personalizeData: data }),
  MARKETING_PERSONALIZE_MARKETING_ERROR: end,
  MARKETING_PERSONALIZE_SAVE_PROCESS: begin,
  MARKETING_PERSONALIZE_SAVE_SUCCESS: (_, personalizeDataSave) => ({ ...end, personalizeDataSave }),
  MARKETING_PERSONALIZE_SAVE_ERROR: end,
  MARKETING_SAVEDOWNLOAD_PROCESS: begin,
  MARKETING_SAVEDOWNLOAD_SUCCESS: (_, { data }) => ({ ...end, saveDownload: data }),
  MARKETING_SAVEDOWNLOAD_SUCCESSPER: (_, { data }) => ({ ...end, saveDownload: data }),
  MARKETING_SAVEDOWNLOAD_ERROR: end,
  MARKETING_SAVEDOWNLOAD_ERRORPER: end,
  MARKETING_SAVECOLLATERAL_PROCESS: begin,
  MARKETING_SAVECOLLATERAL_SUCCESS: (_, { data }) => ({ ...end, saveCollateral: data }),
  MARKETING_SAVECOLLATERAL_ERROR: end,
  MARKETING_SHAREIMAGE_PROCESS: begin,
  MARKETING_SHAREIMAGE_SUCCESS: (_, shareImage) => ({ ...end, shareImage }),
  MARKETING_SHAREIMAGE_ERROR: end,
  CATEGORY_INDEX_PROCESS: {},
  CATEGORY_INDEX_SET: (_, categoryIndex) => ({ categoryIndex }),
  TAB_INDEX_SET: (_, tabIndex) => ({ tabIndex }),
});
