import { useState } from 'react';

/**
 * The fields of a form over a record that may arrive late or anew: each shows what the partner typed, else what the
 * record says. After a successful save `forget` lets the record speak again.
 */
export function useDraft<Fields extends object>(record: Fields) {
  const [typed, setTyped] = useState<Partial<Fields>>({});
  return {
    fields: { ...record, ...typed },
    change: (changes: Partial<Fields>) => setTyped((before) => ({ ...before, ...changes })),
    forget: () => setTyped({}),
  };
}
