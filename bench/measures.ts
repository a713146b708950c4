import { type Browser, type Page } from 'playwright-core';

import { APP, openScreen, openSignedIn } from '../e2e/journey';
import { store } from '../e2e/storedState';
import type { startBackend } from '../sample-backend/start';

export type Backend = Awaited<ReturnType<typeof startBackend>>;

/** A middling phone beside a developer's machine. */
const SLOWED = 4;
const ROWS = 1000;
const FRAMES = 180;

/** Gives the work a page of a browser that knows nothing yet. */
export async function withPage<Result>(browser: Browser, work: (page: Page) => Promise<Result>) {
  const context = await browser.newContext({ viewport: { width: 360, height: 740 } });
  // esbuild marks functions with a helper that a page doesn't have.
  await context.addInitScript('globalThis.__name ??= (made) => made');
  try {
    return await work(await context.newPage());
  } finally {
    await context.close();
  }
}

export async function slowDown(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
}

/** The page's own clock, 0 at its start, when the text has been painted. */
const shownAt = (page: Page, text: string) =>
  page.evaluate(
    (wanted) =>
      new Promise<number>((resolve) => {
        // What stands in the page when a frame begins is painted when its timers run.
        const look = () => {
          if (document.body?.textContent.includes(wanted)) setTimeout(() => resolve(performance.now()));
          else requestAnimationFrame(look);
        };
        requestAnimationFrame(look);
      }),
    text,
  );

/** From nothing: the first visit of an address whose server is known. */
export const coldLoad = (browser: Browser, address: string, text: string) =>
  withPage(browser, async (page) => {
    if (address === APP) await store(page, { userIntro: 'IntroComplete' });
    else await page.goto(`${address}/metadata.json`);
    await slowDown(page);
    await page.goto(address, { waitUntil: 'commit' });
    return shownAt(page, text);
  });

/** A later visit of a signed-in partner, with everything that the browser and the app have kept. */
export const reload = (browser: Browser, backend: Backend, text: string) =>
  withPage(browser, async (page) => {
    await openSignedIn(page, backend);
    await shownAt(page, text);
    await page.waitForLoadState('networkidle');
    // The browser compiles the scripts for good at the second visit.
    await page.reload();
    await shownAt(page, text);
    await page.waitForLoadState('networkidle');
    await slowDown(page);
    backend.control.delay('*', 50, Infinity);
    await page.reload({ waitUntil: 'commit' });
    const shown = await shownAt(page, text);
    backend.control.reset();
    return shown;
  });

/** A long list: from the arrival of its rows until they show, and how many frames drag while one scrolls fast. */
export const longList = (browser: Browser, backend: Backend) =>
  withPage(browser, async (page) => {
    backend.control.setRows('getTwoWheelerTransaction', ROWS);
    backend.control.pageSize = ROWS;
    // By then the screen itself has been drawn, as with any real server.
    backend.control.delay('getTwoWheelerTransaction', 50, Infinity);
    await openSignedIn(page, backend);
    await openScreen(page, 'Home');
    await slowDown(page);
    await openScreen(page, 'TwoWheelerScreen');
    const shown = await shownAt(page, 'Policy no:');
    const arrived = await page.evaluate(() => {
      const rows = performance
        .getEntriesByType('resource')
        .find(({ name }) => name.includes('/motor_transactions/'));
      return (rows as PerformanceResourceTiming).responseEnd;
    });
    const slowFrames = await page.evaluate(async (frames) => {
      const inView = [...document.querySelectorAll('div')].filter((view) => view.clientHeight > 200);
      const list = inView.reduce((one, other) => (other.scrollHeight > one.scrollHeight ? other : one));
      const nextFrame = () => new Promise<number>((resolve) => requestAnimationFrame(resolve));
      let slow = 0;
      let last = await nextFrame();
      for (let frame = 0; frame < frames; frame++) {
        list.scrollBy(0, 100);
        const now = await nextFrame();
        if (now - last > 50) slow++;
        last = now;
      }
      if (list.scrollTop < frames * 50) throw new Error('The list did not scroll');
      return slow;
    }, FRAMES);
    backend.control.reset();
    return { rows: shown - arrived, slowFrames };
  });

/** One small change stored by the app's own store, beside nothing and beside 5 MB. */
export const storedChange = (browser: Browser, address: string) =>
  withPage(browser, async (page) => {
    await page.goto(address);
    return page.evaluate(
      () => (globalThis as unknown as { measured: Promise<{ empty: number; full: number }> }).measured,
    );
  });
