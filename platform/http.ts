import { AppState } from 'react-native';

/** What a server sent back. `data` is a text, or the bytes where they were asked for. */
export class Answer<Data = string> {
  constructor(
    readonly status: number,
    readonly data: Data,
    readonly header: (name: string) => string | null,
  ) {}
}

export type HttpRequest = {
  method: string;
  url: string;
  headers?: Record<string, string>;
  body?: string | FormData | null;
  onUpload?: (sent: number, total: number) => void;
  onDownload?: (received: number, total: number) => void;
};

/** A call ends like an unreachable server when nothing has moved for this long. */
const SILENCE = 60_000;

/**
 * Settles when what the app has just changed is on the screen. A new screen asks for much at once, and that takes time
 * for which the partner would look at the old one. In the background nothing is drawn, and a phone's timers rest there
 * until he returns, so nothing waits.
 */
const untilDrawn = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState === 'background') return resolve();
    requestAnimationFrame(() => setTimeout(resolve));
    setTimeout(resolve, 100); // a window that is covered may get no frame
  });

/** The reads on their way, and what tells their callers that they have failed. */
const reads = new Map<XMLHttpRequest, (reason: Error) => void>();
/** A browser sends only a few requests at a time, and the next ones wait behind those that nobody wants any more. */
export const abortReads = (reason: Error) =>
  reads.forEach((fail, xhr) => {
    fail(reason);
    xhr.abort();
  });

/** One client for JSON, multipart and documents, alike on phones and in browsers. No cookies go out with it. */
async function request<Data>(
  { method, url, headers = {}, body, onUpload, onDownload }: HttpRequest,
  responseType: 'text' | 'arraybuffer',
) {
  await untilDrawn();
  return new Promise<Answer<Data>>((resolve, reject) => {
    const xhr = new XMLHttpRequest();
    let timer: ReturnType<typeof setTimeout>;
    const waitOn = () => {
      clearTimeout(timer);
      timer = setTimeout(() => xhr.abort(), SILENCE);
    };
    const end = () => {
      clearTimeout(timer);
      reads.delete(xhr);
    };
    const fail = (reason: Error) => {
      end();
      reject(reason);
    };
    const failWithoutAnswer = () => fail(new Error('No answer'));
    xhr.open(method, url);
    xhr.withCredentials = false;
    xhr.responseType = responseType;
    for (const [name, value] of Object.entries(headers)) xhr.setRequestHeader(name, value);
    // A listener for upload progress makes a browser ask the server first, so only uploads have one.
    if (onUpload || body instanceof FormData)
      xhr.upload.onprogress = (event) => {
        waitOn();
        if (event.lengthComputable) onUpload?.(event.loaded, event.total);
      };
    xhr.onprogress = (event) => {
      waitOn();
      onDownload?.(event.loaded, event.lengthComputable ? event.total : 0);
    };
    xhr.onload = () => {
      end();
      resolve(new Answer(xhr.status, xhr.response as Data, (name) => xhr.getResponseHeader(name)));
    };
    xhr.onerror = failWithoutAnswer;
    xhr.onabort = failWithoutAnswer;
    xhr.ontimeout = failWithoutAnswer; // a phone has a limit of its own
    waitOn();
    if (method === 'GET') reads.set(xhr, fail);
    xhr.send(method === 'GET' ? null : body);
  });
}

export const send = (call: HttpRequest) => request<string>(call, 'text');
export const sendForBytes = (call: HttpRequest) => request<ArrayBuffer>(call, 'arraybuffer');
