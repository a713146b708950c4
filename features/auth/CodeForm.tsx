import { useState } from 'react';

import { ZVText } from '../../components/kit/ZVText';
import { ZVTouchButton } from '../../components/kit/ZVTouchButton';
import { CODE_LENGTH, OtpEntry } from '../../components/OtpEntry';
import { AuthStyles } from '../../config/authStyles';
import { colors } from '../../config/colors';

type Props = {
  /** Where the partner finds the code. */
  whereabouts: string;
  onSubmit: (code: string) => void;
  /** Before "Verify" submits. */
  onVerify?: () => void;
  onResend: () => Promise<unknown>;
};

/** Takes the code that was just sent. The last digit submits it; "Verify" does so again after a failure. */
export function CodeForm({ whereabouts, onSubmit, onVerify, onResend }: Props) {
  const [code, setCode] = useState('');
  const isComplete = code.length === CODE_LENGTH;
  const change = (next: string) => {
    setCode(next);
    if (next.length === CODE_LENGTH && next !== code) onSubmit(next);
  };
  return (
    <>
      <ZVText style={AuthStyles.prompt}>
        Enter <ZVText color={colors.primary}>OTP</ZVText> {whereabouts}
      </ZVText>
      <OtpEntry code={code} onChange={change} onResend={onResend} />
      <ZVTouchButton
        value="Verify"
        marginHorizontal={0}
        active={isComplete}
        onPress={() => {
          onVerify?.();
          onSubmit(code);
        }}
      />
    </>
  );
}
