import { StyleSheet, View } from 'react-native';

import { Grid } from '../../../components/cards/Grid';
import { ZVButton } from '../../../components/kit/ZVButton';
import { joinedIn, oneOf, optionsOf } from '../../../components/list/filterParams';
import { NotLoaded } from '../../../components/list/PagedList';
import { type Pager, type PagerState, useNewPager } from '../../../components/list/pager';
import { RowGuard } from '../../../components/list/RowGuard';
import type { FilterCategory, FilterSelection } from '../../../components/search/filterSelection';
import { colors } from '../../../config/colors';
import { Spinner } from '../../../platform/Spinner';
import { useAppDispatch } from '../../../store';
import { getLoyaltyTask, getLoyaltyTransactions } from '../actions/coins';
import type { LoyaltyTask, LoyaltyTransaction } from '../slices/loyalty';
import { type LoyaltyTab, TAB_DATA } from './LoyaltyTabBar';
import { LoyaltyTransactionCard, NoTransaction, TaskCard } from './rows';

const statusFilter = (...options: [title: string, value: string][]): FilterCategory[] => [
  { ...oneOf(1, 'Status', optionsOf(options)), initialSelectedIndex: 0 },
];
export const TASK_STATUS_FILTER = statusFilter(
  ['All Task', 'all'],
  ['Pending', 'pending'],
  ['Completed', 'completed'],
);
export const TRANSACTION_STATUS_FILTER = statusFilter(
  ['All Transaction', 'all'],
  ['Debited', 'DEBIT'],
  ['Credited', 'CREDIT'],
);

/** What the lists are asked for. */
export type Wanted = { tab: LoyaltyTab; selection?: FilterSelection };

const statusOf = ({ selection }: Wanted) => selection && joinedIn(selection, 'Status');
export const isFiltered = (wanted: Wanted) => !['', 'all'].includes(statusOf(wanted) ?? '');

type Row = LoyaltyTask | LoyaltyTransaction;

/** The tasks, the events or the transactions, whichever tab is in front. */
export function useLists() {
  const dispatch = useAppDispatch();
  return useNewPager<Row, Wanted>(async (wanted, page, { isBackground }) => {
    const status = statusOf(wanted);
    if (wanted.tab === TAB_DATA.transaction) {
      const reply = await dispatch(getLoyaltyTransactions({ page, status, isBackground }));
      return reply && { rows: reply.data, hasMore: !!reply.next_page };
    }
    const type = wanted.tab === TAB_DATA.task ? 'rule' : 'event';
    const rows = await dispatch(getLoyaltyTask({ type, status }));
    return rows && { rows, hasMore: false };
  });
}

const spinner = <Spinner size="large" color={colors.primary} />;
const drawTask = ({ coins, name }: LoyaltyTask) => <TaskCard value={coins} name={name} />;
const drawTransaction = (row: LoyaltyTransaction) => <LoyaltyTransactionCard {...row} />;

/** The rows of the tab in front, tasks and events two in a row, and how it goes around them. */
export function List({ pager, ...shown }: PagerState<Row, Wanted> & { pager: Pager<Row, Wanted> }) {
  const { query, rows, running, hasMore, isEmpty } = shown;
  const isLedger = query?.tab === TAB_DATA.transaction;
  const cards = rows.map((row, i) => (
    <RowGuard key={i} row={row} render={isLedger ? drawTransaction : drawTask} />
  ));
  return (
    <View style={styles.list}>
      {running === 'first' && spinner}
      <NotLoaded {...shown} pager={pager} />
      {isLedger ? (
        cards
      ) : (
        <Grid columns={2} gap={15}>
          {cards}
        </Grid>
      )}
      {isEmpty && <NoTransaction />}
      {running === 'next' && spinner}
      {hasMore && !!rows.length && !running && (
        <ZVButton value="See More" buttonType="wired" onPress={pager.loadMore} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ list: { minHeight: 200, marginHorizontal: 20, gap: 4 } });
