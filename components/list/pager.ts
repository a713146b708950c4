import { type ReactNode, useEffect, useState } from 'react';

import { requestWhile } from '../../api/request';
import { readRows } from '../../utils/rows';

/** `rows` as the service sent them; what they hold is read here. */
export type PageReply<Row> = { rows: readonly Row[] | null | undefined; hasMore: boolean; total?: number };

export type Occasion = {
  /** No rows of an earlier answer are shown. */
  isFresh: boolean;
  /** The partner hasn't asked for it: `request` takes this flag too, and keeps a failure to itself. */
  isBackground: boolean;
};

/** Gives a page, or nothing after a failure. */
export type FetchPage<Row, Query> = (
  query: Query,
  page: number,
  occasion: Occasion,
) => Promise<PageReply<Row> | undefined>;

/**
 * How a first page is asked for: with a busy sign over the list, with the spinner of a pulled list, or without any, when
 * the app renews by itself what the partner can go on using.
 */
type Manner = 'first' | 'refresh' | 'background';

/** The newest question for as long as it isn't answered: its first page is on its way, or didn't come. */
type Asked<Query> = { query: Query; how: Manner; hasFailed?: boolean };

/** The newest answer: its question, the last page taken, and how the next one fares. */
type Shown<Row, Query> = {
  query: Query;
  /** After a deletion 0, so that the first one comes next. */
  page: number;
  rows: readonly Row[];
  /** How many there are on all pages; missing until an answer has told. */
  total?: number;
  hasMore: boolean;
  next?: 'running' | 'failed';
};

/** What a screen draws. All of it follows from the two records above. */
export type PagerState<Row, Query = unknown> = Pick<Shown<Row, Query>, 'rows' | 'total' | 'hasMore'> & {
  /** The question that the rows answer; it differs from the newest one while that is on its way or has failed. */
  query?: Query;
  running?: Manner | 'next';
  /** The newest question was answered, and there is nothing: neither still on its way nor failed. */
  isEmpty: boolean;
  /** What didn't come: the answer to the newest question, or a next page. `retry` asks for it again. */
  hasFailed?: 'first' | 'next';
};

const none: never[] = [];
function toState<Row, Query>(asked?: Asked<Query>, shown?: Shown<Row, Query>): PagerState<Row, Query> {
  const { rows = none, total, hasMore = false, query, next } = shown ?? {};
  const isAsking = !!asked && !asked.hasFailed;
  const isEmpty = !asked && !!shown && !next && !hasMore && rows.length === 0;
  return {
    ...{ rows, hasMore, query, isEmpty },
    total: total ?? (isEmpty ? 0 : undefined),
    running: isAsking ? asked.how : next === 'running' ? 'next' : undefined,
    hasFailed: asked?.hasFailed ? 'first' : !asked && next === 'failed' ? 'next' : undefined,
  };
}

/**
 * The rows of a paged list. It knows two things: what was asked last and isn't answered, and what is shown. An answer
 * counts only while the record that it was asked for is still the present one.
 */
export class Pager<Row, Query> {
  private asked?: Asked<Query>;
  private shown?: Shown<Row, Query>;
  private state = toState<Row, Query>();
  private readonly listeners = new Set<() => void>();

  /** `isShown` hides rows that the service can't leave out itself. */
  constructor(
    private readonly fetchPage: FetchPage<Row, Query>,
    private readonly isShown: (row: Row, query: Query) => boolean = () => true,
  ) {}

  getState = () => this.state;

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  private set(asked: Asked<Query> | undefined, shown: Shown<Row, Query> | undefined) {
    this.asked = asked;
    this.shown = shown;
    this.state = toState(asked, shown);
    for (const listener of this.listeners) listener();
  }

  /** Asks for the first page. The rows shown stay until it has come, and after a failure. */
  load = async (query: Query, how: Manner = 'first') => {
    const asked = { query, how };
    this.set(asked, this.shown);
    const occasion = { isFresh: !this.shown, isBackground: how === 'background' };
    const isNewest = () => asked === this.asked;
    const reply = await requestWhile(isNewest, () => this.fetchPage(query, 1, occasion));
    if (!isNewest()) return;
    if (reply) await this.take(reply, query);
    else this.set({ ...asked, hasFailed: true }, this.shown);
  };

  /** Asks again for what didn't come. */
  retry = async () => {
    const { hasFailed } = this.state;
    if (hasFailed === 'first') await this.reload('first');
    if (hasFailed === 'next') await this.loadMore();
  };

