import { type ReactNode, useEffect, useState } from 'react';

export type PageReply<Row> = { rows: readonly Row[]; hasMore: boolean; total?: number };

/** Gives a page, or nothing after a failure. `isFresh` tells that no rows of an earlier answer are shown. */
export type FetchPage<Row, Query> = (
  query: Query,
  page: number,
  isFresh: boolean,
) => Promise<PageReply<Row> | undefined>;

export type PagerState<Row> = {
  rows: readonly Row[];
  total: number;
  hasMore: boolean;
  running?: 'first' | 'refresh' | 'next';
  /** The newest question was answered, and there is nothing: neither still on its way nor failed. */
  isEmpty: boolean;
  /** The next page didn't come; the end of the list, reached again, asks for it again. */
  hasFailed: boolean;
};

/**
 * The rows of a paged list and the exact query that they answer. Only the newest first page counts, and a next page
 * repeats the query of the rows shown; whatever is on its way for an older one is dropped.
 */
export class Pager<Row, Query> {
  private state: PagerState<Row> = { rows: [], total: 0, hasMore: false, isEmpty: false, hasFailed: false };
  private shown?: { query: Query; page: number };
  private asked?: Query;
  /** Raised by every first page, so that an older reply is known by its number. */
  private newest = 0;
  private readonly listeners = new Set<() => void>();

  constructor(private readonly fetchPage: FetchPage<Row, Query>) {}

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
    this.change({ running: undefined, hasFailed: true });
  };

  /** Asks again for what was asked last, for instance because the data behind it has changed. */
  reload = async () => {
    if (this.asked !== undefined) await this.load(this.asked);
  };

  /** Shows a first page that was fetched elsewhere, such as the answer to a deletion. */
  take = ({ rows, hasMore, total = 0 }: PageReply<Row>, query: Query) => {
    this.newest++;
    this.asked = query;
    this.shown = { query, page: 1 };
    const isEmpty = rows.length === 0;
    this.change({ rows, total, hasMore: hasMore && !isEmpty, running: undefined, isEmpty });
  };

  /** For the end of the list, which may be reached more than once before the page has come. */
  loadMore = async () => {
    const { shown, newest } = this;
    if (!shown || !this.state.hasMore || this.state.running) return;
    this.change({ running: 'next', hasFailed: false });
    const page = shown.page + 1;
    const reply = await this.fetchPage(shown.query, page, false);
    if (newest !== this.newest) return;
    if (!reply) return this.change({ running: undefined, hasFailed: true });
    this.shown = { ...shown, page };
    this.change({
      rows: [...this.state.rows, ...reply.rows],
      total: reply.total ?? this.state.total,
      hasMore: reply.hasMore && reply.rows.length > 0,
      running: undefined,
    });
  };

  /** Takes the rows away before the list turns to something else; the total stays unless it is dropped too. */
  clear = (dropsTotal = false) => {
    this.newest++;
    this.asked = this.shown = undefined;
    const total = dropsTotal ? 0 : this.state.total;
    this.change({ rows: [], total, hasMore: false, running: undefined, isEmpty: false });
  };

  /** Whether this query is on its way or answered already. */
  isAsked = (query: Query) => JSON.stringify(query) === JSON.stringify(this.asked);
}

/** The two ways in which the services tell of further pages. */
export const hasNext = ({ next }: { next?: string | null }) => !!next;
export const isBeforeLast = ({ total_pages }: { total_pages?: number }, page: number) =>
  page < Number(total_pages);

/**
 * A pager for as long as a screen is open. `fetchPage` is taken at the first drawing: what can change belongs in
 * the query.
 */
export const useNewPager = <Row, Query>(fetchPage: FetchPage<Row, Query>) =>
  useState(() => new Pager(fetchPage))[0];

function usePagerState<Row>(pager: Pager<Row, any>) {
  const [state, setState] = useState(pager.getState);
  // Not useSyncExternalStore: that would draw at once, in the same long task that has read the answer.
  useEffect(() => pager.subscribe(() => setState(pager.getState())), [pager]);
  return state;
}

/** A pager and what it shows. */
export function usePager<Row, Query>(fetchPage: FetchPage<Row, Query>) {
  const pager = useNewPager(fetchPage);
  return { pager, ...usePagerState(pager) };
}

type PagedProps<Row> = { pager: Pager<Row, any>; children: (shown: PagerState<Row>) => ReactNode };

/** The part of a screen that follows its pager. A new page draws this part again, and not what stands around it. */
export const Paged = <Row>({ pager, children }: PagedProps<Row>) => children(usePagerState(pager));
