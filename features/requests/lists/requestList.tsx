import type { Occasion } from '../../../components/list/pager';
import { TransactionListScreen } from '../../../components/list/TransactionListScreen';
import type { Thunk } from '../../../store';
import { navigate } from '../../../utils/navigation';
import type { PolicyIssuanceTicket, PolicyIssuanceTicketPage } from '../slices/records';
import { PolicyRequestCard } from './PolicyRequestCard';

/** What one list of requests has of its own. */
type Kind = {
  fetch: (
    page: number,
    isQuotation: boolean,
    occasion: Occasion,
  ) => Thunk<Promise<PolicyIssuanceTicketPage | undefined>>;
  /** Requests for quotations; the others are paid directly. */
  isQuotation: boolean;
  /** What a card shows beside the vehicle's number and the status. */
  label: string;
  valueOf: (ticket: PolicyIssuanceTicket) => string | undefined;
  hasDownload?: boolean;
  /** The screen that shows a request whole. It gets the request as `item`. */
  details: string;
  emptyCategory: string;
  reloadOn?: string;
};

/** Makes the screen that lists the partner's requests to the back office. */
export function requestList(kind: Kind) {
  const { fetch, isQuotation, label, valueOf, hasDownload, details, ...list } = kind;
  const open = (item: PolicyIssuanceTicket) => navigate(details, { item });
  const renderRow = (ticket: PolicyIssuanceTicket) => (
    <PolicyRequestCard
      ticket={ticket}
      label={label}
      value={valueOf(ticket)}
      hasDownload={hasDownload}
      onViewDetails={open}
    />
  );
  return function RequestList() {
    return (
      <TransactionListScreen
        {...list}
        fetch={(_, page, occasion) => fetch(page, isQuotation, occasion)}
        rowsOf={(reply) => reply.data}
        hasMore={(reply, page) => page < Number(reply.total_page)}
        renderRow={renderRow}
      />
    );
  };
}
