import { type ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { ZVText } from '../../../components/kit/ZVText';
import { fonts } from '../../../config/fonts';

type Props = { name: string; image?: ReactNode; onPress: () => void };

/** A tile of the financial products: a fifth of its row wide, with a label of one or two lines. */
export const TrivonaPlan = ({ name, image, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={name.replace('\n', ' ')}
    onPress={() => onPress()}
    style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
  >
    {image}
    <ZVText style={styles.name}>{name}</ZVText>
  </Pressable>
);

const styles = StyleSheet.create({
  tile: { width: '20%', minHeight: 44, paddingTop: 18, alignItems: 'center', gap: 6 },
  pressed: { opacity: 0.6 },
  name: { fontSize: 11, fontFamily: fonts.montserratSemiBold, textAlign: 'center' },
});
