import { Pressable, StyleSheet } from 'react-native';

import { ZVImage } from '../../../components/kit/ZVImage';
import { ZVText } from '../../../components/kit/ZVText';
import type { SearchParams, SearchResult } from '../../../components/list-picker/SearchView';
import { colors } from '../../../config/colors';
import { LIST_CODES } from '../../../services/lists/codes';
import { navigate } from '../../../utils/navigation';

export type Plan = Pick<SearchResult, 'id' | 'name'>;
type Props = { value: Plan; onChange: (plan: Plan) => void };

/** Narrows a list of renewals to one life plan. */
export function PlanPicker({ value, onChange }: Props) {
  const choose = () => {
    const params: SearchParams = {
      type: LIST_CODES.LIST_LIFE_ACTIVE_PLANS,
      queryParams: { modelId: 'saving' },
      callback: ({ id, name }) => onChange({ id, name }),
    };
    navigate('Search', params);
  };
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Plan Name: ${value.name}`}
      onPress={choose}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <ZVText size="small">Plan Name:</ZVText>
      <ZVText size="small" fontType="bold" numberOfLines={1} style={styles.name}>
        {value.name}
      </ZVText>
      <ZVImage name="tune" color={colors.primary} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 10 },
  name: { flex: 1 },
  pressed: { opacity: 0.5 },
});
