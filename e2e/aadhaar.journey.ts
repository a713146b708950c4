import type { Page } from '@playwright/test';

import { attach, type Backend, expect, openScreen, openSignedIn, test } from './journey';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const card = (page: Page) => page.getByRole('button', { name: 'Click photo or browse files' });

/** Of his Aadhaar card the record has only the number. */
async function openAadhaar(page: Page, backend: Backend, partner: string) {
  const { user } = backend.db.find(partner)!;
  Object.assign(user.userprofile, { aadhar_number: '999900001111', dob: null, gender: null });
  await openSignedIn(page, backend, partner);
  await openScreen(page, 'KycUploadDocStack');
  await page.getByRole('tab', { name: 'Aadhaar Card' }).click();
  await expect(page.getByText('9999-0000-1111')).toBeVisible();
  return user;
}
async function changeNumber(page: Page, number: string) {
  await page.getByRole('link', { name: 'Edit' }).click();
  await page.getByLabel('Aadhaar Number').fill(number);
}

test('takes the Aadhaar details that a one-time code proves, then the card', async ({ page, backend }) => {
  const user = await openAadhaar(page, backend, 'nonInsurance');
  await expect(card(page)).toBeHidden();
  await changeNumber(page, '199900001234');
  await expect(page.getByText('Enter valid aadhaar number')).toBeVisible();
  await expect(button(page, 'Send OTP')).toBeDisabled();
  await page.getByLabel('Aadhaar Number').fill('999900000001');
  await press(page, 'Send OTP');
  await expect(page.getByText('This Aadhaar number does not exist.')).toBeVisible();
  await press(page, 'OK');

  await changeNumber(page, '999900001234');
  backend.control.fail('getAadharOtp');
  await press(page, 'Send OTP');
  await press(page, 'OK');
  await press(page, 'Send OTP');
  await page.getByLabel('One-time code').fill(backend.db.secrets.code);
  await press(page, 'Verify Aadhaar');
  await expect(page.getByText('05/07/1990')).toBeVisible();
  await expect(page.getByText('9999-0000-1234')).toBeVisible();
  backend.control.fail('uploadDoc');
  await press(page, 'Submit');
  await press(page, 'OK');
  await press(page, 'Submit');
  await expect(button(page, 'Next')).toBeDisabled();
  expect(user.userprofile).toMatchObject({ aadhar_number: '999900001234', dob: '1990-07-05', gender: '2' });

  await attach(card(page));
  await press(page, 'Save');
  await press(page, 'Next');
  await expect(page.getByLabel('Business Address')).toBeVisible();
});

test('asks for the details when no code comes in time, and keeps them when it comes late', async ({
  page,
  backend,
}) => {
  await page.clock.install();
  const user = await openAadhaar(page, backend, 'nonInsurance');
  const answer = backend.control.hold('getAadharOtp');
  await press(page, 'Send OTP');
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
  // Only the clock: its timers would soon give the held call up.
  await page.clock.setSystemTime(Date.now() + 59_000);
  await page.getByLabel('Full Name').fill('Asha Rao');
  await page.getByLabel('Date of Birth').fill('1991-02-03');
  await page.getByRole('radio', { name: 'Female' }).click();
  const late = page.waitForResponse(/get_aadhar_otp/);
  answer();
  await late;
  await page.getByLabel('Address', { exact: true }).fill('4, Hill Road');
  await press(page, 'Save');
  // The form shows the same date, so its text doesn't tell that the details are saved.
  const saved = { dob: '1991-02-03', gender: '2', primary_address: { address_line1: '4, Hill Road' } };
  await expect.poll(() => user.userprofile).toMatchObject(saved);
  await expect(page.getByText('03/02/1991')).toBeVisible();
});
