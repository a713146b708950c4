import { APP, expect, openSignedIn, test } from './journey';

test('a stored sign-in leads to the signed-in app', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await expect(page.getByRole('tab', { name: 'Renewal' })).toBeVisible();
});

test('a first start leads to the intro', async ({ page }) => {
  await page.goto(APP);
  await expect(page.getByText('Intro')).toBeVisible();
});
