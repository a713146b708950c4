import { appConfig } from '../config/appConfig';
import { alert } from '../platform/alert';
import { maySave, save, saveAndOpen } from '../platform/files';
import { send, sendForBytes, type Answer } from '../platform/http';
import { log } from '../platform/log';
import { store } from '../store';
import { hideModal, showModal } from '../store/common/plain';
import { sessionNumber } from '../store/session';
import { openURL } from '../utils/links';
import { navigate } from '../utils/navigation';
import { isIOS } from '../utils/platform';
import { showToast } from '../utils/toast';

const PROGRESS_BAR = 'PROGRESS_BAR';
const isShowing = () => store.getState().common.modals.dialog?.type === PROGRESS_BAR;
const showProgress = (payload: { indeterminate: true } | { value: string }) =>
  store.dispatch(showModal(PROGRESS_BAR, { show: true, payload }));
/** Leaves any other dialog alone that has come up meanwhile. */
const closeProgress = () => {
  if (isShowing()) store.dispatch(hideModal(PROGRESS_BAR, { show: false }));
};

/** Shows that something is on its way. The dialog also keeps a second tap off. */
export async function whileLoading<Result>(work: Promise<Result>) {
  showProgress({ indeterminate: true });
  try {
    return await work;
  } finally {
    closeProgress();
  }
}

/** Moves the bar five times in all. While the size is unknown it just runs. */
function progressReporter() {
  let shown = 0;
  return (received: number, total: number) => {
    const part = Math.min(received / total, 1);
    const step = Math.floor(part * 5);
    if (!total || step <= shown || !isShowing()) return;
    shown = step;
    showProgress({ value: part.toFixed(1) });
  };
}

const PDF = 'application/pdf';
const EXTENSIONS: Record<string, string> = {
  [PDF]: 'pdf',
  'application/json': 'json',
  'application/msword': 'doc',
  'application/vnd.ms-excel': 'xls',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet': 'xlsx',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document': 'docx',
  'application/xml': 'xml',
  'application/zip': 'zip',
  'image/gif': 'gif',
  'image/jpeg': 'jpg',
  'image/png': 'png',
  'image/webp': 'webp',
  'text/csv': 'csv',
  'text/html': 'html',
  'text/plain': 'txt',
  'video/mp4': 'mp4',
};
/** Servers that don't know a document's type call it a stream of bytes. Nearly all of these are PDFs. */
const UNKNOWN_TYPES = ['', 'binary/octet-stream', 'application/octet-stream'];

function typeOf({ header }: Answer<ArrayBuffer>, url: string) {
  const type = (header('Content-Type') ?? '').split(';')[0].trim().toLowerCase();
  if (!UNKNOWN_TYPES.includes(type)) return type;
  const ending = url.split('?')[0].split('.').pop()!.toLowerCase().replace('jpeg', 'jpg');
  return Object.keys(EXTENSIONS).find((known) => EXTENSIONS[known] === ending) ?? PDF;
}

/** Whether the server itself calls a document a PDF. An iPhone may be unable to show a mere stream of bytes. */
export async function isSentAsPdf(url: string) {
  const answer = await send({ method: 'HEAD', url }).catch(() => null);
  return answer?.status === 200 && !!answer.header('Content-Type')?.toLowerCase().startsWith(PDF);
}

function parse(data: ArrayBuffer): { data?: unknown; msg?: unknown } | null {
  try {
    return JSON.parse(new TextDecoder().decode(data));
  } catch {
    return null;
  }
}

/** The bytes of a Base64 text, or nothing when it is none. */
function decode(text: unknown) {
  try {
    return typeof text === 'string' && text
      ? Uint8Array.from(atob(text), (char) => char.charCodeAt(0))
      : null;
  } catch {
    return null;
  }
}

async function askToSave() {
  const isAllowed = await maySave();
  if (!isAllowed) alert('Error', 'Permission to save denied. Please provide permission to store.');
  return isAllowed;
}

/** An address of a document in the online viewer. */
export const drivelink = (url: string) => appConfig.documentViewer + encodeURIComponent(url);

const isWebAddress = (url: string) => /^https?:\/\//i.test(url);

/**
 * Fetches a document while the progress dialog shows, saves it and opens it. The dialog closes on every way out, also
 * one that the caller has opened. The promise never rejects, and nobody needs to wait for it.
 *
 * @param openInViewer only opens the online viewer
 * @param base64Json the answer is a JSON record whose `data` holds a PDF as Base64
 * @param checkJson a JSON answer is an error report
 */
export async function downloadFile(
  url: string | null | undefined,
  openInViewer = false,
  method = 'GET',
  headers: Record<string, string> = {},
  body: unknown = null,
  base64Json = false,
  checkJson = false,
): Promise<void> {
  const fail = (title: string, message?: string) => {
    closeProgress();
    alert(title, message);
  };
  if (!url) return closeProgress();
  // An address may come from a web page, which must not get at the app's own files.
  if (!isWebAddress(url)) return fail('Download Failed');
  if (openInViewer) return openURL(drivelink(url));

  const session = sessionNumber();
  try {
    if (!(await askToSave())) return closeProgress();
    showProgress({ indeterminate: true });
    const answer = await sendForBytes({
      method,
      url,
      headers,
      body: body === null ? null : JSON.stringify(body),
      onDownload: progressReporter(),
    }).catch(() => null);
    if (session !== sessionNumber()) return;
    if (!answer) {
      closeProgress();
      return showToast('error', 'Internet Unavailable');
    }

    const type = base64Json ? PDF : typeOf(answer, url);
    const data = base64Json ? decode(parse(answer.data)?.data) : new Uint8Array(answer.data);
    const isReport = checkJson && type === 'application/json';
    const message = isReport && parse(answer.data)?.msg;
    if (typeof message === 'string' && message) return fail('Error', message);
    if (answer.status < 200 || answer.status > 299 || !data) return fail('Download Failed');
    if (isReport) return fail('Error', 'Somthing went wrong.');
    if (isShowing()) showProgress({ value: '1' });
    setTimeout(closeProgress, 200);
    await saveAndOpen(`${Date.now()}.${EXTENSIONS[type] ?? 'bin'}`, type, data);
  } catch (error) {
    log.warn('A document could not be saved or opened', error);
    closeProgress();
    showToast('error', 'Something went wrong');
  }
}

/** Shows a document: on iOS as a page of the app under `title`, elsewhere as a download or in the online viewer. */
export function openDocument(url: string | null | undefined, { title = 'Download', inViewer = false } = {}) {
  if (isIOS && url) navigate('WebView', { url, title });
  else void downloadFile(url, inViewer);
}

/** Saves a picture that came as Base64, without opening it, and tells the partner how it went. */
export async function savePicture(name: string, type: string, base64: string) {
  try {
    if (!(await askToSave())) return;
    const data = decode(base64);
    alert(data && (await save(name, type, data)) ? 'Downloaded successfully' : 'Download Failed');
  } catch (error) {
    log.warn('A picture could not be saved', error);
    alert('Download Failed');
  }
}
