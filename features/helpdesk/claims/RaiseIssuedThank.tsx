import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { CardView } from '../../../components/cards/CardView';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { IconDisc } from '../../../components/pictures/IconDisc';
import { Events } from '../../../config/events';
import { ZVFirebase } from '../../../utils/analytics';
import { useOwnScreen } from '../../../utils/navigation';

/** Confirms a matter about a claim, with the number of its ticket. */
export function RaiseIssuedThank() {
  const ownScreen = useOwnScreen();
  const { ticket } = useRoute<RouteProp<{ Thank: { ticket?: string } | undefined }>>().params ?? {};
  const leave = () => {
    ZVFirebase.shootEvent(Events.RAISE_CLAIM_TO_HOME);
    ownScreen.close();
  };
  return (
    <View style={styles.screen}>
      <CardView>
        <View style={styles.card}>
          <IconDisc icon="check" size={120} color="#20A36B" background="#D3F3E3" />
          <ZVText size="large" fontType="bold" style={styles.text}>
            {'Great. Your Ticket Raised\nSuccessfully'}
          </ZVText>
          {!!ticket && <ZVText fontType="medium">{`Ticket No: ${ticket}`}</ZVText>}
          <View style={styles.button}>
            <ZVTouchButton value="Go to home page" onPress={leave} />
          </View>
        </View>
      </CardView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', padding: 16 },
  card: { alignItems: 'center', padding: 24, gap: 20 },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch' },
});
