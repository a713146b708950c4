import type { Page } from '@playwright/test';

import { expect, openScreen, openSignedIn, test } from './journey';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const closeMessage = async (page: Page, text: string) => {
  await expect(page.getByText(text, { exact: true })).toBeVisible();
  await button(page, 'OK').click();
};

test('a partner enrolls with the second line, proves who he is, reads its transactions, and finds the account again', async ({
  page,
  backend,
}) => {
  const { control, db } = backend;
  control.setRows('bxTransactions', 25);
  await openSignedIn(page, backend);
  await openScreen(page, 'ProfileViewPager');
  await page.getByRole('tab', { name: 'Bryxo' }).click();

  const pin = page.getByLabel('Enter PIN (6 digit number between 0-9)');
  await pin.fill('12345');
  await button(page, 'Enroll Now').click();
  await closeMessage(page, 'Password should be at least 6 digit');
  await pin.fill('123456');
  await page.getByRole('switch').click();
  const enrolled = control.hold('register');
  await button(page, 'Enroll Now').dblclick();
  enrolled();

  await button(page, /@.* VERIFY$/).click();
  await closeMessage(
    page,
    'An email has been sent to your registered ID. Check your email and click on the verification link to verify your Email Id',
  );
  await button(page, /^\d+ VERIFY$/).click();
  await closeMessage(page, 'OTP sent register mobile number');
  await page.getByLabel('One-time code').fill('000000');
  await button(page, 'Verify').click();
  await closeMessage(page, 'Invalid OTP.');
  await page.getByLabel('One-time code').fill(db.secrets.code);
  await button(page, 'Verify').click();
  await closeMessage(page, 'Mobile number verified successfully');
  await expect(button(page, /^\d+ VERIFIED$/)).toBeVisible();
  await button(page, 'Use KYC Documents').click();
  await closeMessage(page, 'Congratulations! Documents successfully uploaded');
  expect(control.calls.filter(({ api }) => api === 'register')).toHaveLength(1);

  const balance = page.getByText('Available Balance : ₹12500');
  await expect(balance).toBeVisible();
  const more = button(page, 'More Data');
  for (const next of [2, 3]) {
    const asked = page.waitForResponse(new RegExp(`page=${next}$`));
    await more.click();
    await asked;
  }
  await page.getByText('Transaction #').last().hover();
  await page.mouse.wheel(0, 5000);
  await expect(page.getByText('Transaction #8076')).toBeVisible();
  await expect(more).toBeHidden();

  await openScreen(page, 'MobileNoUpdateScreen');
  await button(page, 'Log out').click();
  await page.getByLabel('Email', { exact: true }).fill('certified@example.in');
  await page.getByLabel('Password', { exact: true }).fill(db.secrets.password);
  await button(page, 'Log In').click();
  await openScreen(page, 'ProfileViewPager', { screen: 'Bryxo' });
  await button(page, 'Sign In').click();
  await page.getByLabel('User Name').fill('certified@example.in');
  await page.getByLabel('PIN', { exact: true }).fill('123456');
  control.fail('getkycDetail');
  await button(page, 'Login').click();
  await closeMessage(page, 'Internal Server Error');
  await button(page, /Tap to try again/).click();
  await expect(balance).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'My Profile' })).toHaveAttribute('aria-selected', 'true');
});
