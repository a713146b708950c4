/*
 * Answers the lookups behind choice lists and search fields: vehicle makers, models and variants,
 * places, insurers, banks, life plans and crop regions. Fixed lists of names become rows whose ids
 * come from their position, and the handlers are grouped by service. Where a search narrows a
 * list, the ids are given before the filter runs, so a row keeps its id whatever was typed. An id
 * from one answer comes back as a parameter of the next, from maker to model to variant and from
 * state down to village.
 */
import type { Call, Handlers } from '../call';
import { has } from '../data/filters';
import { CITIES, INSURERS } from '../data/random';

const named = (names: readonly string[]) => names.map((name, i) => ({ id: i + 1, name }));

const MAKERS: Record<string, string[]> = {
  car: ['Suvaris', 'Tejomaya Motors', 'Garuda Automobiles', 'Nakshatra'],
  bike: ['Veerta', 'Toofan Motorcycles', 'Chetana Scooters'],
  truck: ['Bhima Trucks', 'Annapurna Carriers', 'Rathi Three Wheelers'],
};
const MODELS = ['Alto Vega', 'Prithvi', 'Samay', 'Urja Plus'];
/**
 * In the search by name, a model takes its figures from the variant at the same position, so this
 * list needs at least as many entries as `MODELS`; with fewer, reading `cc` would throw. Both
 * lists must also stay within ten entries, or the ids of one parent would run into those of the
 * next.
 */
const VARIANTS = [
  { name: 'LX', cc: 998, fuel_type: 'Petrol' },
  { name: 'VXI', cc: 1197, fuel_type: 'Petrol' },
  { name: 'ZDI Automatic', cc: 1498, fuel_type: 'Diesel' },
  { name: 'Green', cc: 1197, fuel_type: 'CNG' },
];
/**
 * Read by position next to `CITIES`, as are `RTO_CODES` and `PIN_CODES`, so the order must match
 * and the repeated states must stay. Place 5, for example, is the second Maharashtra, with MH12
 * and 411005.
 */
const STATES = [
  ...['Maharashtra', 'Delhi', 'Karnataka', 'Tamil Nadu', 'Telangana', 'Maharashtra', 'Rajasthan'],
  ...['Uttar Pradesh', 'Kerala', 'Gujarat', 'West Bengal', 'Kerala'],
];
const RTO_CODES = [
  'MH01',
  'DL01',
  'KA01',
  'TN01',
  'TS09',
  'MH12',
  'RJ14',
  'UP32',
  'KL07',
  'GJ01',
  'WB01',
  'KL01',
];
const PIN_CODES = [
  ...['400001', '110001', '560001', '600001', '500001', '411005', '302001', '226001', '682001', '380001'],
  ...['700001', '695001'],
];

/**
 * Ids run on from `first`: trucks start at 30, so the third truck maker is 32.
 */
const makersOf = (makers: string[], first: number) => makers.map((name, i) => ({ id: first + i, name }));
const cities = CITIES.map((name, i) => ({ id: i + 1, name, state_name: STATES[i] }));

// An id tells where it hangs: maker 12 has the models 120 to 123, model 120 the variants 1200 to 1203.
const models = ({ params }: Call) =>
  params.manufacturer_id
    ? MODELS.map((name, i) => ({ id: Number(params.manufacturer_id) * 10 + i, name }))
    : [];
/**
 * `variant_id` carries the id of a model, not of a variant: 120 gives 1200 to 1203. Without it the
 * list is empty.
 */
const variants = ({ params }: Call) =>
  params.variant_id
    ? VARIANTS.map((variant, i) => ({ id: Number(params.variant_id) * 10 + i, ...variant }))
    : [];

/**
 * The life renewals are made from these plans too, so the ids 1 to 3 given here are shared with
 * them.
 */
export const LIFE_PLANS = named(['Suraksha Term', 'Bachat Plus', 'Nischint Pension']);

/** A row of the search by name: a model with the figures of one of its variants. */
const makeModels = (makers: string[], first: number, suffix = '') =>
  makersOf(makers, first).flatMap((maker) =>
    MODELS.map((model, i) => ({
      id: maker.id * 10 + i,
      name: `${maker.name} ${model}${suffix}`,
      cubic_capacity: VARIANTS[i].cc,
      fuel_type: VARIANTS[i].fuel_type,
      gross_weight: 2_500 + i * 1_500,
      seating_capacity: 3 + i * 2,
    })),
  );

