import { act, renderHook } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';

import { request } from '../../api/request';
import { store } from '../../store';
import { connectToasts } from '../../utils/toast';
import { Paged, Pager, type PageReply, usePager } from './pager';
import { useTicks } from './useTicks';

type Row = { name: string };
type Reply = PageReply<Row>;
const named = (...names: string[]): Row[] => names.map((name) => ({ name }));

/** A list whose answers come when the test says so; a row is the query and its number: "a1" to "a3" are page 1. */
function openList({ pages = 3, hidden = '' } = {}) {
  const calls: { asked: string; settle: (reply?: Reply) => void }[] = [];
  const fetchPage = (query: string, page: number) =>
    new Promise<Reply | undefined>((settle) => calls.push({ asked: `${query} ${page}`, settle }));
  const { result, unmount } = renderHook(() => {
    const list = usePager<Row, string>(fetchPage, ({ name }) => !hidden.split(' ').includes(name));
    const ticks = useTicks<Row>();
    return { ...list, ...ticks, ...ticks.ticksOf(list.rows) };
  });
  const pageOf = (asked: string): Reply => {
    const [query, page] = asked.split(' ');
    const first = Number(page) * 2 - 1;
    return {
      rows: named(`${query}${first}`, `${query}${first + 1}`),
      hasMore: Number(page) < pages,
      total: pages * 2,
    };
  };
  const row = (name: string) => result.current.rows.find((each) => each.name === name)!;
  return {
    result,
    unmount,
    row,
    asked: () => calls.map((call) => call.asked),
    rows: () => result.current.rows.map(({ name }) => name).join(' '),
    load: (query: string) => act(async () => void result.current.pager.load(query)),
    end: () => act(async () => void result.current.pager.loadMore()),
    drop: (...names: string[]) => act(async () => result.current.pager.drop(names.map(row))),
    answer: (index: number) => act(async () => calls[index].settle(pageOf(calls[index].asked))),
    reply: (index: number, reply: Reply) => act(async () => calls[index].settle(reply)),
    fail: (index: number) => act(async () => calls[index].settle()),
  };
}
type List = ReturnType<typeof openList>;

const cases: [name: string, run: (list: List) => Promise<unknown>, asked: string[], rows: string][] = [
  [
    'the end is reached twice before the next page has come',
    async ({ load, answer, end }) => {
      await load('a');
      await end();
      await answer(0);
      await end();
      await end();
      await answer(1);
      await end();
      await answer(2);
      await end();
    },
    ['a 1', 'a 2', 'a 3'],
    'a1 a2 a3 a4 a5 a6',
  ],
  [
    'a late page of the old tab comes after the new tab',
    async ({ result, load, answer, end }) => {
      await load('a');
      await answer(0);
      await end();
      await act(async () => result.current.pager.clear());
      await load('b');
      await end();
      await answer(2);
      await answer(1);
    },
    ['a 1', 'a 2', 'b 1'],
    'b1 b2',
  ],
  [
    'two searches are answered in the wrong order',
    async ({ load, answer }) => {
      await load('a');
      await load('b');
      await answer(1);
      await answer(0);
    },
    ['a 1', 'b 1'],
    'b1 b2',
  ],
  [
    'a next page fails and is asked for again',
    async ({ load, answer, fail, end }) => {
      await load('a');
      await answer(0);
      await end();
      await fail(1);
      await end();
      await answer(2);
    },
    ['a 1', 'a 2', 'a 2'],
    'a1 a2 a3 a4',
  ],
  [
    'a search fails: the rows stay, and so does their query',
    async ({ load, answer, fail, end }) => {
      await load('a');
      await answer(0);
      await load('b');
      await fail(1);
      await end();
      await answer(2);
    },
    ['a 1', 'b 1', 'a 2'],
    'a1 a2 a3 a4',
  ],
  [
    'the next page after a search repeats the search',
    async ({ load, answer, end }) => {
      await load('a');
      await answer(0);
      await load('b');
      await answer(1);
      await end();
      await answer(2);
    },
    ['a 1', 'b 1', 'b 2'],
    'b1 b2 b3 b4',
  ],
  [
    'a reply comes after the screen has closed',
    async ({ load, answer, unmount }) => {
      await load('a');
      unmount();
      await answer(0);
    },
    ['a 1'],
    '',
  ],
  [
    'a page without rows ends the list, whatever it says of further ones',
    async ({ load, answer, reply, end }) => {
      await load('a');
      await answer(0);
      await end();
      await reply(1, { rows: [], hasMore: true });
      await end();
    },
    ['a 1', 'a 2'],
    'a1 a2',
  ],
  [
    'a first page fetched elsewhere takes over from one on its way',
    async ({ result, load, answer, end }) => {
      await load('a');
      await act(async () => result.current.pager.take({ rows: named('c1'), hasMore: true }, 'c'));
      await answer(0);
      await end();
      await answer(1);
    },
    ['a 1', 'c 2'],
    'c1 c3 c4',
  ],
  [
    'a reload asks again for what was asked last',
    async ({ result, load, answer, end }) => {
      await load('a');
      await answer(0);
      await end();
      await answer(1);
      await act(async () => void result.current.pager.reload());
      await answer(2);
    },
    ['a 1', 'a 2', 'a 1'],
    'a1 a2',
  ],
  [
    'rows that the app hides: the list goes on by itself until one fits, and not after it has closed',
    async ({ load, answer, end, unmount }) => {
      await load('h');
      await answer(0);
      await answer(1);
      await end();
      await answer(2);
      await load('h');
      unmount();
      await answer(3);
    },
    ['h 1', 'h 2', 'h 3', 'h 1'],
    'h4 h5 h6',
  ],
  [
    'after a deletion the next page would skip rows, so the first one comes anew',
    async ({ load, answer, end, drop }) => {
      await load('a');
      await answer(0);
      await end();
      await drop('a1');
      await answer(1);
      await answer(2);
      await end();
      await answer(3);
    },
    ['a 1', 'a 2', 'a 1', 'a 2'],
    'a1 a2 a3 a4',
  ],
  [
    'a deletion that leaves nothing to see asks by itself',
    async ({ load, answer, drop }) => {
      await load('a');
      await answer(0);
      await drop('a1', 'a2');
    },
    ['a 1', 'a 1'],
    '',
  ],
  [
    'a refresh that began before a deletion may still hold what was deleted',
    async ({ load, answer, drop }) => {
      await load('a');
      await answer(0);
      await load('a');
      await drop('a1');
      await answer(1);
    },
    ['a 1', 'a 1', 'a 1'],
    'a2',
  ],
  [
    'a deletion whose rows have been replaced meanwhile asks anew',
    async ({ load, answer, drop }) => {
      await load('a');
      await answer(0);
      await drop('old');
    },
    ['a 1', 'a 1'],
    'a1 a2',
  ],
  [
    'rows of an unexpected shape',
    async ({ load, reply, end }) => {
      await load('a');
      await reply(0, { rows: [null, ...named('a1'), 'text'] as Row[], hasMore: true });
      await end();
      await reply(1, { rows: {} as Row[], hasMore: true });
      await end();
    },
    ['a 1', 'a 2'],
    'a1',
  ],
];

