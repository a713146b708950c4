import { type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { ZVImage } from '../../../components/kit/ZVImage';
import { IconDisc } from '../../../components/pictures/IconDisc';
import { baseStyle } from '../../../config/baseStyle';
import { colors } from '../../../config/colors';
import { fonts } from '../../../config/fonts';
import { Image } from '../../../platform/Image';
import { Text } from '../../../platform/Text';
import { formatNumberToIndianUnits } from '../../../utils/amounts';
import { readDay, writeDay } from '../../../utils/dates';
import { asList } from '../../../utils/rows';
import { Coin } from '../loyalty/Coin';
import type { ContestPayoutItem } from '../slices/contest';
import { ZVContest } from './ZVContest';

export const Banner = ({ uri }: { uri?: string | null }) => (
  <View style={styles.banner}>
    {!!uri && <Image source={{ uri }} resizeMode="stretch" style={StyleSheet.absoluteFill} />}
  </View>
);

type TitleProps = ContestPayoutItem & { nameSize: number; valueSize: number };

/** What a contest is called, and what there is to win. */
export const Title = ({ nameSize, valueSize, ...contest }: TitleProps) => (
  <View style={styles.row}>
    <Text style={[styles.name, { fontSize: nameSize }]}>{contest.contest_name}</Text>
    <View style={styles.prize}>
      {contest.is_string_value !== true && <Coin size={20} />}
      <Text style={[styles.value, { fontSize: valueSize }]}>{contest.display_value}</Text>
    </View>
  </View>
);

type CardProps = ContestPayoutItem & { onClicked: () => void };
type FrameProps = CardProps & { ribbon: ReactNode; descriptionColor: string; children: ReactNode };

const Frame = ({ onClicked, ribbon, descriptionColor, children, ...contest }: FrameProps) => (
  <Pressable accessibilityRole="button" onPress={onClicked} style={styles.card}>
    <Banner uri={contest.banner_img} />
    <IconDisc icon="more-vert" size={30} color="#282828" background={colors.white} style={styles.more} />
    <View style={styles.ribbon}>{ribbon}</View>
    <Title {...contest} nameSize={16} valueSize={14} />
    <Text numberOfLines={2} style={[styles.text, { color: descriptionColor }]}>
      {contest.description}
      {!!contest.description && <Text style={styles.readMore}>...read more</Text>}
    </Text>
    {children}
  </Pressable>
);

/** A running contest, with the partner's progress in it. */
export function ContestView(props: CardProps) {
  const progress = Number(props.progress_value) || 0;
  const thresholds = asList(props.thresholds).map(Number).filter(Number.isFinite);
  return (
    <Frame
      {...props}
      descriptionColor={INK}
      ribbon={
        <>
          <ZVImage name="schedule" size={14} color={colors.white} />
          <Text style={styles.ribbonText}>{`${props.time_left ?? 0} days left`}</Text>
        </>
      }
    >
      <View style={[styles.row, styles.progress]}>
        <Text style={styles.text}>Your Progress</Text>
        <Text style={styles.sold}>
          {[progress, props.max_threshold ?? 0].map(formatNumberToIndianUnits).join('/')} Sold
        </Text>
      </View>
      {thresholds.length > 0 && (
        <ZVContest
          points={progress}
          dataList={[{ title: '', value: 0 }, ...thresholds.map((value) => ({ title: value, value }))]}
        />
      )}
    </Frame>
  );
}

const END = 'D MMM YYYY';

/** A contest of the past. */
export const ContestPreviousView = (props: CardProps) => (
  <Frame {...props} descriptionColor={DIMMED} ribbon={<Text style={styles.ribbonText}>Expired</Text>}>
    <Text style={[styles.text, styles.progress]}>
      {`Expired on ${readDay(props.contest_end_date)?.format(END) ?? writeDay(props.contest_end_date, END)}`}
    </Text>
  </Frame>
);

export const INK = '#242424';
export const DIMMED = '#24242480';
const ORANGE = '#FFA55B';

const styles = StyleSheet.create({
  card: {
    marginTop: 20,
    marginHorizontal: 15,
    padding: 12,
    borderRadius: 20,
    backgroundColor: colors.white,
    ...baseStyle.shadow,
  },
  banner: { height: 150, borderRadius: 15, overflow: 'hidden', backgroundColor: '#FFF3E8' },
  more: { position: 'absolute', top: 20, right: 20 },
  ribbon: {
    position: 'absolute',
    top: -10,
    left: 20,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 6,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    backgroundColor: '#ffa053',
  },
  ribbonText: { fontSize: 12, fontFamily: fonts.montserratMedium, color: colors.white },
  row: { marginTop: 12, flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, maxWidth: '80%', fontFamily: fonts.montserratSemiBold, color: INK },
  prize: { maxWidth: '50%', flexDirection: 'row', alignItems: 'center', gap: 4 },
  value: { flexShrink: 1, fontFamily: fonts.montserratSemiBold, color: ORANGE },
  text: { marginTop: 6, fontSize: 12, fontFamily: fonts.montserratRegular, color: INK },
  readMore: { color: ORANGE },
  progress: { marginBottom: 8 },
  sold: {
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 5,
    overflow: 'hidden',
    fontSize: 12,
    fontFamily: fonts.montserratSemiBold,
    color: ORANGE,
    backgroundColor: '#FF96401A',
  },
});
