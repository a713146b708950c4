import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RetryNote } from '../../../components/kit/RetryNote';
import { useLoad } from '../../../components/kit/useLoad';
import { ZVCheckBox } from '../../../components/kit/ZVCheckBox';
import { ZVText } from '../../../components/kit/ZVText';
import { colors } from '../../../config/colors';
import { staticUrl } from '../../../config/staticUrl';
import { downloadFile } from '../../../services/downloads';
import { store, useAppDispatch } from '../../../store';
import { getBankDetail } from '../actions/kyc';
import { Board, DocumentPage, ForwardButton } from './DocumentPage';
import { type DocumentTabs, firstMissing } from './documents';
import { useDocument } from './useDocument';

/** The partner compares his bank details, accepts the terms and hands in a cancelled cheque. */
export function UploadCheque() {
  const dispatch = useAppDispatch();
  const { navigate } = useNavigation<NavigationProp<DocumentTabs>>();
  const cheque = useDocument('5');
  const [isAccepted, setAccepted] = useState(true);
  const { reply: bank, hasFailed, reload } = useLoad(() => dispatch(getBankDetail()));

  const goOn = () => {
    const missing = firstMissing(store.getState().app.kyc.status);
    if (missing) navigate(missing);
  };
  return (
    <DocumentPage
      document={cheque}
      disableError={isAccepted ? undefined : 'Please accept the terms & conditions.'}
      refreshMore={reload}
    >
      {hasFailed && !bank && <RetryNote text="Your bank details did not load." onPress={reload} />}
      <Board label="Account Holder's Name" value={bank?.account_holder_name} />
      <Board label="Account Number" value={bank?.bank_account_number} />
      <Board label="Bank" value={bank?.bank_name} />
      <Board label="IFSC" value={bank?.bank_ifsc} />
      <Board label="Branch" value={bank?.bank_branch} />
      <View style={styles.consent}>
        <ZVCheckBox
          accessibilityLabel="I accept the POS Terms & Conditions"
          checked={isAccepted}
          onChange={setAccepted}
        />
        <ZVText style={styles.text}>
          I accept the POS{' '}
          <ZVText
            accessibilityRole="link"
            color={colors.accent}
            style={styles.link}
            onPress={() => void downloadFile(staticUrl.KYCTerms, true)}
          >
            Terms & Conditions
          </ZVText>{' '}
          of Norvane Insurance Broking Pvt Ltd.
        </ZVText>
      </View>
      <ForwardButton document={cheque} value="Submit" active={!!cheque.file && isAccepted} onPress={goOn} />
    </DocumentPage>
  );
}

const styles = StyleSheet.create({
  consent: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1, lineHeight: 20 },
  link: { textDecorationLine: 'underline' },
});
