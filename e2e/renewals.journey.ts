import { daysAgo } from '../sample-backend/data/dates';
import { expect, openSignedIn, test } from './journey';

test('due and missed renewals are found, mailed once and renewed', async ({ page, backend }) => {
  const { control } = backend;
  const asked = () =>
    control.calls.filter(({ api }) => api === 'getMotorRenewal').map(({ params }) => params);
  await openSignedIn(page, backend);
  await page.getByRole('tab', { name: 'Renewal' }).click();
  await page.getByRole('button', { name: 'Two Wheeler' }).click();
  const emails = page.getByRole('button', { name: /^Email / });
  await expect(emails.first()).toBeVisible();

  const release = control.hold('getMotorRenewal');
  await page.mouse.move(180, 500);
  await page.mouse.wheel(0, 4000);
  await expect.poll(() => asked().at(-1)?.page_number).toBe('2');
  await page.getByRole('tab', { name: 'Missed' }).click();
  await expect(emails.first()).toBeVisible();
  const late = page.waitForEvent('requestfinished');
  release();
  await late;
  const today = daysAgo(0);
  const dueDates = await page.getByText('Due Date').locator('xpath=following-sibling::*').allInnerTexts();
  expect(dueDates.length).toBeGreaterThan(2);
  for (const day of dueDates) expect(new Date(`${day} UTC`).toISOString() < today).toBe(true);

  await page.getByLabel('Search by').click();
  await page.getByText('Customer Name', { exact: true }).last().click();
  await page.getByLabel('Search Customer Name').fill('Gupta & Sons');
  await page.getByRole('button', { name: 'Search', exact: true }).click();
  await expect.poll(() => asked().at(-1)?.customer_name).toBe('Gupta & Sons');
  const names = page.getByText('Gupta & Sons', { exact: true });
  await expect(names.first()).toBeVisible();
  const found = await names.count();

  const email = page.locator('[aria-label^="Email "]:not([aria-disabled="true"])').first();
  const answer = control.hold('renewalEmail');
  await email.dblclick();
  answer();
  await expect(page.getByText('Mail Sent Successfully')).toBeVisible();
  await expect(page.getByText('Mail Sent Successfully')).toBeHidden();
  expect(control.calls.filter(({ api }) => api === 'renewalEmail')).toHaveLength(1);

  await page.locator('[aria-label="Renew Now"]:not([aria-disabled="true"])').first().click();
  await expect(page.frameLocator('iframe[title="Web page"]').getByText('A public page.')).toBeVisible();
  await page.getByRole('button', { name: 'Go back' }).click();
  await expect(names).toHaveCount(found);
});
