import type { Page } from '@playwright/test';

import { expect, openScreen, openSignedIn, test } from './journey';
import { readStorage } from './storedState';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

test('corrects his records: nothing typed is lost, and a success closes the form', async ({
  page,
  backend,
}) => {
  const { control, db } = backend;
  const { user } = db.find('uncertified')!;
  await openSignedIn(page, backend, 'uncertified');
  await expect(page.getByRole('tab', { name: 'Renewal' })).toBeVisible();
  const late = control.hold('getUserDetails');
  await openScreen(page, 'ProfileViewPager');
  await press(page, 'Personal Details');
  await page.getByRole('link', { name: 'Edit' }).click();
  const name = page.getByRole('textbox', { name: 'Enter Name' });
  await name.fill('Sunita');
  late();
  await expect(page.getByRole('radio', { name: 'Male', exact: true })).toBeChecked();
  await expect(name).toHaveValue('Sunita');
  await page.getByRole('radio', { name: 'Female' }).click();
  const failed = control.hold('updateUserDetails', { status: 500 });
  await press(page, 'SUBMIT');
  await expect(name).toBeHidden(); // covered until the answer
  await page.goBack();
  failed();
  await press(page, 'OK');
  await expect(name).toHaveValue('Sunita');
  await expect(page.getByRole('button', { name: 'SUBMIT' })).toBeFocused();
  await page.getByRole('button', { name: 'SUBMIT' }).dblclick();
  await expect(page.getByText('Profile Updated Successfully')).toBeVisible();
  await press(page, 'OK');
  await expect(name).toBeHidden();
  expect(user).toMatchObject({ first_name: 'Sunita', last_name: '', userprofile: { gender: 2 } });

  await press(page, 'Gstin Address Details');
  await page.getByRole('link', { name: 'Edit' }).click();
  await page.getByRole('textbox', { name: 'Gst Number' }).fill('27 X');
  await press(page, 'SUBMIT');
  await expect(page.getByText('We dont allow -, space')).toBeVisible();
  await press(page, 'OK');
  await page.getByRole('textbox', { name: 'Gst Number' }).fill('27ABCPS1002K1Z5');
  await page.getByRole('button', { name: /^Enter Gst City/ }).click();
  await page.getByRole('textbox', { name: 'Search' }).fill('jaip');
  await page.getByTestId('entry').first().click();
  await press(page, 'SUBMIT');
  await press(page, 'OK');
  await expect(page.getByRole('textbox', { name: 'Gst Number' })).toBeHidden();
  expect(user.userprofile.gstin).toBe('27ABCPS1002K1Z5');
  expect(user.userprofile.gstin_address?.city).not.toBe(6);
});

test('shares his card with the QR code of the product that he picked', async ({ page, backend }) => {
  const late = backend.control.hold('insuranceQRLinks');
  await openSignedIn(page, backend);
  await openScreen(page, 'MyQRCode');
  await press(page, 'Products');
  await page.getByRole('button', { name: 'ZV Loans' }).click();
  late();
  await press(page, 'Products');
  await expect(page.getByRole('button', { name: 'Two Wheeler' })).toBeVisible();
  await press(page, 'Close');
  const picture = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Share' }).dblclick();
  await picture;
  await expect(page.getByRole('alertdialog')).toHaveCount(1);
  await expect(page.getByText(/^Use this link .*\/loans\?/s)).toBeVisible();
});

test('leaves nothing of a partner who deletes his account', async ({ page, backend }) => {
  const { user } = backend.db.find('certified')!;
  await openSignedIn(page, backend);
  await openScreen(page, 'AccountDelete');
  await press(page, 'Delete');
  await press(page, 'Cancel');
  await press(page, 'Delete');
  backend.control.calls.length = 0;
  await press(page, 'YES');
  await expect(page.getByLabel('Password', { exact: true })).toBeVisible();
  // A browser has no push token that could be withdrawn.
  expect(backend.control.calls).toEqual([]);
  await expect.poll(async () => JSON.stringify(await readStorage(page))).not.toContain(user.mobile);
  await page.reload();
  await expect(page.getByLabel('Password', { exact: true })).toBeVisible();
});

test('hands a pin code back to the screen that asked for it', async ({ page, backend }) => {
  await openSignedIn(page, backend);
  await openScreen(page, 'PosDocuments', { stays: 1 });
  const params = { key: 'PRIMARY_PINCODE', currentScreen: 'PosDocuments', keyToDetectUpdate: 'picked' };
  const asked = () => backend.control.calls.filter(({ api }) => api === 'searchPincode').length;
  await openScreen(page, 'SearchScreen', params);
  await page.getByRole('textbox', { name: 'Search' }).fill('4');
  await expect(page.getByText('No data found')).toBeVisible();
  expect(asked()).toBe(0);
  await page.getByRole('textbox', { name: 'Search' }).fill('41');
  await page.getByTestId('entry').first().click();
  await expect(page.getByText('POS Agreement')).toBeVisible();
  expect(asked()).toBe(1);
});
