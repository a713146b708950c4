import { useEffect } from 'react';

import { NoDataFound } from '../../../components/cards/NoDataFound';
import { ZVLoader } from '../../../components/kit/ZVLoader';
import { PagedList } from '../../../components/list/PagedList';
import { isBeforeLast, usePager } from '../../../components/list/pager';
import { useAppDispatch } from '../../../store';
import { usePartnerCode } from '../../../store/partner';
import { navigate } from '../../../utils/navigation';
import { readRows } from '../../../utils/rows';
import { getRecentProposal } from '../../transactions/actions/oldTransactions';
import type { RecentProposalRecord } from '../../transactions/slices/rows';
import { TicketQueue } from '../actions/tickets';
import { ProposalView } from './ProposalView';

const renderProposal = (item: RecentProposalRecord) => (
  <ProposalView
    {...item}
    viewDetails="View Details"
    onPress={() =>
      navigate('SubmitTicket', {
        queue: TicketQueue.PAYMENT_DEDUCTED,
        title: 'Policy Not Issued Details',
        item,
      })
    }
  />
);

/** What was paid of late: the partner picks the proposal whose policy was never issued. */
export function RecentProposal() {
  const dispatch = useAppDispatch();
  const executive_code = usePartnerCode();
  const shown = usePager<RecentProposalRecord, string | undefined>(async (code, page) => {
    const reply = await dispatch(getRecentProposal(code, page));
    return reply && { rows: readRows(reply.results), hasMore: isBeforeLast(reply, page) };
  });
  const { pager, running } = shown;
  useEffect(() => void pager.load(executive_code), [pager, executive_code]);
  return (
    <>
      <ZVLoader loading={running === 'first'} />
      <PagedList
        {...shown}
        renderRow={renderProposal}
        onRefresh={() => void pager.load(executive_code, 'refresh')}
        empty={<NoDataFound message="No data found" />}
      />
    </>
  );
}
