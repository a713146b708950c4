import { StyleSheet, View } from 'react-native';

import { DialogCard } from '../../../components/dialogs/DialogCard';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';

const nothing = () => {};

type Props = { isPopUpOpen?: boolean; onFirstPress?: () => void; onSecondPress?: () => void };

/** Asks about the previous year of a policy that is renewed. It closes by an answer alone. */
export const InsuranceClaimPopup = (props: Props) => {
  const { isPopUpOpen = true, onFirstPress = nothing, onSecondPress = nothing } = props;
  return (
    <DialogCard show={isPopUpOpen} animationIn="slideInUp" animationOut="slideOutDown" style={styles.card}>
      <ZVText size="large" fontType="medium" style={styles.question}>
        Have you made Insurance claim this year?
      </ZVText>
      <View style={styles.answers}>
        <View style={styles.answer}>
          <ZVTouchButton value="Yes" marginHorizontal={0} onPress={onFirstPress} />
        </View>
        <View style={styles.answer}>
          <ZVTouchButton value="No" buttonType="wired" marginHorizontal={0} onPress={onSecondPress} />
        </View>
      </View>
    </DialogCard>
  );
};

const styles = StyleSheet.create({
  card: { alignItems: 'stretch', gap: 20 },
  question: { textAlign: 'center' },
  answers: { flexDirection: 'row', gap: 12 },
  answer: { flex: 1 },
});
