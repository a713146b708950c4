import type { Page } from '@playwright/test';

import { APP, expect, openScreen, openSignedIn, test } from './journey';
import { store } from './storedState';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

test('takes a new WhatsApp number once its code is right, whatever arrives meanwhile', async ({
  page,
  backend,
}) => {
  const { control, db } = backend;
  const { account } = db.find('inReview')!;
  await openSignedIn(page, backend, 'inReview');
  await openScreen(page, 'ProfileScreen');
  const tab = (name: string) => page.getByRole('tab', { name });
  await tab('Contact').click();
  const number = page.getByLabel('Whatsapp Number');
  await expect(number).toHaveValue(account.whatsapp_number);

  await number.fill('9000000099');
  await press(page, 'Verify');
  const popUp = page.getByRole('dialog');
  const code = popUp.getByLabel('One-time code');
  const verify = popUp.getByRole('button', { name: 'Verify' });
  await code.fill('000000');
  await verify.click();
  await expect(popUp.getByText('The OTP entered is invalid.')).toBeVisible();
  await code.fill(db.secrets.code);
  for (let attempt = 0; attempt < 2; attempt += 1) {
    await verify.click();
    await expect(page.getByText('This number can not be saved.')).toBeVisible();
    await press(page, 'OK');
  }
  await press(page, 'Close');

  const answer = control.hold('getAmsUserProfileDetails');
  const asked = page.waitForRequest(/fetch_profile/);
  await page.getByRole('switch').click();
  await asked;
  await number.fill('9876543210');
  answer();
  await expect(page.getByRole('switch')).not.toBeChecked();
  expect(account.whatsapp_notification_enabled).toBe(false);
  await expect(number).toHaveValue('9876543210');
  await press(page, 'Verify');
  await expect(popUp.getByText('OTP has been sent on 9876543210 via')).toBeVisible();
  await code.fill(db.secrets.code);
  await verify.click();
  await expect(popUp).toBeHidden();
  expect(account.whatsapp_number).toBe('9876543210');

  control.fail('enableWhatsUp');
  await page.getByRole('switch').click();
  await press(page, 'OK');
  await expect(page.getByRole('switch')).not.toBeChecked();

  await page.goBack();
  await expect(tab('Basic')).toHaveAttribute('aria-selected', 'true');
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Renewal' })).toBeVisible();
});

test('a changed password signs in', async ({ page, browser, backend }) => {
  await openSignedIn(page, backend, 'rejected');
  await openScreen(page, 'ProfileScreen');
  const change = async (old: string) => {
    await press(page, 'Change Password');
    const popUp = page.getByRole('dialog');
    const submit = popUp.getByRole('button', { name: 'Change Password' });
    await popUp.getByLabel('Old Password').fill(old);
    await popUp.getByLabel('New Password', { exact: true }).fill('Fresh#2026');
    await popUp.getByLabel('Re-Enter New Password').fill('Fresh#202');
    await expect(popUp.getByText('Password do not match')).toBeVisible();
    await expect(submit).toBeDisabled();
    await popUp.getByLabel('Re-Enter New Password').fill('Fresh#2026');
    await submit.click();
  };
  await change('Wrong#2026');
  await expect(page.getByText('Old password is incorrect.')).toBeVisible();
  await expect(page.getByText('Old password is incorrect.')).toBeHidden();
  await change(backend.db.secrets.password);
  await expect(page.getByText('Password reset successfully.')).toBeVisible();

  const elsewhere = await browser.newPage();
  await store(elsewhere, { userIntro: 'IntroComplete' });
  await elsewhere.goto(APP);
  await elsewhere.getByLabel('Email', { exact: true }).fill('rejected@example.in');
  await elsewhere.getByLabel('Password', { exact: true }).fill('Fresh#2026');
  await press(elsewhere, 'Log In');
  await expect(elsewhere.getByRole('tab', { name: 'Renewal' })).toBeVisible();
  await elsewhere.close();
});
