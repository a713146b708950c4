import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { type KeyboardTypeOptions, Pressable, StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import { fonts } from '../../config/fonts';
import { TextInput } from '../../platform/Text';
import { debounce } from '../../utils/debounce';
import { Dropdown } from '../kit/Dropdown';
import { ZVImage } from '../kit/ZVImage';

export type SearchField = { label: string; id: string | number };

type Props<Field extends SearchField> = {
  /** The fields that can be searched; the first one is chosen at the start. */
  dropdownData: Field[];
  onChangeText: (text: string) => void;
  onDropDown: (field: Field) => void;
  searchTxt?: string;
  onSearch?: () => void;
  keyboardType?: KeyboardTypeOptions;
  /** Leaving the field or submitting it from the keyboard searches nothing. */
  onlyButtonSearches?: boolean;
};

const PAUSE = 300;

/** Search by one of several fields. The screen keeps the text and runs the search. */
export function SearchBar<Field extends SearchField>(props: Props<Field>) {
  const {
    dropdownData,
    onChangeText,
    onDropDown,
    searchTxt = '',
    onSearch,
    keyboardType = 'default',
    onlyButtonSearches = false,
  } = props;
  const [chosen, setChosen] = useState(dropdownData[0].label);
  const [isTyping, setTyping] = useState(false);
  const newest = useRef(onSearch);
  useEffect(() => {
    newest.current = onSearch;
  });
  const [searchLater] = useState(() => debounce((run: () => void) => run(), PAUSE));
  useEffect(() => searchLater.cancel, [searchLater]);
  const isChoosing = useRef(false);
  const endSoon = () => {
    // The list of fields takes the focus. What was typed belongs to the field that was chosen before.
    if (!onlyButtonSearches && !isChoosing.current) searchLater(() => newest.current?.());
  };
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  const hasSearched = useRef(false);
  const endEditing = () => {
    setTyping(false);
    if (!hasSearched.current) endSoon();
    hasSearched.current = false;
  };
  const press = () => {
    searchLater.cancel();
    onSearch?.();
    // The keyboard leaves the results free. That ends the editing, which would search once more.
    hasSearched.current = !!input.current?.isFocused();
    input.current?.blur();
  };
  const choose = (field: Field) => {
    searchLater.cancel();
    setChosen(field.label);
    onDropDown(field);
    onChangeText('');
  };
  return (
    <View style={[styles.bar, isTyping && styles.typing]}>
      <Dropdown
        accessibilityLabel="Search by"
        data={dropdownData}
        labelField="label"
        valueField="label"
        value={chosen}
        onChange={choose}
        onOpen={() => {
          searchLater.cancel();
          isChoosing.current = true;
        }}
        onClose={() => {
          isChoosing.current = false;
        }}
        numberOfLines={2}
        style={styles.dropdown}
        selectedTextStyle={styles.chosen}
      />
      <TextInput
        ref={input}
        accessibilityLabel={`Search ${chosen}`}
        placeholder={chosen}
        placeholderTextColor={colors.hintColor}
        value={searchTxt}
        onChangeText={onChangeText}
        onFocus={() => setTyping(true)}
        // A browser knows no end of editing.
        onBlur={endEditing}
        onSubmitEditing={endSoon}
        returnKeyType={onlyButtonSearches ? 'done' : 'search'}
        keyboardType={keyboardType}
        autoCorrect={false}
        style={styles.input}
      />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Search"
        hitSlop={4}
        onPress={press}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <ZVImage name="search" size={22} color={colors.white} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 46,
    paddingLeft: 14,
    paddingRight: 4,
    borderRadius: 23,
    borderWidth: 1,
    borderColor: '#D3DFFF',
    backgroundColor: colors.white,
  },
  typing: { borderColor: colors.primary },
  dropdown: {
    width: '36%',
    height: 44,
    borderRightWidth: 1,
    borderRightColor: '#E3E8F4',
  },
  chosen: { fontSize: 12, fontFamily: fonts.montserratSemiBold, color: colors.textColor },
  input: {
    flex: 1,
    minWidth: 0,
    height: 44,
    paddingVertical: 0,
    paddingLeft: 8,
    paddingRight: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontSize: 12,
    fontFamily: fonts.montserratMedium,
    color: colors.textColor,
  },
  button: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primary,
  },
  pressed: { opacity: 0.7 },
});
