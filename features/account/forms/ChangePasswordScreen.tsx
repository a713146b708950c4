import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { CardView } from '../../../components/cards/CardView';
import { SecretField } from '../../../components/kit/SecretField';
import { useSubmit } from '../../../components/kit/useSubmit';
import { findFault } from '../../../components/kit/validation';
import { ZVButton } from '../../../components/kit/ZVButton';
import { Events } from '../../../config/events';
import { KeyboardScroll } from '../../../platform/KeyboardScroll';
import { store, useAppDispatch } from '../../../store';
import { showError, showSuccess } from '../../../store/common/plain';
import { ZVFirebase } from '../../../utils/analytics';
import { useOwnScreen } from '../../../utils/navigation';
import { performReset } from '../../auth/actions/password';
import { checks, type Passwords } from './passwordChange';

const fields: { name: keyof Passwords; placeholder: string }[] = [
  { name: 'old', placeholder: ' Old Password' },
  { name: 'password', placeholder: 'New Password' },
  { name: 'repeated', placeholder: 'Confirm Password' },
];

/** The partner's way to a new password on a screen of its own. */
export function ChangePasswordScreen() {
  const dispatch = useAppDispatch();
  const ownScreen = useOwnScreen();
  const [typed, setTyped] = useState<Passwords>({ old: '', password: '', repeated: '' });

  const { submit, isSubmitting } = useSubmit(async () => {
    ZVFirebase.shootEvent(Events.CHANGE_PASSWORD_SUBMIT);
    const { old, password, repeated } = typed;
    const trimmed = { old: old.trim(), password: password.trim(), repeated: repeated.trim() };
    const fault = findFault(trimmed, checks);
    if (fault) return dispatch(showError(fault));
    if (!(await dispatch(performReset(trimmed.old, trimmed.repeated)))) return;
    const { message } = store.getState().common;
    Keyboard.dismiss();
    dispatch(showSuccess(message ?? '', () => ownScreen.close()));
  });

  return (
    <KeyboardScroll keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <CardView>
        <View style={styles.card}>
          {fields.map(({ name, placeholder }) => (
            <SecretField
              key={name}
              placeholder={placeholder}
              value={typed[name]}
              onChangeText={(text) => setTyped((before) => ({ ...before, [name]: text }))}
            />
          ))}
          <ZVButton
            value="SUBMIT"
            active={Boolean(typed.old && typed.password && typed.repeated)}
            isLoading={isSubmitting}
            onPress={() => void submit()}
          />
        </View>
      </CardView>
    </KeyboardScroll>
  );
}

const styles = StyleSheet.create({ content: { padding: 14 }, card: { paddingVertical: 16, gap: 6 } });
