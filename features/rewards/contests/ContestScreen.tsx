import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { EmptyMessage } from '../../../components/cards/EmptyMessage';
import { ZVActivityIndicator } from '../../../components/kit/ZVActivityIndicator';
import { readRows } from '../../../components/list/pager';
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
import type { ContestPayoutItem, ContestPayouts } from '../slices/contest';
import { ContestPreviousView, ContestView } from './cards';

const tabs = [
  { id: 0, title: 'Current', event: Events.CONTEST_CARD_HOME_CURRENT, Card: ContestView },
  { id: 2, title: 'Previous', event: Events.CONTEST_CARD_HOME_PREVIOUS, Card: ContestPreviousView },
] as const;

/** The reply of the last visit. */
function storedReply(monthType: ContestMonthType) {
  const { contestDetails, contestDetailsPrevious } = store.getState().app.contest;
  return monthType ? contestDetailsPrevious : contestDetails;
}

/** The contests that are running, and those of the past. */
export function ContestScreen() {
  const dispatch = useAppDispatch();
  const { Tag } = (useRoute().params ?? {}) as { Tag?: ContestMonthType | null };
  const [focused, setFocused] = useState<ContestMonthType>(Tag ? 2 : 0);
  const [replies, setReplies] = useState<Partial<Record<ContestMonthType, ContestPayouts | null>>>({});
  const [running, setRunning] = useState(1);

  const fetch = (monthType: ContestMonthType) => {
    const { token, user } = store.getState().app.user.auth.data ?? {};
    const headers = { authorization: `Bearer ${token}` };
    void dispatch(getContestDetails(user?.executive_code, monthType, headers)).then((reply) => {
      if (reply) setReplies((known) => ({ ...known, [monthType]: reply }));
      setRunning((count) => count - 1);
    });
  };
  const fetchFirst = useEffectEvent(() => fetch(focused));
  useEffect(() => fetchFirst(), []);

  const { Card } = tabs.find(({ id }) => id === focused)!;
  return (
    <View style={styles.screen}>
      <TabBar
        tabData={tabs}
        initialSelectedIndex={tabs.findIndex(({ id }) => id === focused)}
        reportsEveryTap
        onChange={({ id, event }) => {
          setFocused(id);
          setReplies((known) => ({ ...known, [id]: storedReply(id) ?? known[id] }));
          setRunning((count) => count + 1);
          fetch(id);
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
        data={readRows<ContestPayoutItem>(replies[focused]?.contest_payouts)}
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
        ListEmptyComponent={<EmptyMessage text="Records" category="ZV Contest" />}
      />
      <ZVActivityIndicator isLoading={running > 0} />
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
});
