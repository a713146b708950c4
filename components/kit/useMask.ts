import { useState } from 'react';

/** What a field needs to mask a secret until the partner wants to see it. */
export function useMask() {
  const [isShown, setShown] = useState(false);
  return {
    secureTextEntry: !isShown,
    rightIcon: isShown ? 'visibility' : 'visibility-off',
    onRightIconPress: () => setShown(!isShown),
  } as const;
}
