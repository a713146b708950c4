import { useState } from 'react';

import { AttachTile } from '../../../components/AttachTile';
import { TextArea } from '../../../components/kit/TextArea';
import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVLoader } from '../../../components/kit/ZVLoader';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { useFormFiles } from '../../../components/useFormFiles';
import { alert } from '../../../platform/alert';
import { shrinkPhoto } from '../../../platform/crop';
import { useAppDispatch } from '../../../store';
import { useOwnScreen } from '../../../utils/navigation';
import { submitFollowupAdditional } from '../actions/tickets';
import { DOCUMENT, ticketReplyBody } from './ticketReply';

/** The partner's answer on a ticket that waits for him: a document, and a comment if he likes. */
export function TicketReply({ id }: { id: number }) {
  const dispatch = useAppDispatch();
  const ownScreen = useOwnScreen();
  const [comment, setComment] = useState('');
  const form = useFormFiles(shrinkPhoto);
  const document = form.files[DOCUMENT];

  const { submit, isSubmitting } = useSubmit(async () => {
    if (!document) return alert('', 'Please provide a document');
    const reply = await dispatch(submitFollowupAdditional(ticketReplyBody(id, document, comment)));
    // The list behind the ticket goes too: it doesn't know of the answer.
    if (reply !== undefined) ownScreen.close(2);
  });

  return (
    <>
      <AttachTile form={form} slot={DOCUMENT} shows="name" caption="Upload Document" />
      <TextArea
        placeholder="Add comment to reply..."
        maxLength={200}
        height={90}
        value={comment}
        onChangeText={setComment}
      />
      <ZVLoader loading={isSubmitting} />
      <ZVTouchButton value="Reply" active={form.isReady && !isSubmitting} onPress={() => void submit()} />
    </>
  );
}
