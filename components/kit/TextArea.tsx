import { StyleSheet } from 'react-native';

import { TextBox } from './TextBox';

type Props = {
  header?: string;
  isRequired?: boolean;
  placeholder?: string;
  maxLength: number;
  height?: number;
  value: string;
  onChangeText: (text: string) => void;
};

/** A text box for whole sentences. What is written in it never begins with a blank. */
export const TextArea = ({ height = 130, onChangeText, ...rest }: Props) => (
  <TextBox
    {...rest}
    onChangeText={(text) => onChangeText(text.trimStart())}
    textinputProps={{ multiline: true }}
    textinputStyles={[styles.text, { height }]}
  />
);

const styles = StyleSheet.create({
  text: { paddingTop: 12, paddingBottom: 12, borderRadius: 16, textAlignVertical: 'top' },
});
