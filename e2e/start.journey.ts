import { APP, expect, openSignedIn, test } from './journey';
import { readStorage, store } from './storedState';

test('a first start leads through the intro to the sign-in, later ones past it', async ({ page }) => {
  await page.goto(APP);
  const next = page.getByRole('button', { name: /next|start/i });
  for (let at = 0; at < 4; at++) await next.click();
  await expect(next).toBeHidden();
  await page.reload();
  await expect(page.getByRole('button', { name: 'Log In', exact: true })).toBeVisible();
  await expect(next).toBeHidden();
});

test('a stored sign-in leads to the signed-in app, and a reload back to it', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await expect(page.getByRole('tab', { name: 'Renewal' })).toBeVisible();
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Renewal' })).toBeVisible();
});

test("the browser's back button works as a phone's", async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await page.getByRole('tab', { name: 'Transactions' }).click();
  await page.getByRole('button', { name: 'Two Wheeler' }).click();
  const title = page.getByRole('heading', { name: 'Two Wheeler Transactions' });
  await expect(title).toBeVisible();
  await expect(page.getByRole('button', { name: /^Download/ }).first()).toBeVisible(); // back waits for the list
  await page.goBack();
  await expect(title).toBeHidden();
  await expect(page.getByRole('tab', { name: 'Transactions', selected: true })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
});

test('an unreachable backend keeps the sign-in and offers another try', async ({ page, backend }) => {
  backend.control.fail('getUserDetails', 0, {}, Infinity);
  await openSignedIn(page, backend);
  const retry = page.getByRole('button', { name: 'Try again' });
  await expect(retry).toBeVisible();
  await expect(page.getByText('Internet Unavailable')).toBeVisible();
  backend.control.reset();
  backend.control.fail('getUserDetails', 400, { message: 'Under maintenance' });
  await retry.click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('Under maintenance')).toHaveCount(1); // no more in the dialog
  await retry.click();
  await expect(page.getByRole('tab', { name: 'Renewal' })).toBeVisible();
});

test('an expired session leads to the sign-in and leaves nothing of the partner', async ({
  page,
  backend,
}) => {
  backend.control.expireSession();
  await openSignedIn(page, backend);
  await expect(page.getByText(/session has expired/)).toBeVisible();
  await expect.poll(async () => JSON.stringify(await readStorage(page))).not.toContain('@');
  expect(await readStorage(page)).toMatchObject({ userIntro: 'IntroComplete' });
  await expect(page.getByRole('tab', { name: 'Renewal' })).toBeHidden();
});

test('a newer version blocks the start', async ({ page, backend }) => {
  backend.control.version = '99.0.0';
  await openSignedIn(page, backend);
  await expect(page.getByText('There is an update available! Please update to use this App.')).toBeVisible();
  await expect(page.getByText('Later')).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: 'UPDATE NOW' })).toBeVisible();
});

test('a damaged copy of one slice costs only that slice', async ({ page, backend }) => {
  const token = backend.db.signIn(backend.db.find('certified')!);
  await store(page, {
    userIntro: 'IntroComplete',
    'store.onBoarding': { regData: { email: 'a@b.in', token } },
  });
  await page.evaluate(
    () =>
      new Promise<void>((resolve) => {
        const open = indexedDB.open('keyval-store');
        open.onsuccess = () => {
          const change = open.result.transaction('keyval', 'readwrite');
          change
            .objectStore('keyval')
            .put({ iv: new Uint8Array(12), data: new ArrayBuffer(9) }, 'store.user');
          change.oncomplete = () => (open.result.close(), resolve());
        };
      }),
  );
  await page.goto(APP);
  await expect.poll(async () => Object.keys(await readStorage(page))).toContain('store.user.damaged');
});
