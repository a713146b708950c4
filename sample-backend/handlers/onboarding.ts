/*
 * Plays the checks a partner passes when joining: PAN, bank account, Aadhaar code, personal
 * details and a questionnaire. The outcome of a check is chosen by digits in the number sent, so
 * each case can be brought about on purpose. Results are written to the partner's records, and
 * `userRecord` falls back on the bank details that `create_account_detail` stored earlier. The
 * sent Aadhaar code and the state of the questionnaire are held through `keep`.
 */
import type { Call, Handlers } from '../call';

/**
 * The keys of `choices` are the answers, and each holds the questions that follow from it: "Motor"
 * leads to question 6, and "Commercial vehicles" there to question 7. Question 2 differs, as its
 * `choices` holds a range of numbers. Ids are unique across all levels, so a nested question needs
 * one that is free in the whole tree.
 */
const QUESTIONNAIRE = [
  {
    id: 1,
    question_name: 'How do you sell insurance today?',
    question_type: 1,
    is_mandatory: true,
    choices: {
      'Full time': [
        { id: 2, question_name: 'For how many years?', question_type: 3, choices: { range: [1, 30] } },
      ],
      'Part time': [],
      Other: [],
    },
  },
  {
    id: 3,
    question_name: 'Your main product',
    question_type: 2,
    is_mandatory: true,
    choices: {
      Motor: [
        {
          id: 6,
          question_name: 'For which vehicles?',
          question_type: 1,
          is_mandatory: true,
          choices: {
            Cars: [],
            'Commercial vehicles': [
              { id: 7, question_name: 'Do you know a fleet owner?', question_type: 5, choices: {} },
            ],
          },
        },
      ],
      Health: [],
      Life: [],
      Other: [],
    },
  },
  {
    id: 4,
    question_name: 'What else would you like to offer?',
    question_type: 4,
    choices: { Loans: [], 'Credit cards': [], 'Crop insurance': [], Other: [] },
  },
  { id: 5, question_name: 'Anything we should know?', question_type: 5, choices: {} },
];

const OTHER_NAME = 'ANIL KUMAR RAO';
/**
 * A missing last name leaves a blank at the end, which `trim` removes. The middle name is not part
 * of it.
 */
const ownName = ({ partner }: Call) =>
  `${partner.user.first_name} ${partner.user.last_name ?? ''}`.trim().toUpperCase();

/** The digits of a PAN choose what the check says. */
const caseOf = (pan: unknown) => String(pan).slice(5, 9);
const REFUSED = '0001';
const WITH_TITLE = '0002';
const OF_ANOTHER = '0003';
const REGISTERED = '0004';

const ALREADY = 'This PAN is already registered with us.';

