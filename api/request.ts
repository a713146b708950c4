import { Answer } from '../platform/http';
import { log } from '../platform/log';
import type { Thunk } from '../store';
import { showError } from '../store/common/plain';
import type { AppAction } from '../store/reducer';
import { showToast } from '../utils/toast';
import { ApiFailure, LateAnswer } from './failure';
import { resetBusyFlags } from './wrapper';

type Step<Given> = string | ((given: Given) => AppAction | void);

export type RequestSteps<Reply> = {
  /** The action that begins it. */
  start?: string | AppAction;
  call: () => Promise<Reply>;
  /** The action that ends it well; a bare type carries the reply as its payload. */
  success?: Step<Reply>;
  /** An action of the request's own after a failure, beside what every failure does. */
  failure?: Step<ApiFailure>;
  /** Finds the server's "no" in a reply that came with a good status: the text to show, or true for a general one. */
  refusal?: (reply: Reply) => string | boolean | undefined;
  /** Nothing is read from the reply (a deletion, a read mark), so any good status will do. */
  ignoresReply?: boolean;
  /** The app began it by itself: a failure without a message of its own stays silent. */
  isBackground?: boolean;
};

const toAction = <Given>(step: Step<Given>, given: Given) =>
  typeof step === 'string' ? { type: step, payload: given } : step(given);

const SOMETHING_WRONG = 'Something went wrong';

/**
 * An action creator's one call to the backend. The promise gives the reply, or nothing after a failure of which
 * the partner has been told. It never rejects.
 */
export const request =
  <Reply>(steps: RequestSteps<Reply>): Thunk<Promise<Reply | undefined>> =>
  async (dispatch) => {
    const { start, call, success, failure, refusal, ignoresReply, isBackground } = steps;
    const run = (action: AppAction | void) => void (action && dispatch(action));
    if (start) run(typeof start === 'string' ? { type: start } : start);
    let reply: Reply;
    try {
      reply = await call();
    } catch (error) {
      if (error instanceof LateAnswer) return undefined;
      if (!(error instanceof ApiFailure)) log.warn('A request could not be made', error);
      const known = error instanceof ApiFailure ? error : new ApiFailure();
      if (failure) run(toAction(failure, known));
      if (!known.isShown && !isBackground)
        showToast('error', known.status === undefined ? 'Internet Unavailable' : SOMETHING_WRONG);
      return undefined;
    }
    const isRecord = typeof reply === 'object' && reply !== null && !(reply instanceof Answer);
    const refused = !ignoresReply && (isRecord ? refusal?.(reply) : true);
    if (refused) {
      resetBusyFlags();
      dispatch(showError(typeof refused === 'string' ? refused : SOMETHING_WRONG));
      if (failure) run(toAction(failure, new ApiFailure(refused, 200)));
      return undefined;
    }
    if (success) run(toAction(success, reply));
    return reply;
  };
