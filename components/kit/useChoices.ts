import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { readRows } from '../../utils/rows';

/**
 * Choices that a form loads, at once or when their field is opened. Whoever asks while they are on their way waits for
 * the same answer: a second request could tell of a failure although the choices are there.
 */
export function useChoices<Entry>(ask: () => Promise<unknown>, { atOnce = false } = {}) {
  const [choices, setChoices] = useState<Entry[]>();
  const running = useRef<Promise<Entry[] | undefined>>(undefined);
  const load = () =>
    (running.current ??= ask().then((reply) => {
      running.current = undefined;
      if (!reply) return undefined;
      const entries = readRows<Entry>(reply);
      setChoices(entries);
      return entries;
    }));
  const begin = useEffectEvent(() => {
    if (atOnce) void load();
  });
  useEffect(() => begin(), []);
  return {
    /** Missing until they came. */
    choices,
    load,
  };
}
