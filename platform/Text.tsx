import {
  Text as PhoneText,
  TextInput as PhoneTextInput,
  type TextInputProps,
  type TextProps,
} from 'react-native';
import type { Ref } from 'react';

// Texts keep their design size, whatever font size the phone is set to. On Android `plugins/withDesignLook.js`
// sees to it for the texts of libraries too.

export const Text = (props: TextProps) => <PhoneText allowFontScaling={false} {...props} />;

export const TextInput = (props: TextInputProps & { ref?: Ref<PhoneTextInput> }) => (
  <PhoneTextInput allowFontScaling={false} {...props} />
);
