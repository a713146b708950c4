import { expect, openSignedIn, test } from './journey';
import { readStorage } from './storedState';

const offer = {
  sentTime: 1740000000000,
  data: { title: 'New offer', body: 'For you', is_persistent: 'false' },
};

test('a push message shows, counts, is kept, and opens or renews the list when it is tapped', async ({
  page,
  backend,
}) => {
  await openSignedIn(page, backend);
  await expect(page.getByRole('tab', { name: 'Renewal' })).toBeVisible();
  await page.evaluate((detail) => window.dispatchEvent(new CustomEvent('push', { detail })), offer);
  await expect(page).toHaveTitle(/^\(1\) /);
  await page.getByText('New offer').click();
  await expect(page.getByRole('heading', { name: 'Notifications' })).toBeVisible();
  await expect
    .poll(() => readStorage(page))
    .toMatchObject({ 'store.notification': [{ id: offer.sentTime, verb: 'New offer', read: false }] });

  const body = [{ id: 1, timestamp: new Date().toISOString(), verb: 'Just in' }];
  backend.control.next('get_notification', { status: 200, body });
  await page.evaluate((detail) => window.dispatchEvent(new CustomEvent('push', { detail })), offer);
  await page.getByText('New offer').click();
  await expect(page.getByText('Just in')).toBeVisible();
});

test('one that arrives in the background is stored when its handler ends', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await page.evaluate((message) => window.backgroundPush!(message), offer);
  await page.reload();
  expect((await readStorage(page))['store.notification']).toMatchObject([{ verb: 'New offer' }]);
});
