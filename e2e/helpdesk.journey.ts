import { attach, choose, expect, openScreen, openSignedIn, photo, push, test } from './journey';

test('a ticket outlives a failure, goes out once, and closes nothing but its own form', async ({
  page,
  backend,
}) => {
  await openSignedIn(page, backend);
  await page.getByRole('tab', { name: 'Helpdesk' }).click();
  await page.getByRole('button', { name: /^Payout Issue/ }).click();
  const subject = page.getByLabel('Subject for your Request');
  await subject.fill('June payout');
  await page.getByLabel('Write a short description').fill('  It is missing');
  await attach(page.getByRole('button', { name: 'Upload Documents, Attach Files' }).first());
  await expect(page.getByRole('button', { name: 'Upload Documents, photo.png' })).toBeVisible();

  const submit = page.getByRole('button', { name: 'Submit' });
  backend.control.fail('createTicket');
  await submit.click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(subject).toHaveValue('June payout');
  await expect(page.getByRole('button', { name: 'Upload Documents, photo.png' })).toBeVisible();

  const release = backend.control.hold('createTicket');
  await submit.dblclick();
  await push(page);
  await page.getByText('New offer').click();
  const notifications = page.getByRole('heading', { name: 'Notifications' });
  await expect(notifications).toBeVisible();
  release();
  const sent = () => backend.control.calls.filter(({ api }) => api === 'createTicket');
  await expect.poll(() => sent().length).toBe(2); // the failed one too
  expect(sent()[1].form).toEqual(
    expect.arrayContaining([
      ['queue', 'payout'],
      ['description', 'It is missing'],
      ['file1', { name: 'photo.png', size: photo.buffer.length }],
    ]),
  );
  await page.waitForTimeout(1500); // longer than the pop-up takes
  await expect(notifications).toBeVisible();
  await expect(page.getByText('Ticket Raised Successfully')).toBeHidden();

  await page.getByRole('link', { name: 'Go back' }).last().click();
  await expect(page.getByText('Select your query')).toBeVisible();
  await expect(page.getByText('Ticket Raised Successfully')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByText('Ticket Raised Successfully')).toBeHidden();

  await page.getByRole('button', { name: /^Open Request/ }).click();
  await expect(page.getByText('June payout')).toBeVisible();
});

test('a ticket that waits for the partner gets a photo, made small enough, and a comment', async ({
  page,
  backend,
}) => {
  // A list of its own: in the common one, tickets of other tests can stand on top.
  backend.control.setRows('getOpenRequestList', 7);
  await openSignedIn(page, backend);
  await openScreen(page, 'OpenRequestMain');
  await page.getByRole('link', { name: 'View Details' }).first().click();
  const reply = page.getByRole('button', { name: 'Reply' });
  await page.getByLabel('Add comment to reply...').fill('Here it is');
  await reply.click();
  await expect(page.getByText('Please provide a document')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();

  const large = Buffer.concat([photo.buffer, Buffer.alloc(5_000_000)]);
  await attach(page.getByRole('button', { name: 'Upload Document' }), { ...photo, buffer: large });
  await expect(page.getByRole('button', { name: 'Upload Document, photo.jpg' })).toBeVisible();
  await reply.click();
  await expect(page.getByRole('tab', { name: 'Helpdesk' })).toBeVisible();
  const { form } = backend.control.calls.find(({ api }) => api === 'followupAdditional')!;
  expect(form).toEqual([
    ['id', expect.any(String)],
    ['documents[0]', { name: 'photo.jpg', size: expect.any(Number) }],
    ['comment', 'Here it is'],
  ]);
  expect((form![1][1] as { size: number }).size).toBeLessThan(5_000_000);
});

test('a payment without a policy: its ticket closes the list too', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await page.getByRole('tab', { name: 'Helpdesk' }).click();
  await page.getByRole('button', { name: /^Policy Not Issued/ }).click();
  await page.getByRole('link', { name: 'View Details' }).first().press('Enter');
  await expect(page.getByRole('heading', { name: 'Policy Not Issued Details' })).toBeVisible();
  await page.getByLabel('Write a short description').fill('Paid, but no policy');
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(page.getByText('Ticket Raised Successfully')).toBeVisible();
  const { form } = backend.control.calls.find(({ api }) => api === 'createTicket')!;
  expect(Object.fromEntries(form!)).toMatchObject({
    queue: 'payment-deducted',
    title: expect.stringMatching(/^\S.*\(.+\)$/),
  });
});

