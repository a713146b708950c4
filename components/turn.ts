import { useEffect, useState, useSyncExternalStore } from 'react';

/** Whatever wants to open over the home tab, in the order in which it came. */
let waiting: readonly object[] = [];
const listeners = new Set<() => void>();

function change(next: readonly object[]) {
  waiting = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** One pop-up at a time: true once it is the caller's turn, until he wants it no more. */
export function useTurn(isWanted: boolean) {
  const [me] = useState(() => ({}));
  const isFirst = useSyncExternalStore(subscribe, () => waiting[0] === me);
  useEffect(() => {
    if (!isWanted) return;
    change([...waiting, me]);
    return () => change(waiting.filter((one) => one !== me));
  }, [isWanted, me]);
  return isWanted && isFirst;
}
