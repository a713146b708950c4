import { Pressable, StyleSheet, type TextInputProps, View } from 'react-native';

import { colors } from '../../config/colors';
import { fonts } from '../../config/fonts';
import { TextInput } from '../../platform/Text';
import { ZVImage } from '../kit/ZVImage';

type Props = Pick<TextInputProps, 'placeholder' | 'maxLength' | 'inputMode'> & {
  text: string;
  onChangeText: (text: string) => void;
};

/** The field above a list; it has the keyboard from the start. */
export const SearchBox = ({ text, onChangeText, placeholder = 'Search here...', ...input }: Props) => (
  <View style={styles.box}>
    <ZVImage name="search" size={22} color={colors.hintColor} />
    <TextInput
      autoFocus
      accessibilityLabel="Search"
      placeholder={placeholder}
      {...input}
      placeholderTextColor={colors.hintColor}
      value={text}
      onChangeText={onChangeText}
      autoCorrect={false}
      style={styles.input}
    />
    {!!text && (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Clear"
        onPress={() => onChangeText('')}
        style={styles.clear}
      >
        <ZVImage name="close" size={20} color={colors.hintColor} />
      </Pressable>
    )}
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 46,
    margin: 16,
    marginBottom: 8,
    paddingLeft: 14,
    borderRadius: 23,
    borderWidth: 1,
    borderColor: '#D3DFFF',
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: 44,
    paddingVertical: 0,
    paddingHorizontal: 10,
    fontSize: 14,
    fontFamily: fonts.montserratMedium,
    color: colors.textColor,
    // No frame of the browser's inside the box.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  clear: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
