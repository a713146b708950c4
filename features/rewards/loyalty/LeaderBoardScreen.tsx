import { useRoute } from '@react-navigation/native';
import { FlatList, StyleSheet, View } from 'react-native';

import { PlainEmptyMessage } from '../../../components/kit/PlainEmptyMessage';
import { RowGuard } from '../../../components/list/RowGuard';
import { IconDisc } from '../../../components/pictures/IconDisc';
import { baseStyle } from '../../../config/baseStyle';
import { colors } from '../../../config/colors';
import { fonts } from '../../../config/fonts';
import { Gradient } from '../../../platform/Gradient';
import { Text } from '../../../platform/Text';
import { readRows } from '../../../utils/rows';
import type { LeaderboardEntry } from '../slices/loyalty';
import { Coin } from './Coin';
import { Portrait } from './Portrait';

const First = ({ user_name, monthly_earned_coins, user_profile_image }: LeaderboardEntry) => (
  <View style={styles.first}>
    <Gradient colors={['#ffe092', '#e4a428']} to="right" style={styles.frame}>
      <View style={styles.disc}>
        <Portrait uri={user_profile_image} size={85} />
      </View>
      <IconDisc
        icon="emoji-events"
        size={34}
        color={colors.white}
        background="#e4a428"
        style={styles.medal}
      />
    </Gradient>
    <Text style={[styles.text, styles.firstName]}>{user_name}</Text>
    <Text style={styles.firstCoins}>{`${monthly_earned_coins ?? 0} Coins`}</Text>
  </View>
);

type PlaceProps = LeaderboardEntry & { isPinned?: boolean };

const Place = ({ rank, user_name, monthly_earned_coins, isPinned }: PlaceProps) => {
  const white = isPinned && styles.white;
  return (
    <View style={[styles.place, isPinned && styles.pinned]}>
      <Text style={[styles.text, styles.rank, white]}>{rank}</Text>
      <Text style={[styles.text, styles.name, white]}>{isPinned ? 'You' : user_name}</Text>
      <Coin size={20} />
      <Text style={[styles.text, styles.coins, white]}>{monthly_earned_coins ?? 0}</Text>
    </View>
  );
};

const drawFirst = (entry: LeaderboardEntry) => <First {...entry} />;
const drawPlace = (entry: LeaderboardEntry) => <Place {...entry} />;
const drawPinned = (entry: LeaderboardEntry) => <Place {...entry} isPinned />;

/** Who has earned the most coins this month, as the screen before has loaded it. */
export function LeaderBoardScreen() {
  const { leaderboard } = (useRoute().params ?? {}) as { leaderboard?: LeaderboardEntry[] | null };
  const entries = readRows<LeaderboardEntry>(leaderboard);
  const first = String(entries[0]?.rank) === '1' ? entries[0] : undefined;
  const userData = entries.findLast(({ is_self }) => is_self);
  return (
    <View style={styles.screen}>
      <FlatList
        data={first ? entries.slice(1) : entries}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <RowGuard row={item} render={drawPlace} />}
        ListHeaderComponent={first && <RowGuard row={first} render={drawFirst} />}
        ListEmptyComponent={first ? null : PlainEmptyMessage}
        showsVerticalScrollIndicator={false}
        style={styles.card}
        contentContainerStyle={styles.content}
      />
      {userData && (
        <View style={styles.bottom}>
          <RowGuard row={userData} render={drawPinned} />
        </View>
      )}
    </View>
  );
}

const INK = '#282828';

const styles = StyleSheet.create({
  screen: { flex: 1 },
  card: { flex: 1, margin: 20, borderRadius: 20, backgroundColor: colors.white, ...baseStyle.shadow },
  content: { padding: 10, paddingBottom: 90 },
  text: { fontSize: 14, fontFamily: fonts.montserratSemiBold, color: INK },
  first: { alignItems: 'center', paddingVertical: 20 },
  frame: { width: 100, height: 100, borderRadius: 50, alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: 88,
    height: 88,
    borderRadius: 44,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  medal: { position: 'absolute', bottom: -17 },
  firstName: { marginTop: 20, fontSize: 16, textAlign: 'center' },
  firstCoins: { marginTop: 4, fontSize: 14, fontFamily: fonts.montserratMedium, color: INK },
  place: {
    marginBottom: 10,
    paddingVertical: 20,
    paddingHorizontal: 15,
    borderRadius: 15,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    backgroundColor: '#f5f8fc',
  },
  rank: { minWidth: 24 },
  name: { flex: 1, minWidth: 0 },
  coins: { color: '#5989DE' },
  bottom: { position: 'absolute', bottom: 0, left: 30, right: 30 },
  pinned: { backgroundColor: INK },
  white: { color: colors.white },
});
