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

type Props = {
  /** As it was when the partner opened it: the list may be renewed meanwhile. */
  card?: ScratchCardItem;
  isVisible: boolean;
  close: () => void;
  onScratched: () => void;
  /** While the report is on its way. */
  isLoading: boolean;
};

/** Where the partner scratches a card. */
export const ScratchPopUp = ({ card, isVisible, close, onScratched, isLoading }: Props) => (
  <ModalContainer
    isVisible={isVisible}
    onBackButtonPress={close}
    backdropColor="rgba(0, 0, 0, 0.9)"
    style={styles.place}
  >
    <View style={styles.box}>
      <CloseCross onPress={close} color="#8f8e8c" style={styles.cross} />
      <Text style={styles.title}>Scratch and Win</Text>
      <ScratchCardFace offer_name={card?.offer_name} scratchable onAction={onScratched} />
    </View>
    <ZVActivityIndicator isLoading={isLoading} />
  </ModalContainer>
);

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
