import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { AttachTiles } from '../../../components/AttachTile';
import { FormCard, FormPage } from '../../../components/cards/FormPage';
import { PartnerCareButton } from '../../../components/cards/PartnerCareButton';
import { TextArea } from '../../../components/kit/TextArea';
import { useSubmit } from '../../../components/kit/useSubmit';
import { findFault } from '../../../components/kit/validation';
import { ZVLoader } from '../../../components/kit/ZVLoader';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { useFormFiles } from '../../../components/useFormFiles';
import { useAppDispatch } from '../../../store';
import { partner } from '../../../store/partner';
import { showError } from '../../../store/common/plain';
import { useOwnScreen } from '../../../utils/navigation';
import type { RecentProposalRecord } from '../../transactions/slices/rows';
import { type Queue, submitTicket, TicketQueue } from '../actions/tickets';
import { ProposalView } from './ProposalView';
import { checks, supportTicketBody, titleOf } from './supportTicket';

type Params = { queue?: Queue; title?: string; item?: RecentProposalRecord };

const SLOTS = ['file1', 'file2', 'file3'];

/** Raises a ticket in the partner's own words, with up to three photos. */
export function TicketSubmit() {
  const dispatch = useAppDispatch();
  const ownScreen = useOwnScreen();
  const { queue = TicketQueue.OTHERS, item } =
    useRoute<RouteProp<{ SubmitTicket: Params | undefined }>>().params ?? {};
  const [ticket, setTicket] = useState({ title: item ? titleOf(item) : '', description: '' });
  const [filesAtFault, setFilesAtFault] = useState<number>();
  const form = useFormFiles();

  const { submit, isSubmitting } = useSubmit(async () => {
    const fault = findFault(ticket, checks);
    if (fault) {
      setFilesAtFault((before) => before ?? Object.keys(form.files).length);
      return dispatch(showError(fault));
    }
    const sender = partner() ?? {};
    const reply = await dispatch(
      submitTicket(supportTicketBody(queue, ticket, sender, form.files, filesAtFault)),
    );
    // With a proposal, the list from which it was chosen goes too.
    if (reply !== undefined) ownScreen.close(item ? 2 : 1);
  });

  return (
    <FormPage>
      {item && <ProposalView {...item} />}
      <FormCard>
        <ZVText fontType="medium">
          {queue === TicketQueue.APP_PORTAL
            ? 'Screenshot of Issue'
            : 'Attach any supporting document\ne.g. Screenshot of any payment proof, RC copy etc.'}
        </ZVText>
        <AttachTiles form={form} slots={SLOTS} shows="picture" />
      </FormCard>
      {!item && (
        <FormCard>
          <TextArea
            header="Subject for your Request (max: 150 letters)"
            placeholder="Description"
            maxLength={150}
            height={70}
            value={ticket.title}
            onChangeText={(title) => setTicket((written) => ({ ...written, title }))}
          />
        </FormCard>
      )}
      <FormCard>
        <TextArea
          header="Write a short description explaining your issue"
          placeholder="Description"
          maxLength={500}
          value={ticket.description}
          onChangeText={(description) => setTicket((written) => ({ ...written, description }))}
        />
      </FormCard>
      <ZVLoader loading={isSubmitting} />
      <ZVTouchButton
        value="Submit"
        active={Boolean(ticket.description) && form.isReady && !isSubmitting}
        onPress={() => void submit()}
      />
      <PartnerCareButton />
    </FormPage>
  );
}