  /** Asks the newest question again, as a rule because the data behind it has changed. */
  reload = async (how?: Manner) => {
    const { asked, shown } = this;
    const newest = asked ?? shown;
    const present = asked?.hasFailed ? undefined : asked?.how;
    if (newest) await this.load(newest.query, how ?? present ?? 'background');
  };

  /** Shows a first page, also one that was fetched elsewhere, such as the answer to a deletion. */
  take = (reply: PageReply<Row>, query: Query) => {
    this.asked = undefined;
    return this.add(reply, query, 1);
  };

  /** For the end of the list, which may be reached more than once before the page has come. */
  loadMore = async () => {
    if (!this.shown?.hasMore || this.state.running) return;
    const shown = { ...this.shown, next: 'running' as const };
    this.set(this.asked, shown);
    const occasion = { isFresh: false, isBackground: false };
    const isNext = () => shown === this.shown;
    const reply = await requestWhile(isNext, () => this.fetchPage(shown.query, shown.page + 1, occasion));
    if (!isNext()) return;
    if (reply) await this.add(reply, shown.query, shown.page + 1);
    else this.set(this.asked, { ...shown, next: 'failed' });
  };

  /** Puts a page behind those before it, and goes on by itself while there is nothing new to see. */
  private async add(reply: PageReply<Row>, query: Query, page: number) {
    const before = page === 1 ? undefined : this.shown;
    const sent = readRows<Row>(reply.rows);
    const fitting = sent.filter((row) => this.isShown(row, query));
    this.set(this.asked, {
      ...{ query, page },
      rows: [...(before?.rows ?? []), ...fitting],
      total: reply.total ?? before?.total,
      hasMore: reply.hasMore && sent.length > 0,
    });
    if (fitting.length === 0) await this.goOn();
  }

  private async goOn() {
    const isOpen = this.listeners.size > 0;
    if (isOpen) await this.loadMore();
  }

  /**
   * Takes deleted rows away when no new first page came with the answer. The service's pages have moved up by then: a
   * next one would skip rows, so the end of the list asks for the first page anew.
   */
  drop = (gone: readonly Row[]) => {
    if (!this.shown) return;
    const { query, rows: old, total, hasMore, next } = this.shown;
    const rows = old.filter((row) => !gone.includes(row));
    const dropped = old.length - rows.length;
    this.set(this.asked, { query, page: 0, rows, total: total && total - dropped, hasMore });
    // A first page that was asked for before the deletion may hold its rows still.
    if ((this.asked && !this.asked.hasFailed) || !dropped) void this.reload();
    else if (next === 'running' || rows.length === 0) void this.goOn();
  };

  /** Takes everything away before the list turns to something else. */
  clear = () => this.set(undefined, undefined);

  /** Whether this query is on its way or answered already. */
  isAsked = (query: Query) => {
    const newest = this.asked ?? this.shown;
    return !this.asked?.hasFailed && JSON.stringify(query) === JSON.stringify(newest?.query);
  };
}

/** The two ways in which the services tell of further pages. */
export const hasNext = ({ next }: { next?: string | null }) => !!next;
export const isBeforeLast = ({ total_pages }: { total_pages?: number }, page: number) =>
  page < Number(total_pages);

/**
 * A pager for as long as a screen is open. Its functions are taken at the first drawing: what can change belongs in
 * the query.
 */
export const useNewPager = <Row, Query>(...given: ConstructorParameters<typeof Pager<Row, Query>>) =>
  useState(() => new Pager(...given))[0];

function usePagerState<Row, Query>(pager: Pager<Row, Query>) {
  const [state, setState] = useState(pager.getState);
  // Not useSyncExternalStore: that would draw at once, in the same long task that has read the answer.
  useEffect(() => {
    const follow = () => setState(pager.getState());
    follow(); // an answer may have come since the first drawing
    return pager.subscribe(follow);
  }, [pager]);
  return state;
}

/** A pager and what it shows. */
export function usePager<Row, Query>(...given: ConstructorParameters<typeof Pager<Row, Query>>) {
  const pager = useNewPager(...given);
  return { pager, ...usePagerState(pager) };
}

type PagedProps<Row, Query> = {
  pager: Pager<Row, Query>;
  children: (shown: PagerState<Row, Query>) => ReactNode;
};

/** The part of a screen that follows its pager. A new page draws this part again, and not what stands around it. */
export const Paged = <Row, Query>({ pager, children }: PagedProps<Row, Query>) =>
  children(usePagerState(pager));
