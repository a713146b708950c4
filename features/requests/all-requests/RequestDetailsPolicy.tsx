import { type RouteProp, useRoute } from '@react-navigation/native';

import { TicketDetails } from '../../../components/cards/TicketDetails';
import { TicketReply } from '../../../components/cards/TicketReply';
import { PlainEmptyMessage } from '../../../components/kit/PlainEmptyMessage';
import { useAppDispatch } from '../../../store';
import { readRows } from '../../../utils/rows';
import { text } from '../../../utils/strings';
import { submitTicketFollowup } from '../../helpdesk/actions/tickets';
import type { PolicyIssuanceTicket, TicketFollowup } from '../slices/records';
import { slotReplyBody } from '../timeline/followupReply';
import { isResolved } from './openRequestScreens';

type Route = RouteProp<{ Request: { item?: PolicyIssuanceTicket } | undefined }>;

/** In these states of a request the back office hears what the partner has to add. */
const STATES_WITH_REPLY = [2, 3];

const toStep = ({ attached_attachments, ...step }: TicketFollowup) => ({
  ...step,
  files: readRows<{ file?: string }>(attached_attachments),
});

/** What became of a request for a policy, and the partner's answer. */
export function RequestDetailsPolicy() {
  const dispatch = useAppDispatch();
  const item = useRoute<Route>().params?.item;
  if (!item) return <PlainEmptyMessage />;
  const { ticket_id, policy_issuance_sub_status: subStatus } = item;
  return (
    <TicketDetails
      heading={`Policy Issuance Request: ${text(ticket_id)}`}
      ticket={{ ...item, id: ticket_id }}
      followups={readRows<TicketFollowup>(item.followups)}
      toStep={toStep}
      stepLabel="Request Received:"
      isResolved={isResolved(item)}
    >
      {STATES_WITH_REPLY.includes(Number(subStatus)) && (
        <TicketReply
          slots={['file1', 'file2', 'file3']}
          maxLength={150}
          faultOf={(files, comment) =>
            comment || Object.keys(files).length
              ? undefined
              : 'Please provide either a document or comment to proceed.'
          }
          send={(files, comment) => dispatch(submitTicketFollowup(slotReplyBody(item, comment, files)))}
        />
      )}
    </TicketDetails>
  );
}
