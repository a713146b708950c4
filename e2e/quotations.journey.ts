import type { Page } from '@playwright/test';

import { daysAgo } from '../sample-backend/data/dates';
import { attach, choose, expect, openScreen, openSignedIn, test } from './journey';

const number = (page: Page) => page.getByLabel('Registration No.');
const model = (page: Page) => page.getByRole('button', { name: /^Make Model Variant:/ });

test('what the register says of one car never stands under the number of another', async ({
  page,
  backend,
}) => {
  await openSignedIn(page, backend);
  await openScreen(page, 'OfflineRaiseRequest');
  await choose(page, 'Product Type', 'Private Car');
  await choose(page, 'Business Type', 'Rollover');
  const release = backend.control.hold('getVaahanDetails');
  await number(page).fill('MH12AB1236');
  const looked = () => backend.control.calls.filter(({ api }) => api === 'getVaahanDetails').length;
  await expect.poll(looked).toBe(1);
  await number(page).fill('MH12');
  release();
  await page.waitForTimeout(500);
  await expect(model(page)).toHaveAccessibleName('Make Model Variant:');
  await expect(page.getByRole('radio', { name: 'Yes' }).first()).not.toBeChecked();

  await number(page).fill('MH-12 AB 1232');
  await expect(model(page)).toHaveAccessibleName(/Suvaris Prithvi VXI \(1197CC, Petrol\)$/);
  await expect(number(page)).toHaveValue('MH12AB1232');
  await expect(page.getByText('14/06/2019')).toBeVisible();
});

test('a lorry is found by its name and goes out with two documents', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await openScreen(page, 'OfflineHome');
  await page.getByRole('button', { name: 'Raise Quotation Request' }).click();
  await choose(page, 'Product Type', 'GCV');
  await choose(page, 'Business Type', 'New');
  await choose(page, 'Coverage Type', 'Third Party');
  await page.getByLabel('Chassis No.').fill('MA3-1234');
  await model(page).click();
  await page.getByPlaceholder('Search here').fill('bhima');
  await page.getByTestId('entry').first().click();
  await expect(model(page)).toHaveAccessibleName(/Bhima/);
  await expect(page.getByLabel('GVW (kg)')).not.toHaveValue('');
  await page.locator('input[type=date]').fill(daysAgo(0));
  await page.getByRole('radio', { name: 'Corporate' }).click();
  await attach(page.getByRole('button', { name: 'Attach File' }));
  await page.getByRole('button', { name: 'Add +' }).click();
  await choose(page, 'Document type 2', 'EXISTING QUOTE');

  const submit = page.getByRole('button', { name: 'Submit Ticket' });
  await submit.click();
  await expect(page.getByText('Please attach document')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await choose(page, 'Document type 1', 'INVOICE COPY');
  await attach(page.getByRole('button', { name: 'Attach File' }));
  backend.control.fail('createTicketsV2');
  await submit.click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByRole('button', { name: 'photo.png' })).toHaveCount(2);
  await submit.dblclick();

  await expect(page.getByRole('heading', { name: 'Show Open Requests' })).toBeVisible();
  await expect(page.getByText('MA31234')).toBeVisible();
  const sent = backend.control.calls.filter(({ api }) => api === 'createTicketsV2');
  expect(sent).toHaveLength(2); // the failed one too
  expect(
    sent[1].form!.map(([name]) => name).filter((name) => name.startsWith('quotation_documents')),
  ).toEqual([
    'quotation_documents.0.document_type',
    'quotation_documents.0.document_file',
    'quotation_documents.1.document_type',
    'quotation_documents.1.document_file',
  ]);
  await page.getByRole('link', { name: 'Quotation Request, back' }).click();
  await expect(page.getByText('Select your query')).toBeVisible();
});
