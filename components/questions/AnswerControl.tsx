import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '../../config/colors';
import { fonts } from '../../config/fonts';
import { TextInput } from '../../platform/Text';
import { late } from '../../utils/screen';
import { text } from '../../utils/strings';
import { Dropdown } from '../kit/Dropdown';
import { NewCheckBox } from '../kit/NewCheckBox';
import { ZVRadioButton } from '../kit/ZVRadio';
import { ZVText } from '../kit/ZVText';

const Slider = late(
  () => import('../compiledLibraries').then((m) => m.Slider),
  ({ style }) => <View style={style} />,
);

/** A text, or the ticked choices in the order in which they were ticked. */
export type Answer = string | string[];

/** What a question can be answered with. */
export type AnswerKind = {
  /** 1 radio buttons, 2 dropdown, 3 number on a slider, 4 check boxes, 5 free text. */
  type?: number;
  choices: string[];
  /** The slider's ends. */
  range: number[];
};

type ControlProps = Omit<AnswerKind, 'type'> & {
  label: string;
  value?: Answer;
  /** An empty answer takes the old one back. */
  onChange: (value: Answer) => void;
  /** Of the free text. */
  placeholder?: string;
};

const Radios = ({ value, onChange, choices }: ControlProps) => (
  <View accessibilityRole="radiogroup" style={styles.choices}>
    {choices.map((choice, i) => (
      <View key={i} style={styles.choice}>
        <ZVRadioButton
          accessibilityLabel={text(choice)}
          checked={choice === value}
          onPress={() => onChange(choice)}
        />
        <ZVText size="small" style={styles.label} onPress={() => onChange(choice)}>
          {choice}
        </ZVText>
      </View>
    ))}
  </View>
);

const Menu = ({ value, onChange, label, choices }: ControlProps) => (
  <Dropdown
    accessibilityLabel={label}
    data={choices.map((choice) => ({ choice }))}
    labelField="choice"
    valueField="choice"
    value={value as string}
    placeholder="Choose"
    onChange={({ choice }) => onChange(choice)}
    style={styles.field}
    selectedTextStyle={styles.text}
  />
);

/** The number counts once the thumb has been let go, even where it stood. */
function Scale({ value, onChange, label, range: [min, max] }: ControlProps) {
  const [shown, setShown] = useState(value === undefined ? min : Number(value));
  return (
    <View>
      <ZVText fontType="bold" color={colors.primary} style={styles.number}>
        {shown}
      </ZVText>
      <Slider
        accessibilityLabel={label}
        minimumValue={min}
        maximumValue={max}
        step={1}
        value={shown}
        onValueChange={setShown}
        onSlidingComplete={(reached) => onChange(String(reached))}
        minimumTrackTintColor={colors.primary}
        maximumTrackTintColor="#D5D3CE"
        thumbTintColor={colors.primary}
        style={styles.slider}
      />
      <View style={styles.ends}>
        <ZVText size="small">{min} (Min) </ZVText>
        <ZVText size="small">{max} (Max)</ZVText>
      </View>
    </View>
  );
}

const Boxes = ({ value = [], onChange, choices }: ControlProps) => (
  <View style={styles.choices}>
    {choices.map((choice, i) => (
      <RenderCheckBox
        key={i}
        item={choice}
        value={value.includes(choice)}
        onChangeValue={(isTicked) =>
          onChange(isTicked ? [...value, choice] : [...value].filter((other) => other !== choice))
        }
      />
    ))}
  </View>
);

type BoxProps = { item: string; value: boolean; onChangeValue: (isTicked: boolean) => void };

const RenderCheckBox = ({ item, value, onChangeValue }: BoxProps) => (
  <View style={styles.choice}>
    <NewCheckBox accessibilityLabel={text(item)} value={value} onChange={onChangeValue} />
    <ZVText size="small" style={styles.label} onPress={() => onChangeValue(!value)}>
      {item}
    </ZVText>
  </View>
);

const FreeText = ({ value, onChange, label, placeholder }: ControlProps) => (
  <TextInput
    accessibilityLabel={label}
    multiline
    maxLength={250}
    value={(value as string) ?? ''}
    onChangeText={onChange}
    placeholder={placeholder}
    placeholderTextColor={colors.hintColor}
    style={[styles.field, styles.text, styles.area]}
  />
);

const controls = [undefined, Radios, Menu, Scale, Boxes, FreeText];
const FREE_TEXT = 5;
const SCALE = 3;

/** A question of an unknown type, one without choices or with an empty range has no answer and is left out. */
export const canBeAnswered = ({ type = 0, choices, range }: AnswerKind) => {
  if (type === SCALE) return range[0] < range[1];
  return !!controls[type] && (type === FREE_TEXT || choices.length > 0);
};

/** The control by which a question of the given type is answered. */
export function AnswerControl({ type = 0, ...props }: AnswerKind & ControlProps) {
  const Control = controls[type];
  return Control && <Control {...props} />;
}

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', flexWrap: 'wrap' },
  choice: {
    width: '50%',
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    gap: 10,
    paddingRight: 8,
  },
  label: { flex: 1 },
  field: { minHeight: 46, paddingHorizontal: 12, borderWidth: 1, borderRadius: 12, borderColor: '#D5D3CE' },
  text: { fontSize: 13, fontFamily: fonts.montserratMedium, color: colors.textColor },
  area: { height: 92, paddingVertical: 10, textAlignVertical: 'top' },
  number: { textAlign: 'center' },
  slider: { height: 44 },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
});
