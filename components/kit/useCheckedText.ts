import { useState } from 'react';

import { Validators } from '../../utils/validators';

/** A field's text. Once a check has failed, its message follows what is typed. */
export function useCheckedText(findError: (text: string) => string | null) {
  const [text, setText] = useState('');
  const [error, setError] = useState<string | null>(null);
  return {
    text,
    error,
    change: (next: string) => {
      if (error) setError(findError(next));
      setText(next);
    },
    /** Whether the text may be sent. */
    check: () => {
      const found = findError(text);
      setError(found);
      return !found;
    },
  };
}
export type CheckedText = ReturnType<typeof useCheckedText>;

export function emailError(text: string) {
  if (!text) return 'Please enter email id';
  return Validators.emailValidator(text) ? null : 'Please enter valid email id';
}
export const newPasswordError = (text: string) =>
  text ? Validators.checkPasswordValidity(text) : 'Please enter password';
export const mobileError = (text: string) =>
  Validators.mobileValidator(text) ? null : 'Please enter valid mobile number';