test.each(cases)('%s', async (_, run, asked, rows) => {
  const list = openList({ hidden: 'h1 h2 h3' });
  await run(list);
  expect(list.asked()).toEqual(asked);
  expect(list.rows()).toBe(rows);
});

test('an end reached during a refresh that fails can be asked for again', async () => {
  const { result, load, answer, end, fail } = openList();
  await load('a');
  await answer(0);
  await load('a');
  await end();
  await fail(1);
  expect(result.current).toMatchObject({ hasFailed: 'first', hasMore: true, running: undefined });
  await act(async () => result.current.pager.take({ rows: named('b1'), hasMore: true }, 'b'));
  expect(result.current.hasFailed).toBeUndefined();
});

test('a renewal in the background shows only that it failed, and never hides what the partner waits for', async () => {
  const { result, load, answer, fail } = openList();
  const reload = () => act(async () => void result.current.pager.reload());
  await load('a');
  await reload();
  expect(result.current.running).toBe('first');
  await answer(1);
  await reload();
  expect(result.current.running).toBe('background');
  await fail(2);
  expect(result.current).toMatchObject({ running: undefined, hasFailed: 'first', rows: named('a1', 'a2') });
});

test('an answer that comes between the first drawing and its effects shows too', () => {
  const pager = new Pager<Row, string>(async () => undefined);
  const { result } = renderHook(() => {
    useLayoutEffect(() => void pager.take({ rows: named('a1'), hasMore: false }, 'a'), []);
    return Paged({ pager, children: ({ rows }) => rows.length });
  });
  expect(result.current).toBe(1);
});

test('a list is empty only after an answer without rows', async () => {
  const { result, load, reply, fail } = openList();
  const isEmpty = () => result.current.isEmpty;
  await load('a');
  expect(isEmpty()).toBe(false);
  await fail(0);
  expect(isEmpty()).toBe(false);
  expect(result.current.running).toBeUndefined();
  expect(result.current.pager.isAsked('a')).toBe(false);
  await load('a');
  await reply(1, { rows: [], hasMore: false });
  expect(isEmpty()).toBe(true);
  expect(result.current.total).toBe(0);
  expect(result.current.pager.isAsked('a')).toBe(true);
  await load('b');
  await fail(2);
  expect(isEmpty()).toBe(false);
});

test('ticks stay with their rows: a further page adds none, a new first page drops them', async () => {
  const { result, row, load, answer, end } = openList();
  const ticked = () => result.current.ticked.map(({ name }) => name);
  await load('a');
  await answer(0);
  act(() => result.current.tickAll());
  expect(result.current.areAllTicked).toBe(true);
  await end();
  await answer(1);
  expect(ticked()).toEqual(['a1', 'a2']);
  expect(result.current.areAllTicked).toBe(false);
  act(() => result.current.tick(row('a1'), false));
  act(() => result.current.tick(row('a3'), true));
  expect(ticked()).toEqual(['a2', 'a3']);
  await load('b');
  await answer(2);
  expect(ticked()).toEqual([]);
});

test('only a failure of what the list still waits for is told', async () => {
  const tell = jest.fn();
  connectToasts(tell);
  const calls: { resolve: (reply: Reply) => void; reject: (error: Error) => void }[] = [];
  const call = () => new Promise<Reply>((resolve, reject) => calls.push({ resolve, reject }));
  const pager = new Pager<Row, string>(() => store.dispatch(request({ call })));
  const first = pager.load('a');
  calls[0].resolve({ rows: named('a1'), hasMore: true });
  await first;
  const late = pager.loadMore();
  const second = pager.load('b');
  calls[2].resolve({ rows: named('b1'), hasMore: true });
  await second;
  calls[1].reject(new Error('down'));
  await late;
  expect(tell).not.toHaveBeenCalled();

  const next = pager.loadMore();
  calls[3].reject(new Error('down'));
  await next;
  expect(tell).toHaveBeenCalledTimes(1);
});
