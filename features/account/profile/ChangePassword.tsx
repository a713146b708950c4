import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { DialogCard } from '../../../components/dialogs/DialogCard';
import { PasswordField } from '../../../components/kit/AuthField';
import { newPasswordError } from '../../../components/kit/useCheckedText';
import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { colors } from '../../../config/colors';
import { KeyboardScroll } from '../../../platform/KeyboardScroll';
import { useAppDispatch } from '../../../store';
import { resetPasswordwithOldPassword } from '../../auth/actions/password';

type Props = { modalVisibleShow: boolean; closeModel: () => void };

/** Lets the partner replace the password that he still knows. */
export const ChangePassword = ({ modalVisibleShow, closeModel }: Props) => (
  <DialogCard show={modalVisibleShow} onBack={closeModel} onCross={closeModel} style={styles.card}>
    <Form closeModel={closeModel} />
  </DialogCard>
);

/** Mounted anew each time the pop-up opens, so that it always begins empty. */
function Form({ closeModel }: Pick<Props, 'closeModel'>) {
  const dispatch = useAppDispatch();
  const [typed, setTyped] = useState<{ old?: string; password?: string; repeated?: string }>({});
  const { old, password, repeated } = typed;
  const oldError = old === '' ? 'Please enter password' : null;
  const error = password === undefined ? null : newPasswordError(password);
  const isRepeated = password === repeated;

  const { submit, isSubmitting } = useSubmit(async () => {
    if (!old || !password) return;
    const reply = await dispatch(resetPasswordwithOldPassword(password, old));
    // A snack bar tells whether the old password was right.
    if (reply?.success) closeModel();
  });
  const field = (name: keyof typeof typed, fault: string | null) => ({
    text: typed[name] ?? '',
    error: fault,
    change: (text: string) => setTyped((before) => ({ ...before, [name]: text })),
  });

  return (
    <KeyboardScroll keyboardShouldPersistTaps="handled" style={styles.scroll}>
      <ZVText size="large" fontType="bold" color={colors.indigo}>
        Change Password
      </ZVText>
      <ZVText size="small" style={styles.hint}>
        New Password must contain 1 lower case, 1 upper case, 1 number & 1 special character.
      </ZVText>
      <PasswordField
        label="Old Password"
        placeholder="Old Password "
        contextMenuHidden={false}
        autoComplete="current-password"
        field={field('old', oldError)}
      />
      <PasswordField
        label="New Password"
        placeholder="New Password "
        contextMenuHidden={false}
        autoComplete="new-password"
        field={field('password', error)}
      />
      <PasswordField
        label="Re-Enter New Password"
        placeholder="Re-Enter New Password "
        contextMenuHidden={false}
        autoComplete="new-password"
        field={field('repeated', repeated && !isRepeated ? 'Password do not match' : null)}
      />
      <ZVTouchButton
        value="Change Password"
        marginHorizontal={0}
        active={Boolean(old && password) && !error && isRepeated}
        isLoading={isSubmitting}
        onPress={() => void submit()}
      />
    </KeyboardScroll>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'stretch' },
  scroll: { flexGrow: 0, flexShrink: 1 },
  hint: { marginTop: 6 },
});
