import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { type KeyboardTypeOptions, Pressable, StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import { fonts } from '../../config/fonts';
import { TextInput } from '../../platform/Text';
import { debounce } from '../../utils/debounce';
import { Dropdown } from '../kit/Dropdown';
import { ZVImage } from '../kit/ZVImage';

export type SearchField = { label: string };

type Props<Field extends SearchField> = {
  /** The fields that can be searched; the first one is chosen at the start. */
  dropdownData: Field[];
  onChangeText: (text: string) => void;
  onDropDown: (field: Field) => void;
  searchTxt?: string;
  /** By the button, or by the keyboard's own. */
  onSearch: () => void;
  /** The field was left, maybe with a text that wasn't searched. Without it the keyboard doesn't search either. */
  onLeave?: () => void;
  keyboardType?: KeyboardTypeOptions;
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
    onLeave,
    keyboardType = 'default',
  } = props;
  const [chosen, setChosen] = useState(dropdownData[0].label);
  const [isTyping, setTyping] = useState(false);
  const newest = useRef(onLeave);
  useEffect(() => {
    newest.current = onLeave;
  });
  const [leaveSoon] = useState(() => debounce((run: () => void) => run(), PAUSE));
  useEffect(() => leaveSoon.cancel, [leaveSoon]);
  const isChoosing = useRef(false);
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  const hasSearched = useRef(false);
  const leave = () => {
    setTyping(false);
    // The list of fields takes the focus. What was typed belongs to the field that was chosen before.
    if (!hasSearched.current && !isChoosing.current) leaveSoon(() => newest.current?.());
    hasSearched.current = false;
  };
  const search = () => {
    leaveSoon.cancel();
    onSearch();
    // The keyboard gives way to the results. That leaves the field, which would search once more.
    hasSearched.current = !!input.current?.isFocused();
    input.current?.blur();
  };
  const choose = (field: Field) => {
    leaveSoon.cancel();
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
          leaveSoon.cancel();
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
        onBlur={leave}
        onSubmitEditing={onLeave && search}
        returnKeyType={onLeave ? 'search' : 'done'}
        keyboardType={keyboardType}
        autoCorrect={false}
        style={styles.input}
      />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Search"
        hitSlop={4}
        onPress={search}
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
    width: '38%',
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
