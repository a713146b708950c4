import { Pressable, StyleSheet, View } from 'react-native';
import Svg, { Circle, Line } from 'react-native-svg';

import { ZVText } from '../../../components/kit/ZVText';
import { colors } from '../../../config/colors';
import { useAppSelector } from '../../../store';
import { useAppWindow } from '../../../utils/scale';
import { type DocumentRoute, documents, labelOf, ROUTES } from './documents';

const RING = 45;

type BarProps = { openIndex: number; onPress: (route: DocumentRoute) => void };

/** The five documents as steps on a line, each in the colour of its review. Only the open one has room for its name. */
export const DocumentBar = ({ openIndex, onPress }: BarProps) => (
  <View accessibilityRole="tablist" style={styles.bar}>
    {ROUTES.map((route, index) => (
      <Step key={route} index={index} isOpen={index === openIndex} onPress={() => onPress(route)} />
    ))}
  </View>
);

function Step({ index, isOpen, onPress }: { index: number; isOpen: boolean; onPress: () => void }) {
  const { title, status } = documents[ROUTES[index]];
  const { label, color } = labelOf(useAppSelector((state) => state.app.kyc.status?.[status]));
  const width = useAppWindow().width / ROUTES.length;
  const isLast = index === ROUTES.length - 1;
  const line = { y1: RING / 2, y2: RING / 2, stroke: color, strokeWidth: 1.5, strokeDasharray: '2 2' };
  const end = index === 0 ? 'flex-start' : isLast ? 'flex-end' : 'center';
  return (
    <Pressable
      accessibilityRole="tab"
      accessibilityLabel={`${title}, ${label}`}
      aria-selected={isOpen}
      onPress={onPress}
      style={{ width }}
    >
      <Svg width={width} height={RING}>
        {index > 0 && <Line {...line} x1={0} x2={(width - RING) / 2} />}
        <Circle
          cx={width / 2}
          cy={RING / 2}
          r={RING / 2 - 1}
          stroke={color}
          strokeWidth={1.5}
          strokeDasharray="1.5 3"
          fill="none"
        />
        <Circle cx={width / 2} cy={RING / 2} r={12.5} fill={color} />
        {!isLast && <Line {...line} x1={(width + RING) / 2} x2={width} />}
      </Svg>
      <View style={styles.digit}>
        <ZVText size="small" fontType="bold" color={colors.white}>
          {index + 1}
        </ZVText>
      </View>
      <View style={[styles.name, { alignItems: end }]}>
        {isOpen && (
          <View style={[styles.texts, { alignItems: end }]}>
            <ZVText fontType="bold">{title}</ZVText>
            <ZVText size="small" color={color}>
              {label}
            </ZVText>
          </View>
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', paddingVertical: 12, backgroundColor: colors.white },
  digit: {
    position: 'absolute',
    width: '100%',
    height: RING,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: { height: 42, paddingTop: 6 },
  // Wider than its step.
  texts: { width: 180, paddingHorizontal: 12 },
});
