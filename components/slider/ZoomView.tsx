import { StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import { CloseCross } from '../dialogs/DialogCard';
import { ModalContainer } from '../ModalContainer';
import { ZoomablePicture } from '../ZoomablePicture';

type Props = {
  show: boolean;
  /** Closes the dialog. */ onPress: () => void;
  /** The picture's address. */ data?: string;
};

/** One picture of a screen in a white box, to be looked at closely. */
export const ZoomView = ({ show, onPress, data }: Props) => (
  <ModalContainer
    isVisible={show}
    backdropColor="rgba(52, 52, 52, 0.8)"
    onBackdropPress={onPress}
    onBackButtonPress={onPress}
  >
    <View style={styles.box}>
      {data && <ZoomablePicture uri={data} spinnerColor={colors.primary} />}
      <CloseCross onPress={onPress} style={styles.cross} />
    </View>
  </ModalContainer>
);

const styles = StyleSheet.create({
  box: { height: 260, overflow: 'hidden', backgroundColor: colors.white },
  cross: { position: 'absolute', top: 0, right: 0 },
});
