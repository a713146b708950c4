import type { NavigationState, PartialState } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { useFirstMoment } from '../components/useFirstMoment';
import { TapGuard } from '../platform/TapGuard';

type State = NavigationState | PartialState<NavigationState>;

/** The key of the screen that the partner sees, or of the navigator whose drawer is open. */
function frontOf({ routes, index = routes.length - 1, history = [], key: own }: State): string | undefined {
  const { state, key } = routes[index];
  const isDrawerOpen = history.some((entry) => (entry as { type?: string }).type === 'drawer');
  return isDrawerOpen ? own : state ? frontOf(state) : key;
}

/** Keeps taps off each screen in its first moment in front, off its header and off a drawer. */
export const FirstMoment = ({ state, children }: { state: State; children: ReactNode }) => (
  <TapGuard isDeaf={useFirstMoment(frontOf(state))}>{children}</TapGuard>
);
