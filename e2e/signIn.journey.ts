import type { Page } from '@playwright/test';

import { APP, type Backend, expect, test } from './journey';
import { dumpStorage, readStorage, store } from './storedState';

const EMAIL = 'certified@example.in';
const MOBILE = '9000000001';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
/** Also below a survey, which hides it from screen readers. */
const homeTab = (page: Page) => page.getByRole('tab', { name: 'Renewal', includeHidden: true });
const expectStep = (page: Page, name: string) =>
  expect(page.getByRole('button', { name: `${name} In Progress` })).toBeVisible();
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

async function signInByCode(page: Page, { db }: Backend, mobile: string) {
  await page.goto(APP);
  await press(page, 'Log in with OTP');
  await page.getByLabel('Mobile Number').fill(mobile);
  await press(page, 'Request OTP');
  await enterCode(page, db.secrets.code);
}

test.beforeEach(({ page }) => store(page, { userIntro: 'IntroComplete' }));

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
  await page.getByLabel('Email', { exact: true }).press('Enter');
  await expect(page.getByLabel('Password', { exact: true })).toBeFocused();
  await press(page, 'Log In');
  await expect(page.getByText('Please enter valid email id')).toBeVisible();
  await enterPassword(page, EMAIL, 'Wrong@123');
  await expect(page.getByText('Please enter valid email id')).toBeHidden();
  await press(page, 'Log In');
  await closeMessage(page, 'Invalid email or password.');

  await enterPassword(page, `${EMAIL} `, db.secrets.password);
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
  const session = { auth: { data: { token } } }; // stored shortly after it has changed
  await expect.poll(async () => (await readStorage(page))['store.user']).toMatchObject(session);
  const stored = await dumpStorage(page);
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
  // Whichever box is tapped, the digits change from the last one on.
  const code = page.getByLabel('One-time code');
  const wrong = await code.inputValue();
  await code.click({ position: { x: 100, y: 20 } });
  await page.keyboard.press('Backspace');
  await expect(code).toHaveValue(wrong.slice(0, 5));
  const resend = page.getByRole('link', { name: 'Resend OTP' });
  await expect(resend).toBeDisabled();
  // The phone slept: its clock went on, its timers didn't.
  await page.clock.setSystemTime(Date.now() + 120_000);
  await expect(resend).toBeEnabled();
  await expect(page.getByText('Resend in')).toBeHidden();
  await resend.click();
  await expect(page.getByText(/Resend in \d+ seconds/)).toBeVisible();
  await expect(code).toHaveValue(''); // the new one can be typed

  await enterCode(page, backend.db.secrets.code);
  await expect(homeTab(page)).toBeVisible();
});

for (const { partner, isHome } of [
  { partner: 'uncertified', isHome: true },
  { partner: 'nonInsurance', isHome: true },
  { partner: 'newcomer', isHome: false },
])
  test(`${partner} partner goes to the ${isHome ? 'home tab' : 'onboarding'}`, async ({ page, backend }) => {
    backend.db.keep(`${partner} questionnaire`, () => ({ isAnswered: true }));
    await page.goto(APP);
    await enterPassword(page, backend.db.find(partner)?.user.email ?? '', backend.db.secrets.password);
    if (!isHome) {
      backend.control.fail('getQuestionnair', 0);
      await press(page, 'Log In');
      await expect(page.getByText('Internet Unavailable')).toBeVisible();
      // He is still on the form, from where another partner may sign in.
      await expect
        .poll(async () => (await readStorage(page))['store.user'])
        .toMatchObject({ auth: { data: null } });
    }
    await press(page, 'Log In');
    if (isHome) await expect(homeTab(page)).toBeVisible();
    else await expectStep(page, 'Bank Details');
  });

test('an accepted code stays accepted when a later step fails', async ({ page, backend }) => {
  backend.control.fail('getUserDetails', 500);
  await signInByCode(page, backend, MOBILE);
  await closeMessage(page, 'Internal Server Error');
  await press(page, 'Verify');
  await expect(homeTab(page)).toBeVisible();
});

test('a partner without an e-mail goes on with his registration', async ({ page, backend }) => {
  // The service may leave out what it doesn't know.
  const { user } = backend.db.signUp('Asha', '9811100002');
  Object.assign(user, { email: undefined, is_active: undefined });
  await signInByCode(page, backend, '9811100002');
  await expectStep(page, 'Registration');
});

