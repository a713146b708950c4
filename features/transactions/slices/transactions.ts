import { type Change, tableReducer } from '../../../store/reducer';

/** A page of the older lists. Before the first one, and after it was cleared, it has no `current`. */
export type OldPage<Row = unknown> = {
  current?: number;
  next?: string | null;
  total_pages?: number;
  results?: Row[];
};

const noPage: OldPage = {};

/** The last page of each of the older lists, and the last result of each search among them. */
const initial = {
  type: null as string | null,
  loading: false,
  motorTransaction: noPage,
  healthTransaction: noPage,
  rpaTransaction: noPage,
  cvTransaction: noPage,
  lifeTransaction: noPage,
  tpTransaction: noPage,
  odTransaction: noPage,
  recentProposals: noPage as OldPage | null,
  searchTransaction: null as OldPage | null,
  searchCvTransaction: null as OldPage | null,
  searchTpTransaction: null as OldPage | null,
  searchOdTransaction: null as OldPage | null,
  recentTransaction: null as unknown,
};
type State = typeof initial;

const setLoading: Change<State> = (_, { loading }) => ({ loading });
/** The payload is a record of the one field that it fills. */
const keep: Change<State> = (_, field) => ({ ...field, loading: false });

export const transactionReducer = tableReducer<State>(
  initial,
  { ProposalsProcess: { recentProposals: null }, motorTransaction: keep, recentProposals: keep },
  {
    motorTransactionLoading: setLoading,
    healthTransactionLoading: setLoading,
    cvTransactionLoading: setLoading,
    odTransactionLoading: setLoading,
    rpaTransactionLoading: setLoading,
    lifeTransactionLoading: setLoading,
    tpTransactionLoading: setLoading,
    healthTransaction: keep,
    rpaTransaction: keep,
    lifeTransaction: keep,
    tpTransaction: keep,
    odTransaction: keep,
    recentTransaction: keep,
    searchTransaction: keep,
    searchCvTransaction: keep,
    searchTpTransaction: keep,
    searchOdTransaction: keep,
  },
);

const filling =
  <Field extends keyof State>(field: Field, type: string = field) =>
  (value: State[Field]) => ({ type, payload: { [field]: value } });

// A closing screen clears its list with these too: with an empty record, or null for a search.
export const translationSuccess = filling('motorTransaction');
export const healthTransactionSuccess = filling('healthTransaction');
export const rpatranslationSuccess = filling('rpaTransaction');
/** Shares its type with the recent proposals; the field tells them apart. */
export const cvTransactionSuccess = filling('cvTransaction', 'recentProposals');
export const lifeTransactionSuccess = filling('lifeTransaction');
export const tpTransactionSuccess = filling('tpTransaction');
export const odTransactionSuccess = filling('odTransaction');
export const recentProposalSuccess = filling('recentProposals');
export const recentTransactionSuccess = filling('recentTransaction');
export const searchTransactionSuccess = filling('searchTransaction');
export const searchCvTransactionSuccess = filling('searchCvTransaction');
export const searchTpTransactionSuccess = filling('searchTpTransaction');
export const searchOdTransactionSuccess = filling('searchOdTransaction');
