import type { Page } from '@playwright/test';

import { APP, type Backend, expect, openSignedIn, test } from './journey';
import { store } from './storedState';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const homeTab = (page: Page) => page.getByRole('tab', { name: 'Renewal' });
const submit = (page: Page) => page.getByRole('button', { name: 'Submit' });

type Details = { pan?: string; account?: string };

async function enterBankDetails(page: Page, { pan = 'ABCPE1234K', account = '5010000123' }: Details = {}) {
  await page.getByLabel('Pan Card Number').fill(pan);
  await expect(page.getByText('Name as per Pan Card')).toBeVisible();
  await page.getByLabel('Aadhaar Number').fill('9999 0000 1234');
  await page.getByLabel('Account Number').fill(account);
  await page.getByLabel('IFSC').fill('SAHY0000411');
  await expect(page.getByText('Name as per Bank')).toBeVisible();
  await expect(submit(page)).toBeDisabled();
  await page.getByRole('checkbox').click();
}

/** Sends the answers twice: the first time fails, and leaves them as they are. */
async function answerQuestions(page: Page, { control }: Backend) {
  const pick = (name: string) => page.getByRole('radio', { name, exact: true }).click();
  await expect(page.getByText('Question 1/4')).toBeVisible();
  await pick('Part time');
  await page.getByLabel('Your main product').click();
  await page.getByText('Motor', { exact: true }).click();
  await expect(submit(page)).toBeDisabled();
  await pick('Commercial vehicles');
  await page.getByLabel('Do you know a fleet owner?').fill('Ravi');
  await page.getByRole('checkbox', { name: 'Other' }).click();
  await page.getByLabel('What else would you like to offer? Other').fill('Travel');
  control.fail('submitQuestionnair');
  await submit(page).click();
  await press(page, 'OK');
  const request = page.waitForRequest((sent) => sent.method() === 'POST');
  await submit(page).dblclick();
  const answers = { 1: 'Part time', 3: 'Motor', 4: ['other - Travel'], 6: 'Commercial vehicles', 7: 'Ravi' };
  expect((await request).postDataJSON()).toMatchObject(answers);
  await expect(page.getByText('Your details have been submitted successfully')).toBeVisible();
  expect(control.calls.filter(({ api }) => api === 'submitQuestionnair')).toHaveLength(2);
}

test('takes a new number from the sign-up to the first sale', async ({ page, backend }) => {
  const { control, db } = backend;
  const mobile = '9811100011';
  await store(page, { userIntro: 'IntroComplete' });
  await page.goto(APP);
  await page.getByRole('link', { name: 'Sign Up' }).click();
  await page.getByLabel('Name', { exact: true }).fill('asha rao');
  await page.getByLabel('Mobile Number').fill(mobile);
  await page.getByRole('checkbox').click();
  await press(page, 'Get Started');
  await page.getByLabel('One-time code').fill(db.secrets.code);

  const email = page.getByLabel('Email', { exact: true });
  await email.fill('certified@example.in');
  await page.getByLabel('Set Password').fill('Fresh@2026');
  await page.getByLabel('Pincode').fill('411005');
  const referral = page.getByLabel('Referral Code', { exact: true });
  await referral.fill('ref0');
  await press(page, 'Verify');
  await expect(page.getByText('Invalid referral code.')).toBeVisible();
  await referral.fill('ref1001');
  await press(page, 'Verify');
  await expect(page.getByText('Your assigned RM is')).toBeVisible();
  for (const [taken, message] of [
    ['certified@example.in', 'This email is already registered.'],
    ['refused@example.in', 'This email can not be used.'],
  ]) {
    await email.fill(taken);
    await submit(page).click();
    await expect(page.getByText(message)).toBeVisible();
    await press(page, 'OK');
  }
  await email.fill('asha.rao@example.in');
  control.calls.length = 0;
  control.fail('getUserDetails');
  await submit(page).dblclick();
  await press(page, 'OK');
  await submit(page).click(); // only what failed is done again
  await answerQuestions(page, backend);

  await enterBankDetails(page);
  expect(control.calls.filter(({ api }) => api === 'sync_profile')).toHaveLength(1);
  await submit(page).dblclick();
  await press(page, 'Sell Now');
  await expect(homeTab(page)).toBeVisible();
  expect(control.calls.filter(({ api }) => api === 'userRecord')).toHaveLength(1);
  await page.reload();
  await expect(homeTab(page)).toBeVisible();
});

test('submits only bank details that were checked as they stand, in the name of the partner', async ({
  page,
  backend,
}) => {
  backend.db.keep('newcomer questionnaire', () => ({ isAnswered: true }));
  await openSignedIn(page, backend, 'newcomer');
  await enterBankDetails(page);
  await expect(submit(page)).toBeEnabled();
  await page.getByLabel('Pan Card Number').fill('ABCPE0001K');
  await expect(page.getByText('This PAN does not exist.')).toBeVisible();
  await expect(submit(page)).toBeDisabled();

  await page.getByLabel('Pan Card Number').fill('ABCPE0003K');
  await press(page, 'Retry');
  await expect(page.getByText('Please retry with another Bank Account')).toBeHidden();
  await expect(page.getByRole('checkbox')).not.toBeChecked();
  await enterBankDetails(page, { pan: 'ABCPE0003K', account: '1110000123' });
  await expect(submit(page)).toBeDisabled();
  await page.getByRole('link', { name: 'Update Name' }).click();
  await expect(submit(page)).toBeEnabled();
  expect(backend.db.find('newcomer')?.user).toMatchObject({ first_name: 'ANIL KUMAR', last_name: 'RAO' });
});

test('lets the staff verify details whose names differ, and waits for them', async ({ page, backend }) => {
  const partner = backend.db.find('refused')!;
  backend.db.keep('refused questionnaire', () => ({ isAnswered: true }));
  await openSignedIn(page, backend, 'refused');
  await press(page, 'Try Again');
  await expect(page.getByLabel('Pan Card Number')).toHaveValue('');
  await enterBankDetails(page, { account: '1110000123' });
  backend.control.fail('create_account_detail');
  await press(page, 'Offline Verification');
  await press(page, 'OK');
  await press(page, 'Offline Verification');
  await expect(page.getByText('Under Verification')).toBeVisible();
  expect(partner.verification).toMatchObject({ account_number: '1110000123', bank_verification_status: 1 });

  await page.reload();
  await expect(page.getByText('Under Verification')).toBeVisible();
  partner.verification!.bank_verification_status = 2;
  await page.reload();
  await expect(page.getByText('You can now start selling')).toBeVisible();
});
