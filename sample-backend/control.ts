/** What goes wrong with a call on purpose. */
export type Fault = {
  /** Milliseconds before anything happens. */
  delay?: number;
  /** Answers with this status instead of asking the handler; 0 breaks the connection off. */
  status?: number;
  /** Sent with the status: a text as an HTML page, anything else as JSON. */
  body?: unknown;
  /** For how many calls; 1 unless told otherwise. */
  times?: number;
};
type Planned = Fault & { api: string; times: number; until?: Promise<void> };
type SentFile = { name: string; size: number };
export type Seen = {
  method: string;
  host: string;
  api: string;
  params: Record<string, string>;
  /** The fields of form data, in the order in which they came. */
  form?: [name: string, value: string | SentFile][];
};

export const EXPIRED = {
  detail: ['Seems like your session has expired. Please logout and Login again to continue'],
};
const RESTRICTED = '<!doctype html><title>403</title><h1>Request blocked</h1>';
const SECRET = /otp|token|password/i;

/** The switches of one backend, and its log. `api` is "name", "host.name" or "*" for all calls. */
export class Control {
  pageSize = 10;
  /** The newest version that the update document tells of. */
  version = '1.0.0';
  readonly calls: Seen[] = [];
  private faults: Planned[] = [];
  private rowCounts = new Map<string, number>();

  /** Plans a fault for the next call of a name. */
  next(api: string, fault: Fault) {
    this.faults.push({ times: 1, ...fault, api });
  }
  delay = (api: string, delay: number, times = 1) => this.next(api, { delay, times });
  fail = (api: string, status = 500, body: unknown = {}, times = 1) =>
    this.next(api, { status, body, times });
  /** A firewall's page in place of JSON. */
  block = (api: string, times = 1) => this.fail(api, 403, RESTRICTED, times);
  /** The server has forgotten the partner's session: every call says so until `reset`. */
  expireSession = () => this.fail('*', 401, EXPIRED, Infinity);

  /** Keeps the next answer, or a fault in its place, back until the function that it returns is called. */
  hold(api: string, fault?: Fault) {
    let release = () => {};
    const until = new Promise<void>((resolve) => (release = resolve));
    this.faults.push({ ...fault, api, times: 1, until });
    return release;
  }

  /** How many rows a list has, for every partner; `list` is the api name that first asked for it. */
  setRows(list: string, count: number) {
    this.rowCounts.set(list, count);
  }
  rowsOf = (list: string) => this.rowCounts.get(list);

  /** Takes back every fault and setting, and empties the log. */
  reset() {
    this.faults = [];
    this.rowCounts.clear();
    this.calls.length = 0;
    this.pageSize = 10;
    this.version = '1.0.0';
  }

  note({ method, host, api, params, form }: Omit<Seen, 'form'> & { form?: FormData }) {
    const withoutSecrets = <Value>(fields: Iterable<[string, Value]>) =>
      [...fields].filter(([name]) => !SECRET.test(name));
    this.calls.push({
      method,
      host,
      api,
      params: Object.fromEntries(withoutSecrets(Object.entries(params))),
      form:
        form &&
        withoutSecrets(form).map(([name, value]) => [
          name,
          typeof value === 'string' ? value : { name: value.name, size: value.size },
        ]),
    });
  }

  /** The fault that this call has coming; it is used up. */
  take(host: string, apis: string[]): Planned | undefined {
    const names = ['*', ...apis, ...apis.map((api) => `${host}.${api}`)];
    const fault = this.faults.find((planned) => names.includes(planned.api));
    if (fault && --fault.times <= 0) this.faults = this.faults.filter((planned) => planned !== fault);
    return fault;
  }
}
