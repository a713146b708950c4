import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import { fonts } from '../../config/fonts';
import { TextInput } from '../../platform/Text';
import { DateText, FieldContent, fieldKinds, type FieldProps, pill } from './fieldParts';
import { ZVText } from './ZVText';

type ZVInputProps = FieldProps & {
  /** Shown under the field, whose outline turns red. */
  error?: string | null;
  marginHorizontal?: number;
  /** "2" shows the value of a text field in the accent colour. */
  textColor?: string;
};

function Input({ error, marginHorizontal = 15, textColor, ...field }: ZVInputProps) {
  const { type, value, placeholder, leftIcon, rightIcon, onPress, onRightIconPress, ...inputProps } = field;
  const [isFocused, setFocused] = useState(false);
  const isDate = type === fieldKinds.TYPE_DATE || type === fieldKinds.LIFE_TYPE_DATE;
  const borderColor = error ? colors.error : isFocused ? colors.primary : colors.hintColor;
  return (
    <View>
      <View style={[pill, { marginHorizontal, borderColor }]}>
        <FieldContent
          field={{ ...field, disabled: field.disabled ?? field.editable === false }}
          iconColor={colors.hintColor}
          shown={
            isDate ? (
              <DateText value={value} placeholder={placeholder} />
            ) : (
              <ZVText numberOfLines={1} style={[styles.text, textColor === '2' && styles.accent]}>
                {value}
              </ZVText>
            )
          }
          input={
            <TextInput
              accessibilityLabel={placeholder}
              placeholderTextColor={colors.hintColor}
              style={styles.input}
              {...inputProps}
              value={value ?? ''}
              placeholder={placeholder}
              onFocus={() => setFocused(true)}
              onBlur={() => setFocused(false)}
            />
          }
        />
      </View>
      {!!error && (
        <ZVText
          accessibilityLiveRegion="polite"
          style={[styles.error, { marginHorizontal: marginHorizontal + 14 }]}
        >
          {error}
        </ZVText>
      )}
    </View>
  );
}

/** The outlined field of the sign-in forms, with a line for what is wrong. */
export const ZVInput = Object.assign(Input, fieldKinds);

const styles = StyleSheet.create({
  text: { fontSize: 10.5, color: colors.hintColor },
  accent: { color: colors.accent },
  input: {
    height: 45,
    padding: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontSize: 14,
    fontFamily: fonts.montserratMedium,
    color: colors.textColor,
  },
  error: { fontSize: 11, color: 'red' },
});
