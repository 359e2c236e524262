import { expect, test } from 'vitest';
import { useApp } from './app';

const openApp = useApp();

const DEVICE = 'Start importing: Get contacts from your device';
const GES = 'Start importing: Get contacts from Gas Engineer Software';
const FILE = 'Start importing: Upload Gas Engineer Software file';

async function openPicker() {
  const app = await openApp();
  const { page, press, gateway } = app;
  await page.getByTestId('add-new-button').click();
  await press('Job');
  await page.getByTestId('contact-item').first().waitFor();

  const { length: before } = gateway.store.customers;
  return {
    ...app,
    box: (name: string) => page.getByRole('checkbox').filter({ hasText: name }),
    countNew: () => gateway.store.customers.length - before,
    async importFrom(source: string) {
      await press('Import');
      await press(source);
    },
    async chooseFile(content: string) {
      const chooser = page.waitForEvent('filechooser');
      await press(FILE);
      // As Excel saves it on Windows.
      const buffer = Buffer.from(content, 'latin1');
      await (await chooser).setFiles({ name: 'customers.csv', mimeType: 'text/csv', buffer });
    },
  };
}

test('contacts of the phone become customers, each of them once', async () => {
  const { page, press, answer, box, importFrom, countNew } = await openPicker();
  await importFrom(DEVICE);
  await box('Okafor').click();
  await page.getByRole('searchbox').last().fill('ash');
  await box('Moira Ashdown').click();
  await page.getByText('2 selected').waitFor();
  await press('Import');
  await answer('OK', 'Success');
  await box('Moira Ashdown').waitFor({ state: 'detached' });

  await page.getByRole('searchbox').fill('okafor');
  await page.getByTestId('contact-item').filter({ hasText: 'Okafor' }).waitFor();
  expect(countNew()).toBe(2);

  await importFrom(DEVICE);
  await box('Mum').waitFor();
  expect(await page.getByRole('checkbox').count()).toBe(3);
});

test('after a lost answer nobody is made twice, also with others chosen since', async () => {
  const { page, gateway, press, answer, box, importFrom, countNew } = await openPicker();
  await importFrom(GES);
  const pages = page.frameLocator('iframe');
  await pages.getByLabel('Email').fill('sam@example.com');
  await pages.getByLabel('Password').fill('boiler');
  await pages.getByRole('button', { name: 'Sign in' }).click();

  await box('Smith & Sons').click();
  gateway.drop('CreateCustomers');
  gateway.refuse('TradespersonCustomers');
  await press('Import');
  await answer('OK', 'Error');
  gateway.allow();
  await box('Ackerley').click();
  await press('Import');
  await page.getByText('2 contacts imported').waitFor();
  expect(countNew()).toBe(2);
});

test('a file is read if it is an export, and who was refused is named', async () => {
  const { page, gateway, press, answer, box, chooseFile, countNew } = await openPicker();
  await press('Import');
  await chooseFile('name,phone\nAda Moss,07700 900123');
  await answer('Ok', 'Apologies');
  await page.getByRole('heading', { name: 'Select Contact' }).waitFor();

  const [row] = gateway.store.gesCustomers;
  const lines = [
    Object.keys(row),
    Object.keys(row).map((column) => ({ forename: 'Zoë', mobile: '07700 900123' })[column] ?? ''),
    Object.keys(row).map((column) => ({ forename: 'Abe', mobile: '12' })[column] ?? ''),
  ];
  await press('Import');
  await chooseFile(lines.join('\n'));
  await box('Zoë').waitFor();
  await press('Select All');
  await press('Import');
  await page.getByText('We failed to import the following contact:\nAbe').waitFor();
  expect(countNew()).toBe(1);
});
