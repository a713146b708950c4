import { tableReducer } from '../../../store/reducer';

type ClubState = {
  type?: string;
  /** Null while the partner's points are unknown. */
  club_points: number | null;
};

const initial: ClubState = { club_points: null };

const reducer = tableReducer<ClubState>(initial, {
  CLUB_PROCESS: {},
  CLUB_SUCCESS: (_, reply) => reply,
});

export const ClubReducer: typeof reducer = (state, action) =>
  action.type === 'CLUB_FAILED' ? initial : reducer(state, action);
