import { type ComponentProps } from 'react';
import { View } from 'react-native';

import { AuthStyles } from '../../config/authStyles';
import { mobile, noBlanks } from '../../utils/typing';
import type { CheckedText } from './useCheckedText';
import { useMask } from './useMask';
import { ZVInput } from './ZVInput';
import { ZVText } from './ZVText';

type Props = Omit<ComponentProps<typeof ZVInput>, 'type' | 'value' | 'error' | 'onChangeText'> & {
  label: string;
  note?: string;
  /** What the field holds of a typed or pasted text. A `maxLength` would cut it before its blanks are dropped. */
  take?: (text: string) => string;
  field: Pick<CheckedText, 'text' | 'error' | 'change'>;
};

/** A required field under its label. */
export const AuthField = ({ label, note, take = (text) => text, field, ...input }: Props) => (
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
      onChangeText={(text) => {
        const taken = take(text);
        if (taken !== field.text) field.change(taken); // a full field takes no more, and a blank changes nothing
      }}
      {...input}
    />
  </View>
);

type OwnProps = Omit<Props, 'label'>;

export const EmailField = (props: OwnProps) => (
  <AuthField
    label="Email"
    placeholder="Enter email id"
    take={(text) => noBlanks(text, 50)} // a phone's keyboard adds one to an address that it completes
    inputMode="email"
    autoComplete="email"
    autoCorrect={false}
    {...props}
  />
);

export const MobileField = (props: OwnProps) => (
  <AuthField
    label="Mobile Number"
    placeholder="Enter mobile number"
    take={mobile}
    inputMode="numeric"
    autoComplete="tel-national"
    {...props}
  />
);

/** A password, masked until the partner wants to see it. */
export const PasswordField = (props: Props) => (
  <AuthField placeholder="Enter Password" contextMenuHidden autoCorrect={false} {...useMask()} {...props} />
);
