import type { Page } from '@playwright/test';

import { expect, openSignedIn, test } from './journey';

const cards = (page: Page) => page.getByRole('checkbox', { name: /^Select (?!All)/ });
const notice = (page: Page) => page.getByText('Leads deleted successfully');

/** A row is known by its customer's number. The order in the page is not that on the screen. */
const numbersIn = async (page: Page) =>
  (await page.getByText(/^Contact Number/).allInnerTexts()).map((text) => text.replace(/\D/g, ''));

async function toEnd(page: Page) {
  await page.mouse.move(180, 500);
  await page.mouse.wheel(0, 100_000);
}

async function deleteTicked(page: Page, count: number) {
  await page.getByRole('button', { name: 'Delete selected' }).click();
  await expect(page.getByText(`delete ${count} lead`)).toBeVisible();
  await page.getByRole('button', { name: 'Delete', exact: true }).dblclick();
  await expect(notice(page)).toBeVisible();
}

test('deleted drop-offs are gone, also when the list fails to come again', async ({ page, backend }) => {
  const { control } = backend;
  const asked = (api: string) => control.calls.filter((call) => call.api === api);
  const pages = () => asked('getCVProposals').map(({ params }) => `${params.day} ${params.page}`);

  await openSignedIn(page, backend);
  await page.getByRole('tab', { name: 'Customers' }).click();
  await page.getByRole('button', { name: 'Drop Offs' }).click();
  await page.getByRole('button', { name: 'Commercial Vehicle' }).click();
  await expect(cards(page).first()).toBeVisible();

  control.calls.length = 0;
  await page.getByRole('button', { name: 'Filter' }).click();
  await page.getByRole('radio', { name: 'Last 60 Days' }).click();
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect.poll(pages).toEqual(['60 1']);
  await expect(page.getByLabel('Filter, active')).toBeVisible();
  const [first, second, third, fourth] = await numbersIn(page);
  for (const row of [0, 1]) await cards(page).nth(row).click();
  await expect(async () => {
    await toEnd(page);
    expect(pages()).toEqual(['60 1', '60 2']);
  }).toPass();

  await deleteTicked(page, 2);
  expect(asked('deleteMotorLeads')).toHaveLength(1);
  await expect(notice(page)).toBeHidden();
  const after = await numbersIn(page);
  expect(after).toEqual(expect.arrayContaining([third, fourth]));
  for (const gone of [first, second]) expect(after).not.toContain(gone);

  control.fail('getCVProposals');
  await cards(page).first().click();
  const [next] = after;
  await deleteTicked(page, 1);
  await expect(notice(page)).toBeHidden();
  const left = await numbersIn(page);
  expect(left.length).toBeGreaterThan(0);
  for (const gone of [first, second, next]) expect(left).not.toContain(gone);

  // The service's pages have moved up: the end of the list begins anew and skips nothing.
  control.calls.length = 0;
  await expect(async () => {
    await toEnd(page);
    expect(pages()).toEqual(['All 1', 'All 2', 'All 3']);
  }).toPass();
});
