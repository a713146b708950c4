import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Tiles of one width in rows of one height, also where the last row isn't full. */
export function Grid({ columns, gap, children }: { columns: number; gap?: number; children: ReactNode }) {
  const tiles = Children.toArray(children);
  const rows = Array.from({ length: Math.ceil(tiles.length / columns) }, (_, row) => row * columns);
  return (
    <View style={[styles.grid, { gap }]}>
      {rows.map((first) => (
        <View key={first} style={[styles.row, { gap }]}>
          {Array.from({ length: columns }, (_, column) => (
            <View key={column} style={styles.place}>
              {tiles[first + column]}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { alignSelf: 'stretch' }, // in a parent that centres, a phone would give the tiles no width
  row: { flexDirection: 'row' },
  place: { flex: 1 },
});
