import type { Page } from '@playwright/test';

import { expect, openScreen, openSignedIn, test } from './journey';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const names = (page: Page) => page.getByRole('checkbox', { name: /^Select (?!All)/ });
const firstIs = (page: Page, name: string) =>
  expect(names(page).first()).toHaveAccessibleName(`Select ${name}`);
const back = (page: Page) => page.getByRole('link', { name: /back$/ }).last().click();

async function fillForm(page: Page, name: string, mobile: string) {
  await page.getByLabel('Customer Name', { exact: true }).last().fill(name);
  await page.getByLabel('Date Of Birth').fill('1990-04-05');
  await page.getByLabel('Contact Number', { exact: true }).fill(mobile);
  await page.getByLabel('Pincode').fill('411001');
  const choices = {
    Gender: 'Female',
    'Family Size': '2',
    'Annual Income': '25 Lac +',
    'Interested Insurance': 'Life',
    Qualification: 'Graduate',
    Occupation: 'Salaried',
    PED: 'No',
  };
  for (const [field, choice] of Object.entries(choices)) {
    await page.getByLabel(field, { exact: true }).click();
    await page.getByText(choice, { exact: true }).last().click();
  }
}

test('a lead is added once, corrected and deleted; a known number is refused and the form stays', async ({
  page,
  backend: { control },
  backend,
}) => {
  const asked = (api: string) => control.calls.filter((call) => call.api === api);
  await openSignedIn(page, backend);
  await openScreen(page, 'Leads');
  await button(page, 'Add New Lead').click();
  await fillForm(page, 'K. Ramesh', '9812345670');
  control.delay('addLead', 500);
  await button(page, 'Save').dblclick();
  await expect(page.getByText('Term Plan(s)')).toBeVisible();
  expect(asked('addLead')).toHaveLength(1);
  await back(page);
  await firstIs(page, 'K. Ramesh');

  await button(page, 'Add New Lead').click();
  await fillForm(page, 'Ramesh again', '9812345670');
  await button(page, 'Save').click();
  await expect(page.getByText('Lead is already created from this mobile number')).toBeVisible();
  await button(page, /^ok/i).click();
  await expect(page.getByLabel('Customer Name', { exact: true }).last()).toHaveValue('Ramesh again');
  await expect(page.getByLabel('Pincode')).toHaveValue('411001');
  await back(page);

  // The list doesn't come after the save, so it is asked for again once it is seen.
  await button(page, 'Edit K. Ramesh').click();
  await page.getByLabel('Customer Name', { exact: true }).last().fill('Kavya Ramesh');
  control.fail('getLeads');
  await button(page, 'Save').click();
  await expect(page.getByText('Term Plan(s)')).toBeVisible();
  await button(page, 'Okay').click();
  await firstIs(page, 'Kavya Ramesh');

  await names(page).first().click();
  await button(page, 'Delete selected').click();
  await button(page, 'Delete').click();
  await expect(page.getByText('Lead(s) deleted successfully')).toBeVisible();
  await expect(names(page).first()).not.toHaveAccessibleName('Select Kavya Ramesh');
});

test('a report that can not be had ends the progress dialog, and the app answers taps', async ({
  page,
  backend,
}) => {
  await openSignedIn(page, backend);
  await openScreen(page, 'Leads');
  const download = button(page, /^Download the report/);
  backend.control.fail('downloadRecommendation');
  // The second lead's report is never ready.
  for (const index of [0, 1]) {
    await download.nth(index).click();
    await button(page, /^ok/i).click();
    await expect(page.getByText('Downloading...')).toBeHidden();
  }
  await names(page).first().click();
  await expect(page.getByText('1 Lead Selected')).toBeVisible();
});

test('what the partner asks the list after a save stays when the page of that save comes late', async ({
  page,
  backend: { control },
  backend,
}) => {
  await openSignedIn(page, backend);
  await openScreen(page, 'Leads');
  await button(page, 'Edit Harish Iyer').click();
  await page.getByLabel('Customer Name', { exact: true }).last().fill('Kavya Ramesh');
  const release = control.hold('getLeads');
  await button(page, 'Save').click();
  await page.getByText('Plan(s)').first().waitFor();
  await back(page);
  await button(page, 'Filter').click();
  await page.getByRole('radio', { name: 'High Potential' }).click();
  await button(page, 'Apply').click();
  await button(page, 'Filter, active').waitFor();
  await button(page, 'View Details').first().click();
  release();
  const potentials = () =>
    control.calls.filter(({ api }) => api === 'getLeads').map(({ params }) => params.potential);
  await expect.poll(potentials).toEqual(['', '', '2', '2']);
  await back(page);
  await expect(button(page, 'Filter, active')).toBeVisible();
});
