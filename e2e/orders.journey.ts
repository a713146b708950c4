import { expect, openScreen, openSignedIn, test } from './journey';

const lists: [tile: string, title: string, shown: string | RegExp][] = [
  ['Two Wheeler', 'Two Wheeler Transactions', 'Total Policy 25'],
  ['Private Car', 'Private Car Transactions', 'Total Policy 25'],
  ['Commercial Vehicle', 'Commercial Vehicle Transactions', 'Total Policy 25'],
  ['Health', 'Health Transactions', 'Total Policy 25'],
  ['Life', 'Life Transactions', 'Total Policy 25'],
  ['C-KYC', 'C-KYC Motor', 'Insurer Name :'],
  ['ZV Health', 'Zovimo Health Wellness', 'Total Policy 25'],
  ['ZV Cards', 'Zovimo Cards', 'Total Cards: 25'],
  ['ZV Loans', 'Zovimo Loans', 'Total Cards: 25'],
  ['ZV Kestro', 'ZV Kestro', /^Lead ID : AL/],
];

test('each tile of the transactions tab opens its list', async ({ page, backend }) => {
  test.slow();
  await openSignedIn(page, backend);
  await page.getByRole('tab', { name: 'Transactions' }).click();
  for (const [tile, title, shown] of lists) {
    await page.getByRole('button', { name: tile, exact: true }).click();
    const heading = page.getByRole('heading', { name: title, exact: true });
    await expect(heading).toBeVisible();
    expect(await heading.evaluate((text) => text.scrollWidth <= text.clientWidth)).toBe(true);
    await expect(page.getByText(shown).first()).toBeVisible();
    await page.getByRole('link', { name: 'Go back' }).click();
  }
  await page.getByRole('button', { name: 'Inspection Status' }).click();
  await expect(page.getByRole('heading', { name: 'Inspection Status' })).toBeVisible();
});

test('the chart follows the period, on the home tab too, and opens the lists', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await page.getByRole('button', { name: 'Others' }).click();
  const motor = page.getByRole('button', { name: 'Open Motor Sales' }).locator('..').getByText('₹');
  await expect(motor).not.toHaveText('₹0');
  const before = (await motor.textContent())!;
  await page.getByRole('tab', { name: 'Last Month' }).last().click();
  await expect(motor).not.toHaveText(before);
  const after = (await motor.textContent())!;
  await page.getByRole('button', { name: 'Open ZV Loans' }).click();
  await expect(page.getByText('Total Cards: 25')).toBeVisible();
  for (const screen of ['Zovimo Loans', 'Products']) {
    await expect(page.getByRole('heading', { name: screen })).toBeVisible();
    await page.getByRole('link', { name: /back$/ }).click();
  }
  await expect(page.getByRole('button', { name: /^Motor, \d/ }).getByText(after)).toBeVisible();
});

test('orders are filtered, and their documents offered', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await openScreen(page, 'HealthWellnessScreen');
  await expect(page.getByText('Total Policy 25')).toBeVisible();
  await page.getByRole('button', { name: 'Filter' }).click();
  await page.getByRole('tab', { name: 'Plan Name' }).click();
  await page.getByRole('checkbox', { name: 'Zovimo Health Gold' }).click();
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect(page.getByText('Total Policy 25')).toBeHidden();
  await expect(page.getByText('Zovimo Health Silver')).toHaveCount(0);

  const documents = page.getByRole('button', { name: /^Documents of/ });
  await documents.first().click();
  await expect(
    page.getByRole('button', { name: 'Download Policy' }).or(page.getByText('No Document found')),
  ).toBeVisible();
});
