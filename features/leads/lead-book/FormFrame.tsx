import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ZVActivityIndicator } from '../../../components/kit/ZVActivityIndicator';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { KeyboardScroll } from '../../../platform/KeyboardScroll';

type Props = {
  isSaving: boolean;
  canClear: boolean;
  clear: () => void;
  canSave: boolean;
  save: () => void;
  children: ReactNode;
};

/** The fields of a lead, with the buttons below them. "Cancel" only empties the form. */
export const FormFrame = ({ isSaving, canClear, clear, canSave, save, children }: Props) => (
  <KeyboardScroll keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
    <ZVActivityIndicator isLoading={isSaving} />
    {children}
    <View style={styles.buttons}>
      <View style={styles.button}>
        <ZVTouchButton
          value="Cancel"
          buttonType="wired"
          marginHorizontal={0}
          active={canClear}
          onPress={clear}
        />
      </View>
      <View style={styles.button}>
        <ZVTouchButton value="Save" marginHorizontal={0} active={canSave} onPress={save} />
      </View>
    </View>
  </KeyboardScroll>
);

const styles = StyleSheet.create({
  form: { padding: 16, gap: 8 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 8 },
  button: { flex: 1 },
});
