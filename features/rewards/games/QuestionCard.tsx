import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Icon } from '../../../components/kit/Icon';
import { fonts } from '../../../config/fonts';
import { Text } from '../../../platform/Text';

type Props = {
  question?: string;
  options?: readonly string[];
  onSelect?: (option: string) => void;
  /** Missing until the answer is marked, which ends the choice. */
  isCorrect?: boolean | null;
};

/** A question of the quiz with its answers, of which the partner takes one. */
export function QuestionCard({ question = '', options = [], onSelect, isCorrect = null }: Props) {
  const [selected, setSelected] = useState<number>();
  const markColor = isCorrect === null ? '#175CBE' : isCorrect ? '#20C374' : '#FE4040';
  return (
    <View>
      <Text style={styles.question}>{question}</Text>
      <Text style={styles.hint}>100 coins awarded on correct answer</Text>
      {options.map((option, index) => {
        const isSelected = index === selected;
        return (
          <Pressable
            key={index}
            accessibilityRole="radio"
            accessibilityLabel={option}
            aria-checked={isSelected}
            disabled={isCorrect !== null || isSelected}
            onPress={() => {
              setSelected(index);
              onSelect?.(option);
            }}
            style={[styles.option, isSelected && { borderColor: markColor }]}
          >
            <Icon
              name={isSelected ? 'check-circle' : 'radio-button-unchecked'}
              size={24}
              color={isSelected ? markColor : '#C4C4C4'}
            />
            <Text style={styles.answer}>{option}</Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const INK = '#282828';

const styles = StyleSheet.create({
  question: { fontSize: 18, fontFamily: fonts.montserratSemiBold, color: INK },
  hint: {
    marginTop: 8,
    marginBottom: 16,
    fontSize: 12,
    fontFamily: fonts.montserratMedium,
    color: '#7A7A7A',
  },
  option: {
    minHeight: 52,
    marginBottom: 12,
    paddingVertical: 10,
    paddingHorizontal: 14,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: '#E3E8EF',
  },
  answer: { flex: 1, fontSize: 14, fontFamily: fonts.montserratMedium, color: INK },
});
