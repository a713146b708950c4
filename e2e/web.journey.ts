import { readFileSync } from 'node:fs';

import type { Page } from '@playwright/test';

import { staticUrl } from '../config/staticUrl';
import { sessionScript } from '../utils/script';
import { expect, openScreen, openSignedIn, test } from './journey';

const { ORVEL_MOTOR_INSURANCE, LIFE_SAVING, PAYMENT_URL } = staticUrl;
const journey = (page: Page) => page.frameLocator('iframe[title="Web page"]');
const press = (page: Page, name: string) => journey(page).getByRole('button', { name }).click();
const refusal = (page: Page) => page.getByRole('alertdialog', { includeHidden: false });

for (const route of ['WebView', 'PaymentView'])
  test(`${route}: the session stays with our own pages`, async ({ page, backend }) => {
    const token = await openSignedIn(page, backend);
    const injectJs = sessionScript({ entries: { token, first_name: `O'Neil "x"` }, reload: true });
    await openScreen(page, route, { title: 'ZV Health', url: ORVEL_MOTOR_INSURANCE, injectJs });
    await expect(journey(page).getByText('Session found')).toBeVisible();

    await press(page, 'Pay');
    await expect(journey(page).getByText('Loads of this payment')).toBeVisible();
    await press(page, 'Close');
    await page.waitForTimeout(500);
    await expect(journey(page).getByText('No session')).toBeVisible();
    await expect(journey(page).getByText('Loads of this payment: 1')).toBeVisible();
  });

test('the next partner finds nothing of the one before him in our pages', async ({ page, backend }) => {
  const { db } = backend;
  const token = await openSignedIn(page, backend);
  for (const storage of ['localStorage', 'sessionStorage'] as const) {
    const injectJs = sessionScript({ storage, entries: { token, aadhaar_number: storage } });
    await openScreen(page, 'WebView', { url: ORVEL_MOTOR_INSURANCE, injectJs });
    await expect(journey(page).getByText(storage)).toBeVisible();
    await press(page, 'Close');
  }
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('button', { name: 'Log Out' }).click();

  const nextPartner = db.find('uncertified')!;
  await page.getByLabel('Email', { exact: true }).fill(nextPartner.user.email!);
  await page.getByLabel('Password', { exact: true }).fill(db.secrets.password);
  await page.getByRole('button', { name: 'Log In', exact: true }).click();
  const body = { token: db.signIn(nextPartner) };
  await openScreen(page, 'HealthWeb', { url: LIFE_SAVING, method: 'POST', body });
  await expect(journey(page).getByText('No session')).toBeVisible();
  await expect(journey(page).getByText('Signed in by form')).toBeVisible();
});

test('back steps through the pages, and "home" closes them', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await openScreen(page, 'WebView', { url: ORVEL_MOTOR_INSURANCE });
  await journey(page).getByRole('link', { name: 'Next step' }).click();
  await expect(journey(page).getByText('step 2')).toBeVisible();
  await page.getByLabel('Go back').click();
  await expect(journey(page).getByText('step 2')).toBeHidden();
  await press(page, 'Close');
  await expect(page.locator('iframe')).toHaveCount(0);
  await expect(page.getByRole('tab').first()).toBeVisible();
});

test('a page that a push opens leaves the one below as it was', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await openScreen(page, 'WebView', { url: ORVEL_MOTOR_INSURANCE });
  await journey(page).getByRole('link', { name: 'Next step' }).click();
  await expect(journey(page).getByText('step 2')).toBeVisible();
  await openScreen(page, 'WebView', { url: LIFE_SAVING });
  await expect(page.locator('iframe')).toHaveCount(2);
  await page.getByLabel('Go back').last().click();
  await expect(journey(page).getByText('step 2')).toBeVisible();
});

test("the browser's back button steps through the pages too, then leaves them once", async ({
  page,
  backend,
}) => {
  await openSignedIn(page, backend);
  await openScreen(page, 'WebView', { url: ORVEL_MOTOR_INSURANCE });
  await journey(page).getByRole('link', { name: 'Next step' }).click();
  await expect(journey(page).getByText('step 2')).toBeVisible();
  await page.evaluate(() => history.back());
  await expect(journey(page).getByText('step 2')).toBeHidden();
  await expect(journey(page).getByRole('link', { name: 'Next step' })).toBeVisible();
  await page.evaluate(() => history.back());
  await expect(page.locator('iframe')).toHaveCount(0);
  await expect(page.getByRole('tab').first()).toBeVisible();
});

