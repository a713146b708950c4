import type { Middleware } from '@reduxjs/toolkit';

export const LOGOUT = 'LOGOUT';

let sessions = 0;

/** Grows with every logout. What began under an older number belongs to a partner who has left. */
export const sessionNumber = () => sessions;

export const sessionMiddleware: Middleware = () => (next) => (action) => {
  if ((action as { type?: string }).type === LOGOUT) sessions += 1;
  return next(action);
};
