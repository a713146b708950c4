import { clearCookies } from '../platform/cookies';
import { Answer, send, type HttpRequest } from '../platform/http';
import { log } from '../platform/log';
import { isConnected } from '../platform/network';
import { store } from '../store';
import { hideLoading, showError, showLoading } from '../store/common/plain';
import { sessionNumber } from '../store/session';
import { isWebHostOpen } from '../utils/webHosts';
import { ApiFailure, errorHandler, LateAnswer } from './failure';

const SESSION_EXPIRED = 'Seems like your session has expired. Please logout and Login again to continue';

/** Each tells one slice that a request has failed, so that no spinner goes on. */
export const BUSY_RESETS = [
  'LIFE_VIDEO_PROCESS_ERROR',
  'CALL_CONNECT_FAILD',
  'MARKETING_COLLATERALTYPE_ERROR',
  'UPDATE_ORDER_FAIL',
  'LIFE_SIMILAR_PLAN_FAIL',
  'ONBOARDING_RESET',
  'KYC_RESET',
  'UPLOAD_DOC_RESET',
  'CLEAR_TRANSACTION_V2',
  'RESET_COMMON_REQUESTING',
  'PROPOSAL_LOADING_CLOSE',
  'RESET_PASSBOOK',
  'PROPOSAL_LOADING_CLOSE',
  'SURVEY_FAILED',
  'RENEWAL_FAILED',
  'QR_FAIL',
  'PROFILE_FAILED',
  'LOYALTY_FAILED',
  'LEAD_FAILED',
  'INSTAPAY_FAILED',
  'CUSTOMER_LOADING_CLOSE',
  'GET_CONTEST_PAYOUTS_FAILED',
  'HELPDESKV2_FAILED',
];
export const resetBusyFlags = () => {
  for (const type of BUSY_RESETS) store.dispatch({ type });
};

let connected = true;
const askForConnection = () => void isConnected().then((answer) => (connected = answer));
askForConnection();

let sessionExpired = () => {};
/** The app ends the session here when the server says that it has expired. */
export const onSessionExpired = (handler: () => void) => void (sessionExpired = handler);

const prepare = () => {
  askForConnection();
  if (!isWebHostOpen()) void clearCookies();
};

/** The parsed body, or the answer itself when its body is no JSON. */
function parse(answer: Answer): unknown {
  try {
    return JSON.parse(answer.data);
  } catch {
    return answer;
  }
}

const FIXED_REASONS: Record<number, string> = { 404: '404 Not Found', 500: 'Internal Server Error' };

/** Opens the message dialog after a failed call, if it is still wanted once the caller has handled the failure. */
export function tell(message: string, isWanted = () => true) {
  const session = sessionNumber();
  const show = () => session === sessionNumber() && isWanted() && store.dispatch(showError(message));
  setTimeout(show);
}

/** What a GET gives after null or an empty body: the service has nothing for this partner, which is no failure. */
export const NOTHING = Object.freeze({});

function responseHandler(answer: Answer, method: string) {
  const { status, data } = answer;
  const body = parse(answer);
  if (body === answer) log.warn('The body of an answer is no JSON');
  if (status >= 200 && status < 300) {
    const isNothing = body === null || body === '' || !data;
    return isNothing && method === 'GET' ? NOTHING : body;
  }

  const fixed = { ...FIXED_REASONS, 502: 'Something went wrong', 504: 'Gateway Time-out' }[status];
  if (fixed) throw new ApiFailure(fixed, status, { isGeneral: true });
  if (status < 400 || status > 403) throw new ApiFailure(body, status);
  const isPage = body === answer;
  const text = isPage ? 'default' : errorHandler(body);
  if (text === SESSION_EXPIRED) {
    sessionExpired();
    tell(text); // above the sign-in screen, where the partner would wonder how he came there
  }
  const isGeneral = text === 'default';
  throw new ApiFailure(isGeneral ? `${status}: Request Restricted` : text, status, {
    isRefusal: !isPage && (status === 401 || status === 403),
    isGeneral,
  });
}

/** What the partner reads: without a connection always the same, else the reason where it can be told. */
function textOf(reason: unknown) {
  if (!connected) return 'Internet Unavailable';
  const status = typeof reason === 'object' && reason !== null && 'status' in reason && reason.status;
  return status ? `${status} Internal Server Error` : reason;
}

const isText = (reason: unknown): reason is string => typeof reason === 'string' && reason !== '';

/** Sends an ordinary call, with the app's loading flag up, and gives its parsed answer. */
export async function fetchWrapper(call: HttpRequest): Promise<unknown> {
  const session = sessionNumber();
  const isLate = () => session !== sessionNumber();
  prepare();
  store.dispatch(showLoading());
  try {
    const answer = await send(call);
    if (isLate()) throw new LateAnswer();
    const result = responseHandler(answer, call.method);
    store.dispatch(hideLoading());
    return result;
  } catch (error) {
    if (isLate() || error instanceof LateAnswer) throw new LateAnswer();
    const known = error instanceof ApiFailure ? error : new ApiFailure();
    store.dispatch(hideLoading());
    resetBusyFlags();
    const text = textOf(known.reason);
    const failure = new ApiFailure(text, known.status, {
      isRefusal: known.isRefusal,
      isGeneral: known.isGeneral || text !== known.reason,
    });
    if (isText(text)) {
      failure.isShown = true;
      tell(text, () => failure.isShown);
    }
    throw failure;
  }
}

function responseHandlerNew(answer: Answer) {
  const { status } = answer;
  const parsed = parse(answer);
  const body = parsed === answer ? answer.data : parsed;
  if (status === 200 || status === 201) return body;
  const fixed = { ...FIXED_REASONS, 502: 'Bad Gateway' }[status];
  // A proxy that refuses a large file answers with a page, which nobody wants to read in a dialog.
  const isPage = typeof body === 'string' && /^\s*</.test(body);
  const told = status >= 400 && status <= 403 ? errorHandler(body) : body;
  throw new ApiFailure(fixed ?? (isPage ? undefined : told), status);
}

/** Sends an upload and reports the part that has gone out, from "0.00" to "1.00". The loading flag stays as it is. */
export async function fetchWrapperForUplaodDocument(
  call: HttpRequest,
  onProgress: (part: string) => void = () => {},
): Promise<unknown> {
  const session = sessionNumber();
  const isLate = () => session !== sessionNumber();
  prepare();
  try {
    const answer = await send({
      ...call,
      onUpload: (sent, total) => isLate() || onProgress((sent / total).toFixed(2)),
    });
    if (isLate()) throw new LateAnswer();
    return responseHandlerNew(answer);
  } catch (error) {
    if (isLate() || error instanceof LateAnswer) throw new LateAnswer();
    const { reason, status } = error instanceof ApiFailure ? error : new ApiFailure();
    store.dispatch({ type: 'UPLOAD_DOC_RESET' });
    const failure = new ApiFailure(connected ? reason : 'Internet Unavailable', status);
    if (isText(failure.reason)) {
      failure.isShown = true;
      store.dispatch(showError(failure.reason));
    }
    throw failure;
  }
}
