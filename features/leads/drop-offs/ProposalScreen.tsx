import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { blue, green, orange, type Tile, Tiles, violet } from '../../../components/cards/Tiles';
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
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <Tiles title="Insurance" tiles={insurance} />
      <Tiles title="Trivona" tiles={trivona} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: '#F8FAFF' },
  content: { padding: 14, gap: 16 },
});
