import { type NavigationProp, useNavigation } from '@react-navigation/native';

import { DocumentPage, ForwardButton } from './DocumentPage';
import type { DocumentTabs } from './documents';
import { useDocument } from './useDocument';

export function UploadAadhaar() {
  const { navigate } = useNavigation<NavigationProp<DocumentTabs>>();
  const aadhaar = useDocument('3');
  return (
    <DocumentPage document={aadhaar}>
      <ForwardButton
        document={aadhaar}
        value="Next"
        active={!!aadhaar.file && !aadhaar.isRejected}
        onPress={() => navigate('4')}
      />
    </DocumentPage>
  );
}