test('signs up a new number, into the onboarding', async ({ page, backend }) => {
  const { control, db } = backend;
  await page.goto(APP);
  await page.getByRole('link', { name: 'Sign Up' }).click();
  const start = page.getByRole('button', { name: 'Get Started' });
  await page.getByLabel('Name', { exact: true }).fill('asha  rao');
  await page.getByLabel('Mobile Number').fill('9811100001');
  await expect(start).toBeDisabled();
  await page.getByRole('checkbox').click();
  await start.click();
  await expect(page.getByText('Name cannot have more than one space')).toBeVisible();

  await page.getByRole('link', { name: 'Terms & Conditions' }).click();
  await expect(page.getByRole('heading', { name: 'Terms and Conditions' })).toBeVisible();
  await page.getByRole('button', { name: /back/i }).click();

  await page.getByLabel('Name', { exact: true }).fill('asha rao');
  await start.dblclick();
  await enterCode(page, '000000');
  await closeMessage(page, 'Invalid OTP. Please try again.');
  expect(control.calls.filter(({ api }) => api === 'reg_mobile')).toHaveLength(1);
  control.fail('verify_otp', 500);
  await enterCode(page, db.secrets.code);
  await closeMessage(page, 'Internal Server Error');
  await press(page, 'Verify');
  await expect(page.getByLabel('One-time code')).toBeHidden();
  expect(db.find('9811100001')?.user.first_name).toBe('Asha');

  // He has no session yet, but his registration goes on after a restart.
  await expect
    .poll(async () => (await readStorage(page))['store.onBoarding'])
    .toMatchObject({ regData: { email: null, mobile: '9811100001' } });
  await page.reload();
  await expectStep(page, 'Registration');
});

test('signs in who signs up with the number of an account', async ({ page, backend }) => {
  await page.goto(APP);
  await page.getByRole('link', { name: 'Sign Up' }).click();
  await page.getByLabel('Name', { exact: true }).fill('Joseph');
  await page.getByLabel('Mobile Number').fill('9000000004');
  await page.getByRole('checkbox').click();
  await press(page, 'Get Started');
  await enterCode(page, backend.db.secrets.code);
  await expect(homeTab(page)).toBeVisible();
});

test('sets a new password for a forgotten one, and keeps no temporary token', async ({ page, backend }) => {
  const { control, db } = backend;
  const partner = db.find('corporate')!;
  const password = 'Fresh@2026';
  await page.clock.install();
  await page.goto(APP);
  await page.getByRole('link', { name: 'Forgot Password ?' }).click();
  const account = page.getByLabel('Registered Email/Contact number');
  await account.fill('900000000');
  await expect(page.getByText('Please input valid email/contact no.')).toBeVisible();
  await account.fill('nobody@example.in');
  await press(page, 'Send OTP');
  await closeMessage(page, 'This account is not registered with us.');
  await account.fill(partner.user.email!);
  await press(page, 'Send OTP');

  await expect(page.getByText(/Resend in/)).toBeVisible();
  await page.clock.fastForward(60_000);
  await page.getByRole('link', { name: 'Resend OTP' }).click();
  await expect(page.getByText(/Resend in/)).toBeVisible();
  await expect(page.getByText('OTP has been sent to')).toHaveCount(1);
  await enterCode(page, '000000');
  await press(page, 'Verify OTP');
  await closeMessage(page, 'Invalid OTP. Please try again.');
  await enterCode(page, db.secrets.code);
  await press(page, 'Verify OTP');

  const update = page.getByRole('button', { name: 'Update Password' });
  await page.getByLabel('New Password', { exact: true }).fill('freshfresh');
  await page.getByLabel('Confirm New Password').fill('freshfresh');
  await expect(page.getByText('Password must have atleast one UpperCase Character.')).toBeVisible();
  await expect(update).toBeDisabled();
  await page.getByLabel('New Password', { exact: true }).fill(password);
  await expect(page.getByText('Password do not match')).toBeVisible();
  await page.getByLabel('Confirm New Password').fill(password);
  control.fail('forgotPassword', 200, { Error_Code: 'E1', message: 'Choose another password.' });
  await update.click();
  await closeMessage(page, 'Choose another password.');
  await update.dblclick();
  await expect(page.getByText('Password reset successfully.')).toBeVisible();
  expect(control.calls.filter(({ api }) => api === 'forgotPassword')).toHaveLength(2);

  expect(await readStorage(page)).not.toHaveProperty(['store.onBoarding', 'tempData']);
  await enterPassword(page, partner.user.email!, password);
  await press(page, 'Log In');
  await expect(homeTab(page)).toBeVisible();
});
