import { act, renderHook } from '@testing-library/react-native';

import { useRecording } from './useRecording';

const prompts = [
  { title: 'never', arriving_time: 0 },
  { title: 'name', arriving_time: 2 },
  { title: 'second', arriving_time: 2 },
  { title: 'birth', arriving_time: '14' },
];

/** A camera that ends by itself after `limit` seconds, with or without a film. */
function open(limit = 15, film: string | undefined = 'film') {
  let end = () => {};
  const camera = {
    record: jest.fn(
      () =>
        new Promise<string | undefined>((resolve, reject) => {
          end = () => (film ? resolve(film) : reject(new Error('refused')));
          setTimeout(end, limit * 1000);
        }),
    ),
    stop: jest.fn(() => end()),
  };
  const hook = renderHook(() => useRecording({ current: camera }, prompts));
  return { camera, ...hook, now: () => hook.result.current };
}
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the prompts come at their seconds, and the full film is offered', async () => {
  const { now } = open();
  act(() => void now().startVideo());
  const shown: string[] = [];
  for (let second = 1; second <= 15; second++) {
    await pass(1);
    shown.push(now().viewText);
  }
  expect([shown[0], shown[1], shown[12], shown[13]]).toEqual(['', 'name', 'name', 'birth']);
  expect(now()).toMatchObject({ isRecording: true, time: 0, isDeciding: true });
  await pass(2);
  expect(now()).toMatchObject({
    isRecording: false,
    time: 15,
    viewText: '',
    isDeciding: false,
    clip: 'film',
  });
});

test.each([
  [14.5, undefined],
  [15.5, 'film'],
])('stopped after %d seconds it keeps %s', async (seconds, clip) => {
  const { now } = open(20);
  act(() => void now().startVideo());
  act(() => now().changeFlash());
  await pass(seconds);
  act(() => now().stopVideo());
  await pass(1);
  expect(now()).toMatchObject({ isRecording: false, isDeciding: true, isLit: false, clip: undefined });
  await pass(1);
  expect(now()).toMatchObject({ isDeciding: false, clip });
});

test.each([
  ['refuses', 0, undefined],
  ['ends early', 5, 'film'],
])('the clock stops when the camera %s', async (_, limit, film) => {
  const { camera, now } = open(limit, film);
  if (!film) camera.record.mockRejectedValueOnce(new Error('refused'));
  act(() => void now().startVideo());
  await pass(limit + 0.1);
  expect(now()).toMatchObject({ isRecording: false, time: 15 });
  await pass(2);
  expect(now()).toMatchObject({ isDeciding: false, clip: undefined });
  act(() => void now().startVideo());
  expect(now().isRecording).toBe(true);
});

test('a second press films once, and nothing runs on after closing', async () => {
  const { camera, now, unmount } = open();
  act(() => void now().startVideo());
  act(() => void now().startVideo());
  expect(camera.record).toHaveBeenCalledTimes(1);
  await pass(3);
  unmount();
  await pass(15);
  expect(jest.getTimerCount()).toBe(0);
});
