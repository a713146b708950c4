import type { Page } from '@playwright/test';

import { APP, expect, test } from './journey';
import { dumpStorage, store } from './storedState';

const EMAIL = 'certified@example.in';
const MOBILE = '9000000001';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const homeTab = (page: Page) => page.getByRole('tab', { name: 'Renewal' });
const closeMessage = async (page: Page, text: string) => {
  await expect(page.getByText(text)).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByText(text)).toBeHidden();
};

async function enterPassword(page: Page, email: string, password: string) {
  await page.getByLabel('Email', { exact: true }).fill(email);
  await page.getByLabel('Password', { exact: true }).fill(password);
}
const enterCode = (page: Page, code: string) => page.getByLabel('One-time code').fill(code);

test.beforeEach(async ({ page, backend }) => {
  backend.control.reset();
  await store(page, { userIntro: 'IntroComplete' });
});

test('signs in by password after every kind of failure, and leaves no secret readable', async ({
  page,
  backend,
}) => {
  const { control, db } = backend;
  const lines: string[] = [];
  page.on('console', (line) => lines.push(line.text()));
  await page.clock.install();
  await page.goto(APP);

  await expect(page.getByRole('button', { name: 'Log In', exact: true })).toBeDisabled();
  await enterPassword(page, 'certified@', db.secrets.password);
  await press(page, 'Log In');
  await expect(page.getByText('Please enter valid email id')).toBeVisible();
  await enterPassword(page, EMAIL, 'Wrong@123');
  await expect(page.getByText('Please enter valid email id')).toBeHidden();
  await press(page, 'Log In');
  await closeMessage(page, 'Invalid email or password.');

  await enterPassword(page, EMAIL, db.secrets.password);
  control.fail('user_login', 500);
  await press(page, 'Log In');
  await closeMessage(page, 'Internal Server Error');
  control.hold('user_login'); // for good: a server that never answers
  const unanswered = page.waitForRequest(/login_partner/);
  await press(page, 'Log In');
  await unanswered;
  await page.clock.fastForward(61_000);
  await expect(page.getByText('Internet Unavailable')).toBeVisible();

  control.calls.length = 0;
  const answer = page.waitForResponse(/login_partner/);
  await page.getByRole('button', { name: 'Log In', exact: true }).dblclick();
  await expect(homeTab(page)).toBeVisible();
  expect(control.calls.filter(({ api }) => api === 'user_login')).toHaveLength(1);

  const { token } = await (await answer).json();
  await page.waitForTimeout(500); // the state is stored shortly after it has changed
  const stored = await dumpStorage(page);
  expect(stored).toContain('store.user');
  for (const secret of [token, db.secrets.password, btoa(db.secrets.password), 'Wrong@123'])
    expect(`${stored}\n${lines.join('\n')}`).not.toContain(secret);

  await page.reload();
  await expect(homeTab(page)).toBeVisible();
});

test('signs in by code: a refused one stays, another can be had after the countdown', async ({
  page,
  backend,
}) => {
  await page.clock.install();
  await page.goto(APP);
  await press(page, 'Log in with OTP');
  await page.getByLabel('Mobile Number').fill('5000000001');
  await press(page, 'Request OTP');
  await expect(page.getByText('Please enter valid mobile number')).toBeVisible();
  await page.getByLabel('Mobile Number').fill('9111111111');
  await press(page, 'Request OTP');
  await closeMessage(page, 'This account is not registered with us.');
  await page.getByLabel('Mobile Number').fill(MOBILE);
  await press(page, 'Request OTP');

  await enterCode(page, backend.db.secrets.code === '111111' ? '222222' : '111111');
  await closeMessage(page, 'Invalid OTP. Please try again.');
  const resend = page.getByRole('link', { name: 'Resend OTP' });
  await expect(resend).toBeDisabled();
  // The phone slept: its clock went on, its timers didn't.
  await page.clock.setSystemTime(Date.now() + 120_000);
  await expect(resend).toBeEnabled();
  await expect(page.getByText('Resend in')).toBeHidden();
  await resend.click();
  await expect(page.getByText(/Resend in (60|59|58) seconds/)).toBeVisible();

  await enterCode(page, backend.db.secrets.code);
  await expect(homeTab(page)).toBeVisible();
});

for (const { partner, isHome } of [
  { partner: 'uncertified', isHome: true },
  { partner: 'nonInsurance', isHome: true },
  { partner: 'newcomer', isHome: false },
])
  test(`${partner} partner goes to the ${isHome ? 'home tab' : 'onboarding'}`, async ({ page, backend }) => {
    await page.goto(APP);
    await enterPassword(page, backend.db.find(partner)?.user.email ?? '', backend.db.secrets.password);
    await press(page, 'Log In');
    await expect(page.getByRole('button', { name: 'Log In', exact: true })).toBeHidden();
    await expect(homeTab(page)).toBeVisible({ visible: isHome });
    const calls = backend.control.calls.map(({ api }) => api);
    expect(calls.includes('getQuestionnair')).toBe(!isHome);
  });
