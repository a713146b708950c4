import { ScrollView, StyleSheet } from 'react-native';

import { type Tile, Tiles } from './Tiles';

/** A screen of ways to other screens, in cards by their titles. */
export const TileScreen = ({ cards }: { cards: Record<string, Tile[]> }) => (
  <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
    {Object.entries(cards).map(([title, tiles]) => (
      <Tiles key={title} title={title} tiles={tiles} />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  screen: { backgroundColor: '#F8FAFF' },
  content: { padding: 14, gap: 16 },
});
