/*
 * Describes four account forms as data: how each is filled, which fields it shows, what it objects
 * to and how it is saved. `read` turns the records into flat entries, `take` and the checks work
 * on these entries, and `save` turns them back into the shape of the record. The bank form has its
 * own update action; the GST, personal and business forms go through `saveUser`, which reloads the
 * user after a success. The saves don't run the checks themselves, so these have to come first.
 */
import type { GlyphName } from '../../../components/kit/ZVImage';
import { type Check } from '../../../components/kit/validation';
import { Events } from '../../../config/events';
import { insurerArray, occupationArray, type SearchListItem } from '../../../config/masterLists';
import { LIST_CODES } from '../../../services/lists/codes';
import type { Thunk } from '../../../store';
import { fullName } from '../../../utils/names';
import { text } from '../../../utils/strings';
import { Validators } from '../../../utils/validators';
import type { ProfileUser } from '../../auth/slices/user';
import { GetUserDetails, updateBankDetails, updateUserDetails } from '../actions/profile';
import type { BankRecord } from '../slices/profile';

/** What the forms are filled from. */
export type Records = { user: ProfileUser; bank: BankRecord };

/**
 * The id of a list item can be a string as well as a number, so this type covers typed text too.
 */
type Entry = SearchListItem['id'] | null | undefined;
export type Entries = { [key: string]: Entry };

/**
 * The union ties `code` and `take` to lists, the one kind that needs them. `take` returns a part
 * of the form rather than one value, because a single choice can fill several entries. `isHidden`
 * gets all entries, so that one field can depend on another.
 */
export type Field<Form> = {
  key: keyof Form;
  placeholder: string;
  icon: GlyphName;
  maxLength?: number;
  isHidden?: (entries: Form) => boolean;
} & (
  | { kind: 'text' | 'birthday' | 'gender' }
  | { kind: 'list'; code: number; take: (chosen: Pick<SearchListItem, 'id' | 'name'>) => Partial<Form> }
);

export type DetailForm<Form> = {
  read: (records: Records) => Form;
  fields: Field<Form>[];
  /** In the order in which the partner hears of them. */
  checks: Check<Form>[];
  /** While one of these is empty, the button looks as if the form were not ready. */
  needs: readonly (keyof Form)[];
  event: string;
  /**
   * Gets the records beside the entries because the personal form compares the name with the one
   * on record. Of the forms here, the bank form alone uses `executive`.
   */
  save: (entries: Form, records: Records, executive?: number) => Thunk<Promise<unknown>>;
  /** What he may see but not change. */
  isLocked?: (user: ProfileUser) => boolean;
  /** He reads of the success in the app's message box instead of an alert. */
  isToldInBox?: boolean;
};

/**
 * Spaces alone count as blank, and so does a missing value. The entry itself isn't trimmed by
 * this, so what gets saved keeps its spaces.
 */
const isBlank = (value: Entry) => !text(value).trim();

/** The platform has checked who he is. From then on he can't change his name and bank account himself. */
export const isCertified = ({ pos_certified, pos_life_certified }: ProfileUser) =>
  pos_certified === '1' || pos_life_certified === true;

/**
 * `value` is what a record holds and a save sends; the profile page looks up the label by it.
 */
export const GENDERS = [
  { label: 'Male', value: 1 },
  { label: 'Female', value: 2 },
];

/** The rest of the app reads the session's record, which the answer to a save doesn't renew. */
const saveUser =
  (changes: Partial<ProfileUser>): Thunk<Promise<unknown>> =>
  async (dispatch) => {
    // After a failed save there is nothing to reload. The reload isn't awaited, so the form gets
    // its answer without waiting for the second request.
    const saved = await dispatch(updateUserDetails(changes));
    if (saved) void dispatch(GetUserDetails({ isBackground: true }));
    return saved;
  };

/**
 * The type `Bank`, the entries that `read` fills and the form's `needs` all derive from this list,
 * so a key added here reaches all three. Fields and checks have to be added by hand.
 */
const BANK_KEYS = [
  'ac_name',
  'ac_number',
  'ac_bank_name',
  'ac_bank_branch',
  'ac_ifsc_code',
  'pan_number',
] as const;
type Bank = Record<(typeof BANK_KEYS)[number], string>;

/**
 * The checks on PAN and IFSC code go from blank to length to pattern, so that the message fits the
 * mistake: 'ABCPE1234' has nine characters and fails on its length, while 'ABCPE12345' has ten and
 * fails on its pattern.
 */
