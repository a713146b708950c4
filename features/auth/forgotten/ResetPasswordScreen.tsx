import { useEffect, useEffectEvent, useState } from 'react';

import { PasswordField } from '../../../components/kit/AuthField';
import { newPasswordError } from '../../../components/kit/useCheckedText';
import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { AuthStyles } from '../../../config/authStyles';
import { useAppDispatch, useAppSelector } from '../../../store';
import { resetPassword } from '../actions/password';
import { AuthPage } from '../AuthPage';
import { useAuthNavigation } from '../routes';

/** The last step to a new password: the partner chooses it. */
export function ResetPasswordScreen() {
  const dispatch = useAppDispatch();
  const { startAt } = useAuthNavigation();
  const token = useAppSelector((state) => state.app.onBoarding.tempData?.token);
  const [password, setPassword] = useState<string>();
  const [repeated, setRepeated] = useState('');
  const error = password === undefined ? null : newPasswordError(password);
  const isRepeated = password === repeated;

  const { submit, isSubmitting } = useSubmit(async () => {
    if (token && password) await dispatch(resetPassword(password, token));
  });
  // The token goes once the password is set, and when the server refuses it.
  const leave = useEffectEvent(() => startAt('Login'));
  useEffect(() => {
    if (!token) leave();
  }, [token]);

  return (
    <AuthPage>
      <ZVText style={AuthStyles.title}>Create New Password</ZVText>
      <PasswordField
        label="New Password"
        note="(Minimum length is 8 characters.)"
        autoComplete="new-password"
        field={{ text: password ?? '', error, change: setPassword }}
      />
      <ZVText style={AuthStyles.hint}>
        Password must contain 1 lower case, 1 upper case, 1 number & 1 special character.
      </ZVText>
      <PasswordField
        label="Confirm New Password"
        autoComplete="new-password"
        field={{
          text: repeated,
          error: repeated && !isRepeated ? 'Password do not match' : null,
          change: setRepeated,
        }}
      />
      <ZVTouchButton
        value="Update Password"
        marginHorizontal={0}
        active={Boolean(token && password) && !error && isRepeated}
        isLoading={isSubmitting}
        onPress={() => void submit()}
      />
    </AuthPage>
  );
}
