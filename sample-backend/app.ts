import type { HttpBindings } from '@hono/node-server';
import { Hono, type Context } from 'hono';
import { cors } from 'hono/cors';

import { Call, fail, Refusal, type Handler } from './call';
import { Control } from './control';
import { ALLOWED_HEADERS, credentialFault, sentToken } from './credentials';
import { Database } from './database';
import { handlers } from './handlers/all';
import { makeGateway } from './pages/gateway';
import { makeJourneys } from './pages/journeys';
import { makePdf } from './pages/pdf';
import { findCall } from './routing';

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

const isForm = ({ req }: Context) => /form-data|urlencoded/.test(req.header('Content-Type') ?? '');

async function readBody(context: Context) {
  if (isForm(context)) return context.req.parseBody({ all: true });
  const text = await context.req.text();
  try {
    return JSON.parse(text);
  } catch {
    return {};
  }
}

function answer(context: Context, { status, body }: { status: number; body: unknown }) {
  if (status === 204) return new Response(null, { status });
  const isPage = typeof body === 'string' && body.startsWith('<');
  return new Response(isPage ? body : JSON.stringify(body ?? null), {
    status,
    headers: { 'Content-Type': isPage ? 'text/html' : 'application/json' },
  });
}

/** Breaks the answer off. A browser asks a second time unless the answer has begun. */
function breakOff({ env }: Context): Promise<Response> {
  const { outgoing } = (env ?? {}) as Partial<HttpBindings>;
  // Within the process there is no connection: the call is rejected, for Hono passes on what is no Error.
  if (!outgoing) throw fail(0);
  outgoing.writeHead(200, { 'Content-Length': 1 });
  outgoing.flushHeaders();
  outgoing.destroy();
  return new Promise(() => {});
}

/** A backend with a state of its own. Its three parts are Hono apps: call them with `request`, or serve them. */
export function createBackend(print: (line: string) => void = () => {}) {
  const control = new Control();
  const db = new Database(print);

  async function reply(context: Context): Promise<Response> {
    const { method, raw } = context.req;
    // Braces that a partner types come encoded. Those that the app leaves in a path do too, but nothing typed goes there.
    const [, unfilled] = /(?:^[^?]*%7B|\{)(\w+)(?:%7D|\})/i.exec(context.req.url) ?? [];
    if (unfilled)
      return answer(context, { status: 400, body: { detail: [`${unfilled} was not filled in`] } });
    const found = findCall(method, context.req.url);
    if (!found) return answer(context, { status: 404, body: { detail: ['No such call'] } });
    const { host, api, twins, params } = found;
    const form = isForm(context) ? await context.req.formData() : undefined;
    control.note({ method, host, api, params, form });
    const fault = control.take(host, twins);
    if (fault?.delay) await wait(fault.delay);
    await fault?.until;
    if (fault?.status === 0) return breakOff(context);
    if (fault?.status !== undefined) return answer(context, { status: fault.status, body: fault.body });

    const wrong = credentialFault(host, raw.headers);
    const token = sentToken(raw.headers);
    const isDead = host !== 'bryxo' && token && !db.partnerOf(token);
    if (wrong || isDead)
      return answer(context, { status: 401, body: { detail: [wrong ?? 'Invalid token.'] } });

    const table = handlers[host] as Record<string, Handler> | undefined;
    const handler = twins.map((name) => table?.[name]).find(Boolean);
    if (!handler)
      return answer(context, { status: 501, body: { detail: [`${host}.${api} has no handler yet`] } });
    try {
      const call = new Call({ host, api, params, token, body: await readBody(context) }, db, control);
      const data = await handler(call);
      return answer(context, data instanceof Refusal ? data : { status: 200, body: data });
    } catch (error) {
      if (error instanceof Refusal) return answer(context, error);
      throw error;
    }
  }

  const api = new Hono();
  api.use(cors({ origin: '*', allowHeaders: ALLOWED_HEADERS, maxAge: 600 }));
  api.get('/_control', (context) => context.json({ calls: control.calls }));
  api.post('/_control', async (context) => {
    const { next = {}, rows = {}, reset, expired, pageSize, version } = await context.req.json();
    if (reset) control.reset();
    for (const [name, fault] of Object.entries(next)) control.next(name, fault as object);
    for (const [list, count] of Object.entries(rows)) control.setRows(list, Number(count));
    if (expired) control.expireSession();
    if (pageSize) control.pageSize = pageSize;
    if (version) control.version = version;
    return context.json({ ok: true });
  });
  // A plain link: the app downloads it without the service's headers.
  api.get('/lifejourney/product/get_product_details', (context) =>
    context.body(new Uint8Array(makePdf(`Product ${context.req.query('product_id')}`)), 200, {
      'Content-Type': 'application/pdf',
    }),
  );
  api.all('*', reply);

  return {
    api,
    journeys: makeJourneys(control, db),
    gateway: makeGateway(),
    control,
    db,
    /** Signs a sample partner in without a call: what the app stores of a session. */
    signIn(key = 'certified') {
      const partner = db.find(key)!;
      return { token: db.signIn(partner), user: partner.user };
    },
  };
}

export type Backend = ReturnType<typeof createBackend>;
