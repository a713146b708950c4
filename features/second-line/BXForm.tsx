import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SecretField } from '../../components/kit/SecretField';
import { ZVText } from '../../components/kit/ZVText';
import { baseStyle } from '../../config/baseStyle';
import { colors } from '../../config/colors';
import { KeyboardScroll } from '../../platform/KeyboardScroll';
import { PIN_LENGTH } from './entries';

/** The page and the card of the forms that lead into the second product line. */
export const BXForm = ({ heading, children }: { heading: string; children: ReactNode }) => (
  <KeyboardScroll style={styles.page} keyboardShouldPersistTaps="handled">
    <View style={styles.card}>
      <ZVText fontType="bold" size="xLarge" style={styles.middle}>
        {heading}
      </ZVText>
      {children}
      <ZVText fontType="bold" style={styles.middle}>
        Power By: Bryxo
      </ZVText>
    </View>
  </KeyboardScroll>
);

export const PinField = (props: ComponentProps<typeof SecretField>) => (
  <SecretField inputMode="numeric" maxLength={PIN_LENGTH} {...props} />
);

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  card: {
    margin: 14,
    paddingVertical: 24,
    gap: 8,
    borderRadius: 40,
    backgroundColor: colors.white,
    ...baseStyle.shadow,
  },
  middle: { textAlign: 'center' },
});
