/*
 * Collects an e-mail address and a password and hands them to the parent, which does the signing
 * in through `onSubmit`. Each field keeps its text and its check in `useCheckedText`. The button
 * and the submit key of the password field lead to the same `submit`, which checks both texts
 * before it calls out. `shown` belongs to the parent, which moves the password part in and out
 * with it.
 */
import { type ComponentRef, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { EmailField, PasswordField } from '../../components/kit/AuthField';
import { TextLink } from '../../components/kit/TextLink';
import { emailError, useCheckedText } from '../../components/kit/useCheckedText';
import { ZVTouchButton } from '../../components/kit/ZVTouchButton';
import { Events } from '../../config/events';
import type { TextInput } from '../../platform/Text';
import { ZVFirebase } from '../../utils/analytics';
import { passwordToBase64 } from './passwordToBase64';

type Props = {
  /** From 0, away to the left, to 1, in its place. */
  shown: Animated.Value;
  /**
   * Gets the password as `passwordToBase64` returned it, not as it was typed. The promise is not
   * awaited here, so failures are for the caller to handle.
   */
  onSubmit: (email: string, password: string) => Promise<unknown>;
  onForgotten: () => void;
};

const passwordError = (text: string) => (text ? null : 'Please enter password');

export function PasswordSignIn({ shown, onSubmit, onForgotten }: Props) {
  const email = useCheckedText(emailError);
  const password = useCheckedText(passwordError);
  const passwordInput = useRef<ComponentRef<typeof TextInput>>(null);
  // Asks only for some text in both fields. Whether the address is well formed is decided by
  // `email.check()` in `submit`.
  const isReady = Boolean(email.text && password.text);

  const submit = () => {
    ZVFirebase.shootEvent(Events.LOGIN_WITH_OTP, { userMobile: email.text });
    // `&&` stops at the first failed check, so a bad address keeps the password from being checked
    // on the same press.
    if (email.check() && password.check()) void onSubmit(email.text, passwordToBase64(password.text));
  };

  return (
    <>
      <EmailField
        field={email}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => passwordInput.current?.focus()}
      />
      <Animated.View
        style={{
          opacity: shown,
          transform: [{ translateX: shown.interpolate({ inputRange: [0, 1], outputRange: [-500, 0] }) }],
        }}
      >
        <PasswordField
          ref={passwordInput}
          label="Password"
          autoComplete="current-password"
          field={password}
          onSubmitEditing={() => isReady && submit()}
        />
        <View style={styles.forgotten}>
          <TextLink label="Forgot Password ?" onPress={onForgotten} />
        </View>
      </Animated.View>
      <ZVTouchButton value="Log In" marginHorizontal={0} active={isReady} onPress={submit} />
    </>
  );
}

const styles = StyleSheet.create({ forgotten: { alignItems: 'flex-end' } });
