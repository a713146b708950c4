import { send } from './http';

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

test('a form is given up after a minute of silence, not while it is still going out', async () => {
  jest.useFakeTimers();
  Object.assign(globalThis, { XMLHttpRequest: Connection });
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
