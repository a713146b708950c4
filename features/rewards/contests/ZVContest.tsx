import { StyleSheet, View } from 'react-native';

import { type ClubMilestone, clubMilestones } from '../../../config/clubMilestones';
import { fonts } from '../../../config/fonts';
import { Text } from '../../../platform/Text';
import { formatNumberToIndianUnits } from '../../../utils/amounts';
import { widthScale } from '../../../utils/scale';

type Props = { points?: number; dataList?: readonly ClubMilestone[] };

/** How far the partner has come towards each milestone. The segments have one width, whatever lies between them. */
export const ZVContest = ({ points = 0, dataList = clubMilestones }: Props) => (
  <View style={styles.bar}>
    <Text style={[styles.text, styles.start, styles.reached]}>{dataList[0]?.title}</Text>
    {dataList.slice(1).map((milestone, i) => (
      <Segment
        key={i}
        milestone={milestone}
        from={dataList[i].value}
        points={points}
        isFirst={i === 0}
        isLast={i === dataList.length - 2}
      />
    ))}
  </View>
);

type SegmentProps = {
  milestone: ClubMilestone;
  /** The value of the milestone before it. */
  from: number;
  points: number;
  isFirst: boolean;
  isLast: boolean;
};

function Segment({ milestone: { title, value }, from, points, isFirst, isLast }: SegmentProps) {
  const isReached = points >= value;
  const part = isReached ? 1 : points > from ? (points - from) / (value - from) : 0;
  return (
    <View style={styles.segment}>
      <View style={[styles.track, isFirst && styles.leftEnd, isLast && styles.rightEnd]}>
        <View
          testID="part"
          style={[styles.fill, !isReached && styles.rightEnd, { width: `${part * 100}%` }]}
        />
      </View>
      {/* The next segment draws it, and so above the bar on both sides. */}
      {!isFirst && <View testID="marker" style={[styles.marker, points > from && styles.full]} />}
      <Text style={[styles.text, styles.label, isLast && styles.lastLabel, isReached && styles.reached]}>
        {formatNumberToIndianUnits(title)}
      </Text>
    </View>
  );
}

const FULL = '#ffa55c';
const TRACK = '#EAEAEA';
const MARKER = 20;
const HEIGHT = 9;
const LABEL = widthScale(50);

const styles = StyleSheet.create({
  bar: { height: 50, flexDirection: 'row' },
  segment: { flex: 1 },
  track: { marginTop: (MARKER - HEIGHT) / 2, height: HEIGHT, overflow: 'hidden', backgroundColor: TRACK },
  leftEnd: { borderTopLeftRadius: 10, borderBottomLeftRadius: 10 },
  rightEnd: { borderTopRightRadius: 10, borderBottomRightRadius: 10 },
  fill: { height: '100%', backgroundColor: FULL },
  marker: {
    position: 'absolute',
    left: -2,
    width: 4,
    height: MARKER,
    borderRadius: 8,
    backgroundColor: TRACK,
  },
  full: { backgroundColor: FULL },
  text: { position: 'absolute', top: MARKER + 4, fontFamily: fonts.montserratSemiBold },
  start: { left: 0, width: widthScale(70), fontSize: 12 },
  label: { right: -LABEL / 2, width: LABEL, fontSize: 10.5, textAlign: 'center', color: '#4C4949' },
  lastLabel: { right: 0, textAlign: 'right' },
  reached: { color: '#D68E1F' },
});
