import type { Page } from '@playwright/test';

import { APP, expect, openScreen, openSignedIn, test } from './journey';
import { readStorage, store } from './storedState';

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
  await press(page, 'Change Password');
  const popUp = page.getByRole('dialog');
  const old = popUp.getByRole('textbox', { name: 'Old Password' });
  const submit = popUp.getByRole('button', { name: 'Change Password' });
  await old.fill('Wrong#2026');
  await popUp.getByLabel('New Password', { exact: true }).fill('Fresh#2026');
  await popUp.getByLabel('Re-Enter New Password').fill('Fresh#202');
  await expect(popUp.getByText('Password do not match')).toBeVisible();
  await expect(submit).toBeDisabled();
  await page.mouse.click(5, 5); // beside the pop-up, which keeps what was typed
  await popUp.getByLabel('Re-Enter New Password').fill('Fresh#2026');
  await submit.click();
  await expect(page.getByText('Old password is incorrect.')).toBeVisible();
  await old.fill(backend.db.secrets.password); // the new one still stands there
  await submit.click();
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

test('the password screen keeps what was typed after a "no", and closes after a "yes"', async ({
  page,
  backend,
}) => {
  await openSignedIn(page, backend, 'inReview');
  await openScreen(page, 'ChangePasswordScreen');
  const change = async (old: string, message: string) => {
    await page.getByLabel('Old Password', { exact: true }).fill(old);
    await press(page, 'SUBMIT');
    await expect(page.getByText(message)).toBeVisible();
    await press(page, 'OK');
  };
  await change('', 'Please enter old password');
  await page.getByLabel('New Password').fill(' Fresh#2 ');
  await page.getByLabel('Confirm Password').fill('Fresh#2');
  await change('Wrong#2', 'Old password is incorrect.');
  await change(backend.db.secrets.password, 'Password Updated Successfully');
  await expect(page.getByRole('tab', { name: 'Renewal' })).toBeVisible();
  expect(backend.db.find('inReview')!.password).toBe('Fresh#2');
});

test('the contact screen saves the number that the code went to; its "Skip" ends with the session', async ({
  page,
  backend,
}) => {
  const { control, db } = backend;
  const home = page.getByRole('tab', { name: 'Renewal' });
  await openSignedIn(page, backend, 'corporate');
  await openScreen(page, 'MobileNoUpdateScreen');
  const choose = (answer: string) => page.getByRole('radio', { name: answer }).first().click();
  const answer = control.hold('whatsappNumber');
  const asked = page.waitForRequest(/otp_validation/);
  await choose('Yes');
  await asked;
  await choose('No');
  answer();
  const number = page.getByLabel('Enter whatsapp number');
  await number.fill('9000000004');
  await expect(page.getByText('Please enter other number or you can select YES.')).toBeVisible();
  await number.fill('9000000098');
  await press(page, 'Send OTP');
  await expect(page.getByText('This mobile number already exists.')).toBeVisible();
  await number.fill('9812345678');
  await press(page, 'Send OTP');
  await page.getByLabel('One-time code').fill(db.secrets.code);
  await press(page, 'Verify');
  await expect(page.getByText('Your number 9812345678 has been saved')).toBeVisible();
  await press(page, 'Close');
  await expect(home).toBeVisible();

  await openScreen(page, 'MobileNoUpdateScreen');
  await page.getByRole('link', { name: 'Skip' }).click();
  await expect(home).toBeVisible();
  expect(await readStorage(page)).toMatchObject({ skipWhatsAppVerification: 'true' });
  await openScreen(page, 'MobileNoUpdateScreen');
  await press(page, 'Log out');
  await expect(page.getByRole('button', { name: 'Log In', exact: true })).toBeVisible();
  await expect
    .poll(async () => Object.keys(await readStorage(page)))
    .not.toContain('skipWhatsAppVerification');
});
