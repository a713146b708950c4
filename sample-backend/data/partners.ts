/*
 * Turns a short list of seeds into the full records of sample partners. A seed says only what sets
 * a partner apart; makePartner derives the rest from his number and writes the same facts into
 * several records, since the main backend and the account service name and shape them differently.
 * A fact changed in one of these records later doesn't reach the others by itself.
 */
import { FILES } from './files';

/** What the sign-up gives, or the seeds below. */
type Seed = {
  /** How tests and the printed list name him. */
  key: string;
  about: string;
  firstName: string;
  lastName: string;
  /**
   * Also becomes his WhatsApp number in the account record.
   */
  mobile: string;
  /**
   * May be null, and goes as it is into both the user and the account record.
   */
  email: string | null;
  /**
   * Sets three fields of different types: pos_certified as "1" or "0", and pos_life_certified and
   * gi_pos_status as booleans.
   */
  isCertified?: boolean;
  /**
   * Takes away the two allowing_… rights in his profile; he can still be certified.
   */
  isCorporate?: boolean;
  /**
   * Shows in the user record twice, as a flag and as the user_type "NON_INSURANCE".
   */
  isNonInsurance?: boolean;
  /** A survey and a campaign wait for him on the home tab. */
  hasPopUps?: boolean;
  /**
   * Left out, all fields of the bank record are empty. "without IFSC" fills in everything except
   * the IFSC, in the bank record and in the account alike.
   */
  bank?: 'complete' | 'without IFSC';
  /** He has told nothing of himself yet. */
  isNew?: boolean;
  /** The staff looks at his bank details (1), or has refused them (3). */
  verification?: 1 | 3;
  /** The reviews of his photo, PAN card, Aadhaar card, education certificate and cheque. */
  reviews?: string[];
};

/**
 * The place in this list gives the partner's number, and with it his ids, code, PAN and account
 * number. The sixth, "waiting", has id 506, code SP10006 and PAN ABCPS1006K. Add new seeds at the
 * end, as one put in between shifts the numbers of those after it.
 */
const seeds: Seed[] = [
  {
    key: 'certified',
    about: 'certified for general and life insurance',
    firstName: 'Venkatanarasimharajuvaripeta',
    lastName: 'Balasubramaniam',
    mobile: '9000000001',
    email: 'certified@example.in',
    isCertified: true,
    bank: 'complete',
    reviews: Array(5).fill('Accepted'),
  },
  {
    key: 'uncertified',
    about: 'not certified, bank details complete; a survey and a campaign wait for her',
    hasPopUps: true,
    firstName: 'Sunita',
    lastName: 'Kulkarni',
    mobile: '9000000002',
    email: 'uncertified@example.in',
    bank: 'complete',
  },
  {
    key: 'newcomer',
    about: 'not certified, bank details without IFSC: goes to onboarding',
    firstName: 'Gurpreet',
    lastName: 'Singh',
    mobile: '9000000003',
    email: 'newcomer@example.in',
    bank: 'without IFSC',
    isNew: true,
  },
  {
    key: 'corporate',
    about: 'certified, corporate, without the right to sell',
    firstName: 'Joseph',
    lastName: 'Fernandes',
    mobile: '9000000004',
    email: 'corporate@example.in',
    isCertified: true,
    isCorporate: true,
    bank: 'complete',
  },
  {
    key: 'nonInsurance',
    about: 'sells no insurance',
    firstName: 'Fatima',
    lastName: 'Khan',
    mobile: '9000000005',
    email: 'noninsurance@example.in',
    isNonInsurance: true,
    bank: 'complete',
  },
  {
    key: 'waiting',
    about: 'waits until the staff has verified his bank details',
    firstName: 'Harish',
    lastName: 'Nair',
    mobile: '9000000006',
    email: 'waiting@example.in',
    isNew: true,
    verification: 1,
  },
  {
    key: 'refused',
    about: 'her bank details were refused by the staff',
    firstName: 'Kavita',
    lastName: 'Joshi',
    mobile: '9000000007',
    email: 'refused.details@example.in',
    isNew: true,
    verification: 3,
  },
  {
    key: 'rejected',
    about: 'not certified, her PAN card was rejected',
    firstName: 'Deepika',
    lastName: 'Reddy',
    mobile: '9000000008',
    email: 'rejected@example.in',
    bank: 'complete',
    reviews: ['Accepted', 'Rejected', 'In Review', 'In Review', 'Accepted'],
  },
  {
    key: 'inReview',
    about: 'not certified, all documents in review',
    firstName: 'Arjun',
    lastName: 'Das',
    mobile: '9000000009',
    email: 'inreview@example.in',
    bank: 'complete',
    reviews: Array(5).fill('In Review'),
  },
];

