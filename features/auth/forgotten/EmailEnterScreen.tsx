import { useState } from 'react';

import { AuthField } from '../../../components/kit/AuthField';
import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { AuthStyles } from '../../../config/authStyles';
import { useAppDispatch } from '../../../store';
import { mobileOrText } from '../../../utils/typing';
import { isOwnMail, Validators } from '../../../utils/validators';
import { sendOtpForForgotPassword } from '../actions/password';
import { AuthLink, AuthPage } from '../AuthPage';
import { useAuthNavigation } from '../routes';

const MAIL = /^[\w.%+-]+@[a-zA-Z\d.-]+\.[a-zA-Z]{2,}$/;
const isAccount = (text: string) => Validators.mobileValidator(text) || (MAIL.test(text) && !isOwnMail(text));

/** The first step to a new password: who has forgotten his. */
export function EmailEnterScreen() {
  const dispatch = useAppDispatch();
  const { navigation } = useAuthNavigation();
  const [input, setInput] = useState('');
  const account = mobileOrText(input);
  const isValid = isAccount(account);
  const [hasTyped, setTyped] = useState(false);

  const { submit, isSubmitting } = useSubmit(async () => {
    if (await dispatch(sendOtpForForgotPassword(account)))
      navigation.navigate('OTPEnterScreen', { input: account });
  });

  return (
    <AuthPage isLoading={isSubmitting}>
      <AuthField
        label="Registered Email/Contact number"
        inputMode="email"
        autoCorrect={false}
        onSubmitEditing={() => isValid && void submit()}
        field={{
          text: input,
          error: hasTyped && !isValid ? 'Please input valid email/contact no.' : null,
          change: (text) => {
            setTyped(true);
            setInput(text);
          },
        }}
      />
      <ZVText style={AuthStyles.hint}>We will send a 6 digit OTP for resetting your password.</ZVText>
      <ZVTouchButton value="Send OTP" marginHorizontal={0} active={isValid} onPress={() => void submit()} />
      <ZVTouchButton buttonType="wired" value="Login" marginHorizontal={0} onPress={navigation.goBack} />
      <AuthLink question="New User?" link="Sign Up" onPress={() => navigation.navigate('SignUp')} />
    </AuthPage>
  );
}
