import type { Page } from '@playwright/test';

import { expect, openSignedIn, test } from './journey';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

test('from home to the rewards, their lists and the shop, which learns nothing of the partner', async ({
  page,
  backend,
}) => {
  const { control } = backend;
  control.setRows('getTransactions', 60);
  await openSignedIn(page, backend);
  const release = control.hold('getPendingTasks');
  await button(page, /^Club rewards/).click();
  await button(page, 'Join Loyalty Program').click();
  await page.getByRole('checkbox').click();
  await button(page, 'Explore Deals').click();

  // The tasks are still on their way when the partner turns to the events.
  await tab(page, 'Events').click();
  await expect(page.getByText('Webinar: motor claims')).toBeVisible();
  release();
  await page.waitForTimeout(300);
  await expect(page.getByText('Refer a friend')).toHaveCount(0);

  await tab(page, 'Transactions').click();
  await expect(page.getByText('Policy issued in time')).toHaveCount(3);
  await button(page, 'Filter').click();
  await page.getByRole('radio', { name: 'Debited' }).click();
  control.fail('getTransactions');
  await button(page, 'Apply').click();
  await button(page, 'OK').click();
  // The old rows stay, but don't pass for filtered ones.
  await expect(page.getByText('Policy issued in time')).toHaveCount(3);
  await expect(button(page, 'Filter')).toBeVisible();
  await button(page, 'The list did not load. Tap to try again').click();
  await expect(page.getByText('Redeemed for a gift card')).toHaveCount(10);
  await expect(button(page, 'Filter, active')).toBeVisible();
  await button(page, 'See More').click();
  await expect(page.getByText('Redeemed for a gift card')).toHaveCount(15);
  await expect(page.getByText('Policy issued in time')).toHaveCount(0);

  await button(page, 'SHOP TELVO').click();
  const shop = page.frameLocator('iframe[title="Web page"]');
  await expect(shop.getByText('Rewards store')).toBeVisible();
  await expect(shop.getByText('No session')).toBeVisible();
});