/**
 * Laid over the userprofile of a new partner. The names must be those used there, such as doa and
 * gstin; the PAN and Aadhaar numbers are emptied beside it, as text and not as null.
 */
const nothingTold = {
  image: null,
  dob: null,
  gender: null,
  marital_status: null,
  doa: null,
  education: null,
  occupation: null,
  insurance_business: null,
  gstin: null,
  gstin_address: null,
  primary_address: null,
};

/**
 * The same for the account record, which has its own names, such as date_of_anniversary and
 * gstin_number. Fields not listed here keep their values even for a new partner, such as the
 * preferred language.
 */
const accountWithoutDetails = {
  dob: null,
  gender: null,
  marital_status: null,
  date_of_anniversary: null,
  pan_number: '',
  aadhaar_number: '',
  agency_name: null,
  occupation_type: null,
  insurance_business: null,
  gstin_number: null,
  gstin_address: null,
  primary_address: null,
};

/**
 * Spreading this copies only the outer level, so the inner records are shared by the partners who
 * have them. Replace an inner record rather than change its file in place.
 */
const KYC_DOCUMENTS = {
  pan_card: { file: FILES.banner },
  adhar_card: { file: FILES.offer },
  education_certificate: { file: FILES.scan },
  cancel_cheque: { file: FILES.contest },
};
/**
 * Goes only to a partner who is certified and whose seed lists reviews. The life certificate has
 * an entry without a file, which is why file is optional in the type of user_documents.
 */
const POS_DOCUMENTS = {
  general_pos_certificate: { file: FILES.certificate },
  pos_agreement: { file: FILES.policy },
  life_pos_certificate: {},
};

