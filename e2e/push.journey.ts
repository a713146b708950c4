import { expect, offer, openSignedIn, push, test } from './journey';
import { readStorage } from './storedState';

test('a push message shows, counts, is kept, and opens or renews the list when it is tapped', async ({
  page,
  backend,
}) => {
  await openSignedIn(page, backend);
  await expect(page.getByRole('tab', { name: 'Renewal' })).toBeVisible();
  await push(page);
  await expect(page).toHaveTitle(/^\(1\) /);
  await page.getByText('New offer').click();
  await expect(page.getByRole('heading', { name: 'Notifications' })).toBeVisible();
  await expect
    .poll(() => readStorage(page))
    .toMatchObject({ 'store.notification': [{ id: offer.sentTime, verb: 'New offer', read: false }] });

  const body = [{ id: 1, timestamp: new Date().toISOString(), verb: 'Just in' }];
  backend.control.next('get_notification', { status: 200, body });
  await push(page);
  await page.getByText('New offer').click();
  await expect(page.getByText('Just in')).toBeVisible();
});

test('one that arrives in the background is stored when its handler ends', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await page.evaluate((message) => window.backgroundPush!(message), offer);
  await page.reload();
  expect((await readStorage(page))['store.notification']).toMatchObject([{ verb: 'New offer' }]);
});
