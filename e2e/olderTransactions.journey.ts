import { expect, openScreen, openSignedIn, test } from './journey';

test.use({ hasTouch: true });

test('all seven pages of the older transactions fill, by tap or swipe, and back leaves them', async ({
  page,
  backend,
}) => {
  await openSignedIn(page, backend);
  await openScreen(page, 'TransationScreen');
  const tabs = page.getByRole('tab');
  // Those of the pages beside the one in front have no role.
  const policy = page.getByRole('button', { name: /^Download Policy/ }).first();
  for (const index of [6, 5, 4, 3, 2, 1, 0]) {
    await tabs.nth(index).click();
    await expect(tabs.nth(index)).toHaveAttribute('aria-selected', 'true');
    await expect(policy).toBeInViewport();
  }

  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...xs: number[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: xs.map((x) => ({ x, y: 450 })) });
  for (const index of [1, 2]) {
    await touch('touchStart', 330);
    for (let x = 310; x > 30; x -= 20) await touch('touchMove', x);
    await touch('touchEnd');
    await expect(tabs.nth(index)).toHaveAttribute('aria-selected', 'true');
  }
  const events = await page.evaluate(() =>
    (globalThis as unknown as { analyticsEvents: { name: string }[] }).analyticsEvents
      .map(({ name }) => name)
      .filter((name) => name.endsWith('Transaction')),
  );
  expect(events).toEqual([
    ...['MotorTransaction', 'RPATransaction', 'LifeTransaction', 'HealthTransaction', 'CVTransaction'],
    ...['TPOnlyTransaction', 'SAODTransaction', 'MotorTransaction', 'SAODTransaction', 'TPOnlyTransaction'],
  ]);
  await page.getByRole('link', { name: 'Go back' }).click();
  await expect(page.getByRole('tab', { name: 'Transactions' })).toBeVisible();
});

test('a first page that failed comes by pulling, further ones by the button, a policy by a tap', async ({
  page,
  backend,
}) => {
  backend.control.fail('healthtransaction');
  await openSignedIn(page, backend);
  await openScreen(page, 'HealthTransactions');
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByRole('progressbar')).toHaveCount(0);

  await page.mouse.move(180, 300);
  await page.mouse.down();
  await page.mouse.move(180, 420, { steps: 5 });
  await page.mouse.up();
  const policies = page.getByRole('button', { name: /^Download Policy/ });
  await expect(policies.first()).toBeVisible();

  const more = page.getByRole('button', { name: 'More Data' });
  const asked = () => backend.control.calls.filter(({ api }) => api === 'healthtransaction').length;
  await page.mouse.wheel(0, 100_000);
  for (const count of [3, 4]) {
    await expect(async () => {
      await page.mouse.wheel(0, 100_000);
      await expect(more).toBeInViewport({ timeout: 50 });
    }).toPass();
    expect(asked()).toBe(count - 1);
    await more.click();
    await expect.poll(asked).toBe(count);
  }
  await expect(more).toHaveCount(0);

  await policies.first().click();
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'OK' }).click();
  expect((await download).suggestedFilename()).toMatch(/\.pdf$/);
});
