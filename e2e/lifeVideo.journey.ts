import { expect, openSignedIn, push, test } from './journey';

test('a customer is filmed, and the request waits for its check', async ({ page, backend }) => {
  test.slow();
  await openSignedIn(page, backend);
  await page.getByRole('button', { name: 'Life Video Verification' }).click();
  await page.getByLabel('Enter Application No.').fill('LA7654321');
  await page.getByRole('button', { name: 'START' }).click();
  const customer = page.getByText('Application No. : LA7654321').filter({ visible: true });
  await expect(customer).toBeVisible();
  await page.getByRole('button', { name: 'PROCEED' }).click();
  await expect(customer).toBeVisible();

  await page.getByRole('button', { name: 'Capture Image' }).click();
  await page.getByRole('button', { name: 'Take a picture' }).click();
  await page.getByRole('button', { name: 'Use this picture' }).click();
  await page.getByRole('button', { name: 'Record Video' }).click();
  await page.getByRole('button', { name: 'Record', exact: true }).click();
  // A message that is opened in mid-film ends it: the camera must not run on under another screen.
  await push(page);
  await page.getByText('New offer').click();
  await expect(page.getByRole('heading', { name: 'Notifications' })).toBeVisible();
  await expect(page.locator('video')).toHaveCount(0);
  await expect(page.getByRole('button', { name: '7 policies expire' })).toBeVisible(); // back waits for the list
  await page.goBack();

  await page.getByRole('button', { name: 'Record Video' }).click();
  await page.getByRole('button', { name: 'Record', exact: true }).click();
  await expect(page.getByText('Please say your full name')).toBeVisible();
  await page.getByRole('button', { name: 'Use this video' }).click({ timeout: 30_000 });
  await expect(page.getByRole('button', { name: 'Play' })).toBeVisible();

  backend.control.fail('createVideo');
  await page.getByRole('button', { name: 'SUBMIT' }).click();
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(page.getByText('Application No. :- LA7654321')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();

  await expect(page.getByRole('tab', { name: 'Request Status', selected: true })).toBeVisible();
  await expect(page.getByText('LA7654321')).toBeVisible();
  await expect(page.getByText('Pending').filter({ visible: true }).first()).toBeVisible();
  await page.getByRole('link', { name: 'Go back' }).click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});
