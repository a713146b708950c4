import type { Reducer, UnknownAction } from '@reduxjs/toolkit';

/** Every action of the app: a type, and for most of them what came with it. */
export type AppAction = UnknownAction & { payload?: any };

/** What an action does to a slice: the fields it sets, or a function that finds them. */
export type Change<S> = Partial<S> | ((state: S, payload: any, action: AppAction) => Partial<S>);
export type Changes<S> = Record<string, Change<S>>;

/**
 * A slice as a table from action type to the change it makes.
 * The types in `recorded` are also kept in the slice's `type`, those in `silent` are not.
 * An unknown type returns the same record.
 */
export function tableReducer<S extends object>(
  initial: S,
  recorded: Changes<S>,
  silent: Changes<S> = {},
): Reducer<S, AppAction> {
  return (state = initial, action) => {
    const isRecorded = Object.hasOwn(recorded, action.type);
    if (!isRecorded && !Object.hasOwn(silent, action.type)) return state;
    const change = (isRecorded ? recorded : silent)[action.type];
    const fields = typeof change === 'function' ? change(state, action.payload, action) : change;
    return { ...state, ...fields, ...(isRecorded && { type: action.type }) };
  };
}
