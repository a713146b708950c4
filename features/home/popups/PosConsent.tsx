import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TextLink } from '../../../components/kit/TextLink';
import { ZVCheckBox } from '../../../components/kit/ZVCheckBox';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { ModalContainer } from '../../../components/ModalContainer';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { alert } from '../../../platform/alert';
import { useAppDispatch, useAppSelector } from '../../../store';
import { hideModal } from '../../../store/common/plain';
import { ZVFirebase } from '../../../utils/analytics';
import { openURL } from '../../../utils/links';
import {
  fetchUserConsentStatus,
  getConsentContract,
  POS_DOCUMENTS,
  updateUserConsent,
} from '../actions/feature';

const acceptance = {
  platform: '2',
  consent_details: [1, 2].map((consent_doc) => ({ consent_doc, is_accepted: true })),
};

/** Asks the partner to accept changed terms. There is no other way out of it. */
export function PosConsent({ show }: { show: boolean }) {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const contract = useAppSelector((state) => state.app.feature.get_contract.data);
  const [isAgreed, setAgreed] = useState(false);
  useEffect(() => {
    void dispatch(getConsentContract(POS_DOCUMENTS));
    void dispatch(fetchUserConsentStatus(POS_DOCUMENTS));
  }, [dispatch]);

  const accept = () => {
    if (!isAgreed) {
      alert('', 'Please choose Terms & Condition', [{ text: 'OK' }], { cancelable: false });
      return;
    }
    ZVFirebase.shootEvent(Events.POS_CONSENT_ACCEPT);
    dispatch(hideModal('POSCONSENT', { show: false }));
    void dispatch(updateUserConsent(acceptance));
  };

  const link = (label: string, position: number, event: string) => (
    <TextLink
      label={label}
      color="#5AA9FF"
      onPress={async () => {
        ZVFirebase.shootEvent(event);
        const documents = contract ?? (await dispatch(getConsentContract(POS_DOCUMENTS)));
        void openURL(documents?.[position]?.file ?? '');
      }}
    />
  );

  return (
    <ModalContainer isVisible={show} animationIn="slideInUp" animationOut="slideOutDown" style={styles.place}>
      <View style={[styles.panel, { paddingBottom: 20 + bottom }]}>
        <ZVText fontType="bold" color={colors.white} style={styles.notice}>
          Dear Advisor, our existing point of sale (POS) T&Cs have been changed. Request you to please accept
          new guidelines to continue using Zovimo services, the same will be emailed to you on your registered
          email id.
        </ZVText>
        <View style={styles.row}>
          <ZVCheckBox checked={isAgreed} onChange={setAgreed} accessibilityLabel="I agree" />
          <View style={styles.lines}>
            <View style={styles.line}>
              <ZVText size="small" color={colors.white}>
                I agree to updated POS
              </ZVText>
              {link('Terms & Conditions', 1, Events.POS_CONSENT_TERM_AND_CONDITION_DOCUMENT_URL)}
            </View>
            <View style={styles.line}>
              <ZVText size="small" color={colors.white}>
                including
              </ZVText>
              {link(
                'Communication Preferences.',
                0,
                Events.POS_CONSENT_COMMUNICATION_PREFERENCE_CONDITION_DOCUMENT_URL,
              )}
            </View>
          </View>
        </View>
        <ZVTouchButton value="ACCEPT" marginHorizontal={0} onPress={accept} />
      </View>
    </ModalContainer>
  );
}

const styles = StyleSheet.create({
  place: { justifyContent: 'flex-end' },
  panel: { padding: 20, gap: 16, backgroundColor: colors.black },
  notice: { lineHeight: 21 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  lines: { flex: 1 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
});
