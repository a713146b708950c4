import dayjs from 'dayjs';

import type { GlyphName } from '../../../components/kit/ZVImage';
import type { Check } from '../../../components/kit/validation';
import { LIST_CODES, type ListQuery } from '../../../services/lists/codes';

type Key =
  | `${'category' | 'manufacture' | 'varientModal' | 'variant' | 'rto' | 'insurer'}Id`
  | 'categoryName'
  | 'manufacturName'
  | 'vehicleModel'
  | 'modelVarient'
  | 'regRto'
  | 'typeBusiness'
  | 'purchasingYear'
  | 'manufacturYear'
  | 'previousPolicyDate'
  | 'previousInsurance'
  | 'claim'
  | 'ncb';
/** What is known of the vehicle. Days are texts as 2024-03-05. */
export type Vehicle = { [key in Key]?: string | number };

type Shown = { placeholder: string; icon: GlyphName; isShown?: (vehicle: Vehicle) => boolean };
export type ListEntry = Shown & {
  name: Key;
  id?: Key;
  list: number;
  /** What a tap takes back, since it hangs on this choice; `clearsWith` says only when that is set. */
  clears?: Key[];
  clearsWith?: Key;
  /** What must be chosen before, and what the partner hears otherwise. */
  needs?: readonly [key: Key, message: string];
  query?: (vehicle: Vehicle) => ListQuery;
};
export type DayEntry = Shown & { name: Key; clears?: Key[]; days: () => [first: Date, last: Date] };

const isRollover = ({ typeBusiness }: Vehicle) => !!typeBusiness && typeBusiness !== 'New Vehicle';
const hasBonus = (vehicle: Vehicle) => isRollover(vehicle) && !!vehicle.claim && vehicle.claim !== 'Yes';
const purchaseYear = ({ purchasingYear }: Vehicle) => dayjs(purchasingYear).year();

const ofVariant: Key[] = ['modelVarient', 'variantId', 'varientModalId'];
const ofModel: Key[] = [...ofVariant, 'vehicleModel'];

/** The form from top to bottom. */
export const entries: (ListEntry | DayEntry)[] = [
  {
    placeholder: 'Select Vehicle Category',
    icon: 'category',
    list: LIST_CODES.CV_CATEGORY,
    name: 'categoryName',
    id: 'categoryId',
    clears: [...ofModel, 'manufactureId', 'manufacturName', 'categoryId'],
  },
  {
    placeholder: 'Select Vehicle Manufacturer',
    icon: 'factory',
    list: LIST_CODES.CV_MANUFACTURER,
    name: 'manufacturName',
    id: 'manufactureId',
    clears: ofModel,
    needs: ['categoryId', 'Please select  first Category '],
    query: ({ categoryId }) => ({ categoryId }),
  },
  {
    placeholder: 'Select Manufacturer Model',
    icon: 'local-shipping',
    list: LIST_CODES.CV_MODEL,
    name: 'vehicleModel',
    id: 'varientModalId',
    clears: ofVariant,
    clearsWith: 'modelVarient',
    needs: ['manufactureId', 'Please select  first manufacturer'],
    query: ({ manufactureId, categoryId }) => ({ modelId: manufactureId, categoryId }),
  },
  {
    placeholder: 'Select Model Variant',
    icon: 'tune',
    list: LIST_CODES.CV_VARIANT,
    name: 'modelVarient',
    id: 'variantId',
    needs: ['varientModalId', 'Please select vehicle model first'],
    query: ({ varientModalId, categoryId }) => ({ modelId: varientModalId, categoryId }),
  },
  {
    placeholder: 'Select Registered RTO',
    icon: 'location-city',
    list: LIST_CODES.RTO,
    name: 'regRto',
    id: 'rtoId',
  },
  {
    placeholder: 'Select Type Of Business',
    icon: 'business-center',
    list: LIST_CODES.CV_BUSINESS,
    name: 'typeBusiness',
    clears: ['manufacturYear', 'purchasingYear', 'previousPolicyDate'],
  },
  {
    placeholder: 'Select Purchase Date',
    icon: 'event',
    isShown: isRollover,
    name: 'purchasingYear',
    clears: ['manufacturYear'],
    days: () => [dayjs().subtract(15, 'year').toDate(), new Date()],
  },
  {
    placeholder: 'Select Manufacturer Year',
    icon: 'event',
    isShown: isRollover,
    list: LIST_CODES.MANUFACTURER_YEAR,
    name: 'manufacturYear',
    needs: ['purchasingYear', 'Please select Purchase Date First'],
    query: (vehicle) => ({ modelId: purchaseYear(vehicle) - 1 }),
  },
  {
    placeholder: 'Select Previous Policy End Date',
    icon: 'event',
    isShown: isRollover,
    name: 'previousPolicyDate',
    days: () => [new Date(), dayjs().add(90, 'day').toDate()],
  },
  {
    placeholder: 'Select Previous Insurer Name',
    icon: 'umbrella',
    isShown: isRollover,
    list: LIST_CODES.INSURER,
    name: 'previousInsurance',
    id: 'insurerId',
  },
  {
    placeholder: 'Did you take claim this year?',
    icon: 'assignment',
    isShown: isRollover,
    list: LIST_CODES.CLAIM,
    name: 'claim',
  },
  {
    placeholder: 'Select Previous Year NCB',
    icon: 'percent',
    isShown: hasBonus,
    list: LIST_CODES.NCB,
    name: 'ncb',
    needs: ['purchasingYear', 'Please select purchasing year first'],
    query: (vehicle) => ({ modelId: purchaseYear(vehicle) }),
  },
];

