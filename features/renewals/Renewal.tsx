import { useEffect } from 'react';

import { TileScreen } from '../../components/cards/TileScreen';
import { blue, green, orange, type Tile, violet } from '../../components/cards/Tiles';
import { Events } from '../../config/events';
import { reportEvent } from '../../services/reportEvent';

const insurance: Tile[] = [
  {
    name: 'All\nRenewal',
    icon: 'autorenew',
    ...green,
    event: Events.RENEWAL_AllREMEAL_BUTTON,
    screen: 'AllRenewal',
  },
  {
    name: 'Two\nWheeler',
    icon: 'two-wheeler',
    ...blue,
    event: Events.RENEWAL_2W_BUTTON,
    screen: 'TwowheelerRenewal',
  },
  {
    name: 'Private\nCar',
    icon: 'directions-car',
    ...orange,
    event: Events.RENEWAL_4W_BUTTON,
    screen: 'PrivateCarRenewal',
  },
  {
    name: 'Commercial Vehicle',
    icon: 'local-shipping',
    ...violet,
    event: Events.RENEWAL_CV_BUTTON,
    screen: 'CVRenewal',
  },
  {
    name: 'Health',
    icon: 'favorite',
    ...green,
    event: Events.RENEWAL_HEALTH_BUTTON,
    screen: 'HealthRenewal',
  },
];

const trivona: Tile[] = [
  {
    name: 'ZV\nHealth',
    icon: 'health-and-safety',
    ...green,
    event: Events.RENEWAL_ZV_HEALTH_BUTTON,
    screen: 'ZVHealthRenewal',
  },
];

/** The ways to the lists of renewals. */
export function Renewal() {
  useEffect(() => reportEvent(Events.RENEWAL_SCREEN), []);
  return <TileScreen cards={{ Insurance: insurance, Trivona: trivona }} />;
}
