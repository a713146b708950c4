import { Children, type ReactElement, type ReactNode, useState } from 'react';
import {
  type DimensionValue,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
  View,
  type ViewProps,
} from 'react-native';

import { StepIcon, type StepLook } from './StepIcon';

type StepProps = {
  /** The caption under the step's circle. */
  labelValue?: string;
  /** A tap on the circle. */
  onPress?: () => void;
  scrollable?: boolean;
  scrollViewProps?: ScrollViewProps;
  viewProps?: ViewProps;
  children?: ReactNode;
};

/** The page of one step. */
export const ProgressStep = ({ scrollable = true, scrollViewProps, viewProps, children }: StepProps) =>
  scrollable ? (
    <ScrollView {...scrollViewProps}>{children}</ScrollView>
  ) : (
    <View {...viewProps}>{children}</View>
  );

type Props = StepLook & {
  /** Counted from 0. Beyond the end it is the last step; a negative one changes nothing. */
  activeStep?: number;
  /** Draws every circle as completed. */
  isComplete?: boolean;
  topOffset?: number;
  marginBottom?: number;
  width?: DimensionValue;
  children: ReactElement<StepProps>[];
};

/** Numbered steps in a row, above the page of the active one. */
export function ProgressSteps(props: Props) {
  const {
    activeStep = 0,
    isComplete = false,
    topOffset = 30,
    marginBottom = 40,
    width,
    children,
    ...look
  } = props;
  const steps = Children.toArray(children) as ReactElement<StepProps>[];
  const [shown, setShown] = useState(Math.max(activeStep, 0));
  if (activeStep >= 0 && activeStep !== shown) setShown(activeStep);
  const active = Math.min(shown, steps.length - 1);
  const status = (step: number) =>
    step < active ? 'Completed' : step === active ? 'In Progress' : 'Pending';
  return (
    <View style={styles.all}>
      <View style={[styles.row, { marginTop: topOffset, marginBottom, width: width ?? '100%' }]}>
        {steps.map((step, i) => (
          <StepIcon
            {...look}
            key={step.key}
            stepNum={i + 1}
            isFirstStep={i === 0}
            isLastStep={i === steps.length - 1}
            isActiveStep={!isComplete && i === active}
            isCompletedStep={isComplete || i < active}
            label={step.props.labelValue}
            status={status(i)}
            onPress={step.props.onPress}
          />
        ))}
      </View>
      {steps[active]}
    </View>
  );
}

const styles = StyleSheet.create({ all: { flex: 1 }, row: { flexDirection: 'row', alignSelf: 'center' } });
