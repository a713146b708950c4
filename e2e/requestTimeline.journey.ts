import { attach, expect, openScreen, openSignedIn, photo, test } from './journey';

const sent = (calls: { api: string }[]) => calls.filter(({ api }) => api === 'followupTickets');

test('an answer with a photo outlives a failure, goes out once, and the list shows what came of it', async ({
  page,
  backend,
}) => {
  await openSignedIn(page, backend);
  await openScreen(page, 'DirectPaymentScreen');
  await page.getByRole('button', { name: 'Show Open Requests' }).click();
  await page.getByText('Additional Demand').first().click();
  const comment = page.getByLabel('Additional Requirements');
  await comment.fill('Here it is');
  const add = page.getByRole('button', { name: 'Add +' });
  await attach(add);
  await attach(add, { ...photo, name: 'second.png' });
  await expect(page.getByRole('button', { name: /^Remove/ })).toHaveCount(2);

  const submit = page.getByRole('button', { name: 'Submit' });
  backend.control.fail('followupTickets');
  await submit.click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(comment).toHaveValue('Here it is');
  backend.control.delay('followupTickets', 500);
  await submit.dblclick();

  await expect(page.getByText('Submitted successfully')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByRole('heading', { name: 'Show Open Requests' })).toBeVisible();
  await expect(page.getByRole('button').filter({ hasText: 'PI69999' })).toContainText(
    'In - Progress with Processing Team',
  );
  const calls = sent(backend.control.calls);
  expect(calls).toHaveLength(2); // the failed one too
  expect(backend.control.calls.find((call) => call === calls[1])!.form).toContainEqual([
    'direct_payment_documents.0.document_file',
    { name: 'second.png', size: photo.buffer.length },
  ]);
});

test('the partner sees the quotes for his request and can ask for others', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await openScreen(page, 'OfflineHome');
  await page.getByRole('button', { name: 'Show Open Requests' }).click();
  await page.getByText('Quotation Received').first().click();
  await expect(page.getByText('Declined')).toBeVisible();
  await page.getByRole('button', { name: 'Request Quote Modification' }).click();
  await expect(page.getByRole('button', { name: 'Submit' })).toBeInViewport();
  await page.getByRole('button', { name: 'Proceed for payment' }).first().click();
  await expect(page.getByRole('heading', { name: 'Payment Option' })).toBeVisible();
});

test('all requests stand in one list, open and resolved apart', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await openScreen(page, 'OpenRequest');
  await page.getByText('Show Resolved Request').click();
  // The first page has none: the list goes on by itself.
  await page.getByRole('link', { name: 'View Details' }).first().click();
  await expect(page.getByText('Request Received: Policy Issued')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Reply' })).toBeHidden();
});
