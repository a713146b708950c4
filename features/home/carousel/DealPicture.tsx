import { StyleSheet, View } from 'react-native';

import { Icon } from '../../../components/kit/Icon';
import { ZVText } from '../../../components/kit/ZVText';
import type { IconName } from '../../../components/pictures/IconDisc';
import { colors } from '../../../config/colors';
import { Gradient } from '../../../platform/Gradient';

type Props = { title: string; text: string; icon: IconName; from: string; to: string };

/** A banner that the app draws itself. */
export const DealPicture = ({ title, text, icon, from, to }: Props) => (
  <Gradient colors={[from, to]} to="bottom right" style={styles.ground}>
    <View style={styles.ring} />
    <View style={styles.words}>
      <ZVText size="xLarge" fontType="bold" color={colors.white} numberOfLines={2}>
        {title}
      </ZVText>
      <ZVText size="small" fontType="medium" color={colors.white} numberOfLines={2}>
        {text}
      </ZVText>
    </View>
    <Icon name={icon} size={72} color={colors.white} />
  </Gradient>
);

const styles = StyleSheet.create({
  ground: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 20, gap: 12 },
  ring: {
    position: 'absolute',
    right: -34,
    width: 140,
    height: 140,
    borderRadius: 70,
    backgroundColor: '#FFFFFF2E',
  },
  words: { flex: 1, gap: 4, paddingBottom: 10 },
});
