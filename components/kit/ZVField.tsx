import { StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import { fonts } from '../../config/fonts';
import { TextInput } from '../../platform/Text';
import { DateText, FieldContent, fieldKinds, type FieldProps, pill } from './fieldParts';
import { ZVText } from './ZVText';

const SmallLabel = ({ children }: { children?: string }) => (
  <ZVText fontType="medium" numberOfLines={1} style={styles.label}>
    {children}
  </ZVText>
);

function Field(field: FieldProps) {
  const { type, value, placeholder, leftIcon, rightIcon, onPress, onRightIconPress, style, ...inputProps } =
    field;
  const isFilled = !!value?.length;
  const isDate = type === fieldKinds.TYPE_DATE || type === fieldKinds.LIFE_TYPE_DATE;
  const label = isFilled && !!placeholder && <SmallLabel>{placeholder}</SmallLabel>;
  const shown = isDate ? (
    <DateText value={value} placeholder={placeholder} />
  ) : (
    <ZVText numberOfLines={2} style={[styles.value, !isFilled && styles.hint]}>
      {value || placeholder}
    </ZVText>
  );
  return (
    <View style={[pill, isFilled && styles.filled]}>
      <FieldContent
        field={field}
        iconColor={isFilled ? colors.accent : colors.hintColor}
        shown={
          <>
            {label}
            {shown}
          </>
        }
        input={
          <View style={styles.whole}>
            {label && <View style={styles.labelAbove}>{label}</View>}
            {!isFilled && !!placeholder && (
              <ZVText aria-hidden numberOfLines={2} style={styles.placeholder}>
                {placeholder}
              </ZVText>
            )}
            <TextInput
              accessibilityLabel={placeholder}
              placeholderTextColor="transparent"
              style={[styles.input, isFilled ? styles.typed : styles.untyped, style]}
              {...inputProps}
              value={value ?? ''}
              placeholder={placeholder}
            />
          </View>
        }
      />
    </View>
  );
}

/** The pill-shaped field of the app's forms. Once filled, its placeholder becomes a small label above the value. */
export const ZVField = Object.assign(Field, fieldKinds);

const styles = StyleSheet.create({
  filled: {
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.accent,
    boxShadow: '0 1px 4px rgba(60, 121, 255, 0.3)',
  },
  label: { fontSize: 7.5, color: '#908d87' },
  value: { fontSize: 10.5, color: colors.accent },
  hint: { color: colors.hintColor },
  // The input takes the whole height of the field, so that every tap in it finds it.
  whole: { height: 45, justifyContent: 'center' },
  labelAbove: { position: 'absolute', top: 8, pointerEvents: 'none' },
  // Drawn over the input's own, which has one line: a long one would be cut.
  placeholder: {
    position: 'absolute',
    left: 0,
    right: 0,
    pointerEvents: 'none',
    fontSize: 12,
    lineHeight: 15,
    fontFamily: fonts.montserratMedium,
    color: colors.hintColor,
  },
  input: {
    height: 45,
    padding: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontFamily: fonts.montserratMedium,
  },
  untyped: { fontSize: 12 },
  typed: { fontSize: 10.5, color: colors.activeButton, paddingTop: 12 },
});
