import type { Browser, Page } from 'playwright-core';

import { openScreen, openSignedIn } from '../e2e/journey';
import { type Backend, slowDown, withPage } from './measures';

/** Until the first content and the longest task, in ms. A screen may have nothing to show without parameters. */
type Opening = { content?: number; task?: number; isClosed: boolean };

/** For a screen that fails without: the page that says so would be measured. */
const parameters: Record<string, object> = { SearchScreen: { key: 'PRIMARY_CITY', currentScreen: 'Home' } };

/** Opens a screen from home, waits for what it shows, and goes back. */
const openAndClose = (page: Page, target: [route: string, params?: object]) =>
  page.evaluate(async (wanted): Promise<Opening> => {
    const pause = (ms = 0) => new Promise((resolve) => setTimeout(resolve, ms));
    const waitFor = async (isThere: () => boolean, limit: number) => {
      const end = performance.now() + limit;
      while (!isThere() && performance.now() < end) await new Promise(requestAnimationFrame);
      return isThere();
    };
    // The navigator adds a screen as a whole, with a style of its own: first the header, then what the screen draws.
    let screen: HTMLElement | undefined;
    const opened = new MutationObserver((changes) => {
      const added = changes.flatMap(({ addedNodes }) => [...addedNodes] as HTMLElement[]);
      screen ??= added.find((node) => node.style?.display === 'flex');
    });
    const hasContent = () => {
      const own = screen?.lastElementChild;
      const pictures = [...(own?.querySelectorAll('svg, img, iframe, video, input') ?? [])];
      return !!own?.textContent || pictures.some((one) => !one.closest('[role=progressbar]'));
    };
    let task = 0;
    const tasks = new PerformanceObserver((list) => {
      for (const { duration } of list.getEntries()) task = Math.max(task, duration);
    });

    opened.observe(document, { childList: true, subtree: true });
    tasks.observe({ type: 'longtask' });
    await pause(); // what runs here is no task of the page
    const start = performance.now();
    (globalThis as unknown as { navigateTo: (...to: typeof wanted) => void }).navigateTo(...wanted);
    const isShown = await waitFor(hasContent, 3000);
    await pause(); // until it is painted
    const content = isShown ? performance.now() - start : undefined;
    await pause(300); // for the first answers
    opened.disconnect();
    tasks.disconnect();

    // A busy overlay keeps back from working.
    const isClosed = () => !!screen && !screen.isConnected;
    for (let press = 0; press < 3 && screen?.isConnected; press++) {
      history.back();
      await waitFor(isClosed, 1000);
    }
    return { content, task, isClosed: isClosed() };
  }, target);

/** Opens every screen in turn, each for the first time. */
export const openScreens = (browser: Browser, backend: Backend, routes: string[]) =>
  withPage(browser, async (page) => {
    const start = async () => {
      await openSignedIn(page, backend);
      await openScreen(page, 'Home');
      await page.waitForLoadState('networkidle');
    };
    await start();
    await slowDown(page);
    const openings: Record<string, Opening> = {};
    for (const route of routes) {
      // A screen may also have left the page.
      openings[route] = await openAndClose(page, [route, parameters[route]]).catch((): Opening => ({
        isClosed: false,
      }));
      if (!openings[route].isClosed) await start();
    }
    return openings;
  });

/** What showed nothing in any walk: it needs parameters, or waits for ever. */
export const emptyScreens = (walks: Record<string, Opening>[]) =>
  Object.keys(walks[0]).filter((route) => walks.every((walk) => walk[route].content === undefined));

/** The slowest screens first, each with its best time of all walks. */
export function slowest(walks: Record<string, Opening>[], what: 'content' | 'task') {
  const times = Object.keys(walks[0]).map((route) => {
    const known = walks.flatMap((walk) => walk[route][what] ?? []);
    return { route, time: known.length ? Math.min(...known) : 0 };
  });
  const [first, ...others] = times.sort((one, other) => other.time - one.time);
  const about = [first, ...others.slice(0, 2)].map(({ route, time }) => `${route} ${time.toFixed()}`);
  return { value: first.time, unit: 'ms' as const, about: about.join(', ') };
}
