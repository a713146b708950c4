import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Grid } from '../../../components/cards/Grid';
import { ZVButton } from '../../../components/kit/ZVButton';
import { type Pager, type PagerState, usePager } from '../../../components/list/pager';
import { NotLoaded } from '../../../components/list/PagedList';
import { RowGuard } from '../../../components/list/RowGuard';
import type { FilterCategory, FilterSelection } from '../../../components/search/filterSelection';
import { colors } from '../../../config/colors';
import { Spinner } from '../../../platform/Spinner';
import { useAppDispatch } from '../../../store';
import { getLoyaltyTask, getLoyaltyTransactions } from '../actions/coins';
import type { LoyaltyTask, LoyaltyTransaction } from '../slices/loyalty';
import { LoyaltyTransactionCard, NoTransaction, TaskCard } from './rows';
import { useCoinsChanged } from './useCoinsChanged';

const statusFilter = (...options: [title: string, value: string][]): FilterCategory[] => [
  {
    id: 1,
    title: 'Status',
    initialSelectedIndex: 0,
    subCategories: {
      type: 'SingleSelect',
      data: options.map(([title, value], i) => ({ id: i + 1, title, value })),
    },
  },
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

/** What a list is asked for: a new record asks again, also for the same status. */
export type Wanted = { status?: string; selection?: FilterSelection };

type FrameProps<Row> = PagerState<Row> & { pager: Pager<Row, Wanted>; wanted: Wanted; children: ReactNode };

/** Asks for what is wanted, and tells how it goes around the rows. */
function Frame<Row>({ pager, wanted, children, ...shown }: FrameProps<Row>) {
  const { rows, running, hasMore, isEmpty } = shown;
  useEffect(() => void pager.load(wanted), [pager, wanted]);
  return (
    <View style={styles.list}>
      {running === 'first' && <Spinner size="large" color={colors.primary} />}
      <NotLoaded {...shown} pager={pager} />
      {children}
      {isEmpty && <NoTransaction />}
      {hasMore && !!rows.length && running !== 'first' && (
        <ZVButton value="See More" buttonType="wired" isLoading={!!running} onPress={pager.loadMore} />
      )}
    </View>
  );
}

const drawTask = ({ coins, name }: LoyaltyTask) => <TaskCard value={coins} name={name} />;
const drawTransaction = (row: LoyaltyTransaction) => <LoyaltyTransactionCard {...row} />;

type TasksProps = { type: 'rule' | 'event'; wanted: Wanted };

/** The tasks or the events, two in a row. */
export function Tasks({ type, wanted }: TasksProps) {
  const dispatch = useAppDispatch();
  const shown = usePager<LoyaltyTask, Wanted>(async ({ status }) => {
    const rows = await dispatch(getLoyaltyTask({ type, status }));
    return rows && { rows, hasMore: false };
  });
  return (
    <Frame {...shown} wanted={wanted}>
      <Grid columns={2} gap={15}>
        {shown.rows.map((task, i) => (
          <RowGuard key={i} row={task} render={drawTask} />
        ))}
      </Grid>
    </Frame>
  );
}

export function Transactions({ wanted }: { wanted: Wanted }) {
  const dispatch = useAppDispatch();
  const shown = usePager<LoyaltyTransaction, Wanted>(async ({ status }, page, { isBackground }) => {
    const reply = await dispatch(getLoyaltyTransactions({ page, status, isBackground }));
    return reply && { rows: reply.data, hasMore: !!reply.next_page };
  });
  useCoinsChanged(() => void shown.pager.reload());
  return (
    <Frame {...shown} wanted={wanted}>
      {shown.rows.map((row, i) => (
        <RowGuard key={i} row={row} render={drawTransaction} />
      ))}
    </Frame>
  );
}

const styles = StyleSheet.create({ list: { minHeight: 200, marginHorizontal: 20, gap: 4 } });
