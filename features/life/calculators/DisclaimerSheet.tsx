/*
 * Shows the disclaimer of a calculator in a bottom sheet, followed by the assumptions behind its
 * figures where there are any. The exported variants differ just in those assumptions and in the
 * key they pass on. A sheet is closed either by its owner's `onPress` or, without one, through the
 * store.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { BottomSheet } from '../../../components/dialogs/BottomSheet';
import { CloseCross } from '../../../components/dialogs/DialogCard';
import { DISCLAIMER } from '../../../components/kit/Disclaimer';
import { ZVText } from '../../../components/kit/ZVText';
import { colors } from '../../../config/colors';
import { useAppDispatch } from '../../../store';
import { hideModal } from '../../../store/common/plain';

/**
 * `onPress` is called to close the sheet; the owner then has to turn `show` off itself.
 */
export type SheetProps = { show: boolean; onPress?: () => void };

/**
 * The text of a line is its key, so the lines of one section must differ.
 */
const Section = ({ title, lines }: { title: string; lines: string[] }) => (
  <View style={styles.section}>
    <ZVText accessibilityRole="header" size="large" fontType="bold" color={colors.indigo}>
      {title}
    </ZVText>
    {lines.map((line) => (
      <ZVText key={line} size="small">
        ◉ {line}
      </ZVText>
    ))}
  </View>
);

type Props = SheetProps & {
  assumptions?: string[];
  /** The key under which it is also an app-wide dialog. */
  modal?: string;
};

/** What a calculator's figures rest on. */
function DisclaimerSheet({ show, onPress, assumptions, modal = '' }: Props) {
  const dispatch = useAppDispatch();
  // The owner's handler wins. The store's dialog of that key is hidden only where no handler was
  // passed.
  const close = onPress ?? (() => dispatch(hideModal(modal, { show: false })));
  return (
    <BottomSheet show={show} onClose={close} style={styles.sheet}>
      <CloseCross onPress={close} style={styles.cross} />
      <ScrollView contentContainerStyle={styles.content}>
        <Section title="Disclaimer" lines={[DISCLAIMER, 'Results may vary basis your inputs.']} />
        {assumptions && <Section title="Assumption" lines={assumptions} />}
      </ScrollView>
    </BottomSheet>
  );
}

/**
 * The 60 years and the 1 Crore repeat by hand what `humanLifeValue` reckons with, so both places
 * have to change together.
 */
export const InfoDisclaimer = (props: SheetProps) => (
  <DisclaimerSheet
    {...props}
    modal="INFODIS"
    assumptions={['Retirement age is 60 years.', 'Minimum life value is 1 Crore.']}
  />
);

/**
 * Goes with `goal`, which multiplies by 1.075 a year and turns down a cost below 100,000.
 */
export const InfoDisclaimerGoal = (props: SheetProps) => (
  <DisclaimerSheet
    {...props}
    modal="INFOGOAL"
    assumptions={['Expected Inflation – 7.5%', 'Minimum Cost of Goal should be 1,00,000.']}
  />
);

/**
 * Has no key, so its owner should pass `onPress`. The texts describe the constants of
 * `retirement`: twenty payments between 60 and 80, and 80 % of today's expenses.
 */
export const InfoDisclaimerRetirement = (props: SheetProps) => (
  <DisclaimerSheet
    {...props}
    assumptions={[
      'Retirement age assumed to be 60 years',
      'Inflation rate assumed as 7.5%',
      'Real Interest rate at time of retirement assumed as 0.00935',
      'Life expectancy assumed to be 80 years',
      'Percentage of your expected expenses from current expenses assumed as 80%',
    ]}
  />
);

/**
 * Without assumptions the second section is left out.
 */
export const InfoDisclaimerCrorepati = (props: SheetProps) => <DisclaimerSheet {...props} />;

const styles = StyleSheet.create({
  sheet: { maxHeight: '80%' },
  cross: { alignSelf: 'flex-end', marginRight: 4 },
  content: { paddingHorizontal: 20, paddingBottom: 24, gap: 20 },
  section: { gap: 12 },
});
