import settings from 'app-settings';

import { daysAgo } from '../sample-backend/data/dates';
import { expect, openScreen, openSignedIn, test } from './journey';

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
  await expect(page.getByLabel('Loading')).toHaveCount(0);
  await expect(names.first()).toBeVisible();
  const found = await names.count();

  const email = page.locator('[aria-label^="Email "]:not([aria-disabled="true"])').first();
  const answer = control.hold('renewalEmail');
  await email.dblclick();
  const field = page.getByLabel('Search Customer Name');
  await field.fill('');
  answer();
  await expect(page.getByText('Mail Sent Successfully')).toBeVisible();
  await page.keyboard.type('Gupta');
  await expect(field).toHaveValue('Gupta');
  await expect(page.getByText('Mail Sent Successfully')).toBeHidden();
  expect(control.calls.filter(({ api }) => api === 'renewalEmail')).toHaveLength(1);

  await page.locator('[aria-label="Renew Now"]:not([aria-disabled="true"])').first().click();
  await expect(page.frameLocator('iframe[title="Web page"]').getByText('A public page.')).toBeVisible();
  await page.getByRole('button', { name: 'Go back' }).click();
  await expect(names).toHaveCount(found);
});

test('a commercial vehicle is renewed by its short link, else by a request', async ({ page, backend }) => {
  const renewal = { previous_policy_number: 'CV/1', renewal_link: 'https://example.in/' };
  const short = { ...renewal, id: 1, bitly_link: `${settings.sites.publicSite}/short/` };
  backend.control.fail('getCVRenewal', 200, { data: [short, { ...renewal, id: 2 }] });
  await openSignedIn(page, backend);
  await openScreen(page, 'CVRenewal');
  const renew = page.getByRole('button', { name: 'Renew Now' });
  await renew.first().click();
  await expect(page.frameLocator('iframe[title="Web page"]').getByText('A public page.')).toBeVisible();
  await page.getByRole('button', { name: 'Go back' }).click();

  await renew.nth(1).click();
  await page.getByRole('button', { name: 'Close' }).click();
  await renew.nth(1).click();
  await page.getByRole('button', { name: 'Raise Quotation Request' }).click();
  await expect(page.getByRole('heading', { name: 'Raise Quotation Request' })).toBeVisible();
  await expect(page.getByLabel('Registration No.')).toHaveValue(/./); // until then nothing leads back
  await page.goBack();
  await expect(renew).toHaveCount(2);

  await renew.nth(1).click();
  await page.getByRole('button', { name: 'Direct Payment Request' }).click();
  // The request knows the vehicle, and asks what it can't know.
  await page.getByRole('button', { name: 'No', exact: true }).click();
  await expect(page.getByRole('heading', { name: 'Raise New Request' })).toBeVisible();
  await expect(page.getByLabel('Registration No.')).toHaveValue(/^MH12CX/);
  await page.goBack();
  await expect(renew).toHaveCount(2);
});

test('our own health renewals get the session and the whole policy number', async ({ page, backend }) => {
  const policy = 'ZV/12345&renewal_type=x#7';
  const results = [{ id: 1, policy_no: policy, remark: 'Buy_Now' }];
  const { executive_code } = backend.db.find('certified')!.user;
  await openSignedIn(page, backend);
  const journey = page.frameLocator('iframe[title="Web page"]');
  backend.control.fail('getZVHealthRenewal', 200, { results });
  await openScreen(page, 'ZVHealthRenewal');
  await page.getByRole('button', { name: 'Renew Now' }).click();
  await expect(journey.getByText(`Signed in by form as ${executive_code}`)).toBeVisible();
  await expect(journey.getByText(`policy_no = ${policy}, renewal_type = renewal`)).toBeVisible();
  await page.getByRole('button', { name: 'Go back' }).click();

  backend.control.fail('getZVHealthRenewal', 200, { results });
  await page.getByRole('tab', { name: 'Missed' }).click();
  await page.getByRole('button', { name: 'Buy Now' }).click();
  await page.getByRole('button', { name: 'Start afresh' }).click();
  await expect(journey.getByText('renewal_type = missed, same_details = False')).toBeVisible();
  await journey.getByRole('link', { name: 'Next step' }).click();
  await expect(journey.getByText('step 2')).toBeVisible();
  await page.getByRole('button', { name: 'Go back' }).click();
  await expect(page.getByRole('button', { name: 'Buy Now' })).toBeVisible();
});
