import { expect, openScreen, openSignedIn, test } from './journey';

test('from an insurer to a plan and a similar one, each with its own riders', async ({ page, backend }) => {
  const front = (name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true });
  await openSignedIn(page, backend);
  await openScreen(page, 'LifeHomeScreen');
  await page.getByText('View all').click();
  await front(/ 4 Plans View$/).click();

  const release = backend.control.hold('riderFeatures');
  await front(/Suraksha Term/).click();
  await front('Actions').click();
  await front('Similar plans').click();
  await front('Kamal Raksha').click();
  await expect(front('Waiver of premium of Kamal Raksha')).toBeVisible();
  const late = page.waitForEvent('requestfinished');
  release();
  await late;
  await expect(page.getByText(/of Jeevan Setu/)).toHaveCount(0);

  // The file comes once its dialog is open: a later one would take the press of back.
  const dialog = page.getByRole('dialog');
  await page.route(/get_product_details/, async (route) => {
    await dialog.waitFor();
    await route.continue();
  });
  const download = page.waitForEvent('download');
  await front('Eligibility Criteria').click();
  expect((await download).suggestedFilename()).toMatch(/\.pdf$/);
  await expect(dialog).toHaveCount(0);

  // The first plan gave way to the similar ones, so two steps lead back to its insurer.
  await page.goBack();
  await expect(front('Sanchay Dhan')).toBeVisible();
  await page.goBack();
  await expect(front(/Suraksha Term/)).toBeVisible();
});
