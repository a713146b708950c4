import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextLink } from '../../components/kit/TextLink';
import { useSubmit } from '../../components/kit/useSubmit';
import { findFault } from '../../components/kit/validation';
import { ZVButton } from '../../components/kit/ZVButton';
import { ZVField } from '../../components/kit/ZVField';
import { ZVSwitch } from '../../components/kit/ZVSwitch';
import { ZVText } from '../../components/kit/ZVText';
import { appConfig } from '../../config/appConfig';
import { colors } from '../../config/colors';
import { alert } from '../../platform/alert';
import { useAppDispatch } from '../../store';
import { usePartner } from '../../store/partner';
import { navigate, useOwnScreen } from '../../utils/navigation';
import { type BXRegistrationRequest, submitRegister } from './actions/bryxo';
import { BXForm, PinField } from './BXForm';
import { enrollmentChecks, enrollmentOf } from './entries';

const known = [
  ['email', 'Email', 'mail-outline'],
  ['mobile', 'Mobile Number', 'smartphone'],
  ['aadhaar_number', 'Enter Aadhaar Number', 'fingerprint'],
  ['pan_number', 'Enter Pan Number', 'badge'],
] as const;

const showTerms = () =>
  navigate('WebView', { url: appConfig.staticUrl.BX_TERMS_CONDITION, title: 'Terms of Use' });

/** Opens an account with the second product line, with what the platform knows of the partner. */
export function BXRegistrationScreen() {
  const dispatch = useAppDispatch();
  const ownScreen = useOwnScreen();
  const user = usePartner();
  const [enrollment, setEnrollment] = useState(() => enrollmentOf(user));
  const change = (fields: Partial<BXRegistrationRequest>) =>
    setEnrollment((before) => ({ ...before, ...fields }));
  const { password, is_tnc_accepted } = enrollment;

  const { submit, isSubmitting } = useSubmit(async () => {
    const fault = findFault(enrollment, enrollmentChecks);
    if (fault) return alert('', fault);
    if (await dispatch(submitRegister(enrollment))) ownScreen.popTo('ProfileViewPager', { screen: 'Bryxo' });
  });

  return (
    <BXForm heading="Bryxo Enrollment">
      {known.map(([field, placeholder, icon]) => (
        <ZVField
          key={field}
          type={ZVField.TYPE_TEXT}
          placeholder={placeholder}
          leftIcon={icon}
          value={enrollment[field]}
        />
      ))}
      <PinField
        placeholder="Enter PIN (6 digit number between 0-9) "
        contextMenuHidden
        style={styles.pin}
        value={password}
        onChangeText={(pin) => change({ password: pin })}
      />
      <ZVText size="small" color="#ff4500" style={styles.inset}>
        {`Note: Please check details if any of details are incorrect contact ${appConfig.supportEmail}, or call ${appConfig.tollFree}`}
      </ZVText>
      <View style={[styles.inset, styles.terms]}>
        <ZVSwitch
          accessibilityLabel="I agree to the Terms & Conditions"
          value={is_tnc_accepted}
          onValueChange={(isAgreed) => change({ is_tnc_accepted: isAgreed })}
        />
        <ZVText size="small">I agree to the</ZVText>
        <TextLink label="Terms & Conditions" color={colors.accent} onPress={showTerms} />
      </View>
      <ZVButton
        value="Enroll Now"
        active={Boolean(password && is_tnc_accepted)}
        isLoading={isSubmitting}
        onPress={() => void submit()}
      />
      <ZVText style={styles.question}>Already Enroll ?</ZVText>
      <ZVButton value="Sign In" active={false} onPress={() => navigate('BXLoginScreen')} />
    </BXForm>
  );
}

const styles = StyleSheet.create({
  // The whole hint fits a narrow phone.
  pin: { fontSize: 9.5 },
  inset: { marginHorizontal: 18 },
  terms: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  question: { marginTop: 16, textAlign: 'center' },
});
