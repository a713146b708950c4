import { attach, expect, openScreen, openSignedIn, photo, push, test } from './journey';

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
