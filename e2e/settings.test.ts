import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { askAgain, drawSignature, holdRequest, holdUploads, inFront, useApp } from './app';

const openApp = useApp();
const logo = readFileSync('gateway/server/pictures/logo.png');

async function open() {
  const app = await openApp();
  const { page, gateway } = app;
  await page.getByTestId('tab-calendar').click();
  await inFront(page, 'settings-button').click();
  await page.getByTestId('business-info-button').click();
  return {
    ...app,
    me: gateway.store.engineers[0],
    /** The row's name goes on with what it is for. */
    openEditor: (title: string) =>
      page.getByRole('button', { name: new RegExp(`^${title} .`, 'i') }).click(),
    type: (label: string, text: string) => page.getByLabel(label, { exact: true }).fill(text),
    seeToast: (text: string) => page.getByTestId('toast-message').getByText(text).waitFor(),
  };
}

test('payment and tax details survive a refusal and a lost answer', async () => {
  const { page, gateway, press, answer, me, openEditor, type, seeToast } = await open();
  await openEditor('Payment Details');
  await type('Bank Sort Code', '112233');
  await press('Cancel');
  await answer('Cancel');
  gateway.refuse('SetProfile', { times: 1 });
  await press('Save');
  await seeToast('Could not save payment details');
  gateway.drop('SetProfile');
  await press('Save');
  await seeToast('Payment details saved');
  await expect.poll(() => page.getByRole('alertdialog').count()).toBe(0);
  expect(me).toMatchObject({ bankSortCode: '11-22-33', bankAccountName: 'Hartley Heating' });

  await openEditor('Tax Details');
  const charges = page.getByRole('switch', { name: 'Charge VAT?' });
  await charges.dblclick();
  expect(await charges.isChecked()).toBe(true);
  await charges.click();
  await type('VAT Rate (%)', '17.555');
  expect(await page.getByLabel('VAT Rate (%)').inputValue()).toBe('17.55');
  await type('VAT Rate (%)', '0');
  await press('Save');
  await seeToast('Tax details saved');
  expect(me).toMatchObject({ taxEnabled: false, taxPercentage: null });

  // What was saved is what the next form opens with.
  await openEditor('Tax Details');
  expect(await charges.isChecked()).toBe(false);
});

test('payment details whose answer got lost open again as they are stored', async () => {
  const { page, gateway, press, answer, openEditor, type, seeToast } = await open();
  await openEditor('Payment Details');
  await type('Bank Account Number', '87654321');
  await page.route('**/graphql', async (route) => {
    if (!route.request().postData()?.includes('"SetProfile"')) return route.fallback();
    // The gateway does its work, then the line is gone.
    await route.fetch();
    gateway.refuse('TradespersonDetails', { status: 0 });
    return route.abort();
  });
  await press('Save');
  await seeToast('Could not save payment details');
  gateway.allow();
  await press('Cancel');
  await answer('Yes');
  await openEditor('Payment Details');
  const number = page.getByLabel('Bank Account Number', { exact: true });
  await expect.poll(() => number.inputValue()).toBe('87654321');
});

test('what failed to be saved after the form was left is there when it opens again', async () => {
  const { page, gateway, press, answer, me, openEditor, type, seeToast } = await open();
  const rate = page.getByLabel('VAT Rate (%)');
  await openEditor('Tax Details');
  await type('VAT Rate (%)', '17.5');
  gateway.refuse('SetProfile');
  const release = await holdRequest(page, 'SetProfile');
  await press('Save');
  await press('Cancel');
  release();
  await seeToast('Could not save tax details');
  gateway.allow();

  await openEditor('Tax Details');
  await expect.poll(() => rate.inputValue()).toBe('17.50');
  await press('Cancel');
  await answer('Yes');
  await openEditor('Tax Details');
  expect(await rate.inputValue()).toBe('20.00');
  expect(me.taxPercentage).toBe(20);
});

test('what was still being saved when the phone ended the app is there when it opens again', async () => {
  const { page, gateway, press, openEditor, type } = await open();
  const name = page.getByLabel('Account Name', { exact: true });
  await openEditor('Payment Details');
  await type('Account Name', 'Hartley & Sons');
  gateway.delay('SetProfile', 60_000);
  await press('Save');
  await press('Cancel');
  await name.waitFor({ state: 'detached' });
  await page.goto(`${gateway.url}/settings`);
  await openEditor('Payment Details');
  await expect.poll(() => name.inputValue()).toBe('Hartley & Sons');
  gateway.allow();
  await press('Save');
  await name.waitFor({ state: 'detached' });

  // Saved, it is not brought back.
  await page.goto(`${gateway.url}/settings`);
  gateway.store.engineers[0].bankAccountName = 'Hartley Heating';
  await openEditor('Payment Details');
  await page.clock.runFor(1000);
  expect(await name.inputValue()).toBe('Hartley Heating');
});

