/*
 * Takes a name, a mobile number and consent, registers them, and then puts a code entry in place
 * of the form on the same page. Registering, resending and verifying each run through their own
 * `useSubmit`, and any one under way marks the page as loading. The texts are held above both
 * steps, so the code is resent to and verified against the number that was registered. A verified
 * code leads on to `KycAuth`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AuthField, MobileField } from '../../components/kit/AuthField';
import { TextLink } from '../../components/kit/TextLink';
import { mobileError, useCheckedText } from '../../components/kit/useCheckedText';
import { useSubmit } from '../../components/kit/useSubmit';
import { ZVCheckBox } from '../../components/kit/ZVCheckBox';
import { ZVText } from '../../components/kit/ZVText';
import { ZVTouchButton } from '../../components/kit/ZVTouchButton';
import { AuthStyles } from '../../config/authStyles';
import { Events } from '../../config/events';
import { staticUrl } from '../../config/staticUrl';
import { useAppDispatch } from '../../store';
import { ZVFirebase } from '../../utils/analytics';
import { replace } from '../../utils/navigation';
import { Validators } from '../../utils/validators';
import { mobileRegistration, otpVerification, resendOtp } from './actions/signIn';
import { AuthLink, AuthPage } from './AuthPage';
import { CodeForm } from './CodeForm';
import { useAuthNavigation } from './routes';

/**
 * Gives the first message that applies, or null for a good name, so the order of the tests decides
 * what the partner reads.
 */
function nameError(name: string) {
  if (!name) return 'Please enter name';
  if (!Validators.isAlphaBet(name)) return 'Please enter valid user name';
  if (name.startsWith(' ')) return 'Name should not start with space';
  // Looks for two spaces side by side: `Asha Rani Rao` passes here, while `Asha  Rao` does not.
  return name.includes('  ') ? 'Name cannot have more than one space' : null;
}

/** Registers a new partner by his mobile number. A known number takes the same road. */
export function SignUpScreen() {
  const dispatch = useAppDispatch();
  const { navigation } = useAuthNavigation();
  const name = useCheckedText(nameError);
  const mobile = useCheckedText(mobileError);
  const [hasAccepted, setAccepted] = useState(false);
  // Set by a successful registration and not turned back, so the form does not return while this
  // screen stays mounted.
  const [isSent, setSent] = useState(false);

  const register = useSubmit(async () => {
    // For a number already registered, `mobileRegistration` asks for the code itself before it
    // reports success, so the code entry is the right next step there too.
    if (await dispatch(mobileRegistration(name.text, mobile.text))) setSent(true);
  });
  const resend = useSubmit(() => dispatch(resendOtp(mobile.text, false, null)));
  const verify = useSubmit(async (code: string) => {
    if (await dispatch(otpVerification(mobile.text, code))) replace('KycAuth');
  });

  // Consent is not looked at here: it counts in the button's `active`, and another caller of
  // `start` would have to see to it as well.
  const start = () => {
    ZVFirebase.shootEvent(Events.PT_SIGN_UP, { userMobile: mobile.text });
    if (name.check() && mobile.check()) void register.submit();
  };
  // Takes the place of `name.change` in the field, so what is typed passes through here first. A
  // lone space is dropped, which keeps a name from being started with one; a pasted ` Asha` still
  // gets through and is left to `nameError`.
  const changeName = (text: string) => {
    if (text !== ' ') name.change(Validators.capitalizeFirstLetter(text));
  };
  // Gives back a handler, so calling it while rendering only prepares the link. The page opens on
  // the press.
  const read = (url: string, title: string) => () => navigation.navigate('AWebView', { url, title });

  return (
    <AuthPage isLoading={register.isSubmitting || resend.isSubmitting || verify.isSubmitting}>
      {isSent ? (
        <CodeForm
          whereabouts="you just received on your number."
          onSubmit={(code) => void verify.submit(code)}
          onResend={resend.submit}
        />
      ) : (
        <>
          <AuthField
            label="Name"
            placeholder="Enter your full name as per PAN"
            maxLength={50}
            autoCapitalize="words"
            autoComplete="name"
            field={{ ...name, change: changeName }}
          />
          <MobileField field={mobile} />
          <View style={styles.consent}>
            <ZVCheckBox
              accessibilityLabel="I accept the Terms & Conditions & Privacy policy."
              checked={hasAccepted}
              onChange={setAccepted}
            />
            <View style={[AuthStyles.links, styles.documents]}>
              <ZVText size="small">I accept the </ZVText>
              <View style={styles.document}>
                <TextLink
                  label="Terms & Conditions"
                  onPress={read(staticUrl.TERMS_CONDITION, 'Terms and Conditions')}
                />
              </View>
              <ZVText size="small"> & </ZVText>
              <View style={styles.document}>
                <TextLink
                  label="Privacy policy."
                  onPress={read(staticUrl.PRIVACY_POLICY, 'Privacy Policy')}
                />
              </View>
            </View>
          </View>
          <ZVTouchButton
            value="Get Started"
            marginHorizontal={0}
            active={Boolean(name.text && mobile.text && hasAccepted)}
            onPress={start}
          />
        </>
      )}
      <AuthLink question="Already Registered?" link="Log In" onPress={() => navigation.popTo('Login')} />
    </AuthPage>
  );
}

const styles = StyleSheet.create({
  consent: { flexDirection: 'row', alignItems: 'center', marginLeft: 14, marginTop: 6, marginBottom: 12 },
  documents: { flex: 1, justifyContent: 'flex-start', marginLeft: 10 },
  // A link's touch area is taller than its line.
  document: { marginVertical: -11 },
});