export const onboardingHandlers: Handlers = {
  ams: {
    getPanDetail(call) {
      const pan = call.body.pan_number;
      if (caseOf(pan) === REFUSED) return { valid: false, message: 'This PAN does not exist.' };
      // The lookup knows two cases, and any other PAN falls through to the partner's own name. A
      // PAN of the registered case passes here too and is turned down later, when the details are
      // saved.
      const registered_name =
        { [WITH_TITLE]: `MR  ${ownName(call)}`, [OF_ANOTHER]: OTHER_NAME }[caseOf(pan)] ?? ownName(call);
      return { valid: true, pan, registered_name, type: 'individual' };
    },
    validateBankDetail(call) {
      // An account starting with 000 is refused, and one starting with 111 is valid but belongs to
      // another name; the rest carry the partner's own.
      const account = String(call.body.account_number);
      if (account.startsWith('000')) return { status: 'ERROR', message: 'This account does not exist.' };
      const nameAtBank = account.startsWith('111') ? OTHER_NAME : ownName(call);
      const data = { nameAtBank, bankName: 'Sahyadri Sahakari Bank', branch: 'Shivaji Nagar, Pune' };
      return { status: 'SUCCESS', accountStatus: 'VALID', data };
    },
    getAadharOtp({ db, body, keep }) {
      const number = String(body.aadhar_number);
      if (number.endsWith('0001'))
        return { status: 'INVALID', message: 'This Aadhaar number does not exist.' };
      // This answer has no `status`, which sets it apart from the refusal above.
      if (number.endsWith('0002')) return { message: 'The Aadhaar service can not be reached.' };
      db.sendCode(number);
      // The first call creates the record and later ones change it in place. `ref_id` goes from 0
      // to 1 with the first code and to 2 with the second, so only the latest one is accepted.
      const sent = keep('Aadhaar code', () => ({ number, ref_id: 0 }));
      Object.assign(sent, { number, ref_id: sent.ref_id + 1 });
      return { status: 'SUCCESS', ref_id: sent.ref_id };
    },
    validateAadharOtp(call) {
      const { otp, ref_id } = call.body;
      const sent = call.keep('Aadhaar code', () => ({ number: '', ref_id: 0 }));
      // The reference is compared strictly, so the text "1" doesn't match the number 1. It is
      // checked first, and with a wrong one the code is not tried at all.
      if (ref_id !== sent.ref_id || !call.db.useCode(sent.number, otp)) return { message: 'Wrong OTP.' };
      const address = '14, Shivaji Nagar, near the old post office, Pune 411005';
      return { status: 'VALID', name: ownName(call), dob: '05-07-1990', gender: 'F', address };
    },
  },
  zovimo: {
    userRecord({ partner, body }) {
      const { pan_number, aadhar_number, ac_number, ac_ifsc_code, is_corporate = false } = body;
      // Comes before any write, so a refused PAN leaves the partner's records as they were.
      if (caseOf(pan_number) === REGISTERED) return { error: true, mobile: '9000000001', value: pan_number };
      Object.assign(partner.user, { is_non_insurance: true, is_corporate });
      Object.assign(partner.user.userprofile, { pan_number, aadhar_number });
      Object.assign(partner.bank, {
        pan_number,
        ac_number,
        ac_ifsc_code,
        ac_name: body.account_holder_name ?? partner.verification?.account_name,
        ac_bank_name: body.bank_name ?? partner.verification?.account_bank_name,
        ac_bank_branch: body.bank_branch ?? '',
      });
      // The account record has its own field names, so the same values are written again:
      // `ac_number` becomes `bank_account_number` and `aadhar_number` becomes `aadhaar_number`.
      Object.assign(partner.account, {
        pan_number,
        aadhaar_number: aadhar_number,
        bank_account_number: ac_number,
        ifsc_code: ac_ifsc_code,
      });
      return { is_non_insurance: true };
    },
    updateUserDetail({ partner, body }) {
      // A name that isn't sent becomes empty text and replaces the stored one, so callers must
      // send all three. The middle name is kept on the user but left out of `full_name`.
      const [first_name, middle_name, last_name] = [body.first_name, body.middle_name, body.last_name].map(
        (name) => String(name ?? '').trim(),
      );
      Object.assign(partner.user, { first_name, middle_name, last_name });
      Object.assign(partner.account, {
        first_name,
        last_name,
        full_name: `${first_name} ${last_name}`.trim(),
      });
      return {};
    },
  },
  zovimoV1: {
    fetch_account_detail: ({ partner }) => partner.verification ?? {},
    create_account_detail({ partner, body }) {
      if (caseOf(body.pan_number) === REGISTERED) return { error: true, detail: ALREADY };
      // The status stands after the spread, so it wins over one sent in the body.
      partner.verification = { ...body, bank_verification_status: 1 };
      return {};
    },
  },
  ruvok: {
    getQuestionnair: ({ keep }) =>
      keep('questionnaire', () => ({ isAnswered: false })).isAnswered ? {} : { questions: QUESTIONNAIRE },
    submitQuestionnair({ keep }) {
      // Uses the same key and starting value as `getQuestionnair`, so it works even if the
      // questions were never fetched. From then on that call answers with an empty object.
      keep('questionnaire', () => ({ isAnswered: false })).isAnswered = true;
      return { status: 'SUCCESS' };
    },
  },
};
