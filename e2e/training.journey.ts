import type { Page } from '@playwright/test';

import { expect, openScreen, openSignedIn, test } from './journey';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

async function download(page: Page, name: string) {
  const [file] = await Promise.all([page.waitForEvent('download'), button(page, name).click()]);
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  return file.suggestedFilename();
}

test('a partner without a certificate finds the course, gets the certificate and sells', async ({
  page,
  backend,
}) => {
  const { user } = backend.db.find('inReview')!;
  const web = page.frameLocator('iframe[title="Web page"]').first();
  await openSignedIn(page, backend, 'inReview');
  await button(page, 'Motor').click();
  await expect(button(page, 'START COURSE')).toHaveCount(2);
  await button(page, 'START COURSE').last().click();
  await expect(page.getByRole('heading', { name: 'General Insurance' })).toBeVisible();
  await button(page, 'Go back').click(); // that of the page; the hub's is a link

  const file = user.user_documents.pan_card.file;
  Object.assign(user, { pos_certified: '1', user_documents: { general_pos_certificate: { file } } });
  await page.mouse.move(180, 200);
  await page.mouse.wheel(0, -4000); // from the top it can be pulled
  await expect(page.getByText('Life insurance')).toBeInViewport({ ratio: 1 });
  await page.mouse.down();
  await page.mouse.move(180, 400, { steps: 5 });
  await page.mouse.up();
  await download(page, 'DOWNLOAD');
  await expect(page.getByText('COMPLETE', { exact: true })).toHaveCount(1);

  await button(page, /^Study material/).click();
  await page.getByRole('tab', { name: 'Health' }).click();
  for (const name of ['Care & Cure #1.pdf', '100% cover + more?.pdf'])
    expect(await download(page, name)).toMatch(/\.pdf$/);

  await page.getByLabel('Trainings, back').click();
  await page.getByLabel('Go back').click();
  await button(page, 'Motor').click();
  await expect(web.getByText('Session found')).toBeVisible();
});

test('the player gets the videos that the partner taps, in the language that he reads', async ({
  page,
  backend,
}) => {
  await openSignedIn(page, backend);
  await openScreen(page, 'TrainingContainerScreen');
  await page.getByRole('tab', { name: 'How To' }).click();
  const player = page.locator('iframe[title="YouTube"]');
  await expect(page.getByText('Private video')).toHaveCount(0);
  await button(page, 'How to renew').click();
  await expect(player).toHaveAttribute('src', /embed\/R6MlUcmOul8/);

  // Far down the player first comes into view. Another language meanwhile calls the new video off.
  await button(page, 'Lesson 8').click();
  await expect(player).toBeInViewport();
  await button(page, 'हिंदी में विडीयो देंखे').click();
  await expect(page.getByText('पॉलिसी कैसे जारी करें')).toBeVisible();
  await expect(page.getByText('How to renew')).toHaveCount(0);
  await page.waitForTimeout(1700);
  await expect(player).toHaveAttribute('src', /embed\/aqz-KE-bpKQ/);
});
