import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ZVImage } from '../../../components/kit/ZVImage';
import { ZVText } from '../../../components/kit/ZVText';
import { ModalContainer } from '../../../components/ModalContainer';

const INK = '#4d8e50';

/** The notice after a deletion. It closes by itself. */
export function SuccessModal({ openModal, close }: { openModal: boolean; close: () => void }) {
  const { bottom } = useSafeAreaInsets();
  const end = useEffectEvent(close);
  useEffect(() => {
    if (!openModal) return undefined;
    const timer = setTimeout(() => end(), 3000);
    return () => clearTimeout(timer);
  }, [openModal]);
  return (
    <ModalContainer
      isVisible={openModal}
      animationIn="slideInUp"
      animationOut="slideOutDown"
      backdropOpacity={0}
      style={[styles.place, { paddingBottom: bottom + 10 }]}
    >
      <View accessibilityRole="alert" style={styles.notice}>
        <ZVImage name="check-circle" size={22} color={INK} />
        <ZVText fontType="medium" color={INK}>
          Leads deleted successfully
        </ZVText>
      </View>
    </ModalContainer>
  );
}

const styles = StyleSheet.create({
  place: { justifyContent: 'flex-end', paddingHorizontal: 10 },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 14,
    gap: 10,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: '#b0debd',
    backgroundColor: '#daf9e3',
  },
});
