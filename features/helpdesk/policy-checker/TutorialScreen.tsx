/*
 * Shows the instructions for checking a printed policy and leads on to the scanner. The screen has
 * no state and takes no parameters: the steps are drawn from a fixed list, and the button is its
 * only action.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { CardView } from '../../../components/cards/CardView';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { IconDisc } from '../../../components/pictures/IconDisc';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { ZVFirebase } from '../../../utils/analytics';
import { navigate } from '../../../utils/navigation';

/**
 * Each text is also the React key of its line, so no two may be equal. The numbers are part of the
 * texts and must be adjusted by hand when a step is added or moved.
 */
const steps = [
  'Step 1. Tap on the below button to scan the QR Code printed on the policy.',
  'Step 2. Place the QR Code of the policy document inside the frame for 2-3 seconds.',
  'Step 3. The App will scan the QR Code and display contents in next screen.',
  'Step 4: Please match the same with the policy in your hand.',
];

/** Explains how to check a printed policy. */
export function TutorialScreen() {
  // The event is recorded before the scanner opens. No parameters go along, since the scanner
  // keeps track of the last code by itself.
  const continuePressed = () => {
    ZVFirebase.shootEvent(Events.QRCODE_TUTORIAL_SCREEN);
    navigate('QRCodeScreen');
  };
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <CardView>
        <View style={styles.card}>
          <IconDisc
            icon="qr-code-2"
            size={160}
            color={colors.accent}
            background="#D3DFFF"
            style={styles.picture}
          />
          {steps.map((step) => (
            <ZVText key={step}>{step}</ZVText>
          ))}
          <ZVTouchButton value="Touch to Scan QR Code" onPress={continuePressed} />
        </View>
      </CardView>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { padding: 14 },
  card: { padding: 20, gap: 16 },
  picture: { alignSelf: 'center' },
});
