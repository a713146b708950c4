import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DialogCard } from '../../../components/dialogs/DialogCard';
import { NewCheckBox } from '../../../components/kit/NewCheckBox';
import { ZVActivityIndicator } from '../../../components/kit/ZVActivityIndicator';
import { ZVImage } from '../../../components/kit/ZVImage';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { GiftBox } from '../../../components/pictures/GiftBox';
import { colors } from '../../../config/colors';

type Props = { isVisible?: boolean; isJoining?: boolean; closeModal?: () => void; onPress?: () => void };

const CONSENT =
  'I give my consent to join the Club Zovimo rewards program & to receive communication regarding it.';

/** Invites the partner to the loyalty programme and asks for his consent. It opens again on the step he had reached. */
export function LoyaltyConsent({ isVisible = false, isJoining, closeModal, onPress }: Props) {
  const [isInvited, setInvited] = useState(false);
  const close = () => closeModal?.();
  return (
    <DialogCard show={isVisible} onCancel={close} onCross={close} animationOut="slideOutDown">
      {isInvited ? <Consent onPress={onPress} /> : <Invitation onPress={() => setInvited(true)} />}
      <ZVActivityIndicator isLoading={isJoining} />
    </DialogCard>
  );
}

const Invitation = ({ onPress }: { onPress: () => void }) => (
  <>
    <GiftBox size={180} />
    <ZVText size="xLarge" fontType="bold" color={colors.indigo} style={styles.title}>
      Thanks for being the part of our family!
    </ZVText>
    <ZVText style={styles.text}>Join our exclusive loyalty program &</ZVText>
    <View style={styles.bonus}>
      <ZVText>
        earn <ZVText fontType="bold">500</ZVText>
      </ZVText>
      <ZVImage name="stars" size={18} color="#F3B24E" />
      <ZVText>Loyalty bonus</ZVText>
    </View>
    <ZVTouchButton value="Join Loyalty Program" marginHorizontal={0} onPress={onPress} />
  </>
);

/** Its box is empty each time the dialog opens. */
function Consent({ onPress }: Pick<Props, 'onPress'>) {
  const [isGiven, setGiven] = useState(false);
  return (
    <>
      <GiftBox size={110} />
      <ZVText size="large" fontType="bold" color={colors.indigo} style={styles.title}>
        All new exclusive club for ZV Partners
      </ZVText>
      <View style={styles.consent}>
        <NewCheckBox value={isGiven} onChange={setGiven} accessibilityLabel={CONSENT} />
        <ZVText size="small" style={styles.consentText}>
          {CONSENT}
        </ZVText>
      </View>
      <ZVTouchButton value="Explore Deals" active={isGiven} marginHorizontal={0} onPress={onPress} />
    </>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: 'center', marginVertical: 14 },
  text: { textAlign: 'center' },
  bonus: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 2, marginBottom: 16 },
  consent: { flexDirection: 'row', gap: 12, marginBottom: 16 },
  consentText: { flex: 1, lineHeight: 18 },
});
