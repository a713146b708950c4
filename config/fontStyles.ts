import { StyleSheet } from 'react-native';

import { fonts } from './fonts';

export const styleFontType = StyleSheet.create({
  light: { fontFamily: fonts.montserratLight },
  regular: { fontFamily: fonts.montserratRegular },
  medium: { fontFamily: fonts.montserratMedium },
  bold: { fontFamily: fonts.montserratBold },
});

export const styleFontSize = StyleSheet.create({
  small: { fontSize: 12 },
  medium: { fontSize: 14 },
  large: { fontSize: 16 },
  xLarge: { fontSize: 18 },
});