export const bankForm: DetailForm<Bank> = {
  // Picks the six keys and leaves anything else in the record behind, so a save can't send it
  // back. The cast is needed because `Object.fromEntries` forgets which keys it was given.
  read: ({ bank }) => Object.fromEntries(BANK_KEYS.map((key) => [key, text(bank[key])])) as Bank,
  fields: [
    { key: 'ac_name', kind: 'text', placeholder: 'Enter Account Holder Name', icon: 'person-outline' },
    { key: 'ac_number', kind: 'text', placeholder: 'Enter Account  Number', icon: 'tag' },
    { key: 'pan_number', kind: 'text', placeholder: 'Enter Pan Number', icon: 'badge', maxLength: 10 },
    { key: 'ac_ifsc_code', kind: 'text', placeholder: 'Enter Bank IFSC Code', icon: 'pin', maxLength: 11 },
    { key: 'ac_bank_name', kind: 'text', placeholder: 'Enter Bank  Name', icon: 'account-balance' },
    { key: 'ac_bank_branch', kind: 'text', placeholder: 'Enter Bank Branch Name', icon: 'place' },
  ],
  checks: [
    [
      ({ ac_name }) => isBlank(ac_name) || !Validators.isAlphaBet(ac_name),
      'Only alphabet allowed in bank Account Holder name',
    ],
    [({ ac_number }) => isBlank(ac_number), 'Enter account number'],
    [({ ac_number }) => !Validators.isSpecialCharacterValidator(ac_number), 'We dont allow -,space '],
    [({ pan_number }) => isBlank(pan_number), 'Enter pan number'],
    [({ pan_number }) => pan_number.length !== 10, 'Enter 10 digit pan  Number'],
    [({ pan_number }) => !Validators.panValidator(pan_number), 'Enter valid pan number'],
    [({ ac_ifsc_code }) => isBlank(ac_ifsc_code), 'Enter ifsc code'],
    [({ ac_ifsc_code }) => ac_ifsc_code.length !== 11, 'Enter 11 digit ifsc  code'],
    [({ ac_ifsc_code }) => !Validators.ifscValidator(ac_ifsc_code), 'Enter valid ifsc code '],
    [({ ac_bank_name }) => isBlank(ac_bank_name), 'Enter bank name'],
    [({ ac_bank_branch }) => isBlank(ac_bank_branch), 'Enter branch name'],
  ],
  needs: BANK_KEYS,
  isLocked: isCertified,
  event: Events.BANK_DETAIL_SUBMIT,
  save: (bank, _, executive) => updateBankDetails(bank, executive),
};

/**
 * `city` is the id that is checked and saved, `city_name` the text that the field shows.
 */
type Gst = {
  gstin: string;
  address_line1: string;
  pin_code: string;
  city?: SearchListItem['id'];
  city_name: string;
};

export const gstForm: DetailForm<Gst> = {
  // Profile and address may both be missing. The texts then become empty, while `city` stays
  // undefined, which its check treats as blank.
  read({ user: { userprofile } }) {
    const address = userprofile?.gstin_address;
    return {
      gstin: text(userprofile?.gstin),
      address_line1: text(address?.address_line1),
      pin_code: text(address?.pin_code),
      city: address?.city,
      city_name: text(address?.city_name),
    };
  },
  fields: [
    { key: 'gstin', kind: 'text', placeholder: 'Gst Number', icon: 'receipt-long', maxLength: 15 },
    { key: 'address_line1', kind: 'text', placeholder: 'Enter Gst  address', icon: 'home' },
    { key: 'pin_code', kind: 'text', placeholder: 'Enter Gst Pin Code', icon: 'place', maxLength: 10 },
    {
      key: 'city_name',
      kind: 'list',
      placeholder: 'Enter Gst City',
      icon: 'location-city',
      code: LIST_CODES.GST_CITY,
      // The field shows `city_name`, but check and save look at `city`. Both have to change
      // together, or the partner would see one city and save another.
      take: ({ id, name }) => ({ city: id, city_name: text(name) }),
    },
  ],
  checks: [
    [({ gstin }) => !gstin, 'Enter gst number'],
    [({ gstin }) => !Validators.isSpecialCharacterValidator(gstin), 'We dont allow -, space '],
    [({ address_line1 }) => isBlank(address_line1), 'Enter gst address'],
    [({ pin_code }) => isBlank(pin_code), 'Enter pin code '],
    [({ pin_code }) => pin_code.trim().length < 6, 'Pin code should be at least 6 digit '],
    [({ city }) => isBlank(city), 'Enter city name '],
  ],
  needs: ['gstin', 'address_line1', 'pin_code', 'city'],
  event: Events.GST_DETAIL_SUBMIT,
  // The cast leans on the checks, which turn away a missing city before it gets here. The city's
  // name is left out of what is sent.
  save: ({ gstin, pin_code, address_line1, city }) =>
    saveUser({
      userprofile: { gstin, gstin_address: { pin_code, address_line1, city: city as number } },
    }),
};

