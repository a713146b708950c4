import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AttachTile } from '../../../components/AttachTile';
import { CardView } from '../../../components/cards/CardView';
import { PartnerCareButton } from '../../../components/cards/PartnerCareButton';
import { TextArea } from '../../../components/kit/TextArea';
import { useSubmit } from '../../../components/kit/useSubmit';
import { findFault } from '../../../components/kit/validation';
import { ZVLoader } from '../../../components/kit/ZVLoader';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { useFormFiles } from '../../../components/useFormFiles';
import { KeyboardScroll } from '../../../platform/KeyboardScroll';
import { store, useAppDispatch } from '../../../store';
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
    const sender = store.getState().app.user.auth.data?.user ?? {};
    const reply = await dispatch(
      submitTicket(supportTicketBody(queue, ticket, sender, form.files, filesAtFault)),
    );
    // With a proposal, the list from which it was chosen goes too.
    if (reply !== undefined) ownScreen.close(item ? 2 : 1);
  });

  return (
    <KeyboardScroll
      style={styles.screen}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
    >
      {item && <ProposalView {...item} />}
      <CardView>
        <View style={styles.card}>
          <ZVText fontType="medium">
            {queue === TicketQueue.APP_PORTAL
              ? 'Screenshot of Issue'
              : 'Attach any supporting document\ne.g. Screenshot of any payment proof, RC copy etc.'}
          </ZVText>
          <View style={styles.tiles}>
            {SLOTS.map((slot) => (
              <AttachTile key={slot} form={form} slot={slot} shows="picture" caption="Upload Documents" />
            ))}
          </View>
        </View>
      </CardView>
      {!item && (
        <CardView>
          <View style={styles.card}>
            <TextArea
              header="Subject for your Request (max: 150 letters)"
              placeholder="Description"
              maxLength={150}
              height={70}
              value={ticket.title}
              onChangeText={(title) => setTicket((written) => ({ ...written, title }))}
            />
          </View>
        </CardView>
      )}
      <CardView>
        <View style={styles.card}>
          <TextArea
            header="Write a short description explaining your issue"
            placeholder="Description"
            maxLength={500}
            value={ticket.description}
            onChangeText={(description) => setTicket((written) => ({ ...written, description }))}
          />
        </View>
      </CardView>
      <ZVLoader loading={isSubmitting} />
      <ZVTouchButton
        value="Submit"
        active={Boolean(ticket.description) && form.isReady && !isSubmitting}
        onPress={() => void submit()}
      />
      <PartnerCareButton />
    </KeyboardScroll>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: '#F1F5FB' },
  content: { padding: 14, gap: 14 },
  card: { padding: 14, gap: 10 },
  tiles: { flexDirection: 'row', gap: 10 },
});
