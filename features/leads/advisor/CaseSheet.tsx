import { type ReactNode, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { colors } from '../../../config/colors';
import { fonts } from '../../../config/fonts';
import { alert } from '../../../platform/alert';
import { TextInput } from '../../../platform/Text';
import { capitalizeFirst } from '../../../utils/strings';
import { TEAL } from './teal';

/** What the sheet of Advisor Connect asks for; for most kinds also its title. */
export type SheetKind = 'Filter' | 'Remarks' | 'Cancellation Reasons' | 'Notes';

type SubmitProps = { filerType: SheetKind; submitValue: (filerType: SheetKind, value: string) => void };
type OptionProps = { text: string; selected: boolean; submit: (text: string) => void };

const Filter = ({ text, selected, submit }: OptionProps) => (
  <Pressable
    accessibilityRole="radio"
    accessibilityLabel={capitalizeFirst(text)}
    aria-checked={selected}
    onPress={() => submit(text)}
    style={({ pressed }) => [styles.filter, pressed && styles.pressed]}
  >
    <ZVText fontType="medium">{capitalizeFirst(text)}</ZVText>
    <View style={[styles.ring, selected && styles.tealBorder]}>
      {selected && <View style={styles.dot} />}
    </View>
  </Pressable>
);

const ButtonView = ({ text, selected, submit }: OptionProps) => (
  <Pressable
    accessibilityRole="radio"
    accessibilityLabel={text}
    aria-checked={selected}
    onPress={() => submit(text)}
    style={({ pressed }) => [styles.pill, selected && styles.chosen, pressed && styles.pressed]}
  >
    <ZVText fontType="medium" color={selected ? colors.white : null} style={styles.centred}>
      {text}
    </ZVText>
  </Pressable>
);

const Confirm = ({ value, onPress }: { value: string; onPress: () => void }) => (
  <ZVTouchButton value={value} gradient={[colors.primary, colors.primaryDark]} onPress={onPress} />
);

type Props = SubmitProps & {
  data: string[];
  /** Stands in the place of the options when there are none. */
  whenEmpty?: ReactNode;
  /** The status by which the cases are filtered. */
  selectedFilter: string;
};

/** Options to choose from: a status counts at once, anything else with the button. */
export function BottomSheet({ data, whenEmpty, filerType, selectedFilter, submitValue }: Props) {
  const [dataSelected, setDataSelected] = useState('');
  const submitSeletedDSata = (value: string) => submitValue(filerType, value);

  if (filerType === 'Filter')
    return (
      <>
        <View style={styles.head}>
          <ZVText size="large" fontType="bold">
            {filerType}
          </ZVText>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Reset"
            onPress={() => submitSeletedDSata('')}
            style={({ pressed }) => [styles.reset, pressed && styles.pressed]}
          >
            <ZVText fontType="medium" color={colors.error}>
              Reset
            </ZVText>
          </Pressable>
        </View>
        <View style={styles.rule} />
        <ScrollView accessibilityRole="radiogroup">
          {data.length === 0 && whenEmpty}
          {data.map((text) => (
            <Filter key={text} text={text} selected={text === selectedFilter} submit={submitSeletedDSata} />
          ))}
        </ScrollView>
      </>
    );
  return (
    <>
      <ZVText size="large" fontType="bold" style={styles.title}>
        {filerType}
      </ZVText>
      <View style={[styles.rule, styles.shortRule]} />
      <ScrollView accessibilityRole="radiogroup" contentContainerStyle={styles.pills}>
        {data.length === 0 && whenEmpty}
        {data.map((text) => (
          <ButtonView key={text} text={text} selected={text === dataSelected} submit={setDataSelected} />
        ))}
      </ScrollView>
      <Confirm
        value={filerType === 'Remarks' ? 'Add Remark' : 'Cancel Call'}
        onPress={() =>
          dataSelected ? submitSeletedDSata(dataSelected) : alert('', 'Please select any option')
        }
      />
    </>
  );
}

type NotesProps = SubmitProps & { description: string; onChangeText: (description: string) => void };

/** What was said on a call. The text belongs to the screen, so that it outlives a failure. */
export const NotesView = ({ filerType, submitValue, description, onChangeText }: NotesProps) => (
  <>
    <ZVText size="large" fontType="bold" style={[styles.title, styles.band]}>
      {' Take Notes... '}
    </ZVText>
    <TextInput
      accessibilityLabel="Notes"
      autoFocus
      multiline
      numberOfLines={5}
      value={description}
      onChangeText={onChangeText}
      placeholder="You can add notes including any payment link, special mentions etc."
      placeholderTextColor={colors.hintColor}
      style={styles.notes}
    />
    <Confirm
      value="Save Notes"
      onPress={() =>
        description ? submitValue(filerType, description) : alert('', 'Please write some description')
      }
    />
  </>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', paddingLeft: 20 },
  reset: { height: 52, paddingHorizontal: 20, justifyContent: 'center' },
  rule: { height: 1, backgroundColor: '#E9EDF7' },
  shortRule: { width: '70%', alignSelf: 'center' },
  filter: {
    minHeight: 48,
    paddingHorizontal: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  ring: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: colors.hintColor,
    alignItems: 'center',
    justifyContent: 'center',
  },
  tealBorder: { borderColor: TEAL },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: TEAL },
  title: { paddingVertical: 14, textAlign: 'center' },
  pills: { padding: 16, gap: 10 },
  pill: {
    minHeight: 44,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: colors.lightgray,
    justifyContent: 'center',
  },
  chosen: { borderColor: TEAL, backgroundColor: TEAL },
  centred: { textAlign: 'center' },
  band: { borderTopLeftRadius: 20, borderTopRightRadius: 20, backgroundColor: '#E9ECF0' },
  notes: {
    flex: 1,
    maxHeight: 130,
    margin: 16,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.lightgray,
    fontSize: 14,
    fontFamily: fonts.montserratRegular,
    color: colors.black,
    textAlignVertical: 'top',
  },
  pressed: { opacity: 0.6 },
});
