import { useRef, useState } from 'react';

import { errorHandler } from '../../../api/failure';
import { IconDisc } from '../../../components/pictures/IconDisc';
import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { CODE_LENGTH, OtpEntry } from '../../../components/OtpEntry';
import { colors } from '../../../config/colors';
import { alert } from '../../../platform/alert';
import { useAppDispatch } from '../../../store';
import {
  addWhatsUpNumber,
  isNumberSaved,
  isWrongCode,
  whatsUpNumberVerify,
} from '../../auth/actions/whatsApp';

export const WhatsAppMark = () => (
  <IconDisc icon="chat" size={22} color={colors.white} background="#25a55f" />
);

type Props = {
  /** The one that the code went to. */
  number: string;
  onResend: () => Promise<unknown>;
  onSaved: () => void;
};

/** Proves by a code that a WhatsApp number is the partner's, and saves it. */
export function WhatsAppCode({ number, onResend, onSaved }: Props) {
  const dispatch = useAppDispatch();
  const [code, setCode] = useState('');
  const [isWrong, setWrong] = useState(false);
  // A code is good once: after a save that failed, only the save is tried again.
  const proven = useRef('');

  const { submit, isSubmitting } = useSubmit(async () => {
    if (proven.current !== code) {
      const check = await dispatch(whatsUpNumberVerify(number, code));
      if (!check) return;
      if (isWrongCode(check)) return setWrong(true);
      proven.current = code;
    }
    const reply = await dispatch(addWhatsUpNumber(number));
    if (!reply) return;
    if (isNumberSaved(reply)) onSaved();
    else alert('', errorHandler(reply.message) || 'Something went wrong. please try again');
  });

  return (
    <>
      <OtpEntry
        inPopUp
        code={code}
        onChange={(typed) => {
          setCode(typed);
          setWrong(false);
        }}
        onResend={onResend}
      >
        {isWrong && (
          <ZVText size="small" color={colors.error} accessibilityLiveRegion="polite">
            The OTP entered is invalid.
          </ZVText>
        )}
        <ZVText size="small">
          By entering 6-Digit OTP you are giving consent to receive communication on Whatsapp.
        </ZVText>
      </OtpEntry>
      <ZVTouchButton
        value="Verify"
        marginHorizontal={0}
        active={code.length === CODE_LENGTH}
        isLoading={isSubmitting}
        onPress={() => void submit()}
      />
    </>
  );
}