test('a save that ends late is not undone by the next one', async () => {
  const { page, press, me, openEditor, type, seeToast } = await open();
  await openEditor('Payment Details');
  await type('Account Name', 'Hartley & Sons');
  let release = await holdRequest(page, 'SetProfile');
  await press('Save');
  await press('Cancel');
  await openEditor('Payment Details');
  await type('Bank Name', 'Dales Bank');
  release();
  await seeToast('Payment details saved');
  await press('Save');
  await expect.poll(() => me.bankInstitutionName).toBe('Dales Bank');
  expect(me.bankAccountName).toBe('Hartley & Sons');

  // Nor does it stand in for the next one.
  release = await holdRequest(page, 'SetProfile');
  for (const name of ['Hartley One', 'Hartley Two']) {
    await openEditor('Payment Details');
    await type('Account Name', name);
    await press('Save');
    await press('Cancel');
  }
  release();
  await expect.poll(() => me.bankAccountName).toBe('Hartley Two');
});

test('a logo whose upload was cut off is still there, and can be taken away', async () => {
  const { page, gateway, press, answer, me, openEditor, seeToast } = await open();
  const before = me.companyLogoUrl;
  await openEditor('Company Logo');
  await press('Save');
  await answer('OK', 'You haven’t made any changes to your company logo');

  await page.getByText('Tap to change your logo').click();
  const choosing = page.waitForEvent('filechooser');
  await press('Camera roll');
  await (await choosing).setFiles({ name: 'logo.png', mimeType: 'image/png', buffer: logo });
  const picture = page.getByRole('img', { name: 'Your logo' });
  await expect.poll(() => picture.getAttribute('src')).toMatch(/^data:image\/png/);
  gateway.refuse('Upload', { status: 0, times: 1 });
  await press('Save');
  await seeToast('Could not upload Company Logo');
  expect(me.companyLogoUrl).toBe(before);
  await press('Save');
  await seeToast('Company Logo saved');
  expect(me.companyLogoUrl).toMatch(/company-logo\.png$/);

  await openEditor('Company Logo');
  await page.getByText('Tap to change your logo').click();
  await press('Remove logo');
  await answer('Remove', 'Remove Logo');
  await page.getByText('Upload your logo').waitFor();
  await press('Save');
  await expect.poll(() => me.companyLogoUrl).toBe('');
});

test('a logo that was taken away stays away, though an older one is still on its way', async () => {
  const { page, press, answer, me, openEditor, seeToast } = await open();
  await openEditor('Company Logo');
  await page.getByText('Tap to change your logo').click();
  const choosing = page.waitForEvent('filechooser');
  await press('Camera roll');
  await (await choosing).setFiles({ name: 'logo.png', mimeType: 'image/png', buffer: logo });
  await expect
    .poll(() => page.getByRole('img', { name: 'Your logo' }).getAttribute('src'))
    .toMatch(/^data:image\/png/);
  const release = await holdUploads(page);
  await press('Save');
  await press('Cancel');

  await openEditor('Company Logo');
  await page.getByText('Tap to change your logo').click();
  await press('Remove logo');
  await answer('Remove', 'Remove Logo');
  await press('Save');
  release();
  await seeToast('Company Logo saved');
  await page.getByText('Upload your logo').waitFor({ state: 'detached' });
  expect(me.companyLogoUrl).toBe('');
});

test('a signature that was not saved is asked about', async () => {
  const { page, gateway, press, answer, me, openEditor, seeToast } = await open();
  await openEditor('Signature');
  await press('Your Signature');
  await drawSignature(page);
  await press('Sign');
  gateway.refuse('SetProfile', { times: 1 });
  await press('Save');
  await seeToast('Could not save Signature');
  await press('Cancel');
  await answer('Cancel');
  await press('Save');
  await seeToast('Signature saved');
  expect(me.signatureUrl).toMatch(/signature\.png$/);
});

test('an editor waits for what is stored', async () => {
  const app = await openApp();
  const { page, gateway } = app;
  await page.getByTestId('tab-calendar').waitFor();
  gateway.refuse('TradespersonDetails');
  await page.goto(`${gateway.url}/settings`);
  await page.getByText('Payment Details').click();
  await askAgain(app, page.getByRole('button', { name: 'Failed to load your settings' }));
  const name = page.getByLabel('Account Name', { exact: true });
  expect(await name.inputValue()).toBe('Hartley Heating');
});
