import type { Middleware } from '@reduxjs/toolkit';
import { useEffect, useRef } from 'react';

import type { AppAction } from './reducer';

type Listener = (action: AppAction) => void;
const listeners = new Map<string, Set<Listener>>();

/** Calls the listener after each action of the given type has changed the store. */
export function onAction(type: string, listener: Listener) {
  const ofType = listeners.get(type) ?? new Set();
  listeners.set(type, ofType.add(listener));
  return () => void ofType.delete(listener);
}

/** `onAction` for as long as a screen is open; the listener may change with every render. */
export function useAction(type: string, listener: Listener) {
  const latest = useRef(listener);
  useEffect(() => {
    latest.current = listener;
  });
  useEffect(() => onAction(type, (action) => latest.current(action)), [type]);
}

export const listenMiddleware: Middleware = () => (next) => (action) => {
  const result = next(action);
  const known = action as AppAction;
  for (const listener of [...(listeners.get(known.type) ?? [])]) listener(known);
  return result;
};
