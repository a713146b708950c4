import type { NavigationState, PartialState } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';

import { TapGuard } from '../platform/TapGuard';

type State = NavigationState | PartialState<NavigationState>;

/** The key of the screen that the partner sees. */
function frontOf({ routes, index = routes.length - 1 }: State): string | undefined {
  const { state, key } = routes[index];
  return state ? frontOf(state) : key;
}

/**
 * Keeps taps off each screen in its first moment in front, and off its header: the second one of a double tap is meant
 * for the screen before it.
 */
export function FirstMoment({ state, children }: { state: State; children: ReactNode }) {
  const front = frontOf(state);
  const [settled, setSettled] = useState<string>();
  useEffect(() => {
    const timer = setTimeout(() => setSettled(front), 300);
    return () => clearTimeout(timer);
  }, [front]);
  return <TapGuard isDeaf={front !== settled}>{children}</TapGuard>;
}
