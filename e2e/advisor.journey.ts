import type { Page } from '@playwright/test';

import { expect, openScreen, openSignedIn, test } from './journey';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).first();

test('a remark shows on its case, and a note that was not saved is there again', async ({
  page,
  backend,
}) => {
  const { control } = backend;
  const asked = (api: string) => control.calls.filter((call) => call.api === api);
  await openSignedIn(page, backend);
  await openScreen(page, 'AdvisorScreen');
  const remark = page.getByText('Remarks', { exact: true }).first().locator('..');
  await expect(remark).not.toContainText('Bought elsewhere');

  await button(page, 'Add Remarks').click();
  await button(page, 'Add Remark').click();
  await expect(page.getByText('Please select any option')).toBeVisible();
  await button(page, 'OK').click();
  await page.getByRole('radio', { name: 'Bought elsewhere' }).click();
  await button(page, 'Add Remark').dblclick();
  await expect(page.getByText('Remark updated successfully')).toBeVisible();
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeAttached();
  expect(asked('caselist')).toHaveLength(1);
  await button(page, 'Ok').click();
  await expect(page.getByLabel('Loading')).toHaveCount(0);
  expect(asked('updateRemark')).toHaveLength(1);
  await expect(remark).toContainText('Bought elsewhere');

  const note = 'Wants to pay by link. '.repeat(40);
  control.fail('updateNotes');
  await button(page, 'Add Notes').click();
  await page.getByLabel('Notes', { exact: true }).fill(note);
  await button(page, 'Save Notes').click();
  await button(page, 'OK').click();
  await button(page, 'Add Notes').click();
  await expect(page.getByLabel('Notes', { exact: true })).toHaveValue(note);
  await button(page, 'Save Notes').click();
  const renewed = page.waitForResponse(/partners-history/);
  await button(page, 'Ok').click();
  await (await renewed).finished(); // the history is that of the row
  await page
    .getByRole('button', { name: /^Call history/ })
    .first()
    .click();
  await expect(page.getByText(note.trim())).toBeVisible();
});
