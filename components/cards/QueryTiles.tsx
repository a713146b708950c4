import { reportEvent } from '../../services/reportEvent';
import { navigate } from '../../utils/navigation';
import { IconDisc, type IconName } from '../pictures/IconDisc';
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

/** Ways to the forms and lists of the service desks, two to a row. */
export const QueryTiles = ({ tiles }: { tiles: readonly QueryTile[] }) => (
  <Grid columns={2} gap={12}>
    {tiles.map(({ title, text, icon, color, background, event, screen, data }) => (
      <HelpDeskCard
        key={title}
        title={title}
        text={text}
        borderColor={color}
        image={<IconDisc icon={icon} size={45} color={color} background={background} />}
        onClick={() => {
          navigate(screen, data);
          reportEvent(event);
        }}
      />
    ))}
  </Grid>
);
