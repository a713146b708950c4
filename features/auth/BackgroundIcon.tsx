import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';

import { ZVText } from '../../components/kit/ZVText';
import { PartnerPicture } from '../../components/pictures/PartnerPicture';
import { AuthStyles } from '../../config/authStyles';
import { colors } from '../../config/colors';
import { heightScale, widthScale } from '../../utils/scale';

const Bold = ({ children }: { children: string }) => (
  <ZVText fontType="bold" color={colors.indigo} style={AuthStyles.marketing}>
    {children}
  </ZVText>
);

/** What the app promises, above every form of the sign-in stack. */
export const BackgroundIcon = () => (
  <View style={styles.header}>
    <ZVText style={AuthStyles.marketing}>
      Sell<Bold> financial </Bold>products & earn<Bold> lakhs </Bold>of rupees
    </ZVText>
    <View style={styles.picture}>
      <GrowthPicture />
      <PartnerPicture size={heightScale(104)} />
    </View>
    <View style={styles.promise}>
      <ZVText style={AuthStyles.marketing}>Take your first step to earn more!</ZVText>
      <ZVText style={AuthStyles.marketing}>
        Join the network of<Bold> 1,00,000+ </Bold>partners
      </ZVText>
    </View>
  </View>
);

/** Earnings that rise from left to right, behind the partner. */
const GrowthPicture = () => (
  <Svg viewBox="0 0 340 110" width="100%" height="100%" style={StyleSheet.absoluteFill}>
    <Rect y={14} width={340} height={96} rx={18} fill="#eef6fd" />
    {[14, 24, 34, 44, 54, 64, 72, 80].map((height, i) => (
      <Rect
        key={height}
        x={i < 4 ? 16 + i * 24 : 228 + (i - 4) * 24}
        y={102 - height}
        width={14}
        height={height}
        rx={4}
        fill="#cfe4f8"
      />
    ))}
    <Path
      d="M16 82Q90 70 130 58T250 34L318 14"
      fill="none"
      stroke={colors.primary}
      strokeWidth={3}
      strokeLinecap="round"
    />
    <Circle cx={318} cy={14} r={6} fill={colors.primary} />
  </Svg>
);

const styles = StyleSheet.create({
  header: { alignItems: 'center', paddingTop: 8 },
  picture: { width: widthScale(340), height: heightScale(112), marginTop: 4, alignItems: 'center' },
  promise: {
    marginTop: -heightScale(12),
    paddingHorizontal: 14,
    paddingVertical: 4,
    borderRadius: 16,
    backgroundColor: colors.white,
  },
});
