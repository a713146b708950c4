import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { Touch } from '../../../components/kit/Touch';
import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVActivityIndicator } from '../../../components/kit/ZVActivityIndicator';
import { ZVField } from '../../../components/kit/ZVField';
import { ZVText } from '../../../components/kit/ZVText';
import { colors } from '../../../config/colors';
import { styles } from '../../../config/startStyles';
import { alert } from '../../../platform/alert';
import { useAppDispatch } from '../../../store';
import { usePartner } from '../../../store/partner';
import { mobile as asMobile } from '../../../utils/typing';
import { submitExecutive } from '../actions/olderRegistration';
import { useAuthNavigation } from '../routes';
import { resetUser } from '../slices/user';
import { OlderPage } from './OlderPage';

/** Asks a signed-in partner without an executive code for his mobile number, which is then verified. */
export function MakeExecutiveScreen() {
  const dispatch = useAppDispatch();
  const { navigation } = useAuthNavigation();
  const email = usePartner()?.email;
  const [mobile, setMobile] = useState('');
  const [wasPressed, setPressed] = useState(false);

  // The next code signs him in anew.
  useEffect(() => () => void dispatch(resetUser()), [dispatch]);

  const { submit, isSubmitting } = useSubmit(async () => {
    if (!mobile) return alert('', 'Please enter mobile');
    setPressed(true);
    const reply = await dispatch(submitExecutive(mobile));
    if (reply?.mobile) navigation.popTo('Otp', { queryParams: { email, mobile: reply.mobile } });
  });

  return (
    <OlderPage>
      <View style={styles.personalDetailView}>
        <ZVText size="large">Please Enter Mobile Number</ZVText>
      </View>
      <ZVField
        type={ZVField.TYPE_INPUT}
        placeholder="Enter Mobile Number "
        leftIcon="phone"
        inputMode="numeric"
        value={mobile}
        onChangeText={(text) => setMobile(asMobile(text))}
      />
      <Touch
        accessibilityLabel="SUBMIT"
        style={[styles.myButtonContainer, centred, wasPressed && { backgroundColor: colors.primary }]}
        onPress={() => void submit()}
      >
        <ZVText style={styles.myButtonText}>SUBMIT</ZVText>
      </Touch>
      <ZVActivityIndicator isLoading={isSubmitting} />
    </OlderPage>
  );
}

const centred = { alignSelf: 'center', justifyContent: 'center' } as const;
