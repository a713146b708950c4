import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { ListCard } from '../../../components/cards/ListCard';
import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVInput } from '../../../components/kit/ZVInput';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { colors } from '../../../config/colors';
import { alert } from '../../../platform/alert';
import { KeyboardScroll } from '../../../platform/KeyboardScroll';
import { noBlanks } from '../../../utils/typing';
import { Validators } from '../../../utils/validators';
import { AADHAAR, APPLICATION, PAN } from './documents';

const fields = [
  { type: APPLICATION, placeholder: 'Enter Application No.' },
  {
    type: AADHAAR,
    placeholder: 'Enter Aadhar No.',
    isValid: Validators.aadharValidator,
    fault: 'Please enter valid Aadhar Card number',
  },
  {
    type: PAN,
    placeholder: 'Enter Pan Card No.',
    isValid: Validators.panValidator,
    fault: 'Please enter valid Pan Card number',
  },
];

type Props = {
  /** Tells whether the recording begins. */
  search: (type: number, number: string) => Promise<boolean | undefined>;
};

/** Asks for the one document that names the proposal: typing in a field empties the others. */
export function RequestVideoUpload({ search: find }: Props) {
  const { submit: search, isSubmitting: isSearching } = useSubmit(find);
  const [typed, setTyped] = useState({ type: 0, text: '' });
  const start = async () => {
    const field = fields.find(({ type }) => type === typed.type && typed.text);
    if (!field) return alert('', 'Please enter valid document number');
    if (field.isValid?.(typed.text) === false) return alert('', field.fault);
    if (await search(typed.type, typed.text)) setTyped({ type: 0, text: '' });
  };
  return (
    <KeyboardScroll keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      <ListCard>
        <ZVText style={styles.centred}>
          Raise Request and Request Status To capture/record and submit video of Life assured person for
          pre-issuance verification please provide following
        </ZVText>
        <View style={styles.fields}>
          {fields.map(({ type, placeholder }, index) => (
            <View key={type}>
              {index > 0 && (
                <ZVText fontType="bold" color={colors.hintColor} style={styles.centred}>
                  OR
                </ZVText>
              )}
              <ZVInput
                type={ZVInput.TYPE_INPUT}
                placeholder={placeholder}
                keyboardType={type === AADHAAR ? 'number-pad' : 'default'}
                autoCapitalize="characters"
                autoCorrect={false}
                marginHorizontal={0}
                value={type === typed.type ? typed.text : ''}
                onChangeText={(text) => setTyped({ type, text: noBlanks(text) })}
              />
            </View>
          ))}
        </View>
        <ZVTouchButton
          value="START"
          marginHorizontal={0}
          isLoading={isSearching}
          onPress={() => {
            Keyboard.dismiss();
            void start();
          }}
        />
      </ListCard>
    </KeyboardScroll>
  );
}

const styles = StyleSheet.create({
  page: { padding: 12 },
  centred: { textAlign: 'center' },
  fields: { marginVertical: 12, gap: 4 },
});
