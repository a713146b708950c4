import { useEffect } from 'react';

import { TileScreen } from '../../../components/cards/TileScreen';
import { blue, green, orange, type Tile, violet } from '../../../components/cards/Tiles';
import { Events } from '../../../config/events';
import { ZVFirebase } from '../../../utils/analytics';

const insurance: Tile[] = [
  {
    name: 'Two\nWheeler',
    icon: 'two-wheeler',
    ...blue,
    event: Events.PROPOSAL_2W_BUTTON,
    screen: 'TwoWheelerLeads',
  },
  {
    name: 'Private\nCar',
    icon: 'directions-car',
    ...orange,
    event: Events.PROPOSAL_4W_BUTTON,
    screen: 'PrivateCarLeads',
  },
  {
    name: 'Commercial Vehicle',
    icon: 'local-shipping',
    ...violet,
    event: Events.PROPOSAL_CV_BUTTON,
    screen: 'CVLeads',
  },
  {
    name: 'Health',
    icon: 'favorite',
    ...green,
    event: Events.PROPOSAL_HEALTH_BUTTON,
    screen: 'HealthProposal',
  },
];

const trivona: Tile[] = [
  {
    name: 'ZV\nHealth',
    icon: 'health-and-safety',
    ...green,
    event: Events.PROPOSAL_TRIVONA_ZV_HEALTH_BUTTON,
    screen: 'ZVHealthLeads',
  },
];

/** The ways to the lists of what customers left unfinished. */
export function ProposalScreen() {
  useEffect(() => ZVFirebase.shootEvent(Events.PROPOSAL), []);
  return <TileScreen cards={{ Insurance: insurance, Trivona: trivona }} />;
}
