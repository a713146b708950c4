import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/**
 * Runs a function once a second, and as soon as the app returns from the background, where timers rest:
 * what it shows has to be read from the clock. Another `key` begins a new second.
 */
export function useEverySecond(run: () => void, key?: unknown) {
  const tick = useEffectEvent(run);
  useEffect(() => {
    const timer = setInterval(() => tick(), 1000);
    const onReturn = AppState.addEventListener('change', () => tick());
    return () => {
      clearInterval(timer);
      onReturn.remove();
    };
  }, [key]);
}
