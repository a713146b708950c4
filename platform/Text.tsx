import {
  Platform,
  Text as PhoneText,
  TextInput as PhoneTextInput,
  type TextInputProps,
  type TextProps,
} from 'react-native';
import { isValidElement, type ReactNode, type Ref } from 'react';

// Texts keep their design size, whatever font size the phone is set to. On Android `plugins/withDesignLook.js`
// sees to it for the texts of libraries too.

const RECORD = String({});

/**
 * A server may send a record where a text belongs. It is left out, also within a text that was put together with it:
 * React would give up the whole screen for a record.
 */
function readable(part: ReactNode): ReactNode {
  if (typeof part === 'string') return part.replaceAll(RECORD, '');
  if (Array.isArray(part)) return part.map(readable);
  return typeof part === 'object' && !isValidElement(part) ? null : part;
}

export const Text = ({ children, ...props }: TextProps) => (
  <PhoneText allowFontScaling={false} {...props}>
    {readable(children)}
  </PhoneText>
);

const isForEmail = ({ inputMode, keyboardType }: TextInputProps) =>
  inputMode === 'email' || keyboardType === 'email-address';

/** Android's keyboards close by a key of their own and leave an e-mail address small. An iPhone's must be told. */
export const TextInput = (props: TextInputProps & { ref?: Ref<PhoneTextInput> }) => (
  <PhoneTextInput
    allowFontScaling={false}
    returnKeyType={Platform.OS === 'ios' && !props.multiline ? 'done' : undefined}
    autoCapitalize={isForEmail(props) ? 'none' : undefined}
    {...props}
  />
);
