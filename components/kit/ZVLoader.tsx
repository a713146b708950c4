import { StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import { Spinner } from '../../platform/Spinner';
import { ModalContainer } from '../ModalContainer';
import { ZVText } from './ZVText';

/** Blocks the screen with a message while something runs. */
export const ZVLoader = ({ loading, message = 'Loading...' }: { loading: boolean; message?: string }) => (
  <ModalContainer isVisible={loading}>
    <View style={styles.box} accessibilityRole="alert" accessibilityLabel={message}>
      <Spinner size="large" color={colors.primary} />
      <ZVText style={styles.message}>{message}</ZVText>
    </View>
  </ModalContainer>
);

const styles = StyleSheet.create({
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
