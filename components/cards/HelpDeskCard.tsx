import { type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { baseStyle } from '../../config/baseStyle';
import { colors } from '../../config/colors';
import { heightScale } from '../../utils/scale';
import { ZVText } from '../kit/ZVText';
import { IconDisc } from '../pictures/IconDisc';

type Props = {
  title: string;
  text?: string;
  image?: ReactNode;
  borderColor?: string;
  onClick?: () => void;
};

/** A large tile that says what it leads to. It stands in a `Grid` of two columns. */
export const HelpDeskCard = ({ title, text, image, borderColor = colors.hintColor, onClick }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={[title, text].filter(Boolean).join(', ')}
    onPress={() => onClick?.()}
    style={({ pressed }) => [styles.card, { borderColor }, pressed && styles.pressed]}
  >
    {image}
    <ZVText fontType="bold" style={styles.title}>
      {title}
    </ZVText>
    {!!text && (
      <ZVText size="small" color={colors.hintColor}>
        {text}
      </ZVText>
    )}
    <View style={styles.arrow}>
      <IconDisc
        icon="arrow-forward"
        size={24}
        color={colors.primary}
        background={colors.white}
        style={styles.ring}
      />
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    minHeight: heightScale(125),
    paddingVertical: 12,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 14,
    backgroundColor: colors.white,
    ...baseStyle.shadow,
  },
  pressed: { opacity: 0.6 },
  title: { marginTop: 8, marginBottom: 2 },
  arrow: { flexGrow: 1, paddingTop: 6, alignItems: 'flex-end', justifyContent: 'flex-end' },
  ring: { borderWidth: 1, borderColor: colors.primary },
});
