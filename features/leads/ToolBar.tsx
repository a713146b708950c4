import { StyleSheet, View } from 'react-native';

import { NewCheckBox } from '../../components/kit/NewCheckBox';
import { ZVText } from '../../components/kit/ZVText';
import type { ListHandle } from '../../components/list/TransactionListScreen';

type Props = Pick<ListHandle<unknown, unknown, unknown>, 'rows' | 'areAllTicked' | 'tickAll' | 'untickAll'>;

/** "Select All" above the rows of a list. */
export const ToolBar = ({ rows, areAllTicked, tickAll, untickAll }: Props) =>
  rows.length > 0 && (
    <View style={styles.bar}>
      <NewCheckBox
        accessibilityLabel="Select All"
        value={areAllTicked}
        onChange={(isOn) => (isOn ? tickAll() : untickAll())}
        hitSlop={{ right: 77 }}
      />
      <ZVText size="small" fontType="medium">
        Select All
      </ZVText>
    </View>
  );

const styles = StyleSheet.create({
  bar: { height: 40, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 18, gap: 10 },
});
