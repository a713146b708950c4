import { type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { baseStyle } from '../../config/baseStyle';
import { colors } from '../../config/colors';
import { ZVText } from '../kit/ZVText';

/** The frame of an entry in a list. */
export const ListCard = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <View style={[styles.card, style]}>{children}</View>
);

export const Rule = () => <View style={styles.rule} />;

type Value = string | number | null;

type CellProps = {
  label: string;
  value?: Value;
  /** Below the value, which keeps to one line then. */
  children?: ReactNode;
};

export const Cell = ({ label, value, children }: CellProps) => (
  <View style={styles.cell}>
    <ZVText size="small" fontType="medium" color={colors.hintColor}>
      {label}
    </ZVText>
    <ZVText
      size={/\S{15}/.test(String(value)) ? 'small' : undefined}
      fontType="medium"
      numberOfLines={children ? 1 : undefined}
      style={!!children && styles.oneLine}
    >
      {value}
    </ZVText>
    {children}
  </View>
);

/** Values under their labels, two to a row. */
export const Cells = ({ values }: { values: Record<string, Value | undefined> }) => (
  <View style={styles.cells}>
    {Object.entries(values).map(([label, value]) => (
      <Cell key={label} label={label} value={value} />
    ))}
  </View>
);

type LineProps = { label: string; value?: string | null; color?: string; numberOfLines?: number };

/** A value behind its label. */
export const Line = ({ label, value, color, numberOfLines = 1 }: LineProps) => (
  <ZVText size="small" color={colors.hintColor} numberOfLines={numberOfLines} style={styles.line}>
    {`${label} `}
    <ZVText size="small" fontType="medium" color={color}>
      {value}
    </ZVText>
  </ZVText>
);

const styles = StyleSheet.create({
  card: {
    marginVertical: 6,
    marginHorizontal: 2,
    padding: 14,
    borderRadius: 16,
    backgroundColor: colors.white,
    ...baseStyle.shadow,
  },
  rule: { height: 1, marginVertical: 10, backgroundColor: '#E9EDF7' },
  cells: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10 },
  cell: { width: '50%', paddingRight: 8, gap: 2 },
  /** Also without a value, so that what stands below is level with the next cell's. */
  oneLine: { minHeight: 20 },
  line: { paddingVertical: 2 },
});
