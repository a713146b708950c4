import { Pressable, StyleSheet, View } from 'react-native';

import { IconDisc } from '../../../components/pictures/IconDisc';
import { Pulse } from '../../../components/Pulse';
import { colors } from '../../../config/colors';
import { fonts } from '../../../config/fonts';
import { Text } from '../../../platform/Text';
import type { LeaderboardEntry } from '../slices/loyalty';
import { Panel } from './Panel';
import { Portrait } from './Portrait';

type Props = { entry?: LeaderboardEntry; onPress: () => void };

/** The partner's own place, and the way to everybody's. */
export const RankCard = ({ entry, onPress }: Props) => (
  <Panel title="Leaderboard Rank">
    <View style={styles.row}>
      <Portrait uri={entry?.user_profile_image} size={65} />
      <View style={styles.words}>
        <Text style={styles.label}>Your Rank</Text>
        <Text style={styles.rank}>{entry?.rank}</Text>
        <Text style={styles.label}>India</Text>
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="View Ranking"
        onPress={onPress}
        style={styles.ranking}
      >
        <Pulse>
          <IconDisc icon="leaderboard" size={54} color={colors.white} background="#F9B04A" />
        </Pulse>
        <Text style={styles.link}>View Ranking</Text>
      </Pressable>
    </View>
  </Panel>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 12, gap: 14 },
  words: { flex: 1 },
  label: { fontSize: 12, fontFamily: fonts.montserratMedium, color: colors.textColor },
  rank: { fontSize: 24, fontFamily: fonts.montserratSemiBold, color: '#282828' },
  ranking: { minHeight: 44, alignItems: 'center', gap: 10 },
  link: { fontSize: 12, fontFamily: fonts.montserratSemiBold, color: colors.primaryDark },
});
