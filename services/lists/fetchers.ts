import { request, requestWhile } from '../../api/request';
import { lifeApiRouter, zovimoApiRouter, zovimoCropApiRouter, zovimoV1ApiRouter } from '../../api/router';
import type { ApiName } from '../../config/apiTable';
import * as master from '../../config/masterLists';
import type { SearchListItem } from '../../config/masterLists';
import type { Thunk } from '../../store';
import * as plain from '../../store/common/plain';
import type { AppAction } from '../../store/reducer';
import * as types from '../../store/common/types';
import { asList } from '../../utils/rows';
import * as generated from './generated';

const { numbers, years } = generated;

/** Puts a list into `common.searchResult`. Gives nothing after a failure. */
export type ListFetch = Thunk<Promise<unknown>>;
/** Gives a form the rows of one of its own lists, or nothing after a failure. */
export type FormListFetch = Thunk<Promise<SearchListItem[] | undefined>>;
type Id = number | string;
type Deliver = (answer: any) => AppAction;

/** Grows when the list picker opens, closes or searches anew. What was asked before then is no longer wanted. */
let listNumber = 0;

export const resetSearchResult = (): Thunk => (dispatch) => {
  listNumber += 1;
  dispatch({ type: types.RESET_SEARCH_RESULT_SUCCESS });
};
export const resetSearchResponse = (): Thunk => (dispatch) => {
  listNumber += 1;
  dispatch(plain.searchResponse([]));
};

/** A list that the app has itself. */
const own =
  <Args extends unknown[]>(
    find: (...args: Args) => SearchListItem[],
    deliver: Deliver = plain.searchResponse,
  ) =>
  (...args: Args): FormListFetch =>
  async (dispatch) => {
    const list = find(...args);
    dispatch(deliver(list));
    return list;
  };
const fixed = (list: SearchListItem[], deliver?: Deliver) => own(() => list, deliver);

/** A server's list for the picker. When it comes too late it is dropped, and so is the dialog about its failure. */
const ask =
  (call: () => Promise<unknown>, deliver: Deliver = plain.searchResponse): ListFetch =>
  (dispatch) => {
    const asked = listNumber;
    return requestWhile(
      () => asked === listNumber,
      () => dispatch(request({ call, success: deliver, nullMeans: [] })),
    );
  };

/** A list that the server searches while the partner types, from a certain length of the text on. */
const search =
  (minimum: number, call: (text: string) => Promise<unknown>, deliver: Deliver) =>
  (text = ''): ListFetch =>
  async (dispatch) => {
    listNumber += 1;
    return text.length < minimum ? [] : dispatch(ask(() => call(text), deliver));
  };

const v1 = (api: ApiName<'zovimoV1'>, params?: Record<string, unknown>) => () =>
  zovimoV1ApiRouter(api, {}, params);
const crop = (api: ApiName<'crop'>, params?: Record<string, unknown>) => () =>
  zovimoCropApiRouter(api, {}, params);

// Vehicles
export const fetchManufacturers = (vehicle_class?: Id) => ask(v1('manufacturer', { vehicle_class }));
export const fetchModel = (manufacturer_id: Id, vehicleClass?: Id) =>
  ask(v1('model', { manufacturer_id, vehicleClass }));
export const fetchVariant = (variant_id: Id) =>
  ask(v1('variant', { variant_id }), plain.searchResponseVariant);
export const fetchMakeModel = search(1, (model) => v1('makemodel', { model })(), plain.searchResponseModel);
export const fetchRtoCity = (rto_search?: string) => ask(v1('rto', { rto_search }), plain.searchResponseRto);
export const cvfetchManufacturers = (vehicle_class: Id) => ask(v1('cvmanufacturer', { vehicle_class }));
export const cvfetchModel = (manufacturer_id: Id, vehicle_class: Id) =>
  ask(v1('cvmodel', { manufacturer_id, vehicle_class }));
export const cvfetchVariant = (variant_id: Id, vehicle_class: Id) =>
  ask(v1('cvvariant', { variant_id, vehicle_class }), plain.searchResponseVariantCv);
export const cvCategoryList = fixed(master.categoryArrayList);
export const fetchTpInsuranceType = fixed(master.tpIVehicleType);
export const getManufactureYear = own(generated.twoYears);

