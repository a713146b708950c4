import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { colors } from '../../config/colors';
import { ZVText } from './ZVText';

type Props = { header?: string; isRequired?: boolean; style?: StyleProp<TextStyle> };

/** The label above a field, with a star where something must be filled in. */
export const FieldHeader = ({ header, isRequired, style }: Props) => (
  <ZVText fontType="medium" style={style}>
    {header}
    {isRequired && <ZVText color={colors.primary}>*</ZVText>}
  </ZVText>
);

/** The outline of a field that stands under its label, and its ground where nothing can be changed. */
export const { box, fixed } = StyleSheet.create({
  box: {
    height: 45,
    marginVertical: 6,
    paddingHorizontal: 16,
    borderWidth: 1.5,
    borderColor: '#aaaaaa',
    borderRadius: 22,
    backgroundColor: colors.white,
  },
  fixed: { backgroundColor: '#f0f0f0' },
});
