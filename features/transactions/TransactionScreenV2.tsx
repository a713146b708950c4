import { useEffect } from 'react';

import { TileScreen } from '../../components/cards/TileScreen';
import { blue, green, orange, type Tile, violet } from '../../components/cards/Tiles';
import { Events } from '../../config/events';
import { staticUrl } from '../../config/staticUrl';
import { reportEvent } from '../../services/reportEvent';
import { ZVFirebase } from '../../utils/analytics';
import { navigate } from '../../utils/navigation';

function openInspections() {
  ZVFirebase.shootEvent(Events.INSPECTION_STATUS_RORIZUV_WEB);
  navigate('WebView', { url: staticUrl.INSPECTION_STATUS, title: 'Inspection Status' });
}

const insurance: Tile[] = [
  {
    name: 'Two\nWheeler',
    icon: 'two-wheeler',
    ...blue,
    event: Events.TRANSACTIONS_2W_BUTTON,
    screen: 'TwoWheelerScreen',
  },
  {
    name: 'Private\nCar',
    icon: 'directions-car',
    ...orange,
    event: Events.TRANSACTIONS_4W_BUTTON,
    screen: 'PrivateCarScreen',
  },
  {
    name: 'Commercial Vehicle',
    icon: 'local-shipping',
    ...violet,
    event: Events.TRANSACTIONS_CV_BUTTON,
    screen: 'CVScreen',
  },
  {
    name: 'Health',
    icon: 'favorite',
    ...green,
    event: Events.TRANSACTIONS_HEALTH_BUTTON,
    screen: 'HealthScreen',
  },
  {
    name: 'Life',
    icon: 'umbrella',
    ...blue,
    event: Events.TRANSACTIONS_LIFE_BUTTON,
    screen: 'LifeScreen',
  },
  { name: 'Inspection Status', icon: 'fact-check', ...orange, onPress: openInspections },
  {
    name: 'C-KYC',
    icon: 'badge',
    ...violet,
    event: Events.TRANSACTIONS_LIFE_BUTTON,
    screen: 'CKYCScreen',
  },
];

const trivona: Tile[] = [
  {
    name: 'ZV\nHealth',
    icon: 'health-and-safety',
    ...green,
    event: Events.TRANSACTIONS_TRIVONA_ZV_HEALTH_BUTTON,
    screen: 'HealthWellnessScreen',
  },
  {
    name: 'ZV\nCards',
    icon: 'credit-card',
    ...violet,
    event: Events.TRANSACTIONS_TRIVONA_ZV_CARDS_BUTTON,
    screen: 'CreditCardScreen',
  },
  {
    name: 'ZV\nLoans',
    icon: 'currency-rupee',
    ...orange,
    event: Events.TRANSACTIONS_TRIVONA_ZV_LOANS_BUTTON,
    screen: 'ZVLoan',
  },
  {
    name: 'ZV\n Kestro',
    icon: 'car-rental',
    ...blue,
    event: Events.TRANSACTIONS_ZV_AUTO_LOANS,
    screen: 'ZVAutoLoanDisbursal',
  },
];

/** The ways to the lists of what the partner has sold. */
export function TransactionScreenV2() {
  useEffect(() => reportEvent(Events.TRANSACTIONS), []);
  return <TileScreen cards={{ Insurance: insurance, Trivona: trivona }} />;
}
