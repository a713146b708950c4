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
  /** Takes the whole row. */
  isWide?: boolean;
  value?: Value;
  /** Below the value, which keeps to one line then. */
  children?: ReactNode;
};

/** A longer word would break in half a row of a small phone, were it not smaller. */
export const sizeInHalf = (value: unknown) => (/[^\s-]{15}/.test(String(value)) ? 'small' : undefined);

export const Cell = ({ label, value, isWide, children }: CellProps) => (
  <View style={[styles.cell, isWide && styles.wide]}>
    <ZVText size="small" fontType="medium" color={colors.hintColor}>
      {label}
    </ZVText>
    <ZVText
      size={isWide ? undefined : sizeInHalf(value)}
      fontType="medium"
      numberOfLines={children ? 1 : undefined}
      style={!!children && styles.oneLine}
    >
      {value}
    </ZVText>
    {children}
  </View>
);

/** Half a row of a small phone is too narrow for it. */
export const hasLongWord = (value: unknown) => /[^\s-]{17}/.test(String(value));

/** Values under their labels, two to a row. */
export const Cells = ({ values }: { values: Record<string, Value | undefined> }) => (
  <View style={styles.cells}>
    {Object.entries(values).map(([label, value]) => (
      <Cell key={label} label={label} value={value} isWide={hasLongWord(value)} />
    ))}
  </View>
);

type LineProps = { label: string; value?: string | null; color?: string };

/** A value behind its label. */
export const Line = ({ label, value, color }: LineProps) => (
  <ZVText size="small" color={colors.hintColor} style={styles.line}>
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
  wide: { width: '100%' },
  /** Also without a value, so that what stands below is level with the next cell's. */
  oneLine: { minHeight: 20 },
  line: { paddingVertical: 2 },
});
