import { StyleSheet, View } from 'react-native';

import { DialogCard } from '../../../components/dialogs/DialogCard';
import { ZVText } from '../../../components/kit/ZVText';
import { useAppDispatch } from '../../../store';
import { whatsUpResendOTP } from '../../auth/actions/whatsApp';
import { WhatsAppCode, WhatsAppMark } from './WhatsAppCode';

type Props = { modalVisibleShow: boolean; closeModel: () => void; number: string; onSaved: () => void };

/** Asks for the code that was sent to a new WhatsApp number. */
export function VerifyOTP({ modalVisibleShow, closeModel, number, onSaved }: Props) {
  const dispatch = useAppDispatch();
  return (
    <DialogCard show={modalVisibleShow} onBack={closeModel} onCross={closeModel} style={styles.card}>
      <View style={styles.sent}>
        <ZVText style={styles.text}>OTP has been sent on {number} via</ZVText>
        <WhatsAppMark />
      </View>
      <WhatsAppCode number={number} onResend={() => dispatch(whatsUpResendOTP(number))} onSaved={onSaved} />
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'stretch' },
  sent: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flexShrink: 1 },
});
