import { type NavigationProp, useNavigation } from '@react-navigation/native';

import { fullName } from '../../../utils/names';
import { Board, DocumentPage, ForwardButton } from './DocumentPage';
import type { DocumentTabs } from './documents';
import { useDocument } from './useDocument';

export function UploadPAN() {
  const { navigate } = useNavigation<NavigationProp<DocumentTabs>>();
  const pan = useDocument('2');
  return (
    <DocumentPage document={pan}>
      <Board label="Full Name" value={fullName(pan.partner ?? undefined)} />
      <Board label="PAN Number" value={pan.partner?.userprofile?.pan_number} />
      <ForwardButton
        document={pan}
        value="Next"
        active={!!pan.file && !pan.isRejected}
        onPress={() => navigate('3')}
      />
    </DocumentPage>
  );
}
