import { Pressable, StyleSheet, View } from 'react-native';

import { ZVText } from '../../../components/kit/ZVText';
import { RowGuard } from '../../../components/list/RowGuard';
import { colors } from '../../../config/colors';

type Props = {
  name?: string | null;
  /** Without it the row is only read. */
  onPress?: () => void;
  isOneLine?: boolean;
  isPos?: boolean | null;
};

const Row = ({ name, onPress, isOneLine, isPos }: Props) => (
  <Pressable
    accessibilityRole={onPress && 'button'}
    disabled={!onPress}
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <View style={styles.dot} />
    <ZVText numberOfLines={isOneLine ? 1 : undefined} style={styles.name}>
      {name}
    </ZVText>
    {isPos && (
      <View style={styles.tag}>
        <ZVText size="small" fontType="medium" color={colors.white} style={styles.pos}>
          POS
        </ZVText>
      </View>
    )}
  </Pressable>
);

const draw = (row: Props) => <Row {...row} />;

/** A plan, or something that belongs to one, behind its dot. */
export const PlanRow = (props: Props) => <RowGuard row={props} render={draw} />;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44, paddingVertical: 8 },
  pressed: { opacity: 0.5 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.primary },
  name: { flex: 1 },
  tag: { paddingHorizontal: 10, paddingVertical: 2, borderRadius: 12, backgroundColor: colors.hintColor },
  pos: { textDecorationLine: 'underline' },
});
