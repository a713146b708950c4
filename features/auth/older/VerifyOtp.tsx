import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { View } from 'react-native';

import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVButton } from '../../../components/kit/ZVButton';
import { ZVField } from '../../../components/kit/ZVField';
import { ZVText } from '../../../components/kit/ZVText';
import { Events } from '../../../config/events';
import { styles } from '../../../config/startStyles';
import { alert } from '../../../platform/alert';
import { useAppDispatch } from '../../../store';
import { ZVFirebase } from '../../../utils/analytics';
import { replace } from '../../../utils/navigation';
import { submitLogin, submitOtp } from '../actions/olderRegistration';
import { type AuthRoutes, useAuthNavigation } from '../routes';
import { OlderPage, QueryButton } from './OlderPage';
import { typed } from './typed';

/** Shows the server's text until the partner has confirmed it. */
const confirm = (text: string) =>
  new Promise<void>((resolve) =>
    alert('', text, [{ text: 'OK', onPress: () => resolve() }], { cancelable: false }),
  );

/** Checks the code of a registration and signs the new partner in. */
export function VerifyOtp() {
  const dispatch = useAppDispatch();
  const { navigation } = useAuthNavigation();
  const { email = '', mobile } = useRoute<RouteProp<AuthRoutes, 'Otp'>>().params.queryParams;
  const [code, setCode] = useState('');
  // A code is good once: after a sign-in that failed, only the sign-in is tried again.
  const proven = useRef('');

  const { submit, isSubmitting } = useSubmit(async () => {
    if (!code) return alert('', 'Please enter otp');
    if (code.length < 6) return alert('', 'Please enter valid otp');
    ZVFirebase.shootEvent(Events.NR_OTP_SUBMIT);
    if (proven.current !== code) {
      const reply = await dispatch(submitOtp({ email, mobile, otp_token: code }));
      if (!reply) return;
      proven.current = code;
      await confirm(reply.detail);
    }
    const partner = await dispatch(submitLogin(email, typed.password));
    if (!partner) return;
    setCode('');
    proven.current = '';
    if (!partner.executive) return navigation.navigate('MakeExecutiveScreen');
    ZVFirebase.shootEvent(Events.NR_OTP_VERIFY);
    replace('App');
  });

  return (
    <OlderPage>
      <View style={styles.personalDetailView}>
        <ZVText size="large">
          Please Enter the <ZVText {...boldTitle}>OTP</ZVText>
        </ZVText>
      </View>
      <ZVField
        type={ZVField.TYPE_INPUT}
        placeholder="Enter OTP "
        leftIcon="phone"
        inputMode="numeric"
        autoComplete="one-time-code"
        maxLength={6}
        value={code}
        onChangeText={setCode}
      />
      <ZVButton
        value="Verify"
        active={Boolean(code)}
        isLoading={isSubmitting}
        onPress={() => void submit()}
      />
      <QueryButton />
    </OlderPage>
  );
}

const boldTitle = { size: 'large', fontType: 'bold' } as const;
