import { Answer, type HttpRequest, send } from '../http';

/** For tests that mock `platform/http`. */
export const reply = (body: unknown, status = 200) =>
  new Answer(status, typeof body === 'string' ? body : JSON.stringify(body), () => null);

export type Replies = Record<string, unknown>;

/**
 * Answers each call by the last piece of its path: with a record, with an answer of any status, or as a function
 * decides. A call that isn't named finds nobody. Gives the list of calls as they come.
 */
export function serve(replies: Replies) {
  const calls: (HttpRequest & { name: string; json: any })[] = [];
  jest.mocked(send).mockImplementation(async (call) => {
    const name = call.url.split('?')[0].replace(/\/$/, '').split('/').at(-1)!;
    calls.push({ ...call, name, json: typeof call.body === 'string' ? JSON.parse(call.body) : call.body });
    if (!(name in replies)) throw new Error(`No answer for ${name}`);
    const found = replies[name];
    const answer = typeof found === 'function' ? await found(call) : found;
    return answer instanceof Answer ? answer : reply(answer);
  });
  return calls;
}
