import { useState, type ComponentProps } from 'react';
import { View } from 'react-native';

import { AuthStyles } from '../../config/authStyles';
import { mobile } from '../../utils/typing';
import type { CheckedText } from './useCheckedText';
import { ZVInput } from './ZVInput';
import { ZVText } from './ZVText';

type Props = Omit<ComponentProps<typeof ZVInput>, 'type' | 'value' | 'error' | 'onChangeText'> & {
  label: string;
  note?: string;
  field: Pick<CheckedText, 'text' | 'error' | 'change'>;
};

/** A required field under its label. */
export const AuthField = ({ label, note, field, ...input }: Props) => (
  <View style={AuthStyles.headerView}>
    <ZVText style={AuthStyles.emailText}>
      {label}
      <ZVText style={AuthStyles.required}>*</ZVText>
      {note && <ZVText style={AuthStyles.note}> {note}</ZVText>}
    </ZVText>
    <ZVInput
      type={ZVInput.TYPE_INPUT}
      accessibilityLabel={label}
      autoCapitalize="none"
      marginHorizontal={0}
      value={field.text}
      error={field.error}
      onChangeText={field.change}
      {...input}
    />
  </View>
);

type OwnProps = Omit<Props, 'label'>;

export const EmailField = (props: OwnProps) => (
  <AuthField
    label="Email"
    placeholder="Enter email id"
    maxLength={50}
    inputMode="email"
    autoComplete="email"
    autoCorrect={false}
    {...props}
  />
);

export const MobileField = ({ field, ...props }: OwnProps) => (
  <AuthField
    label="Mobile Number"
    placeholder="Enter mobile number"
    inputMode="numeric"
    autoComplete="tel-national"
    field={{ ...field, change: (text) => field.change(mobile(text)) }}
    {...props}
  />
);

/** A password, masked until the partner wants to see it. */
export function PasswordField(props: Props) {
  const [isShown, setShown] = useState(false);
  return (
    <AuthField
      placeholder="Enter Password"
      secureTextEntry={!isShown}
      contextMenuHidden
      autoCorrect={false}
      rightIcon={isShown ? 'visibility' : 'visibility-off'}
      onRightIconPress={() => setShown(!isShown)}
      {...props}
    />
  );
}
