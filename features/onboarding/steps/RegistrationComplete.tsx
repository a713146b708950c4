import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { errorHandler } from '../../../api/failure';
import { AuthField, EmailField, PasswordField } from '../../../components/kit/AuthField';
import { Icon } from '../../../components/kit/Icon';
import { emailError, newPasswordError } from '../../../components/kit/useCheckedText';
import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVActivityIndicator } from '../../../components/kit/ZVActivityIndicator';
import { ZVCheckBox } from '../../../components/kit/ZVCheckBox';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { AuthStyles } from '../../../config/authStyles';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { useAppDispatch, useAppSelector } from '../../../store';
import { ZVFirebase } from '../../../utils/analytics';
import { fullName } from '../../../utils/names';
import { replace } from '../../../utils/navigation';
import { noBlanks } from '../../../utils/typing';
import { Validators } from '../../../utils/validators';
import { startOnboarding } from '../../auth/actions/findStart';
import { user_sync, validateReferralCode } from '../../auth/actions/registration';
import { doLoginWithPrevToken } from '../../auth/actions/user';

const errors = {
  email: (text: string) =>
    emailError(text) ??
    (/@zovimo(\.|$)/.test(text) ? 'Zovimo employees are not authroised to register' : null),
  password: newPasswordError,
  pincode: (text: string) => {
    if (!text) return 'Please enter pincode';
    if (!Validators.onlyNumberValidator(text)) return 'Please enter number only';
    return text.length < 6 ? 'Pincode should be minimum 6 digits' : null;
  },
};
type Field = keyof typeof errors;

/** Who sells without a referrer registers with this code. */
const DIRECT = 'DIRECT';

/** Gives a partner who is known by his mobile number only an e-mail address and a password. */
export function RegistrationComplete({ next }: { next: () => void }) {
  const dispatch = useAppDispatch();
  const regData = useAppSelector((state) => state.app.onBoarding.regData);
  const [typed, setTyped] = useState<Partial<Record<Field, string>>>({});
  const [referralCode, setReferralCode] = useState('');
  const [isDirect, setDirect] = useState(false);
  const [referral, setReferral] = useState<{ name?: string; error?: string }>({});

  /** A field tells what is wrong from the first letter on. */
  const field = (name: Field) => ({
    text: typed[name] ?? '',
    error: typed[name] === undefined ? null : errors[name](typed[name]),
    change: (text: string) => setTyped((before) => ({ ...before, [name]: text })),
  });
  const changeReferral = (code: string) => {
    setReferralCode(code);
    setReferral({});
  };
  const chooseDirect = (isTicked: boolean) => {
    setDirect(isTicked);
    changeReferral(isTicked ? DIRECT : '');
  };

  const verify = useSubmit(async () => {
    const reply = await dispatch(validateReferralCode(referralCode.trim().toUpperCase(), regData?.token));
    if (!reply) return;
    const error = reply.message && (errorHandler(reply.message) || 'Something went wrong');
    setReferral(error ? { error } : { name: fullName(reply) });
  });

  const { email = '', password = '', pincode = '' } = typed;
  /** The profile is complete; only what follows it may have failed. */
  const isSynced = Boolean(regData?.email);
  const complete = useSubmit(async () => {
    if (!regData) return;
    if (!isSynced) {
      ZVFirebase.shootEvent(Events.PT_KYC_ONBOARDING_FORM_SUBMIT, { userEmail: email });
      const { first_name = '', middle_name, last_name, mobile = '' } = regData;
      const names = [first_name, middle_name ?? '', last_name ?? ''] as const;
      const reply = await dispatch(
        user_sync(...names, email, mobile, pincode, password, referralCode, regData),
      );
      if (!reply) return;
    }
    const partner = await dispatch(doLoginWithPrevToken());
    if (!partner) return;
    if (!partner.executive) return replace('splash');
    const start = await dispatch(startOnboarding());
    if (start?.params && 'screen' in start.params) replace(start.route, start.params);
    else if (start) next();
  });
  const submit = () => {
    if (!errors.email(email) && !errors.password(password) && !errors.pincode(pincode))
      void complete.submit();
  };

  return (
    <View>
      <ZVActivityIndicator isLoading={verify.isSubmitting || complete.isSubmitting} />
      <View style={styles.verified}>
        <ZVText fontType="medium">Contact Number Verified.</ZVText>
        <Icon name="verified" size={20} color={colors.success} />
      </View>
      <ZVText style={AuthStyles.prompt}>Let&apos;s get you onboard</ZVText>
      <EmailField placeholder="Enter Email" editable={!isSynced} field={field('email')} />
      <PasswordField
        label="Set Password"
        note="(Minimum length is 8 characters.)"
        autoComplete="new-password"
        editable={!isSynced}
        field={field('password')}
      />
      <ZVText style={AuthStyles.hint}>
        Password must contain 8 character, 1 lower case, 1 upper case, 1 number & 1 special character
      </ZVText>
      <AuthField
        label="Pincode"
        placeholder="Enter Pincode"
        take={(text) => noBlanks(text, 6)}
        inputMode="numeric"
        autoComplete="postal-code"
        editable={!isSynced}
        field={field('pincode')}
      />
      <AuthField
        label="Referral Code"
        placeholder="Enter Referral Code (DIRECT)"
        maxLength={10}
        autoCorrect={false}
        editable={!isDirect && !isSynced}
        field={{ text: referralCode, error: referral.error ?? null, change: changeReferral }}
        rightIcon={referralCode.length > 2 && referralCode !== DIRECT ? VerifyLabel : undefined}
        onRightIconPress={() => void verify.submit()}
      />
      {!!referral.name && (
        <ZVText size="small" style={styles.manager}>
          Your assigned RM is {referral.name}
        </ZVText>
      )}
      <Pressable
        accessible={false}
        disabled={isSynced}
        style={styles.direct}
        onPress={() => chooseDirect(!isDirect)}
      >
        <ZVCheckBox
          accessibilityLabel="Don't have referral code"
          checked={isDirect}
          onChange={(isTicked) => !isSynced && chooseDirect(isTicked)}
        />
        <ZVText size="small">Don&apos;t have referral code</ZVText>
      </Pressable>
      <ZVTouchButton
        value="Submit"
        marginHorizontal={0}
        active={Boolean(email && password && pincode && referralCode)}
        onPress={submit}
      />
    </View>
  );
}

const VerifyLabel = () => (
  <ZVText size="small" fontType="bold" color={colors.primary}>
    Verify
  </ZVText>
);

const styles = StyleSheet.create({
  verified: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  manager: { marginLeft: 14 },
  direct: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44, marginLeft: 14 },
});
