import type { Page } from '@playwright/test';

import { expect, openSignedIn, test } from './journey';

// A busy machine takes its time for the start.
const STARTED = { timeout: 40_000 };

const press = (page: Page, name: string | RegExp, role: 'button' | 'tab' | 'radio' = 'button') =>
  page.getByRole(role, { name, exact: true }).click();
/** The card of one line; its sample figures grow with the length of the period. */
const card = (page: Page, line: string, includeHidden = false) =>
  page.getByRole('button', { name: new RegExp(`^${line}, \\d`), includeHidden });

test('shows the business of the period picked last, whatever comes late', async ({ page, backend }) => {
  const releaseFirst = backend.control.hold('getSales');
  await openSignedIn(page, backend);
  await expect(card(page, 'Motor')).toHaveAccessibleName('Motor, 0 Policy, Business ₹0', STARTED);
  await press(page, 'Last Month', 'tab');
  await expect(page.getByRole('tab', { name: 'Last Month', selected: true })).toBeVisible();
  await expect(card(page, 'Motor')).toHaveAccessibleName(
    /^Motor, 1\d\d Policies, Business ₹\d\d,\d\d,\d\d\d$/,
  );
  const lastMonth = await card(page, 'Motor').getAttribute('aria-label');
  const late = page.waitForResponse(/partner-policy-stats/);
  releaseFirst();
  await (await late).finished();
  await press(page, 'Custom', 'tab');
  await expect(page.getByRole('button', { name: 'Apply' })).toBeVisible();
  // The calendar covers it, also for a screen reader.
  await expect(card(page, 'Motor', true)).toHaveAttribute('aria-label', lastMonth!);

  const today = new Intl.DateTimeFormat('en-GB', { dateStyle: 'long' }).format(new Date());
  await press(page, today, 'radio');
  await press(page, today, 'radio');
  await press(page, 'Apply');
  await expect(card(page, 'Motor')).toHaveAccessibleName('Motor, 6 Policies, Business ₹1,84,350');
});

test('keeps everything in place when the first offers arrive late', async ({ page, backend }) => {
  const release = backend.control.hold('addsClouser');
  await openSignedIn(page, backend);
  const tile = page.getByRole('button', { name: 'Motor', exact: true });
  await tile.waitFor(STARTED);
  const before = await tile.boundingBox();
  release();
  await page.getByRole('button', { name: 'Close offers' }).waitFor();
  expect(await tile.boundingBox()).toEqual(before);
});

// All that the first signed-in screen asks for, but the partner's record: without that the app doesn't start.
const calls = [
  ...['fetchUserConsentStatus', 'getAmsUserProfileDetails', 'financial_records_get'],
  ...['get_notification', 'notification_count', 'renewalDetail', 'homeCarousal', 'getLoyaltyDashboard'],
  ...['addsClouser', 'getContestPayouts', 'getSurvey', 'Campaign', 'getSales', 'getZVSales', 'getCardCount'],
  ...['get_agent_lead_summary', 'getAutoLoanSales', 'getClubPoints', 'get_renewals'],
];

test('stays usable when its calls fail, and says so beside the figures', async ({ page, backend }) => {
  for (const api of calls) backend.control.fail(api);
  await openSignedIn(page, backend);
  await expect(page.getByRole('button', { name: 'OK', exact: true })).toBeVisible(STARTED);
  await page.waitForLoadState('networkidle');
  await press(page, 'OK');
  expect(backend.control.calls.map(({ api }) => api)).toEqual(expect.arrayContaining(calls));
  for (const missing of [/figures may be old/, /renewals did not load/]) {
    const note = page.getByRole('button', { name: missing });
    await note.click();
    await expect(note).toBeHidden();
  }
  await expect(card(page, 'Motor')).toHaveAccessibleName(/[1-9]\d* Policies/);
  await page.getByRole('button', { name: 'Passbook' }).click({ trial: true });
});

