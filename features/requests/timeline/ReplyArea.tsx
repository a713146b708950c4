import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVActivityIndicator } from '../../../components/kit/ZVActivityIndicator';
import { alert } from '../../../platform/alert';
import type { PickedFile } from '../../../platform/pickers';
import { useAppDispatch } from '../../../store';
import { navigate, useOwnScreen } from '../../../utils/navigation';
import { readRows } from '../../../utils/rows';
import { submitTicketFollowup } from '../../helpdesk/actions/tickets';
import type { InsurerPreference, PolicyIssuanceTicket, TicketFollowup } from '../slices/records';
import { Downloads } from './Downloads';
import { answered, followupReplyBody, type PhotoFields, replyAreaOf } from './followupReply';
import { FollowupReplyPanel, ModificationPanel } from './FollowupReplyPanel';
import { QuoteCard } from './QuoteCard';

type Props = {
  item: PolicyIssuanceTicket;
  /** The last one, which the partner answers. */
  followup: TicketFollowup;
  photoFields: PhotoFields;
  scrollToFooter: () => void;
};

/** What the partner can do about the last news of his request. */
export function ReplyArea({ item, followup, photoFields, scrollToFooter }: Props) {
  const dispatch = useAppDispatch();
  const ownScreen = useOwnScreen();
  const { submit, isSubmitting } = useSubmit(async (comment: string, photos: PickedFile[]) => {
    const body = followupReplyBody(item, comment, photos, photoFields);
    if ((await dispatch(submitTicketFollowup(body))) === undefined) return;
    answered.add(item);
    alert('Success', 'Submitted successfully');
    ownScreen.close();
  });
  const reply = (comment: string, photos: PickedFile[]) => void submit(comment, photos);

  const proceed = (insurancePreference: InsurerPreference) => {
    const { ticket_id, policy_issuance_status, policy_issuance_sub_status } = item;
    const quote = { ticket_id, policy_issuance_status, policy_issuance_sub_status, insurancePreference };
    navigate('PaymentOption', { item: quote, request: item });
  };

  const area = replyAreaOf(item, followup);
  return (
    <>
      {area === 'documents' && <FollowupReplyPanel remarkTitle="Additional Requirements" onSubmit={reply} />}
      {area === 'quotes' && (
        <>
          {readRows<InsurerPreference>(item.insurer_preferences).map((quote, place) => (
            <QuoteCard key={place} quote={quote} onProceed={() => proceed(quote)} />
          ))}
          <ModificationPanel
            remarkTitle="Modification Remarks"
            onSubmit={reply}
            scrollToFooter={scrollToFooter}
          />
        </>
      )}
      {area === 'payment' && (
        <>
          <Downloads files={[followup.payment_links].flat().slice(0, 1)} />
          <FollowupReplyPanel onSubmit={reply} />
        </>
      )}
      <ZVActivityIndicator isLoading={isSubmitting} />
    </>
  );
}
