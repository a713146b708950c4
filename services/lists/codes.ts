import * as fetch from './fetchers';

/** What a form tells the list picker about the choices made before. */
export type ListQuery = {
  modelId?: number | string;
  vehicleclass?: number | string;
  categoryId?: number | string;
  category?: string;
  params?: string;
};
type Argument = keyof ListQuery | 'age' | 'text';
type PickerList = [code: number, fetch: (...args: any[]) => fetch.ListFetch, ...args: Argument[]];

const nothing = (): fetch.ListFetch => async () => [];

/** The lists of the list picker: the code of each, what fetches it, and what that takes from the query. */
const pickerLists = {
  MANUFACTURER: [1, fetch.fetchManufacturers, 'modelId'],
  MODEL: [2, fetch.fetchModel, 'modelId', 'vehicleclass'],
  VARIENT: [3, fetch.fetchVariant, 'modelId'],
  RTO: [4, fetch.fetchRtoCity, 'modelId'],
  INSURER: [5, fetch.fetchInsurer],
  BUSINESS: [6, fetch.fetchBusinessType],
  CLAIM: [7, fetch.fetchClaimType],
  NCB: [8, fetch.fetchNcbType, 'age'],
  HEALTH_PIN_CODE: [9, fetch.fetchPinCode, 'text'],
  SUM_INSURED: [10, fetch.fetchSumInsured],
  OCCUPATION: [11, fetch.fetchOccupationType],
  NOMINEE: [12, fetch.fetchNomineeType],
  CITY: [13, nothing],
  ENDORSEMENT_CATEGORY: [14, fetch.getCategoryList, 'modelId'],
  ENDORSEMENT_SUBCATEGORY: [15, fetch.getSubCategoryList, 'category', 'modelId'],
  FINANCIER: [16, fetch.fetchFinancier],
  CV_MANUFACTURER: [17, fetch.cvfetchManufacturers, 'categoryId'],
  CV_MODEL: [18, fetch.cvfetchModel, 'modelId', 'categoryId'],
  CV_VARIANT: [19, fetch.cvfetchVariant, 'modelId', 'categoryId'],
  CV_BUSINESS: [20, fetch.cvfetchBusinessType],
  LIST_LIFE_OCCUPATION: [21, fetch.fetchLifeOccupation, 'modelId'],
  GST_CITY: [22, fetch.fetchGstCity],
  EXISTING_COVER: [23, fetch.fetchexistingCover],
  AGE_CUSTOMER: [24, fetch.fetchAgeCustomer],
  USER_OCCUPATION: [25, fetch.fetchUserOccupation],
  USER_INSURANCE: [26, fetch.fetchUserInsurance],
  LIST_LIFE_SUM_ASSURED: [27, fetch.fetchLifeSumAssured],
  LIST_LIFE_POLICY_TERM: [28, fetch.fetchLifePolicyTerm],
  LIST_LIFE_PREMIUM_TERM: [29, fetch.fetchLifePremiumTerm],
  LIST_LIFE_SATURATION: [30, fetch.fetchLifeSaturation, 'modelId'],
  LIST_MALE_FEMALE: [31, fetch.fetchMaleFemale],
  LIST_TP_VEHICLE_TYPE: [32, fetch.fetchTpInsuranceType],
  TP_BUSINESS: [33, fetch.fetchBusinessTypeTP],
  MANUFACTURER_YEAR: [34, fetch.getManufactureYear, 'modelId'],
  LIST_PASSBOOK_YEAR: [35, fetch.getPassBookYear],
  LIST_PASSBOOK_MONTH: [36, fetch.getPassBookMonth, 'modelId'],
  LIST_CROP_COMMUNITY: [37, fetch.getCropCommunity],
  LIST_CROP_FARMER_TYPE: [38, fetch.getCropFarmerType],
  LIST_CROP_FARMER_CATEGORY: [39, fetch.getCropFarmerCategory],
  LIST_CROP_UUID_TYPE: [40, fetch.getCropUUID],
  LIST_CROP_STATE: [41, fetch.getCropState],
  LIST_CROP_DISTRICT: [42, fetch.getCropDistrict, 'params'],
  LIST_CROP_BLOCK: [43, fetch.getCropBlock, 'params'],
  LIST_CROP_GRAM_PANCHAYAT: [44, fetch.getCropGramPanchayat, 'params'],
  LIST_CROP_VILLAGE: [45, fetch.getCropVillage, 'params'],
  LIST_RAISE_FILTER: [46, fetch.getFilter],
  LIST_LIFE_ANNUAL_PREMIUM: [47, fetch.getAnnualPremium],
  LIST_MODEL_VARIANT: [48, fetch.fetchMakeModel, 'text'],
  LIST_OD_BUSINESS_TYPE: [49, fetch.getODStandType],
  LIST_OD_PREVIOUS_POLICY_TYPE: [50, fetch.getODPreviousPolicyType],
  LIST_LIFE_PROTECTION_POLICY_TERM: [51, fetch.getLifePolicyTerm, 'modelId'],
  NOMINEE_RELATION: [52, fetch.fetchNomineeRelation],
  LIST_SMOKER_NON_SMOKER: [53, fetch.getSmokeNotSmoke],
  NCB_ENDORSEMENT: [54, fetch.fetchNcbEndorsement, 'age'],
  AGE_SELECTED: [55, fetch.ageSelected, 'modelId'],
  AGE_RELATION: [56, fetch.fetchRelation, 'modelId'],
  CHILD_AGE_SELECTED: [57, fetch.childAgeSelected],
  CHILD_RELATION_SELECTED: [58, fetch.childRelationData],
  CV_CATEGORY: [59, fetch.cvCategoryList],
  LIST_LIFE_NON_POS_POLICY_TERM: [60, fetch.getNonPosPolicyTerm],
  LIST_LIFE_NON_POS_PREMIUM_TERM: [61, fetch.getNonPosPremiumTerm],
  LIST_LIFE_ACTIVE_PLANS: [62, fetch.getLifeActivePlans],
  AGE_CROREPATI: [63, fetch.fetchAgeCrorepati],
  LIST_CHILDREN_EDUCATION: [64, fetch.educationChildrenfetch],
  LIST_ACHIVE_GOAL: [65, fetch.getAchieveGoal],
  INTEREST_CROREPATI: [67, fetch.fetchInterestRateCrorepati],
  LIST_BANK_DETAILS: [68, fetch.getBankList],
  CITY_KYC: [70, fetch.fetchCity],
  LIST_AGE_LIFE: [100, fetch.fetchAgeArrayType],
} satisfies Record<string, PickerList>;

type ListName = keyof typeof pickerLists;
const entries = Object.entries(pickerLists) as [ListName, PickerList][];

export const LIST_CODES = Object.fromEntries(entries.map(([name, [code]]) => [name, code])) as Record<
  ListName,
  number
>;
const byCode = new Map(entries.map(([, [code, ...list]]) => [code, list]));

/** The server searches these while the partner types: fetch them anew at each change of the text. */
export const TYPED_LISTS = [LIST_CODES.HEALTH_PIN_CODE, LIST_CODES.LIST_MODEL_VARIANT];

/** Fetches a picker's list by its code. A typed list takes the text typed so far, and none when the picker opens. */
export function fetchList(code: number, query?: ListQuery, text?: string): fetch.ListFetch {
  const [fetchIt, ...args] = byCode.get(code) ?? [nothing];
  // The query then names the year in which the vehicle was bought or registered.
  const age = query ? new Date().getFullYear() - Number(query.modelId) : 0;
  const given = { ...query, age, text };
  return fetchIt(...args.map((name) => given[name]));
}
