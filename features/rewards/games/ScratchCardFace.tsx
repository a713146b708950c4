import { Pressable, StyleSheet, View } from 'react-native';

import { fonts } from '../../../config/fonts';
import { Text } from '../../../platform/Text';
import { heightScale, widthScale } from '../../../utils/scale';
import { CARD, CardCover, Scratcher } from './Scratcher';

type Props = {
  offer_name?: string | null;
  is_scratched?: boolean;
  /** The cover can be scratched off; otherwise a tap on it is the action. */
  scratchable?: boolean;
  onAction?: () => void;
};

/** What a card has won, under its cover until that is gone. */
export const ScratchCardFace = ({
  offer_name,
  is_scratched = false,
  scratchable = false,
  onAction,
}: Props) => (
  <View style={CARD}>
    <View style={styles.frame} aria-hidden={!is_scratched && !scratchable}>
      <Text style={styles.title}>Congratulations for winning</Text>
      <Text style={styles.offer} numberOfLines={5}>
        {offer_name}
      </Text>
    </View>
    {!is_scratched && (
      <View style={StyleSheet.absoluteFill}>
        {scratchable ? (
          <Scratcher onAction={onAction} />
        ) : (
          <Pressable accessibilityRole="button" accessibilityLabel="Scratch card" onPress={onAction}>
            <CardCover />
          </Pressable>
        )}
      </View>
    )}
  </View>
);

const text = { textAlign: 'center', fontFamily: fonts.montserratBold, color: '#3E76D9' } as const;

const styles = StyleSheet.create({
  frame: {
    flex: 1,
    alignItems: 'center',
    padding: widthScale(12),
    borderWidth: heightScale(7),
    borderColor: '#FDCAA1',
  },
  title: { ...text, marginTop: heightScale(15), fontSize: widthScale(13.5) },
  offer: { ...text, marginTop: heightScale(5), fontSize: widthScale(15) },
});
