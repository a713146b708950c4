import type { SearchListItem } from '../../config/masterLists';
import { asList } from '../../utils/rows';
import { text } from '../../utils/strings';
import { currencyFormatter } from '../../utils/validators';

type Entry = Record<string, any>;

const join = (...parts: unknown[]) => parts.filter(Boolean).join(' - ');

/** Makes picker entries out of a server's list: what each is called, and by which field it is known. */
const shape =
  (name: (entry: Entry) => SearchListItem['name'], id = 'id') =>
  (answer: unknown): SearchListItem[] =>
    asList(answer).map((entry) => ({ name: name(entry), id: entry[id] }));

export const toAmounts = shape((entry) => currencyFormatter(entry.name));
export const toRtoCities = shape((entry) => join(entry.name, entry.code));
export const toVariants = shape(({ name, cc, fuel_type }) =>
  join(name, cc != null && `(${cc} cc )`, fuel_type?.[0]),
);
export const toCitiesWithState = shape((entry) => join(entry.name, entry.state_name));
export const toSalutations = shape((entry) => text(entry.salutation_name));
export const toOccupations = shape((entry) => text(entry.occ_name));
export const toBanks = shape((entry) => entry.bank_name);
export const toPlans = shape((entry) => entry.name);

export const toPinCodes = (answer: unknown) =>
  asList(answer).map(({ id, name, city_name }) => ({ name: join(name, city_name), id, pinCode: name }));

const cropShape = (place: string) => shape((entry) => entry[`${place}_name`], `crop_${place}_uuid`);
export const toCropStates = (answer: unknown) =>
  cropShape('state')(asList(answer).filter((state) => state.is_crop_active === true));
export const toCropDistricts = cropShape('district');
export const toCropBlocks = cropShape('block');
export const toCropGramPanchayats = cropShape('gram_panchayat');
export const toCropVillages = cropShape('village');

/** Entries without an id of their own go by their place in the list. */
const numbered = (names: string[]): SearchListItem[] => names.map((name, id) => ({ name, id }));
export const toCategories = (answer: unknown) => numbered(asList(answer).map((entry) => entry.category));
export const filterSubCategory = (answer: unknown, category: string) =>
  numbered(asList(asList(answer).find((entry) => entry.category === category)?.sub_category));
