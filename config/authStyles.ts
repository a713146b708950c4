import { StyleSheet } from 'react-native';

import { heightScale } from '../utils/scale';
import { colors } from './colors';
import { fonts } from './fonts';

const centredRow = { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' } as const;

/** Texts and layout of the forms through which a partner signs in or completes his registration. */
export const AuthStyles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  version: { alignSelf: 'center', marginTop: 6 },
  scroll: { flexGrow: 1 },
  form: { flex: 1, paddingHorizontal: 16, paddingTop: 8 },
  headerView: { marginTop: 4, marginBottom: 6 },
  emailText: { marginLeft: 14, fontFamily: fonts.montserratMedium, fontSize: 13, color: colors.textColor },
  required: { color: '#ff4500' },
  note: { fontSize: 10, color: colors.hintColor },
  hint: { marginHorizontal: 14, marginBottom: 8, fontSize: 11, lineHeight: 16, color: colors.hintColor },
  title: {
    fontFamily: fonts.montserratBold,
    fontSize: 18,
    color: colors.indigo,
    textAlign: 'center',
    marginBottom: 6,
  },
  prompt: { marginVertical: 8, fontSize: 14, lineHeight: 20, textAlign: 'center' },
  links: { ...centredRow, flexWrap: 'wrap' },
  footer: { paddingHorizontal: 16, paddingBottom: 12 },
  marketing: { fontSize: heightScale(10), textAlign: 'center' },
});
