import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useSubmit } from '../../components/kit/useSubmit';
import { findFault } from '../../components/kit/validation';
import { ZVButton } from '../../components/kit/ZVButton';
import { ZVField } from '../../components/kit/ZVField';
import { ZVText } from '../../components/kit/ZVText';
import { alert } from '../../platform/alert';
import { useAppDispatch } from '../../store';
import { navigate, useOwnScreen } from '../../utils/navigation';
import { noBlanks } from '../../utils/typing';
import { submitLogin } from './actions/bryxo';
import { BXForm, PinField } from './BXForm';
import { type SignIn, signInChecks } from './entries';

/** The way back into an account with the second product line. */
export function BXLoginScreen() {
  const dispatch = useAppDispatch();
  const ownScreen = useOwnScreen();
  const [typed, setTyped] = useState<SignIn>({ username: '', password: '' });
  const { submit, isSubmitting } = useSubmit(async () => {
    const fault = findFault(typed, signInChecks);
    if (fault) return alert('', fault);
    if (await dispatch(submitLogin(typed))) ownScreen.popTo('ProfileViewPager', { screen: 'Bryxo' });
  });
  return (
    <BXForm heading="Bryxo Sign IN">
      <ZVField
        type={ZVField.TYPE_INPUT}
        placeholder="User Name"
        leftIcon="mail-outline"
        autoCapitalize="none"
        autoCorrect={false}
        value={typed.username}
        onChangeText={(text) => setTyped((before) => ({ ...before, username: noBlanks(text) }))}
      />
      <PinField
        placeholder="PIN"
        value={typed.password}
        onChangeText={(password) => setTyped((before) => ({ ...before, password }))}
      />
      <ZVButton
        value="Login"
        active={Boolean(typed.username && typed.password)}
        isLoading={isSubmitting}
        onPress={() => void submit()}
      />
      <ZVText style={styles.question}>Dont Have an account?</ZVText>
      <ZVButton value="Enroll Now" active={false} onPress={() => navigate('BXRegistrationScreen')} />
    </BXForm>
  );
}

const styles = StyleSheet.create({ question: { marginTop: 16, textAlign: 'center' } });
