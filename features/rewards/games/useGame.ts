import { useEffect, useState } from 'react';

import { type Thunk, useAppDispatch } from '../../../store';
import { pause } from '../../../utils/pause';
import type { GameClosed } from '../slices/loyalty';

const SECOND = 1000;
/** How long, and how often, to wait for a game that should have opened by now. */
const PATIENCE = 10 * SECOND;
const TRIES = 5;

const timeTo = ({ expiry_time }: GameClosed) => Date.parse(expiry_time ?? '') - Date.now();

type GetGame<Row> = (options: { isBackground: boolean }) => Thunk<Promise<Row[] | GameClosed | undefined>>;

/** A game's questions or prizes, or until when it is closed. Without either, and not loading, it did not load. */
export function useGame<Row>(getGame: GetGame<Row>) {
  const dispatch = useAppDispatch();
  const [game, setGame] = useState<Row[] | GameClosed>();
  const [isLoading, setLoading] = useState(true);
  const [asked, setAsked] = useState({ delay: 0, isBackground: false });

  useEffect(() => {
    let isNewest = true;
    const load = async () => {
      let { delay, isBackground } = asked;
      for (let tries = 0; tries <= TRIES; tries++) {
        await pause(delay);
        if (!isNewest) return;
        const reply = await dispatch(getGame({ isBackground }));
        if (!isNewest) return;
        // A list without a question or a prize is no game that could be played.
        if (reply) setGame(Array.isArray(reply) && !reply.length ? {} : reply);
        else if (!isBackground) break;
        const left = !reply ? 0 : Array.isArray(reply) ? Infinity : timeTo(reply);
        if (left <= 0) delay = PATIENCE;
        // The countdown can't tell of an end that comes before its first second.
        else if (left < 2 * SECOND) delay = left + SECOND;
        else break;
        isBackground = true;
      }
      setLoading(false);
    };
    void load();
    return () => {
      isNewest = false;
    };
  }, [asked, dispatch, getGame]);

  const closed = game && !Array.isArray(game) ? game : undefined;
  const ask = (how: typeof asked) => {
    setLoading(true);
    setAsked(how);
  };
  return {
    rows: Array.isArray(game) ? game : undefined,
    closed,
    isLoading,
    /** Begins anew, without what was known of the game. */
    reload() {
      setGame(undefined);
      ask({ delay: 0, isBackground: false });
    },
    /** At the end of the countdown: the partner may be elsewhere by then, so it asks by itself until it is answered. */
    reopen() {
      const left = closed ? timeTo(closed) : 0;
      // The countdown reads 0 up to a second early, when the game is still closed.
      ask({ delay: Math.abs(left) < SECOND ? left + SECOND : 0, isBackground: true });
    },
  };
}
