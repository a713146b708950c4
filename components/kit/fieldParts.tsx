import dayjs from 'dayjs';
import { type ComponentRef, type ReactNode, type Ref } from 'react';
import { type ImageSourcePropType, Pressable, StyleSheet, type TextInputProps, View } from 'react-native';

import { baseStyle } from '../../config/baseStyle';
import { colors } from '../../config/colors';
import { DateField } from '../../platform/DateField';
import { Image } from '../../platform/Image';
import type { TextInput } from '../../platform/Text';
import { Icon } from './Icon';
import { type GlyphName } from './ZVImage';
import { ZVText } from './ZVText';

/** What stands in the middle of a field. */
export const fieldKinds = {
  TYPE_INPUT: 1,
  TYPE_TEXT: 2,
  TYPE_DATE: 3,
  LIFE_TYPE_DATE: 4,
  TYPE_TEXT_INPUT: 5,
} as const;
export type FieldKind = (typeof fieldKinds)[keyof typeof fieldKinds];

const dateFormats: Partial<Record<FieldKind, string>> = {
  [fieldKinds.TYPE_DATE]: 'YYYY-MM-DD',
  [fieldKinds.LIFE_TYPE_DATE]: 'YYYY/MM/DD',
};

/** The name of a glyph, the source of a picture, or something that draws itself. */
export type FieldIconName = GlyphName | Exclude<ImageSourcePropType, string> | (() => ReactNode);

export type FieldProps = Omit<TextInputProps, 'value' | 'onPress'> & {
  type: FieldKind;
  value?: string | null;
  /** The text input inside. */
  ref?: Ref<ComponentRef<typeof TextInput>>;
  leftIcon?: FieldIconName;
  rightIcon?: FieldIconName;
  /** Press of a text field, also on its right icon. */
  onPress?: () => void;
  /** Press of the right icon beside a text input. */
  onRightIconPress?: () => void;
  /** Bounds of a date, as dates or in the field's own format. */
  minDate?: Date | string;
  maxDate?: Date | string;
  /** The chosen date, written in the field's format. */
  onDateChange?: (date: string) => void;
  disabled?: boolean;
};

const asDate = (date?: Date | string | null) => (date ? dayjs(date).toDate() : undefined);

function FieldIcon({ icon, color }: { icon: FieldIconName; color: string }) {
  if (typeof icon === 'function') return icon();
  if (typeof icon === 'string') return <Icon name={icon} size={22} color={color} />;
  return <Image source={icon} resizeMode="center" tintColor={color} style={styles.image} />;
}

/** The icons' names say what their press does; one that draws itself says it by its own text. */
const spoken = (icon: FieldIconName, placeholder = '') => {
  if (typeof icon === 'function') return undefined;
  if (icon === 'visibility') return 'Hide text';
  if (icon === 'visibility-off') return 'Show text';
  return placeholder || 'More';
};

type FrameProps = {
  field: FieldProps;
  iconColor: string;
  /** The value as it is shown, with or without its small label. */
  shown: ReactNode;
  input: ReactNode;
};

/** The inside of both kinds of field: icons, middle, and who answers a press. The left icon never does. */
export function FieldContent({ field, iconColor, shown, input }: FrameProps) {
  const { type, leftIcon, rightIcon, placeholder, value } = field;
  const left = leftIcon && (
    <View style={styles.icon}>
      <FieldIcon icon={leftIcon} color={iconColor} />
    </View>
  );
  const right = rightIcon && (
    <View style={styles.icon}>
      <FieldIcon icon={rightIcon} color={iconColor} />
    </View>
  );
  const format = dateFormats[type];
  if (format) {
    return (
      <View style={styles.row}>
        {left}
        <View style={[styles.middle, !right && styles.end]}>
          <DateField
            label={placeholder ?? 'Date'}
            value={asDate(value)}
            min={asDate(field.minDate)}
            max={asDate(field.maxDate)}
            disabled={field.disabled}
            onChange={(date) => field.onDateChange?.(dayjs(date).format(format))}
          >
            <View style={styles.pressed}>
              <View style={styles.middle}>{shown}</View>
              {right}
            </View>
          </DateField>
        </View>
      </View>
    );
  }
  if (type === fieldKinds.TYPE_TEXT) {
    return (
      <View style={styles.row}>
        {left}
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={[placeholder, value].filter(Boolean).join(' ')}
          disabled={!field.onPress}
          onPress={() => field.onPress?.()}
          style={[styles.pressed, styles.middle]}
        >
          <View style={styles.middle}>{shown}</View>
          {right}
        </Pressable>
      </View>
    );
  }
  return (
    <View style={styles.row}>
      {left}
      <View style={[styles.middle, !right && styles.end]}>{type === fieldKinds.TYPE_INPUT && input}</View>
      {right && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={spoken(rightIcon, placeholder)}
          disabled={!field.onRightIconPress}
          onPress={() => field.onRightIconPress?.()}
          style={styles.rightIcon}
        >
          {right}
        </Pressable>
      )}
    </View>
  );
}

/** A date that is set or still to be chosen, in the colours of the app's date fields. */
export const DateText = ({ value, placeholder }: Pick<FieldProps, 'value' | 'placeholder'>) => {
  const { dateText, placeholderText } = baseStyle.activeDatePickerText;
  return (
    <ZVText numberOfLines={1} style={value ? dateText : placeholderText}>
      {value || placeholder || 'Select date'}
    </ZVText>
  );
};

export const pill = StyleSheet.create({
  box: {
    height: 47,
    borderRadius: 47 / 2,
    marginVertical: 4,
    marginHorizontal: 15,
    borderWidth: 1,
    borderColor: colors.hintColor,
    backgroundColor: colors.white,
  },
}).box;

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingLeft: 14 },
  middle: { flex: 1, justifyContent: 'center' },
  end: { marginRight: 14 },
  pressed: { height: 45, flexDirection: 'row', alignItems: 'center' },
  icon: { minWidth: 30, alignItems: 'center', marginRight: 8 },
  rightIcon: { minWidth: 44, height: 45, justifyContent: 'center', alignItems: 'center' },
  image: { width: 24, height: 24 },
});
