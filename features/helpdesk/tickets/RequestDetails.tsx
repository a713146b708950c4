import { type RouteProp, useRoute } from '@react-navigation/native';

import { TicketDetails } from '../../../components/cards/TicketDetails';
import { TicketReply } from '../../../components/cards/TicketReply';
import { PlainEmptyMessage } from '../../../components/kit/PlainEmptyMessage';
import { useAppDispatch } from '../../../store';
import { readRows } from '../../../utils/rows';
import type { HelpdeskTicket } from '../../transactions/slices/rows';
import { submitFollowupAdditional } from '../actions/tickets';
import { RESOLVED } from './OpenRequestMain';
import { DOCUMENT, ticketReplyBody } from './ticketReply';

type Params = { item?: HelpdeskTicket; tag?: number };

/** The service waits for a document of the partner. */
const WAITS_FOR_PARTNER = 6;

type Followup = NonNullable<HelpdeskTicket['followups']>[number];
const toStep = ({ attachments, ...step }: Followup) => ({
  ...step,
  files: readRows<{ file?: string }>(attachments),
});

/** What became of one of his tickets. */
export function RequestDetails() {
  const dispatch = useAppDispatch();
  const { item, tag } = useRoute<RouteProp<{ RequestDetails: Params | undefined }>>().params ?? {};
  if (!item) return <PlainEmptyMessage />;
  const { id, title, status, assigned_to } = item;
  return (
    <TicketDetails
      heading={title}
      // The service names no branch of its own.
      ticket={{ ...item, branch: assigned_to }}
      followups={readRows<Followup>(item.followups)}
      toStep={toStep}
      stepLabel="Request status:"
      isResolved={tag === RESOLVED}
    >
      {status === WAITS_FOR_PARTNER && (
        <TicketReply
          slots={[DOCUMENT]}
          maxLength={200}
          faultOf={(files) => (files[DOCUMENT] ? undefined : 'Please provide a document')}
          send={(files, comment) =>
            dispatch(submitFollowupAdditional(ticketReplyBody(id, files[DOCUMENT], comment)))
          }
        />
      )}
    </TicketDetails>
  );
}
