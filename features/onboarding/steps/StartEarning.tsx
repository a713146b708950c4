import { StyleSheet, View } from 'react-native';

import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { IconDisc, type IconName } from '../../../components/pictures/IconDisc';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { ZVFirebase } from '../../../utils/analytics';
import { replace } from '../../../utils/navigation';

/** The end of the onboarding: the partner sells at once, or goes on to his certification. */
export const StartEarning = () => (
  <View style={styles.page}>
    <View style={styles.top}>
      <ZVText fontType="bold" color={colors.indigo} style={styles.title}>
        Congratulations!
      </ZVText>
      <ZVText size="xLarge" style={styles.centred}>
        You can now start selling
      </ZVText>
      <ZVText size="xLarge" fontType="bold" color={colors.primaryDark} style={styles.centred}>
        Zovimo Trivona Products
      </ZVText>
    </View>
    <Card
      header="Sell ZovimoTrivona Products"
      content="Now you can start exploring Zovimo Trivona products like Credit Cards, Health Plans, Life-Term Plans & Loans for your customers"
      icon="credit-card"
      buttonTxt="Sell Now"
      onPress={() => {
        ZVFirebase.shootEvent(Events.PT_SELL_NOW_TRIVONA_PRODUCTS);
        replace('App');
      }}
    />
    <Card
      header="Online POSP Certification*"
      content="Sell top insurance products from 35+ Insurers across Health, Motor & Life categories."
      icon="workspace-premium"
      buttonTxt="Enroll Now"
      onPress={() => {
        ZVFirebase.shootEvent(Events.PT_ENROLL_NOW_POSP);
        replace('KycUploadDocStack');
      }}
    />
    <ZVText size="small">
      <ZVText size="small" color={colors.accent}>
        *
      </ZVText>
      Mandatory for Selling Insurance Products
    </ZVText>
  </View>
);

type CardProps = { header: string; content: string; icon: IconName; buttonTxt: string; onPress: () => void };

const Card = ({ header, content, icon, buttonTxt, onPress }: CardProps) => (
  <View style={styles.card}>
    <ZVText size="large" fontType="bold" color={colors.indigo}>
      {header}
    </ZVText>
    <View style={styles.row}>
      <ZVText style={styles.content}>{content}</ZVText>
      <IconDisc icon={icon} size={84} color={colors.accent} background={colors.white} />
    </View>
    <ZVTouchButton value={buttonTxt} rightIcon="arrow-forward" marginHorizontal={0} onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({
  page: { gap: 16 },
  top: { gap: 4 },
  title: { fontSize: 22, textAlign: 'center' },
  centred: { textAlign: 'center' },
  card: { gap: 12, padding: 16, borderRadius: 16, backgroundColor: '#EAF4FD' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  content: { flex: 1, lineHeight: 20 },
});
