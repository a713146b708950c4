import { Pressable, StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import { fonts } from '../../config/fonts';
import { Text } from '../../platform/Text';
import { ZVText } from '../kit/ZVText';

/** What the owner of the steps may change about their look. */
export type StepLook = {
  borderWidth?: number;
  borderStyle?: 'solid' | 'dashed' | 'dotted';
  activeStepIconBorderColor?: string;
  completedProgressBarColor?: string;
  progressBarColor?: string;
  disabledStepIconColor?: string;
  labelColor?: string;
  labelFontSize?: number;
  labelFontFamily?: string;
};

type Props = StepLook & {
  /** Counted from 1. */
  stepNum: number;
  isFirstStep: boolean;
  isLastStep: boolean;
  isActiveStep: boolean;
  isCompletedStep: boolean;
  /** The step's caption and how far it is. */
  label?: string;
  status: string;
  onPress?: () => void;
};

const ACTIVE = '#0066AF';
const RING = 42;

const Bar = ({
  side,
  color,
  look,
}: {
  side: 'left' | 'right';
  color: string;
  look: Required<Pick<StepLook, 'borderWidth' | 'borderStyle'>>;
}) => (
  <View testID={`${side}Bar`} style={[styles.bar, styles[side], { height: look.borderWidth }]}>
    {/* A phone draws dashes only on a border that goes all round, so a box is cut down to its upper edge. */}
    <View style={[styles.dashes, { ...look, borderColor: color }]} />
  </View>
);

/** One numbered step with its caption and the bars to its neighbours. */
export function StepIcon(props: Props) {
  const { isActiveStep, isCompletedStep, borderWidth = 1.5, borderStyle = 'dashed' } = props;
  const { completedProgressBarColor = '#4BB543', progressBarColor = '#5A5A5A' } = props;
  const done = props.activeStepIconBorderColor ?? '#4BB543';
  const state = isActiveStep
    ? { ring: ACTIVE, word: ACTIVE, left: completedProgressBarColor, right: ACTIVE }
    : isCompletedStep
      ? { ring: done, word: done, left: completedProgressBarColor, right: completedProgressBarColor }
      : {
          ring: props.disabledStepIconColor ?? '#5A5A5A',
          word: props.labelColor ?? '#5A5A5A',
          left: progressBarColor,
          right: progressBarColor,
        };
  const look = { borderWidth, borderStyle };
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${props.stepNum} ${props.label ?? ''} ${props.status}`}
      aria-selected={isActiveStep}
      onPress={() => props.onPress?.()}
      style={({ pressed }) => [styles.step, pressed && styles.pressed]}
    >
      {!props.isFirstStep && <Bar side="left" color={state.left} look={look} />}
      {!props.isLastStep && <Bar side="right" color={state.right} look={look} />}
      <View style={[styles.ring, { borderColor: state.ring }]}>
        <View style={[styles.circle, { backgroundColor: state.ring }]}>
          <ZVText fontType="bold" color={colors.white}>
            {props.stepNum}
          </ZVText>
        </View>
      </View>
      <Text
        style={[
          styles.caption,
          {
            fontSize: props.labelFontSize ?? 14,
            fontFamily: props.labelFontFamily ?? fonts.montserratMedium,
          },
        ]}
      >
        {props.label}
      </Text>
      <ZVText color={state.word} style={styles.status}>
        {props.status}
      </ZVText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  step: { flex: 1, alignItems: 'center' },
  pressed: { opacity: 0.7 },
  ring: {
    width: RING,
    height: RING,
    borderRadius: RING / 2,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    alignItems: 'center',
    justifyContent: 'center',
  },
  circle: { width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
  caption: { marginTop: 6, paddingHorizontal: 2, textAlign: 'center', color: colors.black },
  status: { marginTop: 2, fontSize: 13, textAlign: 'center' },
  bar: { position: 'absolute', top: RING / 2, overflow: 'hidden' },
  left: { left: 0, right: '50%', marginRight: RING / 2 },
  right: { left: '50%', right: 0, marginLeft: RING / 2 },
  dashes: { height: 10, marginHorizontal: -2 },
});