test('once the pages have closed, one press leaves the screen below', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await openScreen(page, 'LifeVideo');
  await openScreen(page, 'WebView', { url: ORVEL_MOTOR_INSURANCE });
  await journey(page).getByRole('link', { name: 'Next step' }).click();
  await expect(journey(page).getByText('step 2')).toBeVisible();
  await press(page, 'Close');
  await expect(page.locator('iframe')).toHaveCount(0);
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('quotes and documents land as files, and a number goes to the phone', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await openScreen(page, 'WebView', { url: ORVEL_MOTOR_INSURANCE });
  for (const name of ['Download quote', 'Download PDF']) {
    const [file] = await Promise.all([page.waitForEvent('download'), press(page, name)]);
    expect(file.suggestedFilename()).toMatch(/\.pdf$/);
    expect(readFileSync(await file.path(), 'latin1')).toMatch(/^%PDF/);
    await expect(page.getByRole('progressbar')).toHaveCount(0);
  }
  await Promise.all([
    page.waitForEvent('requestfailed', (request) => request.url().startsWith('tel:')), // a browser has no phone
    journey(page).getByRole('link', { name: 'Call us' }).click(),
  ]);
  await expect(journey(page).getByRole('link', { name: 'Call us' })).toBeVisible();
});

test('a form with the token goes to our own sites only', async ({ page, backend }) => {
  const token = await openSignedIn(page, backend);
  const form = { method: 'POST', body: { token, lead_source: 7 } };
  await openScreen(page, 'HealthWeb', { url: LIFE_SAVING, ...form });
  await expect(journey(page).getByText('Signed in by form')).toBeVisible();
  await press(page, 'Close');
  for (const url of [PAYMENT_URL, 'javascript:alert(1)', 'file:///etc/hosts']) {
    await openScreen(page, 'HealthWeb', { url, ...form });
    await expect(refusal(page)).toContainText('Link cannot be opened.');
    await refusal(page).getByRole('button').click();
    await expect(page.locator('iframe')).toHaveCount(0);
  }
});

test('a double tap opens one screen, and leaves one', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await page.getByRole('button', { name: 'Calculator', exact: true }).dblclick();
  await expect(page.getByRole('button', { name: 'Child Education Planning' })).toBeVisible();
  await page.waitForTimeout(500);
  await expect(page.locator('iframe')).toHaveCount(0);

  await openScreen(page, 'Notification');
  await expect(page.getByRole('heading', { name: 'Notifications' })).toBeVisible();
  await page.getByLabel(/back$/).filter({ visible: true }).dblclick({ delay: 50 });
  await page.waitForTimeout(500);
  await expect(page.getByRole('button', { name: 'Child Education Planning' })).toBeVisible();
});

test('what a double tap has opened over a screen stays open', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await page.getByRole('button', { name: 'Menu' }).dblclick({ delay: 50 });
  await page.waitForTimeout(500);
  await expect(page.getByRole('button', { name: 'Log Out' })).toBeVisible();
  await page.keyboard.press('Escape');

  await openScreen(page, 'MyQRCode');
  await page.getByRole('button', { name: 'Products' }).dblclick({ delay: 50 });
  await page.waitForTimeout(500);
  await expect(page.getByRole('dialog')).toBeVisible();
});

test('a double tap on a choice leaves alone what lies below the list', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await openScreen(page, 'RaiseInspectionTicket');
  const field = page.getByRole('combobox', { name: 'NCB' });
  await field.click();
  await page.getByRole('option', { name: '25%' }).dblclick({ delay: 50 }); // over a field that opens a list
  await page.waitForTimeout(500);
  await expect(field).toContainText('25%');
});

test('a late list never fills the next picker', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  const entries = page.getByTestId('entry');
  const release = backend.control.hold('insurer');
  await openScreen(page, 'Search', { type: 5 });
  await page.getByLabel('Go back').click();
  await openScreen(page, 'Search', { type: 7 });
  await expect(entries).toHaveCount(2);
  await Promise.all([page.waitForResponse(/insurer/), release()]);
  await page.waitForTimeout(500);
  await expect(entries).toHaveCount(2);
});

test('with keys and a screen reader one hears which screen opened, comes back to its button, and can choose from a list', async ({
  page,
  backend,
}) => {
  await openSignedIn(page, backend);
  const menu = page.getByRole('button', { name: 'Menu' });
  await menu.press('Enter');
  await expect(page.getByRole('button', { name: /^Profile/ })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(menu).toBeFocused();

  await page.getByRole('tab', { name: 'Helpdesk' }).press('Enter');
  const claims = page.getByRole('button', { name: /^Claims/ });
  await claims.press('Enter');
  await expect(page.getByRole('group', { name: 'Claims' })).toBeFocused();
  await expect(page).toHaveTitle('Claims');
  await page.goBack();
  await expect(claims).toBeFocused();

  // Its list loads under an overlay that takes the focus away.
  await openScreen(page, 'AllRenewal');
  await expect(page.getByRole('group', { name: 'All Renewal' })).toBeFocused();

  await openScreen(page, 'TwoWheelerScreen');
  const field = page.getByRole('combobox', { name: 'Search by' });
  await field.press('Space');
  await expect(page.getByRole('option', { name: 'Policy No.', selected: true })).toBeVisible();
  await page.keyboard.press('ArrowDown');
  await page.getByRole('option', { name: 'Vehicle No.' }).press('Enter');
  await expect(field).toContainText('Vehicle No.');
  await expect(field).toBeFocused();
});
