import { StyleSheet } from 'react-native';

import { ZVText, type ZVTextProps } from '../../components/kit/ZVText';
import { fonts } from '../../config/fonts';

/** A text of the intro. The app's faces have no Hindi letters, so Hindi takes the phone's own face and its weight. */
export function IntroText({ children, style, ...rest }: ZVTextProps & { children: string }) {
  const isBold = StyleSheet.flatten(style)?.fontFamily === fonts.montserratBold;
  const isHindi = /[\u0900-\u097f]/.test(children);
  return (
    <ZVText {...rest} style={[style, isHindi && (isBold ? styles.bold : styles.regular)]}>
      {children}
    </ZVText>
  );
}

const styles = StyleSheet.create({
  regular: { fontFamily: 'System' },
  bold: { fontFamily: 'System', fontWeight: 'bold' },
});
