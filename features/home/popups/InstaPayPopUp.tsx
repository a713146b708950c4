import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DialogCard } from '../../../components/dialogs/DialogCard';
import { NewCheckBox } from '../../../components/kit/NewCheckBox';
import { TextBox } from '../../../components/kit/TextBox';
import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { CODE_LENGTH, OtpEntry } from '../../../components/OtpEntry';
import { KeyboardScroll, type ScrollHandle } from '../../../platform/KeyboardScroll';
import { useAppDispatch, useAppSelector } from '../../../store';
import { useAction } from '../../../store/listen';
import { sendOtpForInstaPay, updateInstaPay, verifyOtpForInstapay } from '../actions/instapay';
import { clearInstaPayType } from '../slices/instapay';
import { InstaPayTerms } from './InstaPayTerms';

type Props = { isVisible?: boolean; closeModal: () => void };

/** Switches instant payouts on or off, confirmed by a one-time code. */
export function InstaPayPopUp({ isVisible = false, closeModal }: Props) {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(clearInstaPayType()), [dispatch, isVisible]);
  return (
    <DialogCard show={isVisible} onBack={closeModal} onCross={closeModal} style={styles.card}>
      <Steps closeModal={closeModal} />
    </DialogCard>
  );
}

/** Mounted anew each time the pop-up opens, so that it always begins with the terms. */
function Steps({ closeModal }: Pick<Props, 'closeModal'>) {
  const dispatch = useAppDispatch();
  const { mobile = '', instant_payout_status } =
    useAppSelector((state) => state.app.ams.userProfile.data) ?? {};
  // The profile tells of the new state before the pop-up has gone.
  const [turnsOn] = useState(!instant_payout_status);
  const [isAgreed, setAgreed] = useState(false);
  const [isSent, setSent] = useState(false);
  const [code, setCode] = useState('');

  const sendCode = () => dispatch(sendOtpForInstaPay(mobile));
  const get = useSubmit(async () => {
    if (await sendCode()) setSent(true);
  });
  // A code is good once: after a switch that failed, only the switch is tried again.
  const proven = useRef('');
  useAction('INSTAPAY_OTP_VERIFY', () => {
    proven.current = code;
  });
  const verify = useSubmit(async () => {
    const isProven = proven.current === code;
    const change = isProven ? updateInstaPay(turnsOn) : verifyOtpForInstapay(mobile, code, turnsOn);
    if (await dispatch(change)) closeModal();
  });

  const scroll = useRef<ScrollHandle>(null);
  return (
    <>
      <KeyboardScroll
        ref={(view) => void (scroll.current = view)}
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
        contentContainerStyle={styles.content}
      >
        <InstaPayTerms isON={turnsOn} />
        <TextBox header="Registered Contact Number" value={mobile} isEdit={false} />
        <View style={styles.content} onLayout={() => isSent && scroll.current?.scrollToEnd()}>
          {isSent ? (
            <>
              <ZVText fontType="medium">Enter OTP</ZVText>
              <OtpEntry inPopUp code={code} onChange={setCode} onResend={sendCode} />
              {turnsOn && (
                <ZVText style={styles.print}>
                  By Submitting OTP, I hereby provide my consent to receive daily payouts through the Instapay
                  service .There might be instances where the payout is not as expected; however, any
                  discrepancies will be adjusted in the monthly cycle.
                </ZVText>
              )}
            </>
          ) : (
            <View style={styles.agreement}>
              <NewCheckBox value={isAgreed} onChange={setAgreed} accessibilityLabel={AGREEMENT} />
              <ZVText>{AGREEMENT}</ZVText>
            </View>
          )}
        </View>
      </KeyboardScroll>
      {isSent ? (
        <ZVTouchButton
          value="Verify"
          marginHorizontal={0}
          active={code.length === CODE_LENGTH}
          isLoading={verify.isSubmitting}
          onPress={() => void verify.submit()}
        />
      ) : (
        <ZVTouchButton
          value="Get OTP"
          marginHorizontal={0}
          active={isAgreed}
          isLoading={get.isSubmitting}
          onPress={() => void get.submit()}
        />
      )}
    </>
  );
}

const AGREEMENT = 'I agree to the following T&C';

const styles = StyleSheet.create({
  card: { alignItems: 'stretch' },
  scroll: { flexGrow: 0, flexShrink: 1, marginBottom: 10 },
  content: { gap: 8 },
  agreement: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  print: { fontSize: 10.5, lineHeight: 15 },
});