/** Partners by the number in their records: 1, 2, 3… */
export function makePartner(seed: Seed, number: number, password: string) {
  // bank stays undefined when the seed has none, and the records below test for that.
  const { key, about, firstName, lastName, mobile, email, bank } = seed;
  // Five digits follow the letters: number 1 gives SP10001.
  const code = `SP${String(10000 + number)}`;
  // These defaults make a plain partner of a seed that sets no flags: not certified, not
  // corporate, selling insurance.
  const { isCertified = false, isCorporate = false, isNonInsurance = false } = seed;
  // Has the ten characters of a PAN as long as the number stays below 9000: 1 gives ABCPS1001K.
  const pan = `ABCPS${1000 + number}K`;
  // Twelve digits under the same limit: 1 gives 999900001001.
  const aadhaar = `99990000${1000 + number}`;
  // Five empty reviews stand in for a missing list. Whether he has documents is decided by
  // seed.reviews and not by this default, because a list of empty texts would count as present.
  const { isNew = false, verification, reviews = Array(5).fill('') } = seed;
  // Spread into the user, the ams_cache_data and the account, so the three start with the same
  // name.
  const names = { first_name: firstName, last_name: lastName };
  return {
    key,
    about,
    password,
    /** The record that the main backend keeps of him. */
    user: {
      id: 500 + number,
      executive: 9000 + number,
      executive_code: code,
      unique_code: `ZV${100000 + number}`,
      ...names,
      middle_name: null as string | null,
      email,
      mobile,
      is_active: true,
      pos_certified: isCertified ? '1' : '0',
      pos_life_certified: isCertified,
      is_non_insurance: isNonInsurance,
      is_corporate: isCorporate,
      tp_tokens: { bx_token: '' },
      userprofile: {
        image: FILES.portrait,
        dob: '1986-08-15',
        gender: 1,
        marital_status: 2,
        doa: '2012-11-24',
        pan_number: pan,
        aadhar_number: aadhaar,
        education: '3',
        occupation: 'Insurance Agent',
        insurance_business: 'Motor Insurance',
        gstin: '27ABCPS1001K1Z5',
        gstin_address: {
          address_line1: '14, Shivaji Nagar',
          pin_code: '411005',
          city: 6,
          city_name: 'Pune',
        },
        primary_address: { address_line1: '14, Shivaji Nagar, near the old post office', city: 6 },
        ...(isNew && { ...nothingTold, pan_number: '', aadhar_number: '' }),
        allowing_broking_products: !isCorporate,
        allowing_trivona_products: !isCorporate,
      },
      ams_cache_data: {
        ...names,
        user_type: isNonInsurance ? 'NON_INSURANCE' : 'POS',
        unique_code: `ZV${100000 + number}`,
        referral_code: `REF${1000 + number}`,
        bank_name: 'Sahyadri Sahakari Bank',
        bank_branch: 'Shivaji Nagar, Pune',
      },
      user_documents: {
        ...(seed.reviews && KYC_DOCUMENTS),
        ...(isCertified && seed.reviews && POS_DOCUMENTS),
      } as Record<string, { file?: string }>,
    },
    reviews: {
      profile_pic_status: reviews[0],
      pan_status: reviews[1],
      aadhar_status: reviews[2],
      education_cert_status: reviews[3],
      cancel_cheque_status: reviews[4],
    },
    /** The bank details that he has asked the staff to verify. */
    verification: verification
      ? ({
          bank_verification_status: verification,
          pan_number: pan,
          aadhar_number: aadhaar,
          account_number: `5010000${10000 + number}`,
          ifsc_code: 'SAHY0000411',
          pan_name: `${firstName} ${lastName}`.toUpperCase(),
          account_name: 'ANIL KUMAR RAO',
          account_bank_name: 'Sahyadri Sahakari Bank',
        } as Record<string, string | number>)
      : null,
    bank: {
      ac_name: bank ? `${firstName} ${lastName}` : '',
      ac_number: bank ? `5010000${10000 + number}` : '',
      ac_bank_name: bank ? 'Sahyadri Sahakari Bank' : '',
      ac_bank_branch: bank ? 'Shivaji Nagar, Pune' : '',
      ac_ifsc_code: bank === 'complete' ? 'SAHY0000411' : '',
      pan_number: bank ? pan : '',
    },
    /** The record that the account service keeps of him. */
    account: {
      ...names,
      full_name: `${firstName} ${lastName}`,
      dob: '1986-08-15',
      gender: 1,
      marital_status: '2',
      date_of_anniversary: '2012-11-24',
      preferred_lang_spoken: 1,
      email,
      mobile,
      whatsapp_number: mobile,
      whatsapp_notification_enabled: true,
      pan_number: pan,
      aadhaar_number: aadhaar,
      bank_account_number: bank ? `5010000${10000 + number}` : '',
      ifsc_code: bank === 'complete' ? 'SAHY0000411' : '',
      agency_name: 'Balaji Insurance Services',
      occupation_type: 1,
      insurance_business: 1,
      gstin_number: '27ABCPS1001K1Z5',
      gstin_address: { address_line1: '14, Shivaji Nagar', pincode: '411005', city: { city: 'Pune' } },
      primary_address: { address_line1: '14, Shivaji Nagar', pincode: '411005', city: { city: 'Pune' } },
      secondary_address: { address_line1: '', pincode: '', city: { city: '' } },
      ...(isNew && accountWithoutDetails),
      instant_payout_status: false,
      instapay_option: true,
      designation: 'Partner',
      registration_date: '2021-04-12',
      is_active: true,
      gi_pos_status: isCertified,
    },
    consent: [true, true],
    isDeviceActive: false,
    hasPopUps: seed.hasPopUps ?? false,
  };
}

/**
 * Derived from what makePartner returns, so the casts in there, such as the one on middle_name,
 * settle which values may be assigned later.
 */
export type Partner = ReturnType<typeof makePartner>;

/**
 * Numbers start at 1, and all partners get the same password. Each call builds new records.
 */
export const makePartners = (password: string) => seeds.map((seed, i) => makePartner(seed, i + 1, password));
