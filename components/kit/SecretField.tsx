import type { FieldProps } from './fieldParts';
import { useMask } from './useMask';
import { ZVField } from './ZVField';

/** A password or a PIN in a pill-shaped field, masked until the partner wants to see it. */
export const SecretField = (props: Omit<FieldProps, 'type'>) => (
  <ZVField
    type={ZVField.TYPE_INPUT}
    leftIcon="lock"
    autoCapitalize="none"
    autoCorrect={false}
    {...useMask()}
    {...props}
  />
);
