import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Disclaimer } from '../../../components/kit/Disclaimer';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { IconDisc } from '../../../components/pictures/IconDisc';
import { Pulse } from '../../../components/Pulse';
import { colors } from '../../../config/colors';
import { replace } from '../../../utils/navigation';
import { heightScale, widthScale } from '../../../utils/scale';
import type { DocumentStack } from './documents';
import { FolderPicture } from './FolderPicture';

/** Stands in the place of the tabs once every document is in review or accepted. */
export function PendingCard({ accept = false }: { accept?: boolean }) {
  const navigation = useNavigation<NavigationProp<DocumentStack>>();
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {accept ? (
        <>
          <Pulse>
            <IconDisc icon="check" size={120} color={colors.white} background={colors.success} />
          </Pulse>
          <ZVText size="xLarge" fontType="bold">
            You are all set!
          </ZVText>
          <ZVText style={styles.text}>All your documents have been verified.</ZVText>
        </>
      ) : (
        <>
          <View style={styles.folder}>
            <FolderPicture />
            <Pulse>
              <IconDisc icon="hourglass-empty" size={100} color={colors.primary} background={colors.white} />
            </Pulse>
          </View>
          <ZVText size="large" style={styles.text}>
            Documents{' '}
            <ZVText size="large" fontType="bold" color={colors.primary}>
              Under Verification
            </ZVText>{' '}
            process.
          </ZVText>
          <ZVText style={styles.text}>We’ll notify you once they are verified.</ZVText>
        </>
      )}
      <View style={styles.buttons}>
        <ZVTouchButton
          value="Start Training"
          marginHorizontal={0}
          onPress={() => navigation.navigate('TermAndConditions')}
        />
        <ZVTouchButton
          value="Back to Home"
          buttonType="wired"
          marginHorizontal={0}
          onPress={() => replace('App')}
        />
      </View>
      <Disclaimer />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  content: { flexGrow: 1, alignItems: 'center', gap: 12, padding: 20, paddingTop: 40 },
  folder: {
    width: widthScale(260),
    height: heightScale(200),
    paddingTop: 24,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { textAlign: 'center' },
  buttons: { width: '100%', gap: 8, marginTop: 24, marginBottom: 'auto' },
});
