import { daysAgo } from '../sample-backend/data/dates';
import { expect, openScreen, openSignedIn, test } from './journey';

test('older motor renewals are narrowed, read on and searched', async ({ page, backend }) => {
  const { control } = backend;
  const asked = () => control.calls.filter(({ api }) => api === 'fetchRenewals').map(({ params }) => params);
  await openSignedIn(page, backend);
  await openScreen(page, 'RenewalsScreen');
  const rows = page.getByText('Vehicle Class:');
  await expect(rows.first()).toBeVisible();

  await page.getByText('AllTime').click();
  await page.getByText('In 45 days').click();
  await expect.poll(() => asked().at(-1)?.start_date).toBe(daysAgo(0));
  await page.getByRole('button', { name: 'Filter' }).click();
  await page.getByRole('checkbox', { name: 'Two wheeler' }).click();
  control.pageSize = 4;
  await page.getByRole('button', { name: 'Done' }).click();
  const more = page.getByRole('button', { name: 'More Data' });
  await more.scrollIntoViewIfNeeded();
  await more.click();
  await expect
    .poll(() => asked().at(-1))
    .toMatchObject({
      ...{ page: '2', filterdata: '4W,CO,TP,OD' },
      ...{ start_date: daysAgo(0), end_date: daysAgo(-45) },
    });
  await expect(page.getByText('Two Wheeler')).toHaveCount(0);

  await page.getByRole('button', { name: 'Search' }).click();
  const field = page.getByRole('textbox', { name: 'Search' });
  await field.pressSequentially('Gupta & Sons', { delay: 20 });
  await expect(page.getByText('Gupta & Sons').first()).toBeVisible();
  await expect(field).toBeFocused();
  expect(asked().at(-1)).toMatchObject({ query: 'Gupta & Sons', start_date: daysAgo(30) });
  await page.getByRole('button', { name: 'Cancel' }).click();

  await page.getByText('AllTime').click();
  await page.getByText('Custom Date').click();
  await page.getByLabel('Start Date').fill(daysAgo(-9));
  const before = asked().length;
  await page.getByLabel('End Date').fill(daysAgo(-2));
  await expect(page.getByText('End date should be greater than start date.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  expect(asked()).toHaveLength(before);
  await page.getByLabel('Start Date').fill(daysAgo(-2));
  await expect.poll(() => asked().at(-1)).toMatchObject({ start_date: daysAgo(-2), end_date: daysAgo(-2) });
});
