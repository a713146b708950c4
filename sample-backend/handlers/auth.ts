import { fail, type Call, type Handlers } from '../call';
import type { Partner } from '../data/partners';

const refuse = (message: string) => ({ Error_Code: 'E401', message });
const decode = (password: string) => Buffer.from(String(password), 'base64').toString();

function signedIn({ db }: Call, partner: Partner) {
  const { first_name, middle_name, last_name, email, mobile, is_active } = partner.user;
  const token = db.signIn(partner);
  return { status: 'SUCCESS', token, email, is_active, first_name, middle_name, last_name, mobile };
}

export const authHandlers: Handlers = {
  auth: {
    user_login(call) {
      const { request_param, password, otp } = call.body;
      const partner = call.db.find(request_param);
      if (otp) {
        if (!partner || !call.db.useCode(request_param, otp)) return refuse('Invalid OTP. Please try again.');
      } else if (!partner || decode(password) !== partner.password) {
        return refuse('Invalid email or password.');
      }
      return signedIn(call, partner);
    },
    resend_otp(call) {
      const { request_param, login } = call.body;
      if (login && !call.db.find(request_param))
        return { is_otp_sent: false, message: 'This account is not registered with us.' };
      call.db.sendCode(request_param);
      return { is_otp_sent: true, message: 'OTP sent.' };
    },
    reg_mobile(call) {
      const { mobile, full_name } = call.body;
      const registered = Boolean(call.db.find(mobile));
      if (!registered) {
        call.db.keep(`name of ${mobile}`, () => String(full_name));
        call.db.sendCode(mobile);
      }
      return { status: 'SUCCESS', registered, mobile };
    },
    verify_otp(call) {
      const { auth_param: mobile, otp_token } = call.body;
      if (!call.db.useCode(mobile, otp_token)) return refuse('Invalid OTP. Please try again.');
      const name = call.db.keep(`name of ${mobile}`, () => 'Partner');
      return signedIn(call, call.db.find(mobile) ?? call.db.signUp(name, mobile));
    },
    forgotPassword(call) {
      const { userpass, reuserpass } = call.body;
      if (!userpass || userpass !== reuserpass) return refuse('The passwords do not match.');
      call.partner.password = userpass;
      return { status: 'SUCCESS' };
    },
    profile_update: (call) => ({ status: 'SUCCESS', email: call.body.email_id }),
  },
  zovimo: {
    reset({ partner, body }) {
      if (body.old_password !== partner.password) return { error: 'Old password is incorrect.' };
      partner.password = body.new_password;
      return { success: 'Password changed.' };
    },
  },
  zovimoV1: {
    /** Gives a partner who signed up by his number an e-mail address and a password. */
    sync_profile({ db, body }) {
      const partner = db.find(body.mobile);
      if (!partner) return fail(400, { mobile: ['This number is not registered.'] });
      const owner = db.find(body.email);
      if (body.email === 'refused@example.in') return refuse('This email can not be used.');
      if (owner && owner !== partner) return fail(400, { email: ['This email is already registered.'] });
      const { first_name, middle_name, last_name, password } = body;
      const email = String(body.email).toLowerCase();
      Object.assign(partner.user, { first_name, middle_name, last_name, email });
      Object.assign(partner.account, { first_name, last_name, email });
      partner.password = password;
      return { status: 'SUCCESS' };
    },
    register(call) {
      const { first_name, email, mobile, password } = call.body;
      if (call.db.find(email) || call.db.find(mobile))
        return fail(400, { email: ['This partner is already registered.'] });
      const partner = call.db.signUp(first_name, mobile);
      partner.user.email = partner.account.email = String(email).toLowerCase();
      partner.password = password;
      call.db.sendCode(mobile);
      return { email, mobile };
    },
    otp: ({ db, body }) =>
      db.useCode(body.mobile, body.otp_token)
        ? { detail: 'OTP verified successfully.' }
        : fail(400, { detail: ['Invalid OTP. Please try again.'] }),
    makeExecutive(call) {
      call.db.sendCode(call.body.mobile);
      return { mobile: call.body.mobile };
    },
    forgot: () => ({ success: 'Password reset e-mail has been sent.' }),
    getWhatsappNumber: ({ partner }) => ({ whatsapp_number: partner.account.whatsapp_number }),
    whatsappNumber(call) {
      if (call.params.mobileNo === '9000000098')
        return { message: 'This whatsapp number is already registered with another user' };
      call.db.sendCode(call.params.mobileNo);
      return { message: 'otp sent successfully' };
    },
    whatsappNumberOtp: ({ db, params }) => ({
      message: db.useCode(params.mobileNo, params.mobile_otpNo) ? 'otp verified' : 'otp verification failed',
    }),
    addWhatsappNumber({ partner, params }) {
      if (params.mobileNo === '9000000099') return { message: 'This number can not be saved.' };
      partner.account.whatsapp_number = params.mobileNo;
      return { message: 'contact details updated.' };
    },
  },
  ams: {
    login({ db, body }) {
      const partner = db.find(body.username);
      if (!partner || partner.password !== body.password)
        return fail(400, { non_field_errors: ['Unable to log in with provided credentials.'] });
      return { token: db.signIn(partner) };
    },
    referralCode({ db, body }) {
      const referrer = db.partners.find(
        ({ user }) => user.ams_cache_data.referral_code === body.referral_code,
      );
      if (!referrer) return { message: 'Invalid referral code.' };
      const { first_name, last_name } = referrer.user;
      return { first_name, last_name };
    },
  },
};
