import { StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import { reportEvent } from '../../services/reportEvent';
import { navigate } from '../../utils/navigation';
import { ZVText } from '../kit/ZVText';
import { IconDisc, type IconName } from '../pictures/IconDisc';
import { CardView } from './CardView';
import { InsuranceList } from './InsuranceList';

type Look = { name: string; icon: IconName; color: string; background: string };
export type Tile = Look & ({ event: string; screen: string } | { onPress: () => void });

const COLUMNS = 4;

const open = (tile: Tile) => {
  if ('onPress' in tile) return tile.onPress();
  reportEvent(tile.event);
  navigate(tile.screen);
};

/** Ways to other screens, four to a row, in a card of their own. */
export function Tiles({ title, tiles }: { title: string; tiles: Tile[] }) {
  const rows = Array.from({ length: Math.ceil(tiles.length / COLUMNS) }, (_, row) =>
    tiles.slice(row * COLUMNS, (row + 1) * COLUMNS),
  );
  return (
    <CardView>
      <View style={styles.card}>
        <ZVText size="large" fontType="bold" color={colors.indigo}>
          {title}
        </ZVText>
        {rows.map((row) => (
          <View key={row[0].name} style={styles.row}>
            {row.map((tile) => (
              <InsuranceList
                key={tile.name}
                name={tile.name}
                image={<IconDisc {...tile} size={48} />}
                onClicked={() => open(tile)}
              />
            ))}
            {Array.from({ length: COLUMNS - row.length }, (_, blank) => (
              <View key={blank} style={styles.blank} />
            ))}
          </View>
        ))}
      </View>
    </CardView>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 10, paddingTop: 14, paddingBottom: 16 },
  row: { flexDirection: 'row' },
  blank: { flex: 1, padding: 4 },
});
