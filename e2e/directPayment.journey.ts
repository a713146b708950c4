import type { Page } from '@playwright/test';

import { attach, choose, expect, openScreen, openSignedIn, test } from './journey';

const tile = (page: Page, caption: string) => page.getByRole('button', { name: `${caption}, Attach Files` });

async function fillCustomer(page: Page) {
  await page.getByLabel('Customer Email').fill('asha@example.in');
  await page.getByLabel('Customer Phone No.').fill('9000000002');
  await attach(tile(page, 'Pan Card'));
}

test('a request for a policy outlives a failure in its second step and goes out once', async ({
  page,
  backend,
}) => {
  await openSignedIn(page, backend);
  await openScreen(page, 'DirectPaymentScreen');
  await page.getByRole('button', { name: 'Raise New Request' }).click();
  await choose(page, 'Product Type', 'GCV');
  await page.getByRole('radio', { name: 'Individual' }).click();
  await choose(page, 'Business Type', 'Rollover');
  await choose(page, 'Coverage Type', 'Third Party');
  await page.getByLabel('Registration No.').fill('MH-12 ZZ 4321');
  await choose(page, 'Preferred Insurer', 'Sagar Suraksha');
  await attach(page.getByRole('button', { name: 'Attach File' }));
  await page.getByRole('button', { name: 'Add +' }).click();
  await attach(page.getByRole('button', { name: 'Attach File' }));
  await page.getByRole('button', { name: 'Customer KYC Details' }).dblclick();

  await fillCustomer(page);
  const submit = page.getByRole('button', { name: 'Submit Ticket' });
  await expect(submit).toBeDisabled();
  await attach(tile(page, 'Aadhaar Card'));
  backend.control.fail('createTicketsV2');
  await submit.click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByLabel('Customer Email')).toHaveValue('asha@example.in');
  await expect(page.getByRole('button', { name: 'Aadhaar Card, photo.png' })).toBeVisible();

  backend.control.delay('createTicketsV2', 500);
  await submit.dblclick();
  await expect(page.getByRole('heading', { name: 'Show Open Requests' })).toBeVisible();
  await expect(page.getByText('MH12ZZ4321')).toBeVisible();
  const sent = backend.control.calls.filter(({ api }) => api === 'createTicketsV2');
  expect(sent).toHaveLength(2); // the failed one too
  const files = sent[1].form!.filter(([name]) => name.endsWith('.document_type'));
  expect(files.map(([, type]) => type)).toEqual(['10', '10', '8', '7']);
  await page.getByRole('link', { name: /back$/ }).click();
  await expect(page.getByRole('button', { name: 'Raise New Request' })).toBeVisible();
});

test('the renewal of a lorry asks about claims and leaves open what it cannot offer', async ({
  page,
  backend,
}) => {
  await openSignedIn(page, backend);
  await openScreen(page, 'PolicyIssuance', { prefill: { id: 1 } });
  await page.getByText('Have you made Insurance claim this year?').waitFor();
  await page.getByRole('button', { name: 'Yes' }).click();
  await expect(page.getByLabel('Registration No.')).toHaveValue('MH12CX1111');
  await expect(page.getByText('Sagar Suraksha')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Open Document' })).toBeVisible();
  await page.getByRole('radio', { name: 'Corporate' }).click();
  const next = page.getByRole('button', { name: 'Customer KYC Details' });
  await expect(next).toBeDisabled();
  await choose(page, 'Coverage Type', 'Comprehensive');
  await next.click();
  await fillCustomer(page);
  await attach(tile(page, 'Aadhaar Card'));
  await page.getByRole('button', { name: 'Submit Ticket' }).click();
  const sent = () => backend.control.calls.find(({ api }) => api === 'createTicketsV2')?.form;
  await expect.poll(sent).toContainEqual(['has_claim_in_prev_year', 'true']);
});

test('a quote is accepted with a cheque, from the request on which it came', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await openScreen(page, 'OfflineHome');
  await page.getByRole('button', { name: 'Show Open Requests' }).click();
  await page.getByText('Quotation Received').first().click();
  await page.getByRole('button', { name: 'Proceed for payment' }).first().click();
  await attach(page.getByRole('button', { name: 'Add +' }));
  await page.getByRole('tab', { name: 'Cheque/NEFT' }).click();
  await fillCustomer(page);
  await attach(tile(page, 'Aadhar Card'));
  const submit = page.getByRole('button', { name: 'Submit' });
  await expect(submit).toBeDisabled();
  await attach(tile(page, 'Cheque Copy'));
  await submit.dblclick();

  await expect(page.getByRole('heading', { name: 'Show Open Requests' })).toBeVisible();
  const sent = backend.control.calls.filter(({ api }) => api === 'followupTickets');
  expect(sent).toHaveLength(1);
  const form = new Map(sent[0].form);
  expect(JSON.parse(String(form.get('insurer_preferences')))).toEqual([
    expect.objectContaining({ insurer_name: 'Sagar Suraksha', payment_mode: 2, confirm_quote: true }),
  ]);
  const types = [...form].filter(([name]) => name.endsWith('.document_type'));
  expect(types.map(([, type]) => type)).toEqual(['8', '7', '9']);
});

test('a policy from elsewhere is handed in once it has got an entry', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await openScreen(page, 'OfflineMain');
  await page.getByRole('button', { name: 'Inwarding Request' }).click();
  await choose(page, 'Product Type', 'Private Car');
  await page.getByLabel('Policy Number').fill('NO/ENTRY');
  await choose(page, 'Insurer Name', 'Sagar Suraksha');
  await choose(page, 'Payment Mode', 'Card/Net Banking');
  const policy = async (size: number) => {
    await page.getByRole('button', { name: /^Policy Copy in PDF, / }).click();
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: 'PDF Document' }).click();
    const buffer = Buffer.alloc(size, '%PDF');
    await (await chooser).setFiles({ name: 'policy.pdf', mimeType: 'application/pdf', buffer });
  };
  await policy(5_000_001);
  await expect(page.getByText('Pdf must be under 5MB in size')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await policy(5_000_000);

  const submit = page.getByRole('button', { name: 'Submit Ticket' });
  await submit.click();
  await page.getByText('Something went wrong').waitFor();
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByLabel('Policy Number').fill('AB/12-34');
  await submit.click();
  await expect(page.getByText('Ticket created successfully')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByRole('button', { name: 'Inwarding Request' })).toBeVisible();
});
