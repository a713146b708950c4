import { memo } from 'react';

import { TicketCard } from '../../../components/cards/TicketCard';
import { type ListTab, TransactionListScreen } from '../../../components/list/TransactionListScreen';
import { navigate } from '../../../utils/navigation';
import { text } from '../../../utils/strings';
import { getTransactionPolicyOpenRequest } from '../../transactions/actions/requests';
import type { PolicyIssuanceTicket, PolicyIssuanceTicketPage } from '../slices/records';

type List = { isResolved: boolean };

const RESOLVED = 5;
export const isResolved = (item: PolicyIssuanceTicket) => item.policy_issuance_status === RESOLVED;

const Request = memo(function Request({ item }: { item: PolicyIssuanceTicket }) {
  const { ticket_id, queue, branch } = item;
  return (
    <TicketCard
      queue={queue || `Policy Issuance Request_${text(ticket_id)}`}
      transaction_date={item.transaction_date}
      created={item.created}
      values={{ 'Service Request ID': ticket_id, 'Assigned To Branch': branch }}
      onViewDetails={() => navigate('RequestDetailsPolicy', { item })}
    />
  );
});

/** Makes a screen that lists the requests for policies of all kinds. */
const issuanceList = (lists: { tabs: ListTab<List>[] } | { fixed: List }) =>
  function RequestList() {
    return (
      <TransactionListScreen<PolicyIssuanceTicketPage, PolicyIssuanceTicket, List>
        {...lists}
        fetch={(_, page) => getTransactionPolicyOpenRequest(page)}
        rowsOf={({ data }) => data}
        hasMore={({ total_page }, page) => page < Number(total_page)}
        isShown={(row, list) => isResolved(row) === list.isResolved}
        renderRow={(item) => <Request item={item} />}
        hasTabsOnTop
        emptyCategory="Policy request"
      />
    );
  };

export const OpenMain = issuanceList({
  tabs: [
    { id: 0, title: 'Show Open Request', params: { isResolved: false } },
    { id: 1, title: 'Show Resolved Request', params: { isResolved: true } },
  ],
});

// The names of the two routes say the opposite of what they show.
export const OpenResolvedRequest = issuanceList({ fixed: { isResolved: false } });
export const OpenNewRequest = issuanceList({ fixed: { isResolved: true } });
