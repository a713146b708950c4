import { upToDate } from './upToDate';

/** A record on a server, whose answers take as long as the test wants. */
function slowServer() {
  let name = 'old';
  const answers: (() => void)[] = [];
  const send = (reply: string) => new Promise<string>((resolve) => answers.push(() => resolve(reply)));
  return {
    read: jest.fn(() => send(name)),
    save: (next: string) => send((name = next)),
    answer: async (position: number) => {
      answers[position]();
      await new Promise(setImmediate);
    },
  };
}

test.each(['a save', 'a later read'])('a read that %s has overtaken asks again', async (by) => {
  const server = slowServer();
  const record = upToDate();
  const first = record.read(server.read);
  const saved = record.save(() => server.save('new'));
  if (by === 'a later read') void record.read(server.read);
  await server.answer(by === 'a save' ? 1 : 2);
  await server.answer(0);
  expect(server.read).toHaveBeenCalledTimes(by === 'a save' ? 2 : 3);
  await server.answer(by === 'a save' ? 2 : 3);
  expect(await first).toBe('new');
  await server.answer(1);
  expect(await saved).toBe('new');
});
