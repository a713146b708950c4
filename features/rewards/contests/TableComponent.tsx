import { StyleSheet, View } from 'react-native';

import { Text } from '../../../platform/Text';
import { asList } from '../../../utils/rows';
import { text } from '../../../utils/strings';
import type { ContestPayoutItem } from '../slices/contest';

/** Rows of cells, the first of them the header. Each row divides its width among its own cells. */
export const TableComponent = ({ tableData }: { tableData?: ContestPayoutItem['table_data'] }) => (
  <View style={styles.table}>
    {asList(tableData).map((cells, row) => (
      <View key={row} style={[styles.row, row === 0 && styles.header]}>
        {Object.values(cells).map((cell, i) => (
          <View key={i} style={styles.cell}>
            <Text style={[styles.text, row === 0 && styles.bold]}>{text(cell)}</Text>
          </View>
        ))}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  table: { marginTop: 20 },
  row: { flexDirection: 'row', backgroundColor: '#ffffff' },
  header: { backgroundColor: '#fde7db' },
  cell: { flex: 1, height: 70, padding: 5, justifyContent: 'center', borderWidth: 0.5, borderColor: '#ccc' },
  text: { color: '#1a1a1a' },
  bold: { fontWeight: 'bold' },
});
