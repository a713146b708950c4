import { chromium, test as base, type Locator, type Page } from '@playwright/test';

import { startBackend } from '../sample-backend/start';
import { store } from './storedState';

export type Backend = Awaited<ReturnType<typeof startBackend>>;

export const APP = 'http://localhost:8081';

/** Starts the app as a partner who signed in earlier; `partner` is a sample partner's key, e-mail or number. */
export async function openSignedIn(page: Page, backend: Backend, partner = 'certified') {
  const found = backend.db.find(partner);
  if (!found) throw new Error(`There is no sample partner ${partner}`);
  const token = backend.db.signIn(found);
  await store(page, {
    userIntro: 'IntroComplete',
    'store.user': { auth: { loading: false, data: { token, user: found.user } } },
    'store.onBoarding': { regData: { email: found.user.email, token, is_active: true } },
  });
  await page.addInitScript('globalThis.wantsNavigateTo = true'); // for openScreen
  await page.goto(APP);
  return token;
}

/** Opens a screen on top of the signed-in app, by its route. */
export async function openScreen(page: Page, route: string, params: object = {}) {
  // The home tab is in front, maybe below a pop-up, or a screen that was opened on top of it.
  const tab = page.getByRole('tab', { includeHidden: true });
  await tab.or(page.getByLabel('Go back')).filter({ visible: true }).first().waitFor();
  await page.evaluate(
    ([name, given]) =>
      (globalThis as { navigateTo?: (name: string, params: object) => void }).navigateTo?.(name, given),
    [route, params] as const,
  );
}

/** A push message as the phone's service hands it on. */
export const offer = {
  sentTime: 1740000000000,
  data: { title: 'New offer', body: 'For you', is_persistent: 'false' },
};
export const push = (page: Page) =>
  page.evaluate((detail) => window.dispatchEvent(new CustomEvent('push', { detail })), offer);

export const photo = {
  name: 'photo.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
    'base64',
  ),
};
/** Picks a photo for an empty tile of a form. */
export async function attach(tile: Locator, file = photo) {
  const page = tile.page();
  await tile.click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Gallery' }).click();
  await (await chooser).setFiles(file);
}

/** Picks an entry of a drop-down list. */
export async function choose(page: Page, field: string, choice: string) {
  await page.getByRole('combobox', { name: field, exact: true }).click();
  await page.getByRole('option', { name: choice, exact: true }).click();
}

/** Each worker has a backend and a browser of its own; the app goes on seeing the ports of its settings. */
export const test = base.extend<{ asNew: void }, { backend: Backend }>({
  // Before a test, not after one: by now the last test's page is closed and sends no more calls.
  asNew: [
    async ({ backend }, use) => {
      backend.control.reset();
      backend.db.reset();
      await use();
    },
    { auto: true },
  ],
  backend: [
    async ({}, use) => {
      const backend = await startBackend({
        ports: { web: 0, api: 0, journeys: 0, gateway: 0 },
        web: process.env.DIST ?? 'dist',
      });
      await use(backend);
      await backend.stop();
    },
    { scope: 'worker' },
  ],
  browser: [
    async ({ backend }, use) => {
      const browser = await chromium.launch({
        executablePath: process.env.CHROMIUM,
        args: [
          `--host-resolver-rules=${backend.resolverRules}`,
          '--use-fake-device-for-media-stream',
          '--use-fake-ui-for-media-stream',
        ],
      });
      await use(browser);
      await browser.close();
    },
    { scope: 'worker' },
  ],
});
export { expect } from '@playwright/test';
