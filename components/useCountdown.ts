import { useState } from 'react';

import { useEverySecond } from './useEverySecond';

/** The last second is not counted out: 59 seconds after "60" the wait is over. */
const WAIT = 59_000;
const secondsTo = (deadline: number) => {
  const left = Math.ceil((deadline - Date.now()) / 1000);
  return left > 0 ? left + 1 : 0;
};

/**
 * The seconds until another one-time code may be asked for, from 60 down to 2, then 0. They are counted from a
 * deadline, since timers rest while the app is in the background.
 */
export function useCountdown() {
  const [deadline, setDeadline] = useState(() => Date.now() + WAIT);
  const [secondsLeft, setSecondsLeft] = useState(60);

  useEverySecond(() => setSecondsLeft(secondsTo(deadline)), deadline);

  const restart = () => {
    setDeadline(Date.now() + WAIT);
    setSecondsLeft(60);
  };
  return { secondsLeft, restart };
}