/**
 * The gender may be missing or null, and no check asks for it.
 */
type Personal = { name: string; gender?: number | string | null; dob: string };

export const personalForm: DetailForm<Personal> = {
  read: ({ user }) => ({
    name: fullName(user),
    gender: user.userprofile?.gender,
    dob: text(user.userprofile?.dob),
  }),
  fields: [
    { key: 'name', kind: 'text', placeholder: 'Enter Name ', icon: 'person-outline' },
    { key: 'gender', kind: 'gender', placeholder: 'Gender', icon: 'wc' },
    { key: 'dob', kind: 'birthday', placeholder: 'Date of Birth', icon: 'cake' },
  ],
  checks: [
    [({ name }) => isBlank(name), 'Please enter Name'],
    [({ dob }) => !dob, 'Select Date of Birth'],
  ],
  needs: ['name', 'dob'],
  event: Events.PERSONAL_DETAIL_SUBMIT,
  save({ name, gender, dob }, { user }) {
    // A name that he left alone keeps the border between first and last name that is on record.
    const [first, ...others] = name.trim().split(/\s+/);
    // With 'Lakshmi Devi' and 'Iyer' on record, an untouched name is sent as these two, whereas
    // the split would make it 'Lakshmi' and 'Devi Iyer'. The comparison needs the same `fullName`
    // that filled the entry; any edit, even one added space, leads to the split.
    const { first_name, last_name } =
      name === fullName(user) ? user : { first_name: first, last_name: others.join(' ') };
    return saveUser({ first_name, last_name, userprofile: { dob, gender: gender ?? undefined } });
  },
  isToldInBox: true,
};

/**
 * The choice that opens the field `other`, makes it required and has it saved in place of the
 * occupation. It is compared letter by letter, capitals included.
 */
const OTHERS = 'Others';

/** A saved choice as its list writes it; elsewhere it may have been saved in capitals. */
const asListed = (list: SearchListItem[], saved: unknown) => {
  // The search ignores case: 'CAR DEALER' finds 'Car Dealer' and takes that spelling. 'Tailor' is
  // in no list and comes back as it was saved.
  const wanted = text(saved);
  return text(list.find(({ name }) => text(name).toLowerCase() === wanted.toLowerCase())?.name) || wanted;
};

type Business = { insurance_business: string; occupation: string; other: string };

/**
 * Only one occupation is on record. After a save with 'Others' and 'Tailor', the form reads
 * 'Tailor' as the occupation itself, so `other` starts empty and hidden, and a second save sends
 * 'Tailor' again.
 */
export const businessForm: DetailForm<Business> = {
  read: ({ user: { userprofile } }) => ({
    insurance_business: asListed(insurerArray, userprofile?.insurance_business),
    occupation: asListed(occupationArray, userprofile?.occupation),
    other: '',
  }),
  fields: [
    {
      key: 'insurance_business',
      kind: 'list',
      placeholder: 'Select Type Of Insurance',
      icon: 'beach-access',
      code: LIST_CODES.USER_INSURANCE,
      // The profile stores the name of the choice, not its id, so the name is all that is taken
      // here and for the occupation.
      take: ({ name }) => ({ insurance_business: text(name) }),
    },
    {
      key: 'occupation',
      kind: 'list',
      placeholder: 'Select Type Of Occupation',
      icon: 'work-outline',
      code: LIST_CODES.USER_OCCUPATION,
      take: ({ name }) => ({ occupation: text(name) }),
    },
    {
      key: 'other',
      kind: 'text',
      placeholder: 'Entr Others Occupation',
      icon: 'work-outline',
      maxLength: 25,
      isHidden: ({ occupation }) => occupation !== OTHERS,
    },
  ],
  checks: [
    [({ insurance_business }) => !insurance_business, 'Please select insurance business'],
    [({ occupation }) => !occupation, 'Please select core business '],
    [({ occupation, other }) => occupation === OTHERS && isBlank(other), 'Please enter other core business '],
  ],
  needs: ['insurance_business', 'occupation'],
  event: Events.BUSINESS_DETAIL_SUBMIT,
  // Text left in `other` from an earlier choice is ignored: with 'TW Dealer' chosen, 'TW Dealer'
  // is what goes out.
  save: ({ insurance_business, occupation, other }) =>
    saveUser({
      userprofile: { occupation: occupation === OTHERS ? other : occupation, insurance_business },
    }),
};
