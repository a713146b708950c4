import { Hono } from 'hono';

import { SHOW_STORAGE } from './showStorage';
import { page } from './html';

/** Outsiders that must find nothing of the partner: the payment gateway, which must not be loaded twice, and a shop. */
export function makeGateway() {
  const loads = new Map<string, number>();
  const app = new Hono();
  app.all('*', async (context) => {
    const form = context.req.method === 'POST' ? await context.req.parseBody() : context.req.query();
    const order = String(form.order ?? '');
    loads.set(order, (loads.get(order) ?? 0) + 1);
    const isShop = context.req.path.startsWith('/store/');
    return context.html(
      page(
        isShop ? 'Rewards store' : 'Payment gateway',
        `<p id="state"></p>${isShop ? '' : `<p>Loads of this payment: ${loads.get(order)}</p>`}<table id="found"></table>
        <button onclick="ReactNativeWebView.postMessage('home')">Close</button>
        <script>${SHOW_STORAGE}</script>`,
      ),
    );
  });
  return app;
}
