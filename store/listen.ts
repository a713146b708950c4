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

/**
 * `onAction` for as long as a screen is open, for one type or for each of a list that stays the same.
 * The listener may change with every render.
 */
export function useAction(types: string | readonly string[], listener: Listener) {
  const latest = useRef(listener);
  useEffect(() => {
    latest.current = listener;
  });
  useEffect(() => {
    const stops = [types].flat().map((type) => onAction(type, (action) => latest.current(action)));
    return () => stops.forEach((stop) => stop());
  }, [types]);
}

export const listenMiddleware: Middleware = () => (next) => (action) => {
  const result = next(action);
  const known = action as AppAction;
  for (const listener of [...(listeners.get(known.type) ?? [])]) listener(known);
  return result;
};
