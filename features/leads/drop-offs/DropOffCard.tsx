import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Cells, Line, ListCard, Rule } from '../../../components/cards/ListCard';
import { NewCheckBox } from '../../../components/kit/NewCheckBox';
import { ZVText } from '../../../components/kit/ZVText';
import { colors } from '../../../config/colors';
import { writeDay } from '../../../utils/dates';
import { text } from '../../../utils/strings';

/** What the card of a row that can be deleted is given. */
export type Tickable<Lead> = {
  lead: Lead;
  isChecked: boolean;
  tick: (lead: Lead, isOn: boolean) => void;
};

type Props = {
  /** Above the rule, each on a line of its own. */
  head: Record<string, string | undefined>;
  values: Record<string, string | number | undefined>;
  /** At the end of the row of values. */
  beside?: ReactNode;
  lastUpdated?: string;
  /** Without it the card can't be ticked. */
  onCheck?: (isChecked: boolean) => void;
  isChecked?: boolean;
  /** Stands beside the date. */
  children: ReactNode;
};

/** What a customer left unfinished, with the way back into it. */
export const DropOffCard = ({ head, values, beside, lastUpdated, onCheck, isChecked, children }: Props) => (
  <ListCard>
    <View style={styles.row}>
      {onCheck && (
        <NewCheckBox
          accessibilityLabel={`Select ${text(Object.values(head)[0])}`}
          value={isChecked}
          onChange={onCheck}
        />
      )}
      <View style={styles.fill}>
        {Object.entries(head).map(([label, value]) => (
          <Line key={label} label={label} value={value} />
        ))}
      </View>
    </View>
    <Rule />
    <View style={styles.row}>
      <View style={styles.fill}>
        <Cells values={values} />
      </View>
      {beside}
    </View>
    <View style={[styles.row, styles.foot]}>
      <View style={styles.fill}>
        <ZVText size="small" fontType="medium" color={colors.hintColor}>
          Last Updated
        </ZVText>
        <ZVText fontType="medium">{writeDay(lastUpdated, 'DD MMM YYYY')}</ZVText>
      </View>
      {children}
    </View>
  </ListCard>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
  foot: { marginTop: 6 },
});
