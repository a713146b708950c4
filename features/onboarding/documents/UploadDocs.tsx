import { useEffect, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';

import { ZVNavHeader } from '../../../components/header/ZVNavHeader';
import { Icon } from '../../../components/kit/Icon';
import { ZVText } from '../../../components/kit/ZVText';
import { colors } from '../../../config/colors';
import { Spinner } from '../../../platform/Spinner';
import { useAppDispatch, useAppSelector } from '../../../store';
import { getProfile } from '../actions/kyc';
import { outcomeOf } from './documents';
import { Tab } from './documentTabs';
import { PendingCard } from './PendingCard';
import { UploadAadhaar } from './UploadAadhaar';
import { UploadCheque } from './UploadCheque';
import { UploadEducationCertificate } from './UploadEducationCertificate';
import { UploadPAN } from './UploadPAN';
import { UploadPhoto } from './UploadPhoto';

/** What the newest reviews say. Some leave the earlier outcome as it was. */
function useOutcome() {
  const status = useAppSelector((state) => state.app.kyc.status);
  const [known, setKnown] = useState({ status, outcome: 'open' });
  if (status && status !== known.status) setKnown({ status, outcome: outcomeOf(status) ?? known.outcome });
  return known.outcome;
}

/** Where a partner hands in his documents and follows their review. */
export function UploadDocs() {
  const dispatch = useAppDispatch();
  const outcome = useOutcome();
  // What he has typed would go with the tabs.
  const [isEditing, setEditing] = useState(false);
  const [loading, setLoading] = useState<'runs' | 'failed' | 'done'>('runs');
  useEffect(() => {
    void dispatch(getProfile()).then((partner) => setLoading(partner ? 'done' : 'failed'));
  }, [dispatch]);

  return (
    <View style={styles.screen}>
      <StatusBar backgroundColor={colors.white} barStyle="dark-content" />
      <ZVNavHeader showHome />
      {loading === 'runs' ? (
        <View style={styles.middle}>
          <Spinner size="large" color={colors.primary} />
        </View>
      ) : loading === 'failed' ? (
        <View style={styles.middle}>
          <Icon name="error-outline" size={48} color={colors.error} />
          <ZVText style={styles.failure}>Somthing went wrong. Please try again later.</ZVText>
        </View>
      ) : outcome === 'open' || isEditing ? (
        <Tab.Navigator isDone={outcome !== 'open'} onEditing={setEditing}>
          <Tab.Screen name="1" component={UploadPhoto} />
          <Tab.Screen name="2" component={UploadPAN} />
          <Tab.Screen name="3" component={UploadAadhaar} />
          <Tab.Screen name="4" component={UploadEducationCertificate} />
          <Tab.Screen name="5" component={UploadCheque} />
        </Tab.Navigator>
      ) : (
        <PendingCard accept={outcome === 'accepted'} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 20 },
  failure: { textAlign: 'center' },
});
