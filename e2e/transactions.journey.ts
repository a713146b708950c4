import type { Locator, Page } from '@playwright/test';

import { daysAgo } from '../sample-backend/data/dates';
import { type Backend, expect, openScreen, openSignedIn, test } from './journey';

const downloads = (page: Page) => page.getByRole('button', { name: /^Download / });
/** The sample's policies lie five days apart, so the date tells which one it is. */
const policy = (page: Page, index: number) => page.getByText(daysAgo(index * 5));
async function scrollTo(page: Page, target: Locator, step = 100_000) {
  await page.mouse.move(180, 600);
  await expect(async () => {
    await page.mouse.wheel(0, step);
    await expect(target).toBeInViewport({ timeout: 50 });
  }).toPass({ intervals: [10] });
}
const pagesAsked = ({ control }: Backend) =>
  control.calls
    .filter(({ api }) => api === 'getTwoWheelerTransaction')
    .map(({ params }) => Number(params.page));

test('a two-wheeler policy is found by number, vehicle and name', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await openScreen(page, 'TwoWheelerScreen');
  await expect(page.getByText('Total Policy 25')).toBeVisible();
  const card = page.getByText('Vehicle no').first().locator('../..');
  const [name, vehicle] = (await card.innerText()).split('\n').filter((_, i) => i % 2 === 1);
  const label = (await downloads(page).first().getAttribute('aria-label'))!;

  for (const [field, text] of [
    ['Policy No.', label.replace('Download ', '')],
    ['Vehicle No.', vehicle],
    ['Customer Name', ` ${name} `],
  ]) {
    const input = page.getByLabel(`Search ${field}`, { exact: true });
    if (!(await input.isVisible())) {
      await page.getByLabel('Search by').click();
      await page.getByText(field, { exact: true }).last().click();
    }
    await input.fill(text);
    await page.getByRole('button', { name: 'Search', exact: true }).click();
    await expect(page.getByText(/^Total Policy [1-3]$/)).toBeVisible();
    await expect(page.getByRole('button', { name: label })).toBeVisible();
  }
});

test('the window and the insurer narrow the list, and pulling it shows all again', async ({
  page,
  backend,
}) => {
  await openSignedIn(page, backend);
  await openScreen(page, 'TwoWheelerScreen');
  await expect(page.getByText('Total Policy 25')).toBeVisible();
  await page.getByRole('button', { name: 'Filter' }).click();
  await page.getByRole('radio', { name: 'Last 30 Days' }).click();
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect(page.getByText('Total Policy 7')).toBeVisible();
  await expect(page.getByText('Filters', { exact: true })).toBeHidden();

  await expect(page.getByRole('dialog')).toHaveCount(0); // it would catch the pull
  await page.mouse.move(180, 400);
  await page.mouse.down();
  await page.mouse.move(180, 520, { steps: 5 });
  await page.mouse.up();
  await expect(page.getByText('Total Policy 25')).toBeVisible();
});

test('a pull that ends over a disabled button refreshes too', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await openScreen(page, 'CKYCScreen');
  const button = page.getByText('Proceed').first();
  await expect(button).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  const { x, y } = (await button.boundingBox())!;
  await page.mouse.move(x + 5, y - 120);
  await page.mouse.down();
  await page.mouse.move(x + 5, y + 5, { steps: 5 });
  await page.mouse.up();
  await expect.poll(() => backend.control.calls.filter(({ api }) => api === 'ckycMotor').length).toBe(2);
  await expect(page.getByLabel('Refreshing')).toHaveCount(0);
});

test('scrolling goes on to the last row, also past a page that failed', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await openScreen(page, 'TwoWheelerScreen');
  await expect(page.getByText('Total Policy 25')).toBeVisible();
  backend.control.fail('getTwoWheelerTransaction');
  const ok = page.getByRole('button', { name: 'OK' });
  await scrollTo(page, ok);
  await ok.click();
  await page.getByRole('button', { name: 'More Data' }).click();
  await scrollTo(page, policy(page, 24));
  expect(pagesAsked(backend)).toEqual([1, 2, 2, 3]);
});

test('2,000 rows come page by page, each once', async ({ page, backend }) => {
  test.slow();
  backend.control.setRows('getTwoWheelerTransaction', 2000);
  backend.control.pageSize = 200;
  await openSignedIn(page, backend);
  await openScreen(page, 'TwoWheelerScreen');
  await expect(page.getByText('Total Policy 2000')).toBeVisible();
  await scrollTo(page, policy(page, 1999));
  expect(pagesAsked(backend)).toEqual(Array.from({ length: 10 }, (_, i) => i + 1));
});

test('a list that another screen has covered stands where the partner left it', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await openScreen(page, 'TwoWheelerScreen');
  await expect(page.getByText('Total Policy 25')).toBeVisible();
  await scrollTo(page, policy(page, 8), 200); // a larger step passes it once the next page is there
  await page.waitForTimeout(500); // the list comes to rest
  const { y } = (await policy(page, 8).boundingBox())!;
  const asked = pagesAsked(backend);
  await openScreen(page, 'CallToManager');
  await expect(page.getByRole('heading', { name: 'Dedicated Support Contacts' })).toBeVisible();
  await page.waitForTimeout(500); // a list that takes its end for reached reads on
  expect(pagesAsked(backend)).toEqual(asked);
  await page.goBack();
  await expect.poll(async () => (await policy(page, 8).boundingBox())?.y).toBe(y);
});

test('a late page of one tab never reaches another', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await openScreen(page, 'TwoWheelerScreen');
  await expect(page.getByText('Total Policy 25')).toBeVisible();
  const release = backend.control.hold('getTwoWheelerTransaction');
  await page.mouse.move(180, 600);
  await page.mouse.wheel(0, 4000);
  await expect.poll(() => pagesAsked(backend)).toEqual([1, 2]);
  await page.getByRole('tab', { name: 'SATP' }).click();
  // A cover for third parties alone has no premium for own damage.
  await expect(page.getByText('Total Net Premium').first()).toBeVisible();
  const late = page.waitForEvent('requestfinished');
  release();
  await late;
  await scrollTo(page, policy(page, 24));
  await expect(page.getByText('Total OD premium')).toHaveCount(0);
});

test('a policy copy is downloaded after the reminder', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await openScreen(page, 'TwoWheelerScreen');
  await downloads(page).first().click();
  await expect(page.getByRole('alertdialog')).toContainText('Please check the policy details with RC');
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'OK' }).click();
  expect((await download).suggestedFilename()).toMatch(/\.pdf$/);
});
