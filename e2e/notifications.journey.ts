import type { Page } from '@playwright/test';

import { staticUrl } from '../config/staticUrl';
import { expect, openScreen, openSignedIn, push, test } from './journey';
import { readStorage } from './storedState';

const row = (page: Page, title: string | RegExp) => page.getByText(title);
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const goBack = (page: Page) => page.getByLabel(/back$/i).filter({ visible: true }).click();
const bell = (page: Page) => page.getByRole('button', { name: /^Notifications/ });

const routes: [tag: string, heading: string][] = [
  ['two wheeler', 'Motor Insurance'],
  ['four wheeler', 'Motor Insurance'],
  ['cv', 'Motor Insurance'],
  ['life', 'Life Insurance'],
  ['zv health', 'ZV Health'],
  ['zv life', 'ZV Life Term'],
  ['zv cards', 'ZV Cards'],
  ['zv loans', 'ZV Loans'],
  ['transaction', 'Transactions'],
  ['helpdesk', 'Helpdesk'],
  ['scratch card', 'Rewards'],
  ['leads', 'Leads'],
];

test('each product tag opens its page', async ({ page, backend }) => {
  await page.setViewportSize({ width: 360, height: 4000 }); // all rows are drawn
  await openSignedIn(page, backend);
  await openScreen(page, 'Notification');
  const others: typeof routes = [
    ['7 policies expire this week', 'Renewal'],
    ['Festive offer on family floater plans', 'Health Insurance'],
    ['Three ways to sell more term plans', 'Trainings'],
    ['The monsoon contest is open', 'My Rewards'],
    ['Your payout grid has changed', 'Payout Grid'],
  ];
  for (const [title, target] of [...others, ...routes.map(([tag, name]) => [`News about ${tag}`, name])]) {
    await row(page, new RegExp(`${title}\\b`)).click();
    await expect(heading(page, target)).toBeVisible();
    await goBack(page);
  }
  await row(page, 'News about kyc').click();
  await expect(heading(page, 'Notifications')).toBeHidden();
});

for (const [tag, tab] of [
  ['proposal', 'Renewal'],
  ['customer', 'Customers'],
])
  test(`the tag ${tag} returns to the home screen, on its tab`, async ({ page, backend }) => {
    await page.setViewportSize({ width: 360, height: 4000 });
    await openSignedIn(page, backend);
    await bell(page).click();
    await row(page, `News about ${tag}`).click();
    await expect(page.getByRole('tab', { name: tab, selected: true })).toBeVisible();
  });

test('a partner without both certificates is led to the trainings', async ({ page, backend }) => {
  await openSignedIn(page, backend, 'nonInsurance');
  await openScreen(page, 'Notification');
  await row(page, /Festive offer/).click();
  await expect(heading(page, 'Trainings')).toBeVisible();
});

test('a row is read when it is tapped, and the badge follows', async ({ page, backend }) => {
  await openSignedIn(page, backend, 'corporate'); // one whose notifications no other test reads
  await openScreen(page, 'Notification');
  const unread = page.getByLabel('Unread', { exact: true });
  await expect(unread).toHaveCount(5);
  await row(page, /7 policies expire/).click();
  await goBack(page);
  await expect(unread).toHaveCount(4);

  await page.getByRole('button', { name: 'Enlarge the picture' }).first().click();
  await expect(page.getByRole('button', { name: 'Close' })).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(heading(page, 'Notifications')).toBeVisible();
  await expect(unread).toHaveCount(3);

  // Links outside the app mark nothing.
  for (const link of [
    page.getByText('View Offers'),
    page.getByRole('button', { name: 'Play the video' }),
    page.getByLabel('Open the offer').first(),
  ]) {
    const [opened] = await Promise.all([page.waitForEvent('popup'), link.click()]);
    await opened.close();
  }
  await expect(unread).toHaveCount(3);

  await row(page, /Planned maintenance/).click();
  await expect(page.locator('iframe[title="Web page"]')).toBeVisible();
  await goBack(page);
  await goBack(page);
  await expect(bell(page)).toHaveAccessibleName('Notifications, 3 unread');
});

test('one tap opens one thing: the page if there is one', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await expect(bell(page)).toBeVisible();
  await expect.poll(() => backend.control.calls.some(({ api }) => api === 'get_notification')).toBe(true);
  const item = { id: 1, verb: 'Your KYC', product_tag: 'kyc', onclick_action: staticUrl.FAQ };
  backend.control.next('get_notification', {
    status: 200,
    body: [{ ...item, timestamp: new Date().toISOString() }],
  });
  await bell(page).click();
  await row(page, 'Your KYC').click();
  await expect(page.locator('iframe[title="Web page"]')).toBeVisible();
  await goBack(page);
  await expect(heading(page, 'Notifications')).toBeVisible();
});

test('a failed list is not an empty one', async ({ page, backend }) => {
  const { control } = backend;
  await openSignedIn(page, backend);
  await expect(bell(page)).toBeVisible();
  await expect.poll(() => control.calls.some(({ api }) => api === 'get_notification')).toBe(true);
  control.fail('get_notification', 500);
  await bell(page).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0); // it would catch the pull
  await expect(page.getByText('You have no notifications yet')).toBeHidden();
  control.next('get_notification', { status: 200, body: [] });
  await page.mouse.move(180, 200);
  await page.mouse.down();
  await page.mouse.move(180, 400, { steps: 5 });
  await page.mouse.up();
  await expect(page.getByText('You have no notifications yet')).toBeVisible();
});

async function choose(page: Page, name: string | RegExp) {
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('button', { name, exact: true }).click();
}

test('the drawer leads to the profile and to the public pages', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  for (const [name, title] of [
    [/^Profile/, 'Profile'],
    ['FAQ', 'FAQ'],
    ['Privacy', 'Privacy Policy'],
    ['Terms & Conditions', 'Terms of Use'],
    ['About Us', 'About Us'],
  ] as const) {
    await choose(page, name);
    await expect(heading(page, title)).toBeVisible();
    await goBack(page);
  }
});

test('after a logout nothing of the partner stays for the next one', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await page.getByRole('button', { name: 'Menu' }).click();
  await push(page);
  await expect(page).toHaveTitle(/^\(1\)/);
  await page.getByRole('button', { name: 'Log Out' }).click();
  await expect(page.getByRole('button', { name: 'Log In', exact: true })).toBeVisible();
  await expect(page.getByText('New offer')).toBeHidden();
  await expect(page).not.toHaveTitle(/^\(/);
  await expect.poll(async () => JSON.stringify(await readStorage(page))).not.toContain('Venkata');

  await page.getByLabel('Email', { exact: true }).fill('corporate@example.in');
  await page.getByLabel('Password', { exact: true }).fill(backend.db.secrets.password);
  await page.getByRole('button', { name: 'Log In', exact: true }).click();
  await expect(page.getByText('Joseph', { exact: true })).toBeVisible();
  await expect(page.getByText('Venkata')).toHaveCount(0);
});
