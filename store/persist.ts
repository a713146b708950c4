import type { Reducer, Store } from '@reduxjs/toolkit';
import { AppState } from 'react-native';
import { shallowEqual } from 'react-redux';

import { log } from '../platform/log';
import { storage } from '../platform/storage';
import { pause } from '../utils/pause';

type Slices = Record<string, unknown>;
type State = { app: Slices; common: { notification: unknown } };

const RESTORE = 'RESTORE';
const PREFIX = 'store.';

/** What outlives the app: every slice of `app`, and of `common` only the notifications. */
const keptSlices = ({ app, common }: State): Slices => ({ ...app, notification: common.notification });

/** Teaches the root reducer to take stored slices, each whole in place of the present one. */
export const restorable =
  <S extends State>(reducer: Reducer<S>): Reducer<S> =>
  (state, action) => {
    if (action.type !== RESTORE || !state) return reducer(state, action);
    const { notification, ...app } = { ...keptSlices(state), ...(action.payload as Slices) };
    return { ...state, app, common: { ...state.common, notification } };
  };

/** A slice that can't be read now must not pass for a missing one, or the next save would replace it. */
async function read(name: string): Promise<unknown> {
  try {
    return await storage.get(PREFIX + name);
  } catch (error) {
    log.warn(`Reading "${name}" again`, error);
    await pause(1000);
    return read(name);
  }
}

const BUSY_FLAGS = ['loading', 'isLoading', 'isRequesting', 'isListRequesting', 'notificationLoading'];
const isRecord = (value: unknown): value is Slices =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Fields that an older version of the app didn't know, or kept in another shape, take their initial value: no start
 * would get past them. So do busy flags, wherever a slice has them: nothing is under way when the app starts.
 */
function restored(stored: unknown, initial: unknown): unknown {
  if (Array.isArray(initial)) return Array.isArray(stored) ? stored : initial;
  if (!isRecord(initial)) return stored;
  if (!isRecord(stored)) return initial;
  const fields = { ...initial, ...stored };
  for (const [name, value] of Object.entries(initial))
    if (name in stored) fields[name] = BUSY_FLAGS.includes(name) ? value : restored(stored[name], value);
  return fields;
}

/**
 * What ends with the app: busy flags, the last action's type, the token of a forgotten password's temporary sign-in, and
 * the picture of the last poster, many times larger than all the rest. None of it is ever written down.
 */
const PASSING = [...BUSY_FLAGS, 'type', 'tempData', 'saveDownload'];
const lasting = (slice: unknown) =>
  isRecord(slice)
    ? Object.fromEntries(Object.entries(slice).filter(([name]) => !PASSING.includes(name)))
    : slice;

/**
 * Restores the store's kept slices, then saves each one after it has changed.
 */
export function persist(store: Store<State>) {
  let saved: Slices; // the slices that the storage holds
  let timer: ReturnType<typeof setTimeout> | undefined;
  let lastJob: Promise<void> = Promise.resolve();

  const inTurn = (job: () => Promise<void>) => {
    const done = lastJob.then(job);
    lastJob = done.catch(() => {});
    return done;
  };

  const restore = async () => {
    const initial = keptSlices(store.getState());
    const found: Slices = {};
    await Promise.all(
      Object.keys(initial).map(async (name) => {
        const slice = await read(name);
        if (slice !== undefined) found[name] = restored(slice, initial[name]);
      }),
    );
    store.dispatch({ type: RESTORE, payload: found });
    saved = keptSlices(store.getState());
  };

  const save = async () => {
    let failure: unknown;
    for (const [name, slice] of Object.entries(keptSlices(store.getState()))) {
      const worth = lasting(slice);
      if (shallowEqual(worth, lasting(saved[name]))) continue;
      try {
        await storage.set(PREFIX + name, worth);
        saved[name] = slice;
      } catch (error) {
        failure = error; // the other slices still get their turn
      }
    }
    if (failure) throw failure;
  };

  const saveNow = () =>
    inTurn(save).catch((error) => {
      log.warn('Saving the state again', error);
      saveIn(5000);
    });
  const saveIn = (delay: number) => {
    timer ??= setTimeout(() => {
      timer = undefined;
      void saveNow();
    }, delay);
  };

  const ready = inTurn(restore).then(() => {
    store.subscribe(() => saveIn(100));
    AppState.addEventListener('change', (state) => {
      if (state !== 'active') void saveNow();
    });
  });

  return {
    /** Settles when the stored state is back in the store. */
    ready,
    flush: () => inTurn(save),
    /** Empties the storage. What the store holds by then counts as saved, so it isn't written back. */
    purge: () =>
      inTurn(async () => {
        // At once: what a reload in between found would pass for a session.
        await storage.remove(...(await storage.keys()).filter((key) => key.startsWith(PREFIX)));
        saved = keptSlices(store.getState());
      }),
  };
}
