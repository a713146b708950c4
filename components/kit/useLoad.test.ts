import { act, renderHook } from '@testing-library/react-native';

import { useLoad } from './useLoad';

test('a reply outlives a failure, the newest request counts, and what failed can be asked again', async () => {
  const answers: ((reply?: string) => void)[] = [];
  const ask = jest.fn(
    (_wanted?: string) => new Promise<string | undefined>((resolve) => answers.push(resolve)),
  );
  const { result } = renderHook(() => useLoad(ask));
  const answer = (request: number, reply?: string) => act(async () => answers[request](reply));
  expect(result.current).toMatchObject({ isLoading: true, hasFailed: false });
  await answer(0, 'first');

  act(() => result.current.load('a'));
  act(() => result.current.load('b'));
  await answer(1, 'late');
  expect(result.current).toMatchObject({ reply: 'first', isLoading: true });
  await answer(2);
  expect(result.current).toMatchObject({ reply: 'first', isLoading: false, hasFailed: true });

  act(() => result.current.reload());
  await answer(3, 'second');
  expect(result.current).toMatchObject({ reply: 'second', hasFailed: false });
  expect(ask.mock.calls).toEqual([[undefined], ['a'], ['b'], ['b']]);
});
