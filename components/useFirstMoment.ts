import { useEffect, useState } from 'react';

/**
 * True in the first moment in which something is shown, and again when another one is. Taps are kept off it meanwhile:
 * the second one of a double tap is meant for what was there before.
 */
export function useFirstMoment(shown?: string) {
  const [settled, setSettled] = useState<string>();
  useEffect(() => {
    const timer = setTimeout(() => setSettled(shown), 300);
    return () => clearTimeout(timer);
  }, [shown]);
  return shown !== settled;
}
