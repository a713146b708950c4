import Slider from '@react-native-community/slider';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Dropdown } from '../../../components/kit/Dropdown';
import { NewCheckBox } from '../../../components/kit/NewCheckBox';
import { ZVRadioButton } from '../../../components/kit/ZVRadio';
import { ZVText } from '../../../components/kit/ZVText';
import { colors } from '../../../config/colors';
import { fonts } from '../../../config/fonts';
import { TextInput } from '../../../platform/Text';
import type { SurveyQuestion } from '../slices/survey';

/** A text, or the ticked choices in the order in which they were ticked. */
export type Answer = string | string[];

type ControlProps = Pick<SurveyQuestion, 'question_choice'> & {
  label: string;
  value?: Answer;
  /** An empty answer takes the old one back. */
  onChange: (value: Answer) => void;
};

const choicesOf = ({ question_choice }: Pick<SurveyQuestion, 'question_choice'>) =>
  Array.isArray(question_choice?.choices) ? question_choice.choices : [];
const rangeOf = ({ question_choice }: Pick<SurveyQuestion, 'question_choice'>) =>
  (question_choice?.range ?? []).map(Number);

const Radios = ({ value, onChange, ...question }: ControlProps) => (
  <View accessibilityRole="radiogroup" style={styles.choices}>
    {choicesOf(question).map((choice, i) => (
      <View key={i} style={styles.choice}>
        <ZVRadioButton
          accessibilityLabel={choice}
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

const Menu = ({ value, onChange, label, ...question }: ControlProps) => (
  <Dropdown
    accessibilityLabel={label}
    data={choicesOf(question).map((choice) => ({ choice }))}
    labelField="choice"
    valueField="choice"
    value={value as string}
    placeholder="Choose"
    onChange={({ choice }) => onChange(choice)}
    maxHeight={300}
    style={styles.field}
    selectedTextProps={{ numberOfLines: 1 }}
    selectedTextStyle={styles.text}
    placeholderStyle={[styles.text, { color: colors.hintColor }]}
    itemTextStyle={styles.text}
    activeColor="#FFF3E4"
  />
);

/** The number counts once the thumb has been let go, even where it stood. */
function Scale({ value, onChange, label, ...question }: ControlProps) {
  const [min, max] = rangeOf(question);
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

const Boxes = ({ value = [], onChange, ...question }: ControlProps) => (
  <View style={styles.choices}>
    {choicesOf(question).map((choice, i) => (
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
    <NewCheckBox accessibilityLabel={item} value={value} onChange={onChangeValue} />
    <ZVText size="small" style={styles.label} onPress={() => onChangeValue(!value)}>
      {item}
    </ZVText>
  </View>
);

const FreeText = ({ value, onChange, label }: ControlProps) => (
  <TextInput
    accessibilityLabel={label}
    multiline
    maxLength={250}
    value={(value as string) ?? ''}
    onChangeText={onChange}
    placeholder="Please share any additional feedback or suggestions..."
    placeholderTextColor={colors.hintColor}
    style={[styles.field, styles.text, styles.area]}
  />
);

const controls = [undefined, Radios, Menu, Scale, Boxes, FreeText];
const FREE_TEXT = 5;
const SCALE = 3;

/** A question of an unknown type, or one without choices, has no answer and is left out. */
export const canBeAnswered = (question: SurveyQuestion) => {
  const type = question.question_type ?? 0;
  if (type === SCALE) return rangeOf(question).filter(Number.isFinite).length === 2;
  return !!controls[type] && (type === FREE_TEXT || choicesOf(question).length > 0);
};

type Props = SurveyQuestion & { value?: Answer; onChange: (id: SurveyQuestion['id'], value: Answer) => void };

/** A question of the survey with the control of its type. */
export const QuestionCard = memo(function QuestionCard({ id, value, onChange, ...question }: Props) {
  const { question_name = '', question_type = 0, question_choice } = question;
  const Control = controls[question_type];
  return (
    <View style={styles.question}>
      <ZVText fontType="medium">
        {question_name}
        {/* The star stays with the last word. */}
        {'\u2060'}
        <ZVText color={colors.primary}>*</ZVText>
      </ZVText>
      {Control && (
        <Control
          label={question_name}
          question_choice={question_choice}
          value={value}
          onChange={(answer) => onChange(id, answer)}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  question: { gap: 8, paddingVertical: 12, borderTopWidth: 1, borderColor: '#ECEAE6' },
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