export const listHandlers: Handlers = {
  zovimoV1: {
    // Class 0 is a car, 1 a two-wheeler, 2 a commercial vehicle; without one come cars and two-wheelers.
    manufacturer: ({ params }) => [
      ...(params.vehicle_class !== '1' ? makersOf(MAKERS.car, 10) : []),
      ...(params.vehicle_class !== '0' ? makersOf(MAKERS.bike, 20) : []),
    ],
    model: models,
    variant: variants,
    cvmanufacturer: () => makersOf(MAKERS.truck, 30),
    cvmodel: models,
    cvvariant: variants,
    makemodel: ({ params }) =>
      makeModels([...MAKERS.car, ...MAKERS.bike], 10).filter(({ name }) => has(name, params.model)),
    // Class 0 carries people, 1 goods; 2 is for special uses, which the category names.
    makemodelCV({ params: { qClass, catagory, term } }) {
      // The first two makers are goods and the third is people, numbered from 32 so that it keeps
      // the id it has in `cvmanufacturer`. Class 2 reuses the goods makers with the category added
      // to the name: "Crane" gives "Bhima Trucks Alto Vega Crane" with id 300. Without a class,
      // both groups are searched.
      const [goods, people] = [MAKERS.truck.slice(0, 2), MAKERS.truck.slice(2)];
      const found = [
        ...(qClass !== '0' ? makeModels(goods, 30, qClass === '2' ? ` ${catagory}` : '') : []),
        ...(qClass === '0' || !qClass ? makeModels(people, 32) : []),
      ];
      return found.filter(({ name }) => has(name, term));
    },
    // City and code are joined into one text, so a search can match either of them.
    rto: ({ params }) =>
      CITIES.map((name, i) => ({ id: i + 1, name, code: RTO_CODES[i] })).filter(({ name, code }) =>
        has(`${name} ${code}`, params.rto_search),
      ),
    insurer: () => named(INSURERS),
    financier: () =>
      named(['Sahyadri Sahakari Bank', 'Deccan Vehicle Finance', 'Ganga Gramin Bank', 'Malabar Capital']),
    city: () => cities,
    cityList: ({ params }) => cities.filter(({ name }) => has(name, params.city)),
    healthPinCode: ({ params }) =>
      PIN_CODES.map((name, i) => ({ id: i + 1, name, city_name: CITIES[i] })).filter(({ name, city_name }) =>
        has(`${name} ${city_name}`, params.query),
      ),
    // The filter looks at the parameter and not at the hospital: with a pin code all three come
    // back, without one none.
    hospitalSearch: ({ params }) =>
      named(['Arogya Hospital', 'Sanjeevani Clinic', 'Shanti Memorial Hospital']).filter(
        () => params.area_pincode,
      ),
    bankList: () =>
      ['Sahyadri Sahakari Bank', 'Ganga Gramin Bank', 'Malabar Bank'].map((bank_name, i) => ({
        id: i + 1,
        bank_name,
      })),
  },
  zovimo: {
    // Numbered like `insurer` above. A new request reads its insurer's number the same way, as the
    // position in `INSURERS` plus one.
    leadInsurers: () => INSURERS.map((insurer_name, i) => ({ id: i + 1, insurer_name })),
    lifeActivePlans: () => ({ active_plans: LIFE_PLANS }),
  },
  life: {
    lifeSalutation: () =>
      ['Mr.', 'Mrs.', 'Ms.', 'Dr.'].map((salutation_name, i) => ({ id: i + 1, salutation_name })),
    lifeOccupation: () =>
      ['Salaried', 'Self employed', 'Farmer', 'Homemaker', 'Student'].map((occ_name, i) => ({
        id: i + 1,
        occ_name,
      })),
  },
  transactions: {
    searchPincode: ({ params }) =>
      PIN_CODES.map((pincode, i) => ({ id: i + 1, pincode })).filter(({ pincode }) =>
        has(pincode, params.pincode),
      ),
  },
  crop: {
    cropState: () => [
      { crop_state_uuid: 'state-1', state_name: 'Maharashtra', is_crop_active: true },
      { crop_state_uuid: 'state-2', state_name: 'Karnataka', is_crop_active: true },
      { crop_state_uuid: 'state-3', state_name: 'Delhi', is_crop_active: false },
    ],
    // Each level builds its ids on the id of its parent, so they stay unique although the names
    // are the same under any parent: "state-1" gives "state-1-district-1", then
    // "state-1-district-1-block-1", and so on down to the village.
    cropDistrict: ({ params }) =>
      ['Pune', 'Nashik'].map((district_name, i) => ({
        crop_district_uuid: `${params.crop_state_uuid}-district-${i + 1}`,
        district_name,
      })),
    cropBlock: ({ params }) =>
      ['Haveli', 'Mulshi'].map((block_name, i) => ({
        crop_block_uuid: `${params.crop_district_uuid}-block-${i + 1}`,
        block_name,
      })),
    cropGramPanchayat: ({ params }) =>
      ['Wagholi', 'Lohegaon'].map((gram_panchayat_name, i) => ({
        crop_gram_panchayat_uuid: `${params.crop_block_uuid}-gp-${i + 1}`,
        gram_panchayat_name,
      })),
    cropVillage: ({ params }) =>
      ['Kesnand', 'Bakori'].map((village_name, i) => ({
        crop_village_uuid: `${params.crop_gram_panchayat_uuid}-village-${i + 1}`,
        village_name,
      })),
  },
};
