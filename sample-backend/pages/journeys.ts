/*
 * Serves the web pages and documents that the app opens: partner journeys, public pages, pictures,
 * PDFs and monthly statements. Requests are matched in the order of registration, from the narrow
 * paths down to a catch-all that builds an HTML page. A journey page shows what reached it, namely
 * the query, the storage and a token sent by form, and offers buttons that post messages to the
 * app. The database supplies uploaded files and the partner behind a token.
 */
import { randomUUID } from 'node:crypto';

import settings from 'app-settings';
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { toBuffer } from 'qrcode';

import type { Control } from '../control';
import type { Database } from '../database';
import { SHOW_STORAGE } from './showStorage';
import { page } from './html';
import { makePdf } from './pdf';
import { PICTURES } from './pictures';
import { makeTraining } from './training';

const { sites } = settings;

/** The first part of the path names the site; on these the partner sells or looks something up. */
const JOURNEYS = [
  ...['quotePlatform', 'healthJourneys', 'healthLeads', 'motorLeads', 'lifePlatform', 'financialProducts'],
  ...['portal', 'payouts', 'healthQuotes', 'topUpQuotes'],
];

const titleOf = (path: string) => {
  // Takes the last part of the path that is not empty and turns each run of other characters into
  // a space: '/healthQuotes/family-plan/' becomes 'Family plan'. A path of slashes alone gives
  // 'Home'.
  const words =
    path
      .split('/')
      .filter(Boolean)
      .slice(-1)[0]
      ?.replace(/[^\w]+/g, ' ') ?? 'Home';
  return words.charAt(0).toUpperCase() + words.slice(1);
};

function journeyPage(path: string, step: number, signedIn?: string) {
  const quote = { downloadQuotes: `${sites.files}/quote.pdf` };
  const pdf = { pdf: [`${sites.files}/proposal`, { proposal: 17 }] };
  // The message becomes a JavaScript string in double quotes inside an attribute in single quotes,
  // so neither label nor message may hold a single quote. The two download messages are JSON
  // already and are quoted a second time here, so that the page posts them as text.
  const post = (label: string, message: string) =>
    `<button onclick='ReactNativeWebView.postMessage(${JSON.stringify(message)})'>${label}</button>`;
  return page(
    `${titleOf(path)}${step > 1 ? `, step ${step}` : ''}`,
    `<p id="state"></p>${signedIn ? `<p>Signed in by form as ${signedIn}</p>` : ''}
    <table id="found"></table>
    <p id="asked"></p>
    ${step < 3 ? `<a class="button" href="?step=${step + 1}">Next step</a>` : ''}
    ${post('Close', 'home')}
    ${post('Download quote', JSON.stringify(quote))}
    ${post('Download PDF', JSON.stringify(pdf))}
    <a class="button" href="tel:${settings.tollFree}">Call us</a>
    <form method="post" action="${sites.paymentGateway}/transaction/transaction.do">
      <input type="hidden" name="order" value="${randomUUID()}"><button>Pay</button>
    </form>
    <script>
      document.getElementById('asked').textContent =
        [...new URLSearchParams(location.search)].map((pair) => pair.join(' = ')).join(', ');
      ${SHOW_STORAGE}
    </script>`,
  );
}

/** The partner journeys, the public site, documents and statements: all web pages but the payment gateway's. */
export function makeJourneys(control: Control, db: Database) {
  // The order of the routes matters: pictures and sent files come before the general document
  // route, and the catch-all stands last. Moved up, a wider pattern would answer for the narrower
  // ones.
  const app = new Hono();
  app.use(cors());

  app.get('/site/appupdate/', (context) => context.json({ curent_version: control.version }));
  app.get('/accounts/', (context) => context.redirect(context.req.query('next') ?? '/site/'));

  /** Add "?as=octet", "?as=missing" or "?as=message" for the other ways in which a document can come. */
  const sendDocument = (path: string, as?: string) => {
    const send = (body: BodyInit, type: string, status = 200) =>
      new Response(body, { status, headers: { 'Content-Type': type } });
    if (as === 'missing') return send(page('Not found', ''), 'text/html', 404);
    if (as === 'message')
      return send('{"msg":"The document is not ready yet."}', 'application/json; charset=utf-8');
    // The extension is dropped before the title is made: '/files/quote.pdf' yields a PDF titled
    // 'Quote'. With 'octet' the same bytes go out under a general binary type.
    const pdf = makePdf(titleOf(path.replace(/\.pdf$/, '')));
    const type = as === 'octet' ? 'binary/octet-stream' : 'application/pdf';
    return new Response(pdf, { headers: { 'Content-Type': type, 'Content-Length': String(pdf.length) } });
  };
  app.get('/files/:name{.+\\.svg}', (context) => {
    const picture = PICTURES[context.req.param('name')];
    return picture ? context.body(picture, 200, { 'Content-Type': 'image/svg+xml' }) : context.notFound();
  });
  // Files whose names start with 'sent-' and end in digits are read from the database; an unknown
  // name gives 404.
  app.get('/files/:name{sent-\\d+}', (context) => {
    const file = db.files.get(context.req.param('name'));
    return file ? new Response(file) : context.notFound();
  });
  // The picture is a QR code that encodes the requested file name itself.
  app.get('/files/:name{.+\\.png}', async (context) =>
    context.body(new Uint8Array(await toBuffer(context.req.param('name'))), 200, {
      'Content-Type': 'image/png',
    }),
  );
  app.get('/files/*', (context) => sendDocument(context.req.path, context.req.query('as')));
  // Of the monthly statements, that of February is never there.
  for (const site of ['consultingStatements', 'brokingStatements'])
    app.get(`/${site}/*`, (context) => {
      // Month '2' overrides whatever "as" asks for.
      const { as, month } = context.req.query();
      return sendDocument(context.req.path, month === '2' ? 'message' : as);
    });
  // Mounted ahead of the catch-all, which would otherwise answer the brochure and video paths with
  // a public page.
  app.route('/', makeTraining());
  // A POST to the same paths returns the PDF as base64 text inside JSON.
  app.post('/files/*', (context) =>
    context.json({ data: makePdf(titleOf(context.req.path)).toString('base64') }),
  );

  app.on(['GET', 'POST'], '*', async (context) => {
    const { path, method } = context.req;
    // The path starts with a slash, so element 0 of the split is empty and the site is element 1.
    if (!JOURNEYS.includes(path.split('/')[1]))
      return context.html(page(titleOf(path), '<p>A public page.</p>'));
    // Only a POST has a form to read. A form field can also be a file or be missing, so the token
    // is used only if it is text; a page without a partner leaves out the line about signing in.
    const { token } = method === 'POST' ? await context.req.parseBody() : {};
    const partner = db.partnerOf(typeof token === 'string' ? token : undefined);
    return context.html(
      journeyPage(path, Number(context.req.query('step')) || 1, partner?.user.executive_code),
    );
  });
  return app;
}