// Motor policies
export const fetchInsurer = () => ask(v1('insurer'));
export const fetchFinancier = () => ask(v1('financier'));
export const fetchBusinessType = fixed(master.businessArray);
export const fetchBusinessTypeTP = fixed(master.tpbusinessArray);
export const cvfetchBusinessType = fixed(master.cvbusinessArray);
export const getODStandType = fixed(master.ODStandArray);
export const getODPreviousPolicyType = fixed(master.ODPrevePolicy);
export const fetchClaimType = fixed(master.claimArray);
export const fetchNcbType = own((age?: number) => generated.ncbSlabs(master.ncbArray, age));
export const fetchNcbEndorsement = own((age?: number) => generated.ncbSlabs(master.ncbEndorsement, age));

// Endorsements and tickets
const categories = (product: Id) => () => zovimoApiRouter('categoryList', {}, { product });
export const getCategoryList = (product: Id) =>
  ask(categories(product), (data) => ({ type: types.ENDORSEMENT_CATEGORY_LIST, payload: { data } }));
export const getSubCategoryList = (category: string, product: Id) =>
  ask(categories(product), (data) => ({
    type: types.ENDORSEMENT_SUBCATEGORY_LIST,
    payload: { data, filter: category },
  }));
export const getFilter = fixed(master.filterArray);

// Health
export const fetchPinCode = search(
  5,
  (query) => v1('healthPinCode', { query })(),
  plain.searchResponseHealth,
);
export const getHospital = (area_pincode?: Id) => ask(v1('hospitalSearch', { area_pincode }));
export const fetchSumInsured = fixed(master.sumInsuredArray);
export const fetchexistingCover = fixed(master.existingCoverArray);
export const fetchOccupationType = fixed(master.hazardousOccupationArray);
export const fetchNomineeType = fixed(master.nomineeTypeArray);
export const fetchNomineeRelation = fixed(master.nomineeRelationArray);
export const fetchRelation = own((leftOut: Id) =>
  master.relationToProperserData.filter(({ id }) => String(id) !== String(leftOut)),
);
export const childRelationData = fixed(master.childRelationArray);
export const ageSelected = own(generated.memberAges);
export const childAgeSelected = fixed(generated.childAgeArray);

// Life
export const fetchLifeOccupation = (insurerType: Id) =>
  ask(() => lifeApiRouter('lifeOccupation', {}, { insurerType }), plain.searchResponseLIfeOccupation);
export const fetchLifeSaturation = (insurerType: Id) =>
  ask(() => lifeApiRouter('lifeSalutation', {}, { insurerType }), plain.searchResponseLIfeSalutation);
export const getLifeActivePlans = () =>
  ask(
    () => zovimoApiRouter('lifeActivePlans'),
    (data) => ({ type: types.LIFE_ACTIVE_PLANS, payload: { data } }),
  );
export const fetchLifeSumAssured = fixed(
  numbers(50, 100, (id) => id * 10000, 5),
  plain.searchResponseSumInsured,
);
export const getAnnualPremium = fixed(
  numbers(15, 100, (id) => id * 1000, 5),
  plain.searchResponseSumInsured,
);
export const fetchLifePolicyTerm = fixed(numbers(10, 35));
export const fetchLifePremiumTerm = fixed(numbers(10, 15));
export const getLifePolicyTerm = own(generated.protectionTerms);
export const getNonPosPolicyTerm = fixed(master.nonPolicyTermArray);
export const getNonPosPremiumTerm = fixed(master.nonPolicyPremiumArray);
export const getSmokeNotSmoke = fixed(master.arraySmokeNotSmoke);
export const fetchAgeArrayType = fixed(generated.ageArray);

// Savings plans
export const fetchAgeCustomer = fixed(numbers(18, 75, years));
export const fetchAgeCrorepati = fixed(numbers(1, 35, years));
export const fetchHumanAgeCrorepati = fixed(numbers(25, 35, years));
export const getAchieveGoal = fixed(numbers(1, 30, years));
export const fetchInterestRateCrorepati = fixed(numbers(8, 15, (rate) => `${rate} %`));
export const educationChildrenfetch = fixed(master.educationChildrenArray);

