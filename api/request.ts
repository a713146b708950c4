import { Answer } from '../platform/http';
import { log } from '../platform/log';
import type { Thunk } from '../store';
import type { AppAction } from '../store/reducer';
import { sessionNumber } from '../store/session';
import { showToast } from '../utils/toast';
import { ApiFailure, LateAnswer } from './failure';
import { NOTHING, resetBusyFlags, tell } from './wrapper';

/** What a step does to the store: an action or another action creator's work, or several in their order. */
type Dispatched = AppAction | Thunk<unknown> | '' | false | null | undefined | void;
type Step<Given> = string | ((given: Given) => Dispatched | Dispatched[]);

export type RequestSteps<Reply> = {
  /** The action that begins it. */
  start?: string | AppAction;
  call: () => Promise<Reply>;
  /** What ends it well; a bare type carries the reply as its payload. */
  success?: Step<Reply>;
  /** What the request does of its own after a failure or a refusal, beside what every failure does. */
  failure?: Step<ApiFailure>;
  /** Finds the server's "no" in a reply that came with a good status: the text to show, or true for a general one. */
  refusal?: (reply: Reply) => string | boolean | undefined;
  /** Nothing is read from the reply (a deletion, a read mark), so any good status will do. */
  ignoresReply?: boolean;
  /** The app began it by itself: a failure without a message of its own stays silent. */
  isBackground?: boolean;
  /** Of the requests with the same name only the newest counts: what becomes of an older one is dropped. */
  newestOf?: string;
  /**
   * What `null` or an empty body stands for. Without it they are an empty record after a GET, and a failure after
   * any other call.
   */
  nullMeans?: Reply;
};

const newest = new Map<string, object>();

let isWanted = () => true;

/**
 * What becomes of the requests that `begin` makes at once is dropped after they are no longer wanted: neither an old
 * answer nor its failure reaches the partner.
 */
export function requestWhile<Result>(wanted: () => boolean, begin: () => Result) {
  const outer = isWanted;
  isWanted = wanted;
  try {
    return begin();
  } finally {
    isWanted = outer;
  }
}

const SOMETHING_WRONG = 'Something went wrong';

/**
 * An action creator's one call to the backend. The promise gives the reply, or nothing after a failure of which
 * the partner has been told. It never rejects.
 */
export const request =
  <Reply>(steps: RequestSteps<Reply>): Thunk<Promise<Reply | undefined>> =>
  async (dispatch) => {
    const { start, call, success, failure, refusal, ignoresReply, isBackground, newestOf, nullMeans } = steps;
    const take = <Given>(step: Step<Given> | undefined, given: Given) => {
      const results = typeof step === 'string' ? { type: step, payload: given } : step?.(given);
      for (const result of [results].flat()) if (result) dispatch(result as AppAction);
    };
    const session = sessionNumber();
    if (newestOf) newest.set(newestOf, steps);
    const isStillWanted = isWanted;
    const isDropped = () =>
      session !== sessionNumber() ||
      !isStillWanted() ||
      (newestOf !== undefined && newest.get(newestOf) !== steps);

    if (start) dispatch(typeof start === 'string' ? { type: start } : start);
    try {
      const answer = await call();
      const body = answer instanceof Answer ? answer.data : answer;
      const isNothing = body == null || body === '' || body === NOTHING;
      const reply = (isNothing && nullMeans ? nullMeans : (body ?? null)) as Reply;
      if (isDropped()) return undefined;
      const isRecord = typeof reply === 'object' && reply !== null;
      const refused = !ignoresReply && (isRecord ? refusal?.(reply) : true);
      if (refused) {
        if (failure) take(failure, new ApiFailure(refused, 200));
        else resetBusyFlags();
        if (typeof refused === 'string') tell(refused);
        else if (!isBackground) tell(SOMETHING_WRONG);
        return undefined;
      }
      take(success, reply);
      return reply;
    } catch (error) {
      if (error instanceof LateAnswer) return undefined;
      const known = error instanceof ApiFailure ? error : new ApiFailure(undefined, 200);
      // Its dialog is still to come, and opens only if it counts as shown by then.
      if (isDropped() || (isBackground && known.isGeneral)) known.isShown = false;
      if (isDropped()) return undefined;
      if (known !== error) {
        log.warn('A request could not be made, or its reply not be used', error);
        resetBusyFlags();
      }
      take(failure, known);
      if (!known.isShown && !isBackground)
        showToast('error', known.status === undefined ? 'Internet Unavailable' : SOMETHING_WRONG);
      return undefined;
    }
  };
