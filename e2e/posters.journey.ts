import type { Page } from '@playwright/test';

import { expect, openScreen, openSignedIn, test } from './journey';

const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).first();
const back = (page: Page) => page.getByLabel(/back$/i).filter({ visible: true }).click();

test('a poster with the partner’s name is kept and saved', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await openScreen(page, 'MarketingScreen');
  await button(page, 'Edit').click();
  await page.getByLabel('Your Name').fill('Asha & Sons');
  await button(page, 'Save').click();
  const saved = page.waitForEvent('download');
  await button(page, 'Download').click();
  expect((await saved).suggestedFilename()).toMatch(/^zv_\d{4}(_\d\d){5}_[ap]m\.jpg$/);
  await page.getByRole('button', { name: 'OK' }).click();

  await back(page);
  await back(page);
  await page.getByRole('tab', { name: 'Personalized' }).click();
  const own = page.waitForEvent('download');
  await button(page, 'Download').click();
  expect((await own).suggestedFilename()).toMatch(/^zv_/);
  await expect(page.getByText('Downloaded successfully')).toBeVisible();
});
