import { Linking, Pressable, StyleSheet, View } from 'react-native';

import { colors } from '../config/colors';
import { Events } from '../config/events';
import { log } from '../platform/log';
import { ZVFirebase } from '../utils/analytics';
import { ModalContainer } from './ModalContainer';
import { ZVButton } from './kit/ZVButton';
import { ZVText } from './kit/ZVText';

type Props = {
  show: boolean;
  message: string;
  /** Whether the back button and a tap beside the card close the prompt. */
  cancelable?: boolean;
  /** The app's page in the store. */
  storeUrl?: string;
  /** A "major" update can't be put off. */
  updateType?: string;
  /** The host decides whether the prompt really closes. */
  closeModal?: (show?: boolean) => void;
};

/** Tells the partner of a newer version and leads him to the store. */
export function UpdateAppPopup({
  show,
  message,
  cancelable = true,
  storeUrl,
  updateType,
  closeModal,
}: Props) {
  const cancel = cancelable ? () => closeModal?.() : undefined;
  const update = () => {
    ZVFirebase.shootEvent(Events.FORCE_UPDATE);
    closeModal?.(false);
    if (storeUrl) Linking.openURL(storeUrl).catch((error) => log.warn('The store page did not open', error));
  };
  return (
    <ModalContainer isVisible={show} onBackdropPress={cancel} onBackButtonPress={cancel}>
      <View style={styles.card}>
        <ZVText fontType="medium" color={colors.black} style={styles.message}>
          {message}
        </ZVText>
        <View style={styles.update}>
          <ZVButton value="UPDATE NOW" onPress={update} />
        </View>
        {updateType !== 'major' && (
          <Pressable accessibilityRole="button" style={styles.later} onPress={() => closeModal?.(false)}>
            <ZVText fontType="medium" color={colors.accent}>
              Later
            </ZVText>
          </Pressable>
        )}
      </View>
    </ModalContainer>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '70%',
    alignSelf: 'center',
    alignItems: 'center',
    paddingVertical: 24,
    borderRadius: 16,
    backgroundColor: colors.white,
  },
  message: { fontSize: 16, lineHeight: 23, textAlign: 'center', marginHorizontal: 20, marginBottom: 16 },
  // The button keeps some room at its sides.
  update: { width: '82%' },
  later: { minWidth: 88, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
