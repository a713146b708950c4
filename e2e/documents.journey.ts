import type { Locator, Page } from '@playwright/test';

import { attach, expect, openScreen, openSignedIn, test } from './journey';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const button = (page: Page | Locator, name: string) => page.getByRole('button', { name, exact: true });
const emptyCard = (page: Page) => page.getByRole('button', { name: 'Click photo or browse files' });
const choose = async (page: Page, field: string, choice: string) => {
  await page.getByLabel(field).click();
  await page.getByText(choice, { exact: true }).click();
};

test('replaces rejected documents until all are in review, and loses nothing on the way', async ({
  page,
  backend,
}) => {
  const { control, db } = backend;
  const partner = db.find('rejected')!;
  partner.reviews.education_cert_status = 'Rejected';
  await openSignedIn(page, backend, 'rejected');
  await openScreen(page, 'KycUploadDocStack');
  await press(page, 'Next');
  await expect(button(page, 'Next')).toBeDisabled();

  control.fail('uploadDoc');
  await attach(emptyCard(page));
  await press(page, 'Save');
  await press(page, 'OK');
  const showReviews = control.hold('getDocumentStatus');
  await emptyCard(page).click(); // the same picture again
  await button(page, 'Save').dblclick();
  await expect(button(page, 'Next')).toBeEnabled();
  expect(control.calls.filter(({ api }) => api === 'uploadDoc')).toHaveLength(2);

  await page.getByRole('tab', { name: 'Education certificate' }).click();
  await page.getByLabel('Business Address').fill('15, Shivaji Nagar');
  showReviews();
  await expect(page.getByRole('tab', { name: 'Pan Card, In Review' })).toBeVisible();
  await expect(page.getByLabel('Business Address')).toHaveValue('15, Shivaji Nagar');
  await press(page, 'Save');
  await expect(button(page, 'Save')).toBeDisabled();
  expect(partner.user.userprofile.primary_address).toMatchObject({ address_line1: '15, Shivaji Nagar' });

  await attach(emptyCard(page));
  const showLastReview = control.hold('getDocumentStatus');
  await button(page.getByRole('dialog'), 'Save').click(); // the page below has one of its own
  await page.getByLabel('Business Address').fill('16, Shivaji Nagar');
  await page.getByRole('tab', { name: 'Pan Card' }).click();
  showLastReview();
  await expect(page.getByRole('tab', { name: 'Education certificate, In Review' })).toBeVisible();
  await press(page, 'Save');
  await expect(page.getByText('Under Verification')).toBeVisible();
  expect(partner.user.userprofile.primary_address).toMatchObject({ address_line1: '16, Shivaji Nagar' });
  await press(page, 'Start Training');
  await expect(button(page, 'Submit')).toBeDisabled();
  await page.getByRole('checkbox').click();
  await press(page, 'Submit');
  await expect(page.getByRole('heading', { name: 'Trainings' })).toBeVisible();
});

test('takes the details of a new partner before the documents that go with them', async ({
  page,
  backend,
}) => {
  const { user } = backend.db.find('waiting')!;
  user.is_non_insurance = true; // he has been through the bank check
  await openSignedIn(page, backend, 'waiting');
  await openScreen(page, 'KycUploadDocStack');
  await expect(emptyCard(page)).toBeHidden();
  await page.getByRole('radio', { name: 'Married', exact: true }).click();
  await expect(button(page, 'Submit')).toBeDisabled();
  await page.getByLabel('Anniversary Date').fill('2021-03-14');
  await press(page, 'Submit');
  await expect(emptyCard(page)).toBeVisible();
  await expect(button(page, 'Next')).toBeDisabled();
  expect(user.userprofile).toMatchObject({ marital_status: '2', doa: '2021-03-14' });

  await page.getByRole('tab', { name: 'Education certificate' }).click();
  await choose(page, 'Educational Qualification', 'Graduation');
  await choose(page, 'Insurance Business', 'Life Insurance');
  await choose(page, 'Main Occupation', 'Dealer');
  await page.getByLabel('Business Address').fill('4, Hill Road');
  await expect(button(page, 'Submit')).toBeDisabled();
  await page.getByLabel(/^Communication City/).click();
  await page.getByRole('textbox', { name: 'Search' }).fill('UNE');
  await press(page, 'Pune');
  await press(page, 'Submit');
  await expect(emptyCard(page)).toBeVisible();
  expect(user.userprofile).toMatchObject({
    education: '3',
    insurance_business: 'LIFE INSURANCE',
    occupation: 'DEALER',
    primary_address: { address_line1: '4, Hill Road', city: 6 },
  });

  await page.getByRole('tab', { name: 'Cancelled Cheque' }).click();
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Education certificate' })).toHaveAttribute(
    'aria-selected',
    'true',
  );
  await page.getByRole('tab', { name: 'Cancelled Cheque' }).click();
  await page.getByRole('checkbox').click();
  await emptyCard(page).click();
  await expect(page.getByText('Please accept the terms & conditions.')).toBeVisible();
});
