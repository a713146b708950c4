import { type ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { TextLink } from '../../../components/kit/TextLink';
import { ZVImage } from '../../../components/kit/ZVImage';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { IconDisc } from '../../../components/pictures/IconDisc';
import { Pulse } from '../../../components/Pulse';
import { appConfig } from '../../../config/appConfig';
import { baseStyle } from '../../../config/baseStyle';
import { colors } from '../../../config/colors';
import { drivelink } from '../../../services/downloads';
import { openURL } from '../../../utils/links';
import { CardViewEarning } from './CardViewEarning';

const ORANGE = '#FFB171';
type Figure = number | string;

type EarningsProps = { title: string; amount: Figure; index: number; onButtonClick?: () => void };

/** One of two cards side by side; the first one has an action and its conditions. */
export function CardView1({ title, amount, index, onButtonClick }: EarningsProps) {
  const isFirst = index === 0;
  const icon = <IconDisc icon="arrow-forward" size={30} color={colors.white} background={colors.primary} />;
  return (
    <View style={[styles.earnings, index % 2 ? styles.odd : styles.even]}>
      {index === 1 && <ZVImage name="auto-awesome" size={28} color="#FFE3C7" style={styles.decoration} />}
      <View style={styles.grow}>
        <ZVText fontType="bold" color={colors.lightishgray}>
          {title}
        </ZVText>
        <ZVText size="large" fontType="bold" color={colors.primary}>
          ₹{amount}
        </ZVText>
        {isFirst && (
          <TextLink label="T&C" onPress={() => void openURL(drivelink(appConfig.earningsDisclaimer))} />
        )}
      </View>
      {isFirst ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={title}
          hitSlop={8}
          onPress={() => onButtonClick?.()}
        >
          {icon}
        </Pressable>
      ) : (
        icon
      )}
    </View>
  );
}

type SummaryProps = {
  data1: Figure;
  head: string;
  text: string;
  data2: Figure;
  icon?: ReactNode;
  themeColor?: string;
  image?: ReactNode;
  onClick: () => void;
};

export const CardView3 = ({ data1, head, text, data2, icon, themeColor, image, onClick }: SummaryProps) => (
  <CardViewEarning
    disabled={false}
    boderColor={themeColor}
    image={image}
    accessibilityLabel={head}
    onPress={onClick}
  >
    <View style={styles.summary}>
      <View style={styles.row}>
        {icon}
        <ZVText fontType="bold">{data1}</ZVText>
      </View>
      <ZVText fontType="bold" numberOfLines={1}>
        {head}
      </ZVText>
      <ZVText size="small" fontType="bold">
        {text}
      </ZVText>
      <ZVText fontType="bold" numberOfLines={1}>
        {data2}
      </ZVText>
    </View>
  </CardViewEarning>
);

type EarningProps = { name: string; title?: Figure; containerStyle?: StyleProp<ViewStyle> };

export const EarningView = ({ name, title, containerStyle }: EarningProps) => (
  <View style={containerStyle}>
    <ZVText>{name}</ZVText>
    <ZVText fontType="bold" color={ORANGE}>
      {title || 0}
    </ZVText>
  </View>
);

/** What meetings bring. The figures are still fixed. */
export function MeetingImpact({ id, name, image }: { id: string; name: string; image?: ReactNode }) {
  const isCount = id === '1' || id === '2';
  const isAmount = id === '3';
  return (
    <Pressable style={({ pressed }) => [styles.impact, pressed && styles.pressed]}>
      {image}
      <View style={[styles.row, isCount && styles.circle]}>
        <ZVText fontType="bold" color={ORANGE}>
          {isCount ? '4' : isAmount ? '₹ 10000' : '40%'}
        </ZVText>
        {!isCount && !isAmount && <ZVImage name="trending-up" size={16} color={ORANGE} />}
      </View>
      <ZVText size="small">{name}</ZVText>
    </Pressable>
  );
}

type RetirementProps = { style?: StyleProp<ViewStyle>; onPress?: () => void };

export const RetirementView = ({ style, onPress }: RetirementProps) => (
  <View style={[styles.retirement, style]}>
    <View>
      <IconDisc icon="beach-access" size={84} color={colors.accent} background="#D3DFFF" />
      <Pulse style={styles.calculator}>
        <IconDisc icon="calculate" size={34} color={colors.white} background={colors.primary} />
      </Pulse>
    </View>
    <View style={styles.grow}>
      <ZVText>
        <ZVText fontType="bold">10x </ZVText>your{' '}
        <ZVText fontType="bold" color={colors.primary}>
          earnings{' '}
        </ZVText>
        by selling Life Insurance
      </ZVText>
      <ZVTouchButton value="Calculate Now" marginHorizontal={0} onPress={onPress} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  grow: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  pressed: { opacity: 0.7 },
  earnings: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    padding: 14,
    borderRadius: 20,
    backgroundColor: colors.white,
    ...baseStyle.shadow,
  },
  even: { borderBottomRightRadius: 0, marginRight: 10 },
  odd: { borderBottomLeftRadius: 0 },
  decoration: { position: 'absolute', top: 6, right: 6 },
  summary: { minWidth: 138, padding: 12, gap: 4 },
  impact: { alignItems: 'center', gap: 6, padding: 8 },
  circle: {
    width: 34,
    height: 34,
    borderRadius: 17,
    borderWidth: 1,
    borderColor: ORANGE,
    justifyContent: 'center',
  },
  retirement: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  calculator: { position: 'absolute', right: -8, bottom: -4 },
});
