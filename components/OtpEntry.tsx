import { type ComponentRef, type ReactNode, useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { colors } from '../config/colors';
import { fonts } from '../config/fonts';
import { TextInput } from '../platform/Text';
import { TextLink } from './kit/TextLink';
import { useSubmit } from './kit/useSubmit';
import { ZVText } from './kit/ZVText';
import { useCountdown } from './useCountdown';

export const CODE_LENGTH = 6;

type Props = {
  code: string;
  onChange: (code: string) => void;
  /** Asks for another code. The countdown starts anew if the promise gives something. */
  onResend: () => Promise<unknown>;
  /** A pop-up doesn't open the keyboard by itself, and says less. */
  inPopUp?: boolean;
  /** Between the boxes and the way to another code. */
  children?: ReactNode;
};

/** Six boxes for a one-time code that was just sent, and the way to another one. */
export function OtpEntry({ code, onChange, onResend, inPopUp = false, children }: Props) {
  const { secondsLeft, restart } = useCountdown();
  const newest = useRef(code);
  useEffect(() => {
    newest.current = code;
  }, [code]);
  const { submit: resend } = useSubmit(async () => {
    if (!(await onResend())) return;
    restart();
    // The new code may have come, and have been typed, before this answer.
    if (newest.current === code) onChange('');
  });
  const linkColor = inPopUp ? colors.primary : colors.inspectionBlue;
  return (
    <View>
      <CodeBoxes code={code} onChange={onChange} autoFocus={!inPopUp} />
      {children}
      <View style={styles.resend}>
        <ZVText size="small">
          {!inPopUp && 'OTP sent. '}
          {secondsLeft > 0 && (
            <>
              Resend in <ZVText {...countStyle}>{secondsLeft}</ZVText> seconds
            </>
          )}
        </ZVText>
        <TextLink
          label="Resend OTP"
          color={secondsLeft ? colors.textColor : linkColor}
          disabled={secondsLeft > 0}
          onPress={() => void resend()}
        />
      </View>
    </View>
  );
}

const countStyle = { size: 'small', fontType: 'bold', color: colors.primary } as const;

type BoxesProps = Pick<Props, 'code' | 'onChange'> & { autoFocus?: boolean };

/** One unseen field lies over the boxes, so that the phone can fill in the code of a message and paste works. */
export function CodeBoxes({ code, onChange, autoFocus = false }: BoxesProps) {
  const [isFocused, setFocused] = useState(autoFocus);
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  useEffect(() => {
    if (!autoFocus) return;
    // At once, a browser would refuse: the busy overlay of the request that sent the code is still being taken away.
    const frame = requestAnimationFrame(() => input.current?.focus());
    return () => cancelAnimationFrame(frame);
  }, [autoFocus]);
  const current = Math.min(code.length, CODE_LENGTH - 1);
  return (
    <View style={styles.boxes}>
      {Array.from({ length: CODE_LENGTH }, (_, i) => (
        <View key={i} style={[styles.box, (code[i] || (isFocused && i === current)) && styles.active]}>
          <ZVText fontType="bold" style={styles.digit}>
            {code[i]}
          </ZVText>
        </View>
      ))}
      <TextInput
        ref={input}
        accessibilityLabel="One-time code"
        value={code}
        onChangeText={(text) => onChange(text.replace(/\D/g, '').slice(0, CODE_LENGTH))}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        inputMode="numeric"
        textContentType="oneTimeCode"
        autoComplete={Platform.OS === 'android' ? 'sms-otp' : 'one-time-code'}
        caretHidden
        style={styles.input}
      />
    </View>
  );
}

const TEXT_WIDTH = 80;

const styles = StyleSheet.create({
  boxes: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginVertical: 8 },
  box: {
    flex: 1,
    maxWidth: 48,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: '#d5d3ce',
    backgroundColor: colors.white,
  },
  active: { borderColor: colors.primary },
  digit: { fontSize: 20, color: colors.indigo },
  // Not wholly transparent: iOS gives a transparent field no touches. Its text lies to the left of the boxes, so that a
  // touch always puts the unseen caret behind the last digit.
  input: {
    ...StyleSheet.absoluteFill,
    left: -TEXT_WIDTH,
    fontSize: 14,
    opacity: 0.02,
    color: 'transparent',
    fontFamily: fonts.montserratMedium,
  },
  resend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
  },
});
