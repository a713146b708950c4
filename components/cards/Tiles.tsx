import { StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import { reportEvent } from '../../services/reportEvent';
import { navigate } from '../../utils/navigation';
import { ZVText } from '../kit/ZVText';
import { IconDisc, type IconName } from '../pictures/IconDisc';
import { CardView } from './CardView';
import { Grid } from './Grid';
import { InsuranceList } from './InsuranceList';

type Look = { name: string; icon: IconName; color: string; background: string };
export type Tile = Look & ({ event: string; screen: string } | { onPress: () => void });

/** The colours of the products' icons, each with its ground. */
export const orange = { color: colors.primary, background: '#FFE3C7' };
export const blue = { color: colors.accent, background: '#D3DFFF' };
export const green = { color: '#20A36B', background: '#D3F3E3' };
export const violet = { color: '#8A63D2', background: '#E8DEF9' };

const open = (tile: Tile) => {
  if ('onPress' in tile) return tile.onPress();
  reportEvent(tile.event);
  navigate(tile.screen);
};

/** Ways to other screens, four to a row, in a card of their own. */
export const Tiles = ({ title, tiles }: { title: string; tiles: Tile[] }) => (
  <CardView>
    <View style={styles.card}>
      <ZVText size="large" fontType="bold" color={colors.indigo}>
        {title}
      </ZVText>
      <Grid columns={4}>
        {tiles.map((tile) => (
          <InsuranceList
            key={tile.name}
            name={tile.name}
            image={<IconDisc {...tile} size={48} />}
            onClicked={() => open(tile)}
          />
        ))}
      </Grid>
    </View>
  </CardView>
);

const styles = StyleSheet.create({
  card: { paddingHorizontal: 10, paddingTop: 14, paddingBottom: 16 },
});
