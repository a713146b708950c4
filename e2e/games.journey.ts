import type { Page } from '@playwright/test';

import { expect, openScreen, openSignedIn, test } from './journey';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/** Two taps before the app can draw anything. */
const tapTwice = (page: Page, name: string) =>
  button(page, name).evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });

test('the quiz skips no question, and the next one comes by itself', async ({ page, backend }) => {
  const { control } = backend;
  await openSignedIn(page, backend);
  await openScreen(page, 'QuizScreen');
  const answer = async (option: string) => {
    await page.getByRole('radio', { name: option, exact: true }).click();
    await tapTwice(page, 'Submit Your Answer');
  };
  control.delay('verifyQuizAnswer', 1500);
  await answer('Own damage');
  await expect(page.getByText('Right: own damage cover pays for it.')).toBeVisible();

  // This answer comes without a message, so the button stays while it is marked.
  await answer('30');
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await expect(button(page, 'Submit Your Answer')).toBeDisabled();
  await expect(page.getByRole('radio', { name: '90' })).toBeDisabled();
  await answer('Nothing');
  await button(page, 'Redeem Offer').click();
  await expect(page.frameLocator('iframe[title="Web page"]').getByText('Rewards store')).toBeVisible();
  expect(control.calls.filter(({ api }) => api === 'verifyQuizAnswer')).toHaveLength(3);
  await page.goBack();

  await openScreen(page, 'QuizScreen');
  await expect(page.getByText(/^\d\d Sec$/)).toBeVisible();
  await expect(page.getByText('Question of the day')).toBeVisible({ timeout: 25_000 });
});

test('the wheel pays one prize a turn, also if the partner leaves before it stops', async ({
  page,
  backend,
}) => {
  const prizes: unknown[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/credit-deal') && request.method() === 'POST')
      prizes.push(request.postDataJSON());
  });
  await openSignedIn(page, backend);
  await page.evaluate(() => (Math.random = () => 0.4)); // the third of six
  await openScreen(page, 'SpinScreen');
  await tapTwice(page, 'Play');
  await expect(page.getByText('You have Win 10% off headphones on all VEXA deals')).toBeVisible();
  await button(page, 'Redeem Offer').click();
  await expect(page.frameLocator('iframe[title="Web page"]').locator('body')).toBeVisible();
  await page.goBack();

  // He is back at his balance before the wheel has paid.
  await openScreen(page, 'LoyaltyScreen');
  await expect(page.getByText('2350', { exact: true })).toBeVisible();
  await page.evaluate(() => (Math.random = () => 0.01)); // the first: 50 coins
  await openScreen(page, 'SpinScreen');
  await button(page, 'Spin the wheel').click({ position: { x: 60, y: 100 } });
  await page.waitForTimeout(800);
  await page.goBack();
  await expect.poll(() => prizes).toEqual([{ id: 73 }, { id: 71 }]);
  await expect(page.getByText('2400', { exact: true })).toBeVisible();
  await openScreen(page, 'SpinScreen');
  await expect(page.getByText('Daily Limit of spins exhausted!')).toBeVisible();
});

test('a scratched card stays covered until it has been reported', async ({ page, backend }) => {
  backend.control.fail('updateScratchCardNew', 500);
  await openSignedIn(page, backend);
  await openScreen(page, 'ScratchCard');
  const covered = button(page, 'Scratch card');
  const scratch = async () => {
    await covered.first().click();
    await page.getByLabel('Scratch here').hover(); // in its first moment the pop-up feels no finger
    const cover = (await page.getByLabel('Scratch here').boundingBox())!;
    await page.mouse.move(cover.x + 5, cover.y + 5);
    await page.mouse.down();
    await page.mouse.move(cover.x + cover.width - 5, cover.y + 60, { steps: 20 });
    await page.mouse.up();
    await expect(page.getByLabel('Scratch here')).toHaveCount(0);
  };
  await expect(covered).toHaveCount(4);
  await scratch();
  await button(page, 'OK').click();
  await button(page, 'Close').click();
  await expect(covered).toHaveCount(4);

  // The new list comes in another order.
  backend.control.fail('getScratchCard', 200, [
    { scratch_card_unique_code: 'CARD105' },
    { scratch_card_unique_code: 'CARD101', offer_name: '100 coins', is_scratched: true },
  ]);
  await scratch();
  await expect(page.getByLabel('Scratch card')).toHaveCount(1);
  await expect(page.getByRole('dialog').getByText('100 coins')).toBeVisible();
});
