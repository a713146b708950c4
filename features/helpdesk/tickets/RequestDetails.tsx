import { type RouteProp, useRoute } from '@react-navigation/native';

import { FormCard, FormPage } from '../../../components/cards/FormPage';
import { Cells, Rule } from '../../../components/cards/ListCard';
import { PlainEmptyMessage } from '../../../components/kit/PlainEmptyMessage';
import { ZVText } from '../../../components/kit/ZVText';
import { readRows } from '../../../components/list/pager';
import { RowGuard } from '../../../components/list/RowGuard';
import { colors } from '../../../config/colors';
import { downloadFile } from '../../../services/downloads';
import { dateformat, writeMoment } from '../../../utils/dates';
import type { HelpdeskTicket } from '../../transactions/slices/rows';
import { type Followup, HelpdeskFollowupView } from './HelpdeskFollowupView';
import { RESOLVED } from './OpenRequestMain';
import { TicketReply } from './TicketReply';

type Params = { item?: HelpdeskTicket; tag?: number };

/** The service waits for a document of the partner. */
const WAITS_FOR_PARTNER = 6;

/** What became of a ticket so far. */
export function RequestDetails() {
  const { item, tag } = useRoute<RouteProp<{ RequestDetails: Params | undefined }>>().params ?? {};
  if (!item) return <PlainEmptyMessage />;
  const { id, title, status, transaction_date, assigned_to, created, followups } = item;
  const renderFollowup = (followup: Followup) => (
    <HelpdeskFollowupView
      {...followup}
      isResolved={tag === RESOLVED}
      onPressDownload={(file) => void downloadFile(file)}
    />
  );
  return (
    <FormPage>
      <FormCard>
        <ZVText size="large" fontType="bold">
          {title}
        </ZVText>
        <ZVText>{`Quotation request for vehicle no : ${title ?? ''}`}</ZVText>
        <ZVText size="small" color={colors.hintColor}>
          {dateformat(new Date(transaction_date ?? NaN), 'dd-MMM-yyyy')}
        </ZVText>
        <Rule />
        <Cells
          values={{
            'Service Request ID': id,
            'Assigned To Branch': assigned_to,
            'Assigned To': assigned_to,
            'Request Received On': writeMoment(created),
          }}
        />
        <Rule />
        {readRows<Followup>(followups).map((followup, i) => (
          <RowGuard key={i} row={followup} render={renderFollowup} />
        ))}
        {status === WAITS_FOR_PARTNER && <TicketReply id={id} />}
      </FormCard>
    </FormPage>
  );
}
