import { AppState } from 'react-native';

import { abortReads, send } from './http';

const SILENCE = 60_000;

/** A connection whose server the test plays. */
class Connection {
  static last: Connection;
  upload: { onprogress?: (event: object) => void } = {};
  onabort = () => {};
  constructor() {
    Connection.last = this;
  }
  open() {}
  setRequestHeader() {}
  send() {}
  abort = jest.fn(() => this.onabort());
}

beforeEach(() => {
  jest.useFakeTimers();
  Object.assign(globalThis, { XMLHttpRequest: Connection });
});

test('a form is given up after a minute of silence, not while it is still going out', async () => {
  const answer = send({ method: 'POST', url: 'https://a.example', body: new FormData() }).catch(() => 'none');
  await jest.advanceTimersByTimeAsync(20);
  const { upload, abort } = Connection.last;
  for (const loaded of [1, 2, 3]) {
    jest.advanceTimersByTime(SILENCE - 100);
    upload.onprogress?.({ loaded });
  }
  expect(abort).not.toHaveBeenCalled();
  jest.advanceTimersByTime(SILENCE);
  expect(await answer).toBe('none');
});

test('a request waits for the screen to be drawn, but not in the background, where timers rest', async () => {
  const goesOut = jest.spyOn(Connection.prototype, 'send');
  const ask = async () => {
    send({ method: 'GET', url: 'https://a.example' }).catch(() => {});
    await jest.advanceTimersByTimeAsync(0);
  };
  await ask();
  expect(goesOut).not.toHaveBeenCalled();
  Object.assign(AppState, { currentState: 'background' });
  await ask();
  expect(goesOut).toHaveBeenCalledTimes(1);
});

test('what was only to be read can be given up, and what changes something runs on', async () => {
  const start = async (method: string) => {
    const answer = send({ method, url: 'https://a.example' }).catch(({ message }) => message);
    await jest.advanceTimersByTimeAsync(100);
    return { answer, connection: Connection.last };
  };
  const [read, change] = [await start('GET'), await start('POST')];
  abortReads(new Error('too late'));
  expect(await read.answer).toBe('too late');
  expect(change.connection.abort).not.toHaveBeenCalled();
});
