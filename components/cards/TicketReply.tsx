import { useState } from 'react';

import { alert } from '../../platform/alert';
import { shrinkPhoto } from '../../platform/crop';
import type { PickedFile } from '../../platform/pickers';
import { useOwnScreen } from '../../utils/navigation';
import { AttachTiles } from '../AttachTile';
import { TextArea } from '../kit/TextArea';
import { useSubmit } from '../kit/useSubmit';
import { ZVLoader } from '../kit/ZVLoader';
import { ZVTouchButton } from '../kit/ZVTouchButton';
import { useFormFiles } from '../useFormFiles';

type Files = Record<string, PickedFile | undefined>;
type Props = {
  /** The fields of its photos. */
  slots: string[];
  maxLength: number;
  /** What the partner hears when too little is there to be sent. */
  faultOf: (files: Files, comment: string) => string | undefined;
  /** Gives nothing after a failure. */
  send: (files: Files, comment: string) => Promise<unknown>;
};

/** The partner's answer on a ticket that waits for him. */
export function TicketReply({ slots, maxLength, faultOf, send }: Props) {
  const ownScreen = useOwnScreen();
  const [comment, setComment] = useState('');
  const form = useFormFiles(shrinkPhoto);

  const { submit, isSubmitting } = useSubmit(async () => {
    const fault = faultOf(form.files, comment);
    if (fault) return alert('', fault);
    // The list behind the ticket goes too: it doesn't know of the answer.
    if ((await send(form.files, comment)) !== undefined) ownScreen.close(2);
  });

  return (
    <>
      <AttachTiles form={form} slots={slots} shows="name" caption="Upload Document" />
      <TextArea
        placeholder="Add comment to reply..."
        maxLength={maxLength}
        height={90}
        value={comment}
        onChangeText={setComment}
      />
      <ZVLoader loading={isSubmitting} />
      <ZVTouchButton value="Reply" active={form.isReady && !isSubmitting} onPress={() => void submit()} />
    </>
  );
}
