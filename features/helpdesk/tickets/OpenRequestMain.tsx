import { memo } from 'react';

import { TicketCard } from '../../../components/cards/TicketCard';
import { isBeforeLast } from '../../../components/list/pager';
import { type RowContext, TransactionListScreen } from '../../../components/list/TransactionListScreen';
import { navigate } from '../../../utils/navigation';
import { getOpenRequest, getResolvedRequest } from '../../transactions/actions/requests';
import type { CountedPage, HelpdeskTicket } from '../../transactions/slices/rows';

export const OPEN = 0;
export const RESOLVED = 1;
type List = { tag: number };

const tabs = [
  { id: OPEN, title: 'Show Open Request', params: { tag: OPEN } },
  { id: RESOLVED, title: 'Show Resolved Request', params: { tag: RESOLVED } },
];

const Ticket = memo(function Ticket({ item, tag }: { item: HelpdeskTicket; tag?: number }) {
  return (
    <TicketCard
      {...item}
      values={{ 'Service Request ID': item.id, 'Assigned To': item.assigned_to }}
      onViewDetails={() => navigate('RequestDetails', { item, tag })}
    />
  );
});
const renderTicket = (item: HelpdeskTicket, { tab }: RowContext<HelpdeskTicket, List>) => (
  <Ticket item={item} tag={tab?.params.tag} />
);

/** The partner's tickets: those under way, and those that are done with. */
export const OpenRequestMain = () => (
  <TransactionListScreen<CountedPage<HelpdeskTicket>, HelpdeskTicket, List>
    // What the two requests are called is the wrong way round.
    fetch={({ tag }, page) => (tag === OPEN ? getResolvedRequest(page) : getOpenRequest(page))}
    rowsOf={({ results }) => results}
    hasMore={isBeforeLast}
    renderRow={renderTicket}
    tabs={tabs}
    hasTabsOnTop
    emptyCategory="Policy request"
  />
);
