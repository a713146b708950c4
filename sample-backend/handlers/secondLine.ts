/*
 * Lets a partner enroll in a second product line with a PIN and then verify email, mobile and
 * documents step by step. The account is kept in the database under the partner's key, and its
 * flags are changed in place, so each step is visible to the calls that follow. Calls under bryxo
 * other than register and login go through flagsOf, which turns away a partner without a PIN.
 */
import { fail, type Call, type Handlers } from '../call';
import { daysAgo } from '../data/dates';
import { FILES } from '../data/files';
import type { Partner } from '../data/partners';

/** A partner's account with the second product line, open once it has a PIN. */
const accountOf = ({ db }: Call, { key }: Partner) =>
  db.keep(`${key} second line`, () => ({
    pin: '',
    flags: {
      is_email_verified: false,
      is_mobile_verified: false,
      is_pan_verified: false,
      is_aadhaar_verified: false,
      is_photo_verified: false,
    },
  }));

/** The account that a call's token belongs to. */
function flagsOf(call: Call) {
  // The result is the kept object itself and not a copy, which is why callers can record a
  // verification by assigning to it.
  const { pin, flags } = accountOf(call, call.partner);
  if (!pin) throw fail(401, { detail: ['Please enroll first.'] });
  return flags;
}

export const secondLineHandlers: Handlers = {
  bryxo: {
    register(call) {
      const { email, mobile, password } = call.body;
      // The mobile number is tried only if the email finds nobody.
      const partner = call.db.find(email) ?? call.db.find(mobile);
      if (!partner) return fail(400, { email: ['This partner is not known.'] });
      const account = accountOf(call, partner);
      // A PIN that is set marks the account as taken, so a second registration cannot replace it.
      if (account.pin) return fail(400, { email: ['This partner already has an account.'] });
      account.pin = password;
      return { token: call.db.signIn(partner) };
    },
    login(call) {
      const { username, password } = call.body;
      const partner = call.db.find(username);
      // An unknown partner and one who never enrolled both end up without a PIN, and get the same
      // answer as a wrong password.
      const pin = partner && accountOf(call, partner).pin;
      if (!pin || pin !== password)
        return fail(400, { non_field_errors: ['Unable to log in with provided credentials.'] });
      return { token: call.db.signIn(partner), user: { email: partner.user.email } };
    },
    getkycDetail(call) {
      const flags = flagsOf(call);
      const { email, mobile, userprofile } = call.partner.user;
      return {
        ...{ email, mobile, pan_number: userprofile.pan_number, aadhaar_number: userprofile.aadhar_number },
        ...flags,
        documents: [
          { type: 1, url: FILES.portrait },
          { type: 4, url: FILES.payInSlip },
        ],
      };
    },
    // Object.assign returns its target, so the reply holds all the flags after the change and not
    // just those that were sent.
    updatekycDetail: (call) => Object.assign(flagsOf(call), call.body),
    /** The partner is taken to have followed the link in the mail at once. */
    emailVerify(call) {
      flagsOf(call).is_email_verified = true;
      return {};
    },
    otpGenerate(call) {
      // Called only for its check: it throws the 401 before a code is sent.
      flagsOf(call);
      call.db.sendCode(call.body.mobile);
      return {};
    },
    otpVerify(call) {
      const flags = flagsOf(call);
      // The code is checked first, so a wrong one leaves the mobile flag as it was.
      if (!call.db.useCode(call.body.mobile, call.body.otp)) return fail(400, { otp: ['Invalid OTP.'] });
      flags.is_mobile_verified = true;
      return {};
    },
    float(call) {
      flagsOf(call);
      return { balance: call.partner.key === 'uncertified' ? 0 : 12_499.6 };
    },
    // The first row and every third after it are negative, the others positive; for a pick of 20
    // that is -2,000 or 2,000. The rows lie two days apart, newest first, and the status runs from
    // 0 to 3 and starts again.
    bxTransactions(call) {
      flagsOf(call);
      const { current, next, results } = call.page(
        call.rows((pick, i) => ({
          id: 8_100 - i,
          status: i % 4,
          amount: pick.int(1, 50) * (i % 3 ? 100 : -100),
          txn_date: daysAgo(i * 2),
        })),
      );
      return { current, next, results };
    },
  },
  zovimo: {
    send_zovimo_docs_to_bx(call) {
      // Uses accountOf and not flagsOf, so the documents can be sent before the partner has a PIN.
      Object.assign(accountOf(call, call.partner).flags, {
        is_pan_verified: true,
        is_aadhaar_verified: true,
        is_photo_verified: true,
      });
      return { status: 'SUCCESS' };
    },
  },
};
