import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { EmptyMessage } from '../../../components/cards/EmptyMessage';
import { RetryNote } from '../../../components/kit/RetryNote';
import { ZVActivityIndicator } from '../../../components/kit/ZVActivityIndicator';
import { usePager } from '../../../components/list/pager';
import { RowGuard } from '../../../components/list/RowGuard';
import { TabBar } from '../../../components/search/TabBar';
import { baseStyle } from '../../../config/baseStyle';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { fonts } from '../../../config/fonts';
import { store, useAppDispatch } from '../../../store';
import { ZVFirebase } from '../../../utils/analytics';
import { navigate } from '../../../utils/navigation';
import { type ContestMonthType, getContestDetails } from '../actions/contest';
import type { ContestPayoutItem } from '../slices/contest';
import { ContestPreviousView, ContestView } from './cards';

const tabs = [
  { id: 0, title: 'Current', event: Events.CONTEST_CARD_HOME_CURRENT, Card: ContestView },
  { id: 2, title: 'Previous', event: Events.CONTEST_CARD_HOME_PREVIOUS, Card: ContestPreviousView },
] as const;

/** What the last answer for a tab held, maybe on an earlier visit. */
function storedContests(monthType: ContestMonthType) {
  const { contestDetails, contestDetailsPrevious } = store.getState().app.contest;
  return (monthType ? contestDetailsPrevious : contestDetails)?.contest_payouts;
}

/** The contests that are running, and those of the past. */
export function ContestScreen() {
  const dispatch = useAppDispatch();
  const { Tag } = (useRoute().params ?? {}) as { Tag?: ContestMonthType | null };
  const [focused, setFocused] = useState<ContestMonthType>(Tag ? 2 : 0);
  const { pager, rows, running, isEmpty, hasFailed } = usePager<ContestPayoutItem, ContestMonthType>(
    async (monthType) => {
      const { token, user } = store.getState().app.user.auth.data ?? {};
      const headers = { authorization: `Bearer ${token}` };
      const reply = await dispatch(getContestDetails(user?.executive_code, monthType, headers));
      return reply && { rows: reply.contest_payouts, hasMore: false };
    },
  );
  const begin = useEffectEvent(() => void pager.load(focused));
  useEffect(() => begin(), []);

  const { Card } = tabs.find(({ id }) => id === focused)!;
  return (
    <View style={styles.screen}>
      <TabBar
        tabData={tabs}
        initialSelectedIndex={tabs.findIndex(({ id }) => id === focused)}
        reportsEveryTap
        onChange={({ id, event }) => {
          setFocused(id);
          void pager.take({ rows: storedContests(id), hasMore: false }, id);
          void pager.load(id);
          ZVFirebase.shootEvent(event);
        }}
        containerStyle={styles.tabs}
        textContainerStyle={styles.tab}
        textStyle={styles.label}
        selectedStyle={styles.selected}
        selectedTextStyle={styles.selectedLabel}
      />
      <FlatList
        key={focused}
        data={rows}
        keyExtractor={({ id }, index) => `${id}/${index}`}
        renderItem={({ item }) => (
          <RowGuard
            row={item}
            render={(contest) => (
              <Card {...contest} onClicked={() => navigate('ContestDetails', { ...contest })} />
            )}
          />
        )}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
        ListHeaderComponent={
          hasFailed ? (
            <View style={styles.note}>
              <RetryNote text="The contests did not load." onPress={() => void pager.retry()} />
            </View>
          ) : null
        }
        ListEmptyComponent={isEmpty ? <EmptyMessage text="Records" category="ZV Contest" /> : null}
      />
      <ZVActivityIndicator isLoading={!!running} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  tabs: { gap: 15, margin: 15, marginBottom: 0 },
  tab: { borderRadius: 10, backgroundColor: colors.white },
  label: { fontSize: 14, fontFamily: fonts.montserratMedium, color: '#282828' },
  selected: { backgroundColor: colors.primary, ...baseStyle.shadow },
  selectedLabel: { color: colors.white },
  content: { paddingBottom: 20 },
  note: { margin: 15, marginBottom: 0 },
});