// The partner
export const fetchGstCity = () => ask(v1('city'));
export const fetchCity = () => ask(v1('city'), plain.searchCityResponse);
export const getBankList = () =>
  ask(v1('bankList'), (data) => ({ type: types.BANK_LIST_DATA, payload: { data } }));
export const fetchUserOccupation = fixed(master.occupationArray);
export const fetchUserInsurance = fixed(master.insurerArray);
export const fetchMaleFemale = fixed(master.arrayMaleFemale);
export const getPassBookYear = own(generated.passbookYears);
export const getPassBookMonth = own(generated.passbookMonths);

// Crops
export const getCropCommunity = fixed(master.arrayCropFarmerCommunity);
export const getCropFarmerType = fixed(master.arrCropFarmerType);
export const getCropFarmerCategory = fixed(master.arrayCropFarmerCategory);
export const getCropUUID = fixed(master.arrayCropFarmerUUId);
export const getCropState = () => ask(crop('cropState'), plain.searchResponseCropState);
export const getCropDistrict = (crop_state_uuid: string) =>
  ask(crop('cropDistrict', { crop_state_uuid }), plain.searchResponseCropDistrict);
export const getCropBlock = (crop_district_uuid: string) =>
  ask(crop('cropBlock', { crop_district_uuid }), plain.searchResponseCropBlock);
export const getCropGramPanchayat = (crop_block_uuid: string) =>
  ask(crop('cropGramPanchayat', { crop_block_uuid }), plain.searchResponseCropGramPanchayat);
export const getCropVillage = (crop_gram_panchayat_uuid: string) =>
  ask(crop('cropVillage', { crop_gram_panchayat_uuid }), plain.searchResponseCropVillage);

// For forms with dropdowns of their own: several of these lists may be under way side by side.
const formList =
  (success: string, call: () => Promise<unknown>, start?: string): FormListFetch =>
  async (dispatch) => {
    const answer = await dispatch(request({ start, call, success, nullMeans: [] }));
    // The fields draw the names.
    const hasName = ({ name }: SearchListItem) => typeof name === 'string' || typeof name === 'number';
    return answer === undefined ? undefined : asList<SearchListItem>(answer).filter(hasName);
  };
export const getManufacturerList = (vehicle_class?: Id) =>
  formList(types.GET_MANUFACTURER_LIST_SUCCESS, v1('manufacturer', { vehicle_class }));
export const getModelList = (manufacturer_id: Id, vehicleClass?: Id) =>
  formList(types.GET_MODEL_LIST_SUCCESS, v1('model', { manufacturer_id, vehicleClass }));
export const getVariantList = (variant_id: Id) =>
  formList(types.GET_VARIANT_LIST_SUCCESS, v1('variant', { variant_id }));
export const getMakeModelList = (model?: string) =>
  formList(types.GET_MAKEMODEL_LIST_SUCCESS, v1('makemodel', { model }));
export const getInsurerList = () => formList(types.GET_INSURER_LIST_SUCCESS, v1('insurer'));
export const getRtoCityList = (rto_search?: string) =>
  formList(types.GET_RTO_CITY_LIST_SUCCESS, v1('rto', { rto_search }));
export const fetchCityList = (city?: string) =>
  formList(types.CITY_LIST_SUCCESS, v1('cityList', { city }), types.CITY_LIST_PROCESS);

const as = (type: string) => (payload: SearchListItem[]) => ({ type, payload });
export const getNcbEndorsementList = own(
  (age?: number) => generated.ncbSlabs(master.ncbEndorsement, age),
  as(types.GET_NCB_ENDORSEMENT_LIST_SUCCESS),
);
export const getProductList = fixed(master.productTypeList, as(types.GET_PRODUCT_LIST_SUCCESS));
export const getBusinessTypeList = fixed(master.newBusinessType, as(types.GET_BUSINESS_TYPE_LIST_SUCCESS));
export const getPaymentModeList = fixed(master.paymentList, as(types.GET_PAYMENT_MODE_LIST_SUCCESS));
export const getCoverageList = fixed(master.coverageList, as(types.GET_COVERAGE_TYPE_LIST_SUCCESS));
export const getCommercialVehicleClassList = fixed(
  master.commercialVehicleClassList,
  as(types.GET_COMMERCIAL_VEHICLE_CLASS_LIST_SUCCESS),
);
