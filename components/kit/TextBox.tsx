import { type StyleProp, StyleSheet, type TextInputProps, type TextStyle, View } from 'react-native';

import { colors } from '../../config/colors';
import { fonts } from '../../config/fonts';
import { TextInput } from '../../platform/Text';
import { box, FieldHeader, fixed } from './boxParts';
import { ZVText } from './ZVText';

type Props = {
  header?: string;
  isRequired?: boolean;
  value?: string | null;
  onChangeText?: (text: string) => void;
  isEdit?: boolean;
  maxLength?: number;
  placeholder?: string;
  error?: string | null;
  textinputProps?: TextInputProps;
  textinputStyles?: StyleProp<TextStyle>;
  headerStyle?: StyleProp<TextStyle>;
};

/** A text box under its label. */
export function TextBox({ header = '', isEdit = true, maxLength = 128, placeholder = '', ...rest }: Props) {
  return (
    <View>
      {!!header && <FieldHeader header={header} isRequired={rest.isRequired} style={rest.headerStyle} />}
      <TextInput
        accessibilityLabel={header || placeholder}
        value={rest.value ?? ''}
        onChangeText={rest.onChangeText}
        editable={isEdit}
        maxLength={maxLength}
        placeholder={placeholder}
        placeholderTextColor={colors.hintColor}
        style={[box, styles.text, !isEdit && fixed, rest.textinputStyles]}
        {...rest.textinputProps}
      />
      {!!rest.error && (
        <ZVText fontType="medium" color={colors.error} accessibilityLiveRegion="polite">
          {rest.error}
        </ZVText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { color: colors.black, fontSize: 14, fontFamily: fonts.montserratRegular },
});
