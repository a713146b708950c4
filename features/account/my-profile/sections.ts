/*
 * Lists the folds of the profile page as data, each with its heading, its event, a function for
 * its rows and, where the partner may correct something, the way to the form. The page calls
 * `rows` on each render with the current records, so no partner data is kept here. Contact details
 * are taken from the session, the other sections from the loaded records.
 */
import type { GlyphName } from '../../../components/kit/ZVImage';
import { Events } from '../../../config/events';
import { fullName } from '../../../utils/names';
import type { ProfileUser } from '../../auth/slices/user';
import { GENDERS, type Records } from '../forms/details';

/**
 * The page uses the placeholder as React key, so it must be unique within its section. The value
 * can be anything, since the page turns it into text.
 */
type Row = [placeholder: string, value: unknown, icon: GlyphName];

/**
 * The title is key and identity of the open fold, so two sections can't share one.
 */
export type Section = {
  title: string;
  icon: GlyphName;
  event: string;
  /** `session` is the record that he signed in with. */
  rows: (records: Records, session: ProfileUser) => Row[];
  /**
   * A section without `edit` can only be read. `isClosedToCertified` takes the link away from
   * certified partners.
   */
  edit?: { route: string; event: string; isClosedToCertified?: boolean };
};

/**
 * Accepts the number as well as its text: 2 and '2' both give 'Female'. A missing gender matches
 * nothing and leaves the field without a label.
 */
const genderOf = (gender: unknown) => GENDERS.find(({ value }) => value === Number(gender))?.label;

/** What is on record about the partner, in parts of which one is open at a time. */
export const sections: Section[] = [
  {
    title: 'Personal Details ',
    icon: 'person-outline',
    event: Events.PERSONAL_DETAIL,
    rows: ({ user }) => [
      ['Enter Name ', fullName(user), 'person-outline'],
      ['Gender', genderOf(user.userprofile?.gender), 'wc'],
      ['Date Of Birth', user.userprofile?.dob, 'cake'],
    ],
    edit: { route: 'PersonalDetailsScreen', event: Events.PERSONAL_DETAIL_EDIT, isClosedToCertified: true },
  },
  {
    title: 'Communication Details ',
    icon: 'contact-phone',
    event: Events.COMMUNICATION_DETAIL,
    rows: (_, { mobile, email }) => [
      ['Mobile Number', mobile, 'smartphone'],
      ['Email Id', email, 'mail-outline'],
    ],
  },
  {
    title: 'Business Details ',
    icon: 'business-center',
    event: Events.BUSINESS_DETAIL,
    // Shows both as they were saved: 'CAR DEALER' stays in capitals here, while the form puts it
    // in the spelling of its list.
    rows: ({ user: { userprofile } }) => [
      ['Type Of Insurance', userprofile?.insurance_business, 'beach-access'],
      ['Type Of Occupation', userprofile?.occupation, 'work-outline'],
    ],
    edit: { route: 'BusinessDetailsScreen', event: Events.BUSINESS_DETAIL_EDIT },
  },
  {
    title: 'Bank A/C Details ',
    icon: 'account-balance',
    event: Events.BANK_DETAIL,
    rows: ({ bank }) => [
      ['Account Holder Name', bank.ac_name, 'person-outline'],
      ['Bank Account Number', bank.ac_number, 'tag'],
      ['Pan Number', bank.pan_number, 'badge'],
      ['IFSC Code', bank.ac_ifsc_code, 'pin'],
      ['Bank Name', bank.ac_bank_name, 'account-balance'],
      ['Branch Name', bank.ac_bank_branch, 'place'],
    ],
    edit: { route: 'BankDetailsScreen', event: Events.BANK_DETAIL_EDIT, isClosedToCertified: true },
  },
  {
    title: 'Gstin Address Details ',
    icon: 'receipt-long',
    event: Events.GST_DETAIL,
    // Profile or address may be missing; the rows are still there then, with undefined values.
    rows: ({ user: { userprofile } }) => [
      ['Gst Number', userprofile?.gstin, 'receipt-long'],
      ['Gst Address', userprofile?.gstin_address?.address_line1, 'home'],
      ['Gst Pin Code', userprofile?.gstin_address?.pin_code, 'place'],
      ['Gst City', userprofile?.gstin_address?.city_name, 'location-city'],
    ],
    edit: { route: 'GstnDetailsScreen', event: Events.GST_DETAIL_EDIT },
  },
];
