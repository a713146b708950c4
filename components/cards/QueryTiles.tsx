import { StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import { reportEvent } from '../../services/reportEvent';
import { navigate } from '../../utils/navigation';
import { ZVText } from '../kit/ZVText';
import { IconDisc, type IconName } from '../pictures/IconDisc';
import { CardView } from './CardView';
import { Grid } from './Grid';
import { HelpDeskCard } from './HelpDeskCard';

export type QueryTile = {
  title: string;
  text?: string;
  icon: IconName;
  color: string;
  background: string;
  event: string;
  screen: string;
  /** The screen's parameters. */
  data?: object;
};

export const tileColors = {
  orange: { color: colors.primary, background: '#FFE3C7' },
  blue: { color: colors.accent, background: '#D3DFFF' },
  green: { color: '#20A36B', background: '#D3F3E3' },
  violet: { color: '#8A63D2', background: '#E8DEF9' },
  red: { color: '#E8505B', background: '#FCDDE0' },
};

/** Opens what a tile leads to. */
export function followTile({ screen, data, event }: Pick<QueryTile, 'screen' | 'data' | 'event'>) {
  navigate(screen, data);
  reportEvent(event);
}

type Props = { heading?: string; tiles: readonly QueryTile[] };

/** A card with ways to the forms and lists of the service desks, two to a row. */
export const QueryTiles = ({ heading, tiles }: Props) => (
  <CardView>
    <View style={styles.card}>
      {heading && (
        <ZVText size="large" fontType="bold" color={colors.indigo}>
          {heading}
        </ZVText>
      )}
      <Grid columns={2} gap={12}>
        {tiles.map((tile) => (
          <HelpDeskCard
            key={tile.title}
            title={tile.title}
            text={tile.text}
            borderColor={tile.color}
            image={<IconDisc icon={tile.icon} size={45} color={tile.color} background={tile.background} />}
            onClick={() => followTile(tile)}
          />
        ))}
      </Grid>
    </View>
  </CardView>
);

const styles = StyleSheet.create({ card: { padding: 14, gap: 14 } });
