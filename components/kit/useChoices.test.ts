import { act, renderHook } from '@testing-library/react-native';

import { useChoices } from './useChoices';

test('a field that is opened while its choices load waits for them, and a failure can be tried again', async () => {
  const answers: ((reply?: object[]) => void)[] = [];
  const ask = jest.fn(() => new Promise<object[] | undefined>((resolve) => answers.push(resolve)));
  const { result } = renderHook(() => useChoices(ask, { atOnce: true }));
  const opened = result.current.load();
  expect(ask).toHaveBeenCalledTimes(1);
  await act(async () => answers[0]());
  expect(await opened).toBeUndefined();
  expect(result.current.choices).toBeUndefined();

  void result.current.load();
  await act(async () => answers[1]([{ id: 1 }]));
  expect(result.current.choices).toEqual([{ id: 1 }]);
});
