import { tableReducer } from '../../../store/reducer';
import { LOGIN_ERROR, SET_AMS_TOKEN, SET_TOKEN } from './user';

const initial = { token: null as string | null };

const take = (_: typeof initial, { token }: { token: string }) => ({ token });

/** The service token, which most backend services are sent. */
export const setTokenReducer = tableReducer(
  initial,
  {},
  { [SET_AMS_TOKEN]: take, [SET_TOKEN]: take, [LOGIN_ERROR]: { token: null } },
);
