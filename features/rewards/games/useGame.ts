import { useEffect, useState } from 'react';

import { type Thunk, useAppDispatch } from '../../../store';
import { pause } from '../../../utils/pause';
import type { GameClosed } from '../slices/loyalty';

const SECOND = 1000;
/** How long, and how often, to wait for a game that should have opened by now. */
const PATIENCE = 10 * SECOND;
const TRIES = 5;

const timeTo = ({ expiry_time }: GameClosed) => Date.parse(expiry_time ?? '') - Date.now();

/** A game's questions or prizes, or until when it is closed. `reopen` is for the end of the countdown. */
export function useGame<Row>(getGame: () => Thunk<Promise<Row[] | GameClosed | undefined>>) {
  const dispatch = useAppDispatch();
  const [game, setGame] = useState<Row[] | GameClosed>();
  const [isLoading, setLoading] = useState(true);
  const [asked, setAsked] = useState({ delay: 0 });

  useEffect(() => {
    let isNewest = true;
    const load = async () => {
      let wait = asked.delay;
      for (let tries = 0; tries <= TRIES; tries++) {
        await pause(wait);
        if (!isNewest) return;
        if (!tries) setLoading(true);
        const reply = await dispatch(getGame());
        if (!isNewest) return;
        setLoading(false);
        if (!reply) return;
        setGame(reply);
        const left = Array.isArray(reply) ? Infinity : timeTo(reply);
        if (left <= 0) wait = PATIENCE;
        // The countdown can't tell of an end that comes before its first second.
        else if (left < 2 * SECOND) wait = left + SECOND;
        else return;
      }
    };
    void load();
    return () => {
      isNewest = false;
    };
  }, [asked, dispatch, getGame]);

  const closed = game && !Array.isArray(game) ? game : undefined;
  const reopen = () => {
    const left = closed ? timeTo(closed) : 0;
    // The countdown reads 0 up to a second early, when the game is still closed.
    setAsked({ delay: Math.abs(left) < SECOND ? left + SECOND : 0 });
  };
  return { rows: Array.isArray(game) ? game : undefined, closed, isLoading, reopen };
}
