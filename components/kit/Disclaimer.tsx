import { StyleSheet } from 'react-native';

import { appConfig } from '../../config/appConfig';
import { colors } from '../../config/colors';
import { styleFontType } from '../../config/fontStyles';
import { Text } from '../../platform/Text';
import { heightScale } from '../../utils/scale';

const { legalName, identityNumber, placeOfBusiness, registeredOffice } = appConfig.company;
export const DISCLAIMER =
  `Insurance is the subject matter of solicitation. This app is operated by ${legalName}, ` +
  `Corporate Identity Number ${identityNumber}. Principal place of business: ${placeOfBusiness}. ` +
  `Registered office: ${registeredOffice}.`;

/** The legal footer: who runs the app. */
export const Disclaimer = () => <Text style={[styleFontType.medium, styles.text]}>{DISCLAIMER}</Text>;

const styles = StyleSheet.create({
  text: { textAlign: 'justify', color: colors.textColor, fontSize: heightScale(7.5) },
});
