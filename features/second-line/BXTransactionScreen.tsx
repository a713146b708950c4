import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { NoDataFound } from '../../components/cards/NoDataFound';
import { RetryNote } from '../../components/kit/RetryNote';
import { useLoad } from '../../components/kit/useLoad';
import { ZVButton } from '../../components/kit/ZVButton';
import { ZVText } from '../../components/kit/ZVText';
import { PagedList } from '../../components/list/PagedList';
import { hasNext, usePager } from '../../components/list/pager';
import { openDocument } from '../../services/downloads';
import { useAppDispatch, useAppSelector } from '../../store';
import { showError } from '../../store/common/plain';
import { readRows } from '../../utils/rows';
import { getBXFloat, getKycTransaction } from './actions/bryxo';
import { BXTransactionView } from './BXTransactionView';
import type { BXDocument, BXTransaction } from './slices/bryxo';

const PAY_IN_SLIP = 4;

const FIRST_STEPS = [
  'Hey! Now add money to your float and issue  policy in just 6 simple steps.',
  'Step 1 -  Click on the Payin Slip button',
  'Step 2 - Take a print out of the slip',
  'Step 3 – Fill in the amount you want to deposit',
  'Step 4 – Visit the nearest ICICI bank and deposit the cash along with filled Payin slip',
  'Step 5 – Your Deposited amount will be reflected in your float account',
  'Step 6 – Now issue policy using your Bryxo service',
].join('\n');

const renderRow = (row: BXTransaction) => <BXTransactionView {...row} />;

/** The money that the partner has paid in for the second product line, and what became of it. */
export function BXTransactionScreen() {
  const dispatch = useAppDispatch();
  const { pager, ...shown } = usePager<BXTransaction, null>(async (_, page) => {
    const reply = await dispatch(getKycTransaction(page));
    return reply && { rows: reply.results, hasMore: hasNext(reply) };
  });
  const begin = useEffectEvent(() => void pager.load(null));
  useEffect(() => begin(), []);
  const float = useLoad(() => dispatch(getBXFloat()));
  const refresh = () => {
    void pager.load(null, 'refresh');
    float.reload();
  };
  return (
    <View style={styles.screen}>
      <PagedList
        {...shown}
        pager={pager}
        renderRow={renderRow}
        onRefresh={refresh}
        header={<Balance hasFailed={float.hasFailed} reload={float.reload} />}
        empty={nothing}
        hasMoreButton
        showsLoading
      />
    </View>
  );
}

function Balance({ hasFailed, reload }: { hasFailed: boolean; reload: () => void }) {
  const dispatch = useAppDispatch();
  const { balance } = useAppSelector(({ app }) => app.bryxo.float);
  const isKnown = balance != null && Number.isFinite(Number(balance));
  const documents = useAppSelector(({ app }) => app.bryxo.getkyc?.documents);
  const showSlip = () => {
    const slip = readRows<BXDocument>(documents).find(({ type }) => type === PAY_IN_SLIP);
    if (slip?.url) openDocument(slip.url, { title: 'PayIn Slip' });
    else dispatch(showError('Your PayIn slip not generated yet. Please contact to support team.'));
  };
  return (
    <View style={styles.header}>
      {isKnown && (
        <ZVText fontType="bold" style={styles.middle}>
          {`Available Balance :   ₹${Math.round(Number(balance))}`}
        </ZVText>
      )}
      {hasFailed && <RetryNote text="Your balance did not load." onPress={reload} />}
      <ZVButton value="Download Pay In Slip" buttonType="wired" onPress={showSlip} />
      {balance === 0 && <ZVText style={styles.steps}>{FIRST_STEPS}</ZVText>}
    </View>
  );
}

const nothing = <NoDataFound message="No transactions yet" />;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { paddingVertical: 14, gap: 8 },
  middle: { textAlign: 'center' },
  steps: { marginHorizontal: 12, lineHeight: 24 },
});
