import type { ApiName, HostKey } from '../config/apiTable';
import type { Control } from './control';
import type { Database } from './database';
import { Pick } from './data/random';
import type { Partner } from './data/partners';
import type { UntabledName } from './routing';

/** An answer other than "200 and this data". A handler returns or throws it. */
export class Refusal {
  constructor(
    readonly status: number,
    readonly body: unknown,
  ) {}
}
export const fail = (status: number, body: unknown = {}) => new Refusal(status, body);

type Params = Record<string, string>;
type Wire = { host: HostKey; api: string; params: Params; body: any; token?: string };

/** One call as a handler sees it. */
export class Call {
  readonly host: HostKey;
  readonly api: string;
  /** The placeholders of the path and query by the names of the api table, and the query by its own keys. */
  readonly params: Params;
  /** Parsed JSON, or the fields and files of a form. */
  readonly body: any;
  readonly token?: string;

  constructor(
    wire: Wire,
    readonly db: Database,
    readonly control: Control,
  ) {
    this.host = wire.host;
    this.api = wire.api;
    this.params = wire.params;
    this.body = wire.body;
    this.token = wire.token;
  }

  /** The signed-in partner; a call without a valid token ends here. */
  get partner(): Partner {
    const partner = this.db.partnerOf(this.token);
    if (!partner) throw fail(401, { detail: ['Authentication credentials were not provided.'] });
    return partner;
  }

  /** Refuses a form without its main fields. An empty text counts as none. */
  requireFields = (...names: string[]) => {
    const missing = names.filter((name) => !this.body[name]);
    if (missing.length) throw fail(400, { detail: [`Missing: ${missing.join(', ')}`] });
  };

  /** Something that the backend remembers about the partner, made when it is first asked for. */
  keep = <T>(name: string, make: () => T): T => this.db.keep(`${this.partner.key} ${name}`, make);

  /**
   * The partner's rows of a list: the same records at every call, for the handler to filter or change.
   * Calls that name the same `list` share it; a `part` (a tab, say) has rows of its own.
   */
  rows = <Row>(
    make: (pick: Pick, index: number) => Row,
    { list = this.api, part = '', count = 25 } = {},
  ): Row[] => {
    const length = this.control.rowsOf(list) ?? count;
    return this.keep(`${list} ${part} ${length}`, () => {
      const pick = new Pick(`${this.partner.key} ${list} ${part}`);
      return Array.from({ length }, (_, index) => make(pick, index));
    });
  };

  /** One page of the rows in the shape that most lists of the backend have. */
  page = <Row>(rows: Row[], size = Number(this.params.per_page) || this.control.pageSize) => {
    const { page, page_no, page_number, current_page } = this.params;
    const current = Math.max(1, Number(page || page_no || page_number || current_page) || 1);
    const total_pages = Math.ceil(rows.length / size);
    return {
      count: rows.length,
      current,
      total_pages,
      next: current < total_pages ? `?page=${current + 1}` : null,
      results: rows.slice((current - 1) * size, current * size),
    };
  };
}

export type Handler = (call: Call) => unknown;
export type Handlers = { [Host in HostKey]?: { [Api in ApiName<Host> | UntabledName<Host>]?: Handler } };