test('a car is described for a quotation, and its ticket goes out with one photo', async ({
  page,
  backend,
}) => {
  await openSignedIn(page, backend);
  backend.control.fail('rto');
  await openScreen(page, 'QuotationScreen');
  await page.getByRole('button', { name: 'OK' }).click();
  const submit = page.getByRole('button', { name: 'Submit' });
  await page.getByLabel('Vehicle IDV').fill('4,50,000');
  await choose(page, 'Manufacturing Year', String(new Date().getFullYear() - 3));
  await choose(page, 'NCB', '35%');
  await page.getByLabel('Claim Previous Year').click();
  await expect(page.getByLabel('NCB', { exact: true })).toHaveValue('0%');
  await page.getByLabel('Vehicle No').fill('mh 12 ab 1234');
  await choose(page, 'Select City', 'Pune');
  await page.getByLabel('Description').fill('Please be quick');
  await page.getByRole('button', { name: /^Make Model/ }).click();
  await page.getByPlaceholder('Search here...').fill('a');
  await page.getByTestId('entry').first().click();
  await expect(submit).toBeDisabled();
  await attach(page.getByRole('button', { name: 'Upload Documents' }).last());
  await submit.click();
  await expect(page.getByRole('tab', { name: 'Helpdesk' })).toBeVisible();
  const { form } = backend.control.calls.find(({ api }) => api === 'createTickets')!;
  expect(form).toEqual(
    expect.arrayContaining([
      ['rto_q', 'Pune'],
      ['ncb_q', '0%'],
      ['vehicle_no_q', 'MH12AB1234'],
      ['vehicle_idv_q', '450000'],
      ['claim_previous_year_q', 'true'],
      ['other_q', { name: 'photo.png', size: photo.buffer.length }],
    ]),
  );
});

test('of two open help desks only the one in front tells of a ticket', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await page.getByRole('tab', { name: 'Helpdesk' }).click();
  await openScreen(page, 'HelpDeskScreen');
  await page
    .getByRole('button', { name: /^Others/ })
    .last()
    .click();
  await page.getByLabel('Subject for your Request').fill('Hello');
  await page.getByLabel('Write a short description').fill('A question');
  await page.getByRole('button', { name: 'Submit' }).click();
  const news = page.getByText('Ticket Raised Successfully');
  await expect(news).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('link', { name: 'Go back' }).click();
  await expect(page.getByRole('tab', { name: 'Helpdesk' })).toBeVisible();
  await page.waitForTimeout(1500); // longer than the pop-up takes
  await expect(news).toBeHidden();
});

test('an endorsement: of two choices only the later one goes out, with both its documents', async ({
  page,
  backend,
}) => {
  await openSignedIn(page, backend);
  await openScreen(page, 'EndorsementCategory');
  const rows = page.getByText('Policy No:');
  await expect(rows.nth(1)).toBeVisible();
  const policyNumber = (await rows.nth(1).textContent())!.replace('Policy No: ', '');
  await page.getByLabel('Search Policy No.').fill(policyNumber);
  await page.getByRole('button', { name: 'Search', exact: true }).click();
  await expect(rows).toHaveCount(1);
  await page.getByRole('button', { name: 'Raise Endorsements' }).click();

  const proceed = page.getByRole('button', { name: 'Continue' });
  await choose(page, 'Endorsement Type', 'Communication Detail');
  await choose(page, 'Endorsement Sub Type', 'Phone Number Email Change');
  await expect(page.getByLabel('Email', { exact: true })).toHaveValue('customer@example.in');
  await page.getByLabel('New Phone Number').fill('98-1234-5678');
  await page.getByLabel('New Email').fill('new@example.in');

  await choose(page, 'Endorsement Type', 'Vehicle Detail');
  backend.control.fail('endorsementDocumentList');
  await choose(page, 'Endorsement Sub Type', 'Engine Chassis Number');
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByLabel('New Engine Number').fill('k10 b77');
  await expect(proceed).toBeDisabled();
  await page.getByLabel('New Chassis Number').fill('ma3-99');
  await proceed.click(); // asks for the details again

  await attach(page.getByRole('button', { name: 'Request letter' }));
  await page.getByRole('button', { name: 'Submit' }).click();
  const missing = page.getByText('Please upload all required document.');
  await expect(missing).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(missing).toBeHidden();
  await page.goBack();
  await expect(page.getByLabel('New Engine Number')).toBeVisible();
  await proceed.click();
  await attach(page.getByRole('button', { name: 'Copy of the registration certificate' }));
  await page.getByRole('button', { name: 'Submit' }).dblclick();
  await expect(page.getByRole('tab', { name: 'Helpdesk' })).toBeVisible();

  const sent = backend.control.calls.filter(({ api }) => api === 'createEndorsement');
  const file = { name: 'photo.png', size: photo.buffer.length };
  expect(sent.map(({ form }) => form)).toEqual([
    [
      ['product', 'motor'],
      ['policy_number', policyNumber],
      ['details[0]category', 'Vehicle Detail'],
      ['details[0]sub_category', 'Correction in Engine Number'],
      ['details[0]value', 'K10B77'],
      ['details[1]category', 'Vehicle Detail'],
      ['details[1]sub_category', 'Correction in Chassis Number'],
      ['details[1]value', 'MA399'],
      ['documents[0]file', file],
      ['documents[0]type', 'Request letter'],
      ['documents[1]file', file],
      ['documents[1]type', 'Copy of the registration certificate'],
    ],
  ]);
});
