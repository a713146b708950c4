import type { Page } from '@playwright/test';

import { expect, openScreen, openSignedIn, test } from './journey';

const cards = (page: Page) => page.getByRole('checkbox', { name: /^Select (?!All)/ });
const notice = (page: Page) => page.getByText('Leads deleted successfully');

async function deleteFirst(page: Page, count: number) {
  for (let i = 0; i < count; i++) await cards(page).nth(i).click();
  await page.getByRole('button', { name: 'Delete selected' }).click();
  await expect(page.getByText(`delete ${count} lead`)).toBeVisible();
  await page.getByRole('button', { name: 'Delete', exact: true }).dblclick();
  await expect(notice(page)).toBeVisible();
}

test('deleted drop-offs are gone, also when the list fails to come again', async ({ page, backend }) => {
  const { control } = backend;
  const asked = (api: string) => control.calls.filter((call) => call.api === api);
  const numbers = async () =>
    (await page.getByText(/^Contact Number/).allInnerTexts()).map((text) => text.replace(/\D/g, ''));

  await openSignedIn(page, backend);
  await openScreen(page, 'ProposalScreen');
  await page.getByRole('button', { name: 'Commercial Vehicle' }).click();
  await expect(cards(page).first()).toBeVisible();
  const [first, second, third, fourth] = await numbers();

  await deleteFirst(page, 2);
  expect(asked('deleteMotorLeads')).toHaveLength(1);
  expect((await numbers()).slice(0, 2)).toEqual([third, fourth]);
  await expect(notice(page)).toBeHidden();

  control.fail('getCVProposals');
  await deleteFirst(page, 1);
  await expect(notice(page)).toBeHidden();
  const left = await numbers();
  expect(left[0]).toBe(fourth);
  for (const gone of [first, second, third]) expect(left).not.toContain(gone);

  // The service's pages have moved up: the end of the list begins anew and skips nothing.
  control.calls.length = 0;
  await page.mouse.move(180, 600);
  await expect(async () => {
    await page.mouse.wheel(0, 100_000);
    expect(asked('getCVProposals').map(({ params }) => params.page)).toEqual(['1', '2', '3']);
  }).toPass();
});