test('sells from the tiles: each opens its journey with the session', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  const frame = page.frameLocator('iframe[title="Web page"]');
  for (const [tile, sign] of [
    ['Motor', 'Session found'],
    ['Health', 'Session found'],
    ['Life', 'Signed in by form'],
    ['ZV Health', 'Session found'],
    ['ZV Kestro', 'Signed in by form'],
    ['ZV Cards', 'Session found'],
    [/^Marketing Manager/, 'Session found'],
    ['Payout Grid', 'Session found'],
  ] as const) {
    await press(page, tile);
    await expect(frame.getByText(sign)).toBeVisible();
    await frame.getByRole('button', { name: 'Close' }).click();
    await expect(page.locator('iframe')).toHaveCount(0);
  }
  await press(page, 'POSP  Certification');
  await press(page, 'Home');
  await expect(card(page, 'Motor')).toBeVisible();
});

test('a survey comes first, then a campaign, and neither holds the partner', async ({ page, backend }) => {
  await openSignedIn(page, backend, 'uncertified');
  await expect(page.getByText('Help us serve you better')).toBeVisible(STARTED);
  await expect(page.getByRole('button', { name: 'Skip' })).toHaveCount(0);
  await press(page, 'Close');
  backend.control.fail('CampaignView');
  await press(page, 'Skip'); // that its report fails is nothing to the partner
  await expect(page.getByRole('button', { name: 'Skip' })).toBeHidden();

  await press(page, /^Club rewards/);
  await press(page, 'Join Loyalty Program');
  await page.getByRole('checkbox').click();
  await press(page, 'Explore Deals');
  await expect(page.getByRole('button', { name: 'Explore Deals' })).toBeHidden();
  await expect(page.getByRole('heading', { name: 'My Rewards' })).toBeVisible();
});

test('what fails in a pop-up is told above it', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await press(page, 'InstaPay');
  await page.getByRole('checkbox').click();
  await press(page, 'Get OTP');
  for (const code of ['000000', '111111']) {
    await page.getByLabel('One-time code').fill(code);
    await press(page, 'Verify');
    await press(page, 'OK');
  }
  backend.control.fail('user_login', 0);
  await press(page, 'Verify');
  await page.getByText('Internet Unavailable').click({ trial: true });
});

const covers: [what: string, open: (page: Page) => Promise<void>, sign: string, close: string][] = [
  ['another screen', (page) => press(page, 'Support contacts'), 'Dedicated Support Contacts', 'Go back'],
  ['the dates of his figures', (page) => press(page, 'Custom', 'tab'), 'Start Date', 'Cancel'],
  ['the drawer', (page) => press(page, 'Menu'), 'Log Out', ''],
];
for (const [what, open, sign, close] of covers)
  test(`a survey that comes late waits until the partner has left ${what}`, async ({ page, backend }) => {
    const release = backend.control.hold('getSurvey');
    backend.control.next('Campaign', { status: 200, body: {} });
    await openSignedIn(page, backend, 'uncertified');
    await open(page);
    await expect(page.getByText(sign)).toBeInViewport();
    const late = page.waitForResponse(/get_active_survey/);
    release();
    await (await late).finished();
    await page.waitForTimeout(300);
    const survey = page.getByText('Help us serve you better');
    await expect(survey).toBeHidden();
    if (close) await page.getByLabel(close, { exact: true }).click();
    else await page.goBack();
    await expect(survey).toBeVisible();
  });

test('the next partner on this phone sees nothing of the one before', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await expect(page.getByText('SP10001').last()).toBeVisible(STARTED);
  await expect(card(page, 'Motor')).toHaveAccessibleName(/[1-9]\d* Policies/);
  await press(page, 'Menu');
  await page.getByRole('button', { name: 'Log Out' }).click();
  await page.getByLabel('Email', { exact: true }).fill('noninsurance@example.in');
  await page.getByLabel('Password', { exact: true }).fill(backend.db.secrets.password);
  backend.control.hold('getSales');
  await press(page, 'Log In');
  await expect(page.getByText('SP10005').last()).toBeVisible(STARTED);
  await expect(card(page, 'Motor')).toHaveAccessibleName('Motor, 0 Policy, Business ₹0');
  await expect(page.getByText('SP10001')).toHaveCount(0);
});
