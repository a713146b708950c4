import { type ReactNode, useEffect, useState } from 'react';

import { asList } from '../../store/common/lists';

/** The rows of an answer, which can have any shape: no list is an empty one, and an entry that is no record is dropped. */
export const readRows = <Row>(answer: unknown) =>
  asList<Row>(answer).filter((row) => typeof row === 'object' && row !== null);

/** `rows` as the service sent them; what they hold is read here. */
export type PageReply<Row> = { rows: readonly Row[] | null | undefined; hasMore: boolean; total?: number };

/** Gives a page, or nothing after a failure. `isFresh` tells that no rows of an earlier answer are shown. */
export type FetchPage<Row, Query> = (
  query: Query,
  page: number,
  isFresh: boolean,
) => Promise<PageReply<Row> | undefined>;

export type PagerState<Row> = {
  rows: readonly Row[];
  /** How many there are on all pages; missing until an answer has told. */
  total?: number;
  hasMore: boolean;
  running?: 'first' | 'refresh' | 'next';
  /** The newest question was answered, and there is nothing: neither still on its way nor failed. */
  isEmpty: boolean;
  /** The newest question wasn't answered. `retry` repeats it; for a next page, so does the end of the list. */
  hasFailed: boolean;
};

const nothing = { rows: [], total: undefined, hasMore: false, isEmpty: false, hasFailed: false };

/**
 * The rows of a paged list and the exact query that they answer. Only the newest first page counts, and a next page
 * repeats the query of the rows shown; whatever is on its way for an older one is dropped.
 */
export class Pager<Row, Query> {
  private state: PagerState<Row> = nothing;
  /** `page` is the last one taken; after a deletion 0, so that the first one comes next. */
  private shown?: { query: Query; page: number };
  private asked?: Query;
  /** Repeats the question that failed last. */
  private repeat = async () => {};
  /** Raised by whatever makes the answers on their way worthless; an older reply is known by its number. */
  private newest = 0;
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

  private change(fields: Partial<PagerState<Row>>) {
    this.state = { ...this.state, ...fields };
    for (const listener of this.listeners) listener();
  }

  /** Asks for the first page. The rows shown stay until it has come, and after a failure. */
  load = async (query: Query, running: 'first' | 'refresh' = 'first') => {
    const request = ++this.newest;
    this.asked = query;
    this.change({ running, isEmpty: false, hasFailed: false });
    const reply = await this.fetchPage(query, 1, !this.shown);
    if (request !== this.newest) return;
    if (reply) return this.take(reply, query);
    this.asked = this.shown?.query;
    this.fail(() => this.load(query));
  };

  private fail(repeat: () => Promise<void>) {
    this.repeat = repeat;
    this.change({ running: undefined, hasFailed: true });
  }

  /** Asks the newest question again, if it failed. */
  retry = async () => {
    if (this.state.hasFailed) await this.repeat();
  };

  /** Asks again for what was asked last, for instance because the data behind it has changed. */
  reload = async () => {
    if (this.asked !== undefined) await this.load(this.asked);
    else await this.retry();
  };

  /** Shows a first page that was fetched elsewhere, such as the answer to a deletion. */
  take = (reply: PageReply<Row>, query: Query) => {
    this.newest++;
    this.asked = query;
    return this.add(reply, { query, page: 1 });
  };

  /** For the end of the list, which may be reached more than once before the page has come. */
  loadMore = async () => {
    const { shown, newest } = this;
    if (!shown || !this.state.hasMore || this.state.running) return;
    this.change({ running: 'next', hasFailed: false });
    const next = { ...shown, page: shown.page + 1 };
    const reply = await this.fetchPage(next.query, next.page, false);
    if (newest !== this.newest) return;
    if (reply) return this.add(reply, next);
    this.fail(this.loadMore);
  };

  /** Puts a page behind those before it, and goes on by itself while there is nothing new to see. */
  private async add(reply: PageReply<Row>, shown: { query: Query; page: number }) {
    const before = shown.page === 1 ? nothing : this.state;
    const sent = readRows<Row>(reply.rows);
    const fitting = sent.filter((row) => this.isShown(row, shown.query));
    const rows = [...before.rows, ...fitting];
    const hasMore = reply.hasMore && sent.length > 0;
    this.shown = shown;
    this.change({
      ...{ rows, hasMore, running: undefined, hasFailed: false },
      total: reply.total ?? before.total,
      isEmpty: !hasMore && rows.length === 0,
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
    const { rows: old, total, hasMore, running } = this.state;
    const rows = old.filter((row) => !gone.includes(row));
    this.shown = { ...this.shown, page: 0 };
    this.change({
      rows,
      total: total && total - (old.length - rows.length),
      isEmpty: !hasMore && !running && rows.length === 0,
    });
    // A first page that was asked for before the deletion may hold its rows still.
    if (running === 'first' || running === 'refresh' || rows.length === old.length) return void this.reload();
    if (running === 'next') {
      this.newest++;
      this.change({ running: undefined });
    }
    if (running === 'next' || rows.length === 0) void this.goOn();
  };

  /** Takes everything away before the list turns to something else. */
  clear = () => {
    this.newest++;
    this.asked = this.shown = undefined;
    this.change({ ...nothing, running: undefined });
  };

  /** Whether this query is on its way or answered already. */
  isAsked = (query: Query) => JSON.stringify(query) === JSON.stringify(this.asked);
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

function usePagerState<Row>(pager: Pager<Row, any>) {
  const [state, setState] = useState(pager.getState);
  // Not useSyncExternalStore: that would draw at once, in the same long task that has read the answer.
  useEffect(() => pager.subscribe(() => setState(pager.getState())), [pager]);
  return state;
}

/** A pager and what it shows. */
export function usePager<Row, Query>(...given: ConstructorParameters<typeof Pager<Row, Query>>) {
  const pager = useNewPager(...given);
  return { pager, ...usePagerState(pager) };
}

type PagedProps<Row> = { pager: Pager<Row, any>; children: (shown: PagerState<Row>) => ReactNode };

/** The part of a screen that follows its pager. A new page draws this part again, and not what stands around it. */
export const Paged = <Row>({ pager, children }: PagedProps<Row>) => children(usePagerState(pager));