/** Takes back what hangs on a choice. */
export const clear = (vehicle: Vehicle, keys: Key[] = []): Vehicle => ({
  ...vehicle,
  ...Object.fromEntries(keys.map((key) => [key, undefined])),
});

const missing = (key: Key, message: string, isAsked = (_: Vehicle) => true): Check<Vehicle> => [
  (vehicle) => isAsked(vehicle) && !vehicle[key],
  message,
];

export const checks = [
  missing('categoryName', 'Please enter category list'),
  missing('manufacturName', 'Please enter manufacturer'),
  missing('vehicleModel', 'Please enter vehicle model'),
  missing('modelVarient', 'Please enter model variant'),
  missing('regRto', 'Please enter registered rto code'),
  missing('typeBusiness', 'Please enter type of business'),
  missing('purchasingYear', 'Please enter Purchasing Year', isRollover),
  missing('manufacturYear', 'Please enter Manufacturer Year', isRollover),
  missing('previousPolicyDate', 'Please enter previous policy end date', isRollover),
  missing('previousInsurance', 'Please enter previous insurer name', isRollover),
  missing('claim', 'Please enter claim this year', isRollover),
  missing('ncb', 'Please enter previous year NCB', hasBonus),
];

/** The body of the request: only what the form shows. */
export function proposalBody(vehicle: Vehicle, executive?: number) {
  const isUsed = isRollover(vehicle);
  const common = {
    customer: { registration_city: vehicle.rtoId },
    variant: vehicle.variantId,
    executive,
    has_prev_policy: isUsed,
    is_new: !isUsed,
  };
  if (!isUsed)
    return { ...common, purchase_date: dayjs().format('YYYY-M-D'), manufacturing_year: dayjs().year() };
  return {
    ...common,
    purchase_date: vehicle.purchasingYear,
    manufacturing_year: vehicle.manufacturYear,
    previous_insurer: vehicle.insurerId,
    previous_policy_enddate: vehicle.previousPolicyDate,
    claim_previousyear: vehicle.claim === 'Yes',
    ...(hasBonus(vehicle) && { previous_yearncb: String(vehicle.ncb).replace('%', '') }),
  };
}
