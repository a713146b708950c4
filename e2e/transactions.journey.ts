import type { Page } from '@playwright/test';

import { expect, openScreen, openSignedIn, test } from './journey';

test.afterEach(({ backend }) => backend.control.reset());

const downloads = (page: Page) => page.getByRole('button', { name: /^Download / });
const wheel = async (page: Page, times: number) => {
  await page.mouse.move(180, 600);
  for (let i = 0; i < times; i++) {
    await page.mouse.wheel(0, 2000);
    await page.waitForTimeout(60);
  }
};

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

  await expect(page.getByRole('dialog')).toHaveCount(0); // it would catch the pull
  await page.mouse.move(180, 400);
  await page.mouse.down();
  await page.mouse.move(180, 520, { steps: 5 });
  await page.mouse.up();
  await expect(page.getByText('Total Policy 25')).toBeVisible();
});

test('scrolling goes on to the last row, also past a page that failed', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await openScreen(page, 'TwoWheelerScreen');
  await expect(page.getByText('Total Policy 25')).toBeVisible();
  backend.control.fail('getTwoWheelerTransaction');
  await wheel(page, 5);
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByRole('button', { name: 'More Data' }).click();
  await wheel(page, 20);
  const pages = backend.control.calls.filter(({ api }) => api === 'getTwoWheelerTransaction');
  expect(pages.map(({ params }) => params.page)).toEqual(['1', '2', '2', '3']);
});

test('2,000 rows come page by page, each once', async ({ page, backend }) => {
  backend.control.setRows('getTwoWheelerTransaction', 2000);
  backend.control.pageSize = 200;
  await openSignedIn(page, backend);
  await openScreen(page, 'TwoWheelerScreen');
  await expect(page.getByText('Total Policy 2000')).toBeVisible();
  const asked = () =>
    backend.control.calls
      .filter(({ api }) => api === 'getTwoWheelerTransaction')
      .map(({ params }) => Number(params.page));
  await page.mouse.move(180, 600);
  while (asked().length < 10) {
    await page.mouse.wheel(0, 20_000);
    await page.waitForTimeout(30);
  }
  await wheel(page, 20);
  expect(asked()).toEqual(Array.from({ length: 10 }, (_, i) => i + 1));
});

test('a late page of one tab never reaches another', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await openScreen(page, 'TwoWheelerScreen');
  await expect(page.getByText('Total Policy 25')).toBeVisible();
  const release = backend.control.hold('getTwoWheelerTransaction');
  await wheel(page, 3);
  await page.getByRole('tab', { name: 'SATP' }).click();
  // A cover for third parties alone has no premium for own damage.
  await expect(page.getByText('Total Net Premium').first()).toBeVisible();
  release();
  await page.waitForTimeout(300);
  await wheel(page, 10);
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
