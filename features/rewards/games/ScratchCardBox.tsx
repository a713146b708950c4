import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CloseCross } from '../../../components/dialogs/DialogCard';
import { ZVActivityIndicator } from '../../../components/kit/ZVActivityIndicator';
import { ModalContainer } from '../../../components/ModalContainer';
import { colors } from '../../../config/colors';
import { fonts } from '../../../config/fonts';
import { Text } from '../../../platform/Text';
import { widthScale } from '../../../utils/scale';
import type { ScratchCardItem } from '../slices/loyalty';
import { ScratchCardFace } from './ScratchCardFace';

type Props = Pick<ScratchCardItem, 'offer_name' | 'is_scratched'> & {
  onScratched: () => void;
  /** While the report is on its way. */
  isLoading: boolean;
};

/** A card in the grid, and the pop-up in which the partner scratches it. */
export function ScratchCardBox({ offer_name, is_scratched, onScratched, isLoading }: Props) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <ScratchCardFace offer_name={offer_name} is_scratched={is_scratched} onAction={() => setOpen(true)} />
      <ModalContainer
        isVisible={isOpen}
        onBackButtonPress={close}
        backdropColor="rgba(0, 0, 0, 0.9)"
        style={styles.place}
      >
        <View style={styles.box}>
          <CloseCross onPress={close} color="#8f8e8c" style={styles.cross} />
          <Text style={styles.title}>Scratch and Win</Text>
          <ScratchCardFace
            offer_name={offer_name}
            is_scratched={is_scratched}
            scratchable
            onAction={onScratched}
          />
        </View>
        <ZVActivityIndicator isLoading={isLoading} />
      </ModalContainer>
    </>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center' },
  box: {
    width: widthScale(240),
    height: widthScale(380),
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 15,
    backgroundColor: colors.white,
  },
  cross: { position: 'absolute', top: 5, right: 5 },
  title: { fontSize: widthScale(17), fontFamily: fonts.montserratBold, color: '#535353' },
});
