import dayjs from 'dayjs';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { NoDataFound } from '../../../components/cards/NoDataFound';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { PagedList } from '../../../components/list/PagedList';
import { hasNext, usePager } from '../../../components/list/pager';
import { RangeDate } from '../../../components/search/dateRange';
import { SearchBar } from '../../../components/search/SearchBar';
import { TabBar } from '../../../components/search/TabBar';
import { useAppDispatch } from '../../../store';
import { partner } from '../../../store/partner';
import * as old from '../../transactions/actions/oldTransactions';
import type { MotorPolicyRecord } from '../../transactions/slices/rows';
import * as slice from '../../transactions/slices/transactions';
import type { EndorsedPolicy } from './endorsement';
import { TransactionView } from './TransactionView';

/** What the list of one kind of policy has of its own. */
type PolicyList = {
  id: number;
  title: string;
  fetch: typeof old.fetchMotorTransaction;
  /** Fills the list's place in the store, which is emptied when the list closes. */
  fill: typeof slice.translationSuccess;
  product: EndorsedPolicy['selectedEndorsement'];
  empty: string;
  isShown?: (policy: MotorPolicyRecord) => boolean;
};

const lists: PolicyList[] = [
  {
    id: 0,
    title: 'Motor',
    fetch: old.fetchMotorTransaction,
    fill: slice.translationSuccess,
    product: 'motor',
    empty: 'No transaction found',
  },
  {
    id: 1,
    title: 'CV',
    fetch: old.getLegacyCVTransaction,
    fill: slice.cvTransactionSuccess,
    product: 'cv',
    empty: 'No Transaction found',
  },
  {
    id: 2,
    title: 'SAOD',
    fetch: old.getODTransaction,
    fill: slice.odTransactionSuccess,
    product: 'motor',
    empty: 'No transaction found',
  },
  {
    id: 3,
    title: 'SATP',
    fetch: old.fetchTpTransaction,
    fill: slice.tpTransactionSuccess,
    product: 'motor',
    empty: 'No transaction found',
    isShown: ({ is_cv }) => is_cv === false,
  },
];

const FIELDS = [{ label: 'Policy No.', id: '1' }];
const write = (day?: Date) => (day ? dayjs(day).format('YYYY-MM-DD') : '');

/** The sold policies of one kind, all or those of some days, or the one with a certain number. */
function EndorseTransactions({ fetch, fill, product, empty, isShown }: PolicyList) {
  const dispatch = useAppDispatch();
  const [start, setStart] = useState<Date>();
  const [end, setEnd] = useState<Date>();
  const [searchTxt, setSearchTxt] = useState('');
  const wanted = { startDate: write(start), endDate: write(end), searchTxt };
  const { pager, ...shown } = usePager<MotorPolicyRecord, typeof wanted>(
    async ({ startDate, endDate, searchTxt: query }, page) => {
      const code = partner()?.executive_code;
      const reply = await dispatch(fetch(code, page, startDate, endDate, query));
      return reply && { rows: reply.results as MotorPolicyRecord[], hasMore: hasNext(reply) };
    },
    isShown,
  );
  useEffect(() => {
    void pager.load({ startDate: '', endDate: '', searchTxt: '' });
    return () => void dispatch(fill({}));
  }, [pager, dispatch, fill]);
  const load = () => void pager.load(wanted);
  const renderRow = useCallback(
    (policy: MotorPolicyRecord) => <TransactionView {...policy} product={product} />,
    [product],
  );

  return (
    <PagedList
      {...shown}
      pager={pager}
      renderRow={renderRow}
      onRefresh={() => void pager.load(wanted, 'refresh')}
      hasMoreButton
      showsLoading
      empty={<NoDataFound message={empty} />}
      header={
        <View style={styles.head}>
          <View style={styles.dates}>
            <View style={styles.half}>
              <RangeDate label="Start Date" value={start} onChange={setStart} />
            </View>
            <View style={styles.half}>
              <RangeDate label="End Date" value={end} onChange={setEnd} />
            </View>
          </View>
          <ZVTouchButton value="Show Report" marginHorizontal={0} onPress={load} />
          <SearchBar
            dropdownData={FIELDS}
            searchTxt={searchTxt}
            onChangeText={setSearchTxt}
            onDropDown={() => {}}
            onSearch={load}
            onLeave={() => pager.isAsked(wanted) || load()}
          />
        </View>
      }
    />
  );
}

/** Lets the partner find the policy that is to be changed. */
export function EndorsementCategory() {
  const [selectedTab, setSelectedTab] = useState(lists[0]);
  return (
    <View style={styles.screen}>
      <TabBar tabData={lists} onChange={setSelectedTab} containerStyle={styles.tabs} />
      <EndorseTransactions key={selectedTab.id} {...selectedTab} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  tabs: { margin: 12, marginBottom: 4 },
  head: { gap: 10, paddingVertical: 8 },
  dates: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
});
