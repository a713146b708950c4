import { useState } from 'react';

import type { FieldProps } from './fieldParts';
import { ZVField } from './ZVField';

/** A password or a PIN in a pill-shaped field, masked until the partner wants to see it. */
export function SecretField(props: Omit<FieldProps, 'type'>) {
  const [isShown, setShown] = useState(false);
  return (
    <ZVField
      type={ZVField.TYPE_INPUT}
      leftIcon="lock"
      autoCapitalize="none"
      autoCorrect={false}
      secureTextEntry={!isShown}
      rightIcon={isShown ? 'visibility' : 'visibility-off'}
      onRightIconPress={() => setShown(!isShown)}
      {...props}
    />
  );
}
