import { persistor, store } from '../store';

const TIMES = 30;

/** How long one small change takes until it is stored, in milliseconds. */
async function timeChange() {
  const times: number[] = [];
  for (let turn = 0; turn < TIMES; turn++) {
    const start = performance.now();
    store.dispatch({ type: 'user:setAMSToken', payload: { token: `token ${start}` } });
    await persistor.flush();
    times.push(performance.now() - start);
  }
  return Math.min(...times);
}

/** The page that is measured instead of the app: the app's own store with nothing in it, then with 5 MB. */
async function measure() {
  await persistor.ready;
  await timeChange(); // the first changes also open the storage
  const empty = await timeChange();
  const rows = Array.from({ length: 5000 }, (_, id) => ({ id, text: 'x'.repeat(1000) }));
  store.dispatch({ type: 'RESTORE', payload: { sales: { rows } } });
  await persistor.flush();
  return { empty, full: await timeChange() };
}

Object.assign(globalThis, { measured: measure() });
