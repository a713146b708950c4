import { Pressable, StyleSheet, View } from 'react-native';

import { Icon } from '../../components/kit/Icon';
import { ZVText } from '../../components/kit/ZVText';
import { ModalContainer } from '../../components/ModalContainer';
import { colors } from '../../config/colors';

type Props = { modalVisible?: boolean; closeModal?: () => void };

/** Tells that a ticket has been raised, until the partner closes it. */
export const TicketRaisedModal = ({ modalVisible = false, closeModal }: Props) => (
  <ModalContainer isVisible={modalVisible} backdropColor="#808080" backdropOpacity={0.8} style={styles.place}>
    <View style={styles.box} accessibilityRole="alert">
      <Icon name="check-circle" size={28} color={colors.success} />
      <ZVText fontType="medium" style={styles.text}>
        Ticket Raised Successfully
      </ZVText>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Close"
        style={styles.close}
        onPress={closeModal}
      >
        <Icon name="close" size={20} color={colors.textColor} />
      </Pressable>
    </View>
  </ModalContainer>
);

const styles = StyleSheet.create({
  place: { justifyContent: 'flex-start', alignItems: 'flex-end', padding: 16, paddingTop: 64 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 14,
    borderRadius: 14,
    backgroundColor: colors.white,
  },
  text: { flexShrink: 1 },
  close: { width: 44, height: 52, alignItems: 'center', justifyContent: 'center' },
});
