import { StyleSheet, View } from 'react-native';

import { ZVImage } from '../../../components/kit/ZVImage';
import { ZVText } from '../../../components/kit/ZVText';
import { type ClubMilestone, clubMilestones } from '../../../config/clubMilestones';
import { fonts } from '../../../config/fonts';

type Props = { dataList?: readonly ClubMilestone[]; points?: number };

/** How many points the partner has, how many he lacks for the next level, and how far he has come. */
export function ZVClub({ dataList = clubMilestones, points = 0 }: Props) {
  const next = dataList.find(({ value }, i) => i > 0 && points < value && points >= dataList[i - 1].value);
  const hasWon = points >= dataList[dataList.length - 1].value;
  return (
    <View>
      <View style={styles.points}>
        <ZVImage name="stars" size={22} color={GOLD} />
        <ZVText fontType="bold">{points} points</ZVText>
      </View>
      <ZVText fontType="medium" size="small">
        <ZVText fontType="bold" size="small" color={DARK_GOLD}>
          {hasWon ? 'Congratulation! ' : 'Hooray! '}
        </ZVText>
        {hasWon ? 'You have won' : `Just ${next ? next.value - points : ''} points to ${next?.title ?? ''}`}
      </ZVText>
      <View style={styles.track}>
        {dataList.map((milestone, i) => (
          <Step
            key={milestone.title}
            milestone={milestone}
            from={dataList[i - 1]?.value}
            points={points}
            isLast={i === dataList.length - 1}
          />
        ))}
      </View>
    </View>
  );
}

type StepProps = {
  milestone: ClubMilestone;
  /** The value of the milestone before it; the starting point has none. */
  from?: number;
  points: number;
  isLast: boolean;
};

/** A milestone with the way that leads to it. */
function Step({ milestone: { title, subtitle, value }, from, points, isLast }: StepProps) {
  const isStart = from === undefined;
  const isReached = isStart || points >= value;
  const color = isReached ? DARK_GOLD : '#4C4949';
  return (
    <View style={[!isStart && styles.step, isLast && styles.lastStep]}>
      <View style={styles.way}>
        {!isStart && <Segment part={(points - from) / (value - from)} />}
        <View style={[styles.marker, isReached && styles.reached]}>
          {isReached && <ZVImage name="check" size={12} color="#fff" />}
          {!isStart && points === value && <Plane isOverMarker />}
        </View>
      </View>
      <View style={[styles.labels, isLast && styles.lastLabels]}>
        {[title, subtitle].map((text, i) => (
          <ZVText key={i} color={color} style={[styles.label, isLast && styles.lastLabel]}>
            {text}
          </ZVText>
        ))}
      </View>
    </View>
  );
}

const Segment = ({ part }: { part: number }) => (
  <View style={[styles.segment, part > 0 && part < 1 && styles.partial, part >= 1 && styles.full]}>
    {part > 0 && part < 1 && (
      <View testID="part" style={[styles.fill, { width: `${part * 100}%` }]}>
        <Plane />
      </View>
    )}
  </View>
);

const Plane = ({ isOverMarker = false }) => (
  <View testID="plane" style={[styles.plane, isOverMarker && styles.overMarker]}>
    <ZVImage name="flight" size={20} color={DARK_GOLD} />
  </View>
);

const GOLD = '#F3B24E';
const DARK_GOLD = '#D68E1F';
const MARKER = 18;
const LABEL = 70;

const styles = StyleSheet.create({
  points: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 4 },
  track: { flexDirection: 'row', marginTop: 30, marginBottom: 36 },
  step: { flex: 1 },
  // Its label ends with the card and needs more room.
  lastStep: { flex: 1.3 },
  way: { flexDirection: 'row', alignItems: 'center' },
  marker: {
    width: MARKER,
    height: MARKER,
    borderRadius: MARKER / 2,
    borderWidth: 2,
    borderColor: GOLD,
    backgroundColor: '#fff',
    alignItems: 'center',
    justifyContent: 'center',
  },
  reached: { backgroundColor: GOLD },
  segment: {
    flex: 1,
    height: 8,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: GOLD,
    backgroundColor: '#FFF3D2',
  },
  partial: { backgroundColor: '#fdf1db' },
  full: { backgroundColor: GOLD },
  fill: { height: '100%', alignItems: 'flex-end', backgroundColor: GOLD },
  plane: { position: 'absolute', bottom: 12, right: -10, transform: [{ rotate: '90deg' }] },
  overMarker: { bottom: 17, right: -3 },
  labels: { position: 'absolute', top: MARKER + 4, right: (MARKER - LABEL) / 2, width: LABEL },
  lastLabels: { right: -6 },
  label: { fontSize: 10.5, fontFamily: fonts.montserratSemiBold, textAlign: 'center' },
  lastLabel: { textAlign: 'right' },
});
