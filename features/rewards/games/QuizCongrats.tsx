import { StyleSheet, View } from 'react-native';

import { PillButton } from '../../../components/kit/PillButton';
import { IconDisc } from '../../../components/pictures/IconDisc';
import { colors } from '../../../config/colors';
import { fonts } from '../../../config/fonts';
import { Text } from '../../../platform/Text';
import { Coin } from '../loyalty/Coin';

type Props = { isAllCorrect?: boolean; onRedeemPress: () => void; close: () => void };

/** How the quiz has ended. */
export const QuizCongrats = ({ isAllCorrect = false, onRedeemPress, close }: Props) => (
  <View style={styles.page}>
    <IconDisc
      icon={isAllCorrect ? 'emoji-events' : 'sentiment-satisfied'}
      size={170}
      color={isAllCorrect ? '#e4a428' : '#175CBE'}
      background={isAllCorrect ? '#FFF3D2' : '#E4EFFC'}
    />
    <Text style={styles.title}>Result of Quiz</Text>
    {isAllCorrect ? (
      <>
        <Text style={styles.text}>
          Only 10% of players answered the question correctly. You crushed it and earned
        </Text>
        <View style={styles.prize}>
          <Text style={styles.coins}>100</Text>
          <Coin size={36} />
        </View>
      </>
    ) : (
      <Text style={styles.text}>{"Easy there!\u00a0We'll get it in next\nround"}</Text>
    )}
    <PillButton
      value={isAllCorrect ? 'Redeem Offer' : 'Retry Later'}
      onPress={isAllCorrect ? onRedeemPress : close}
      labelColor={colors.white}
      fontType="bold"
      feedback
      style={styles.button}
    />
  </View>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingTop: 20 },
  title: { marginTop: 24, fontSize: 22, fontFamily: fonts.montserratBold, color: '#282828' },
  text: {
    marginTop: 12,
    fontSize: 16,
    lineHeight: 24,
    textAlign: 'center',
    fontFamily: fonts.montserratMedium,
    color: colors.textColor,
  },
  prize: { marginTop: 16, flexDirection: 'row', alignItems: 'center', gap: 10 },
  coins: { fontSize: 32, fontFamily: fonts.montserratBold, color: '#282828' },
  button: { marginTop: 30, backgroundColor: '#175CBE' },
});
