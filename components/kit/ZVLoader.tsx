import { ActivityIndicator, Modal, StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import { ZVText } from './ZVText';

const ignoreBack = () => {};

/** Blocks the screen with a message while something runs. */
export function ZVLoader({ loading, message = 'Loading...' }: { loading: boolean; message?: string }) {
  return (
    <Modal
      transparent
      statusBarTranslucent
      animationType="fade"
      visible={loading}
      onRequestClose={ignoreBack}
    >
      <View style={styles.ground}>
        <View style={styles.box} accessibilityRole="alert" accessibilityLabel={message}>
          <ActivityIndicator size="large" color={colors.primary} />
          <ZVText style={styles.message}>{message}</ZVText>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, justifyContent: 'center', padding: 30, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    minWidth: 240,
    maxWidth: 400,
    gap: 20,
    padding: 24,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  message: { flexShrink: 1 },
});
