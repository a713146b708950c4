import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVImage } from '../../../components/kit/ZVImage';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { CODE_LENGTH, OtpEntry } from '../../../components/OtpEntry';
import { AuthStyles } from '../../../config/authStyles';
import { colors } from '../../../config/colors';
import { useAppDispatch } from '../../../store';
import { sendOtpForForgotPassword, userTempLoginForForgotPassword } from '../actions/password';
import { AuthLink, AuthPage } from '../AuthPage';
import { type AuthRoutes, useAuthNavigation } from '../routes';

/** The second step to a new password: the code proves who asks. */
export function OTPEnterScreen() {
  const dispatch = useAppDispatch();
  const { startAt } = useAuthNavigation();
  const { input } = useRoute<RouteProp<AuthRoutes, 'OTPEnterScreen'>>().params;
  const [code, setCode] = useState('');

  const resend = useSubmit(() => dispatch(sendOtpForForgotPassword(input)));
  const verify = useSubmit(async () => {
    if (await dispatch(userTempLoginForForgotPassword(input, code))) startAt('ResetPasswordScreen');
  });

  return (
    <AuthPage isLoading={resend.isSubmitting || verify.isSubmitting}>
      <View style={styles.sent}>
        <ZVText size="small" style={styles.text}>
          OTP has been sent to {input}
        </ZVText>
        <ZVImage name="check-circle" color={colors.success} />
      </View>
      <OtpEntry code={code} onChange={setCode} onResend={resend.submit} />
      <ZVTouchButton
        value="Verify OTP"
        marginHorizontal={0}
        active={code.length === CODE_LENGTH}
        onPress={() => void verify.submit()}
      />
      <ZVTouchButton buttonType="wired" value="Login" marginHorizontal={0} onPress={() => startAt('Login')} />
      <AuthLink question="New User?" link="Sign Up" onPress={() => startAt('SignUp')} />
    </AuthPage>
  );
}

const styles = StyleSheet.create({
  sent: { ...AuthStyles.links, flexWrap: 'nowrap', gap: 8, marginVertical: 8 },
  text: { flexShrink: 1, textAlign: 'center' },
});
