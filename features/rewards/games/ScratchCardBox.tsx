import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CloseCross } from '../../../components/dialogs/DialogCard';
import { ZVActivityIndicator } from '../../../components/kit/ZVActivityIndicator';
import { ModalContainer } from '../../../components/ModalContainer';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { fonts } from '../../../config/fonts';
import { Text } from '../../../platform/Text';
import { reportEvent } from '../../../services/reportEvent';
import { useAppDispatch } from '../../../store';
import { widthScale } from '../../../utils/scale';
import { updateScratchContestApi } from '../actions/scratchCards';
import type { ScratchCardItem } from '../slices/loyalty';
import { ScratchCardFace } from './ScratchCardFace';

type Props = ScratchCardItem & {
  /** Whether the cards are on their way, which `openLoading` says beforehand. */
  isLoading: boolean;
  openLoading: () => void;
};

/** A card in the grid, and the pop-up in which the partner scratches it. */
export function ScratchCardBox({ isLoading, openLoading, ...card }: Props) {
  const dispatch = useAppDispatch();
  const { scratch_card_unique_code, offer_name, is_scratched } = card;
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const reveal = () => {
    openLoading();
    void dispatch(updateScratchContestApi({ scratch_card_unique_code }));
    reportEvent(Events.CONTEST_SCRATCH_CARD_WIN);
  };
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
            onAction={reveal}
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
