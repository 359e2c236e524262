import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { drawSignature, holdUploads, inFront, useApp } from './app';
import { findBookedJob, openJob } from './jobs';
import { followLink } from './navigator';

const openApp = useApp();

const choose = (page: Page, question: string, answer: string) =>
  page
    .getByRole('radiogroup', { name: question, exact: true })
    .getByRole('radio', { name: answer, exact: true })
    .click();

/** The phone may end an app that isn't in front. */
const endInBackground = (page: Page) =>
  page.evaluate(() => {
    Object.defineProperty(document, 'visibilityState', { value: 'hidden', configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  });

test("a job's certificate outlives a failed save and is made once, changed and deleted", async () => {
  const app = await openApp();
  const { page, gateway, press, answer } = app;
  const { certificates } = gateway.store;
  const known = certificates.length;
  const job = findBookedJob(gateway, 'private');
  await openJob(app, job);
  // The job names its customer: nobody waits for the rest of their record.
  gateway.delay('TradespersonCustomer', 60_000);
  await press('Create Certificate');
  await page.getByText('Landlord Gas Safety').click();

  await page.getByTestId('add-appliance-button').click();
  await choose(page, 'Appliance type', 'Hob');
  await choose(page, 'Is the appliance safe to use?', 'Yes');
  await press('Cancel');
  await answer('Cancel');
  await inFront(page, 'modal-right-button').click();
  await page.getByTestId('appliance-item-0').getByText('Safe', { exact: true }).waitFor();

  await page.getByTestId('questions-answered').click();
  await choose(page, 'Visible pipework', 'Pass');
  await inFront(page, 'modal-right-button').click();
  await page.getByText('2/6').waitFor();

  gateway.refuse('CreateRecord', { times: 1 });
  await press('Save');
  await page.getByText('Failed to create certificate').waitFor();
  gateway.drop('CreateRecord');
  await press('Save');
  const details = inFront(page, 'record-details-screen');
  await details.getByText(job.contactList[0].fullName).first().waitFor();
  expect(certificates).toHaveLength(known + 1);
  expect(certificates.at(-1)).toMatchObject({
    job: { id: job.id },
    jobAddress: { id: job.address!.id },
    dateOfCheck: '2026-03-18',
    dateOfNextCheck: '2027-03-18',
    report: {
      sections: {
        appliances: { items: [{ applianceType: 'Hob', applianceSafe: 'YES' }] },
        checks: { pipework: 'PASS', smokeAlarmTested: 'N/A' },
      },
    },
  });

  await press('Preview');
  await page.getByText('Powered by Zervio').waitFor();
  await press('Close');
  await press('Edit');
  await page.getByTestId('details-of-work-done').fill('New injectors');
  await press('Save');
  await page.getByText('Changes saved').waitFor();
  expect(certificates.at(-1)!.detailsOfWorkDone).toBe('New injectors');

  await press('Delete Record');
  await answer('Delete');
  await page.getByText('Certificate deleted').waitFor();
  await page.getByRole('button', { name: 'Create Certificate' }).waitFor();
});

/** A stored certificate, open again while the save with its signature is still on its way. */
async function openWhileSigned() {
  const { page, gateway, press } = await openApp();
  const certificate = gateway.store.certificates.find(
    ({ recordType, sentAt }) => recordType === 'landlord_gas_safety' && !sentAt,
  )!;
  await page.getByRole('tab').first().waitFor();
  await page.goto(`${gateway.url}/RecordDetails?recordId=${certificate.id}`);
  await press('Edit');
  await inFront(page, 'appliance-item-0').getByText('Safe', { exact: true }).waitFor();
  await page.getByTestId('get-signature-button').click();
  await drawSignature(page);
  await press('Sign');
  const release = await holdUploads(page);
  await press('Save');
  await press('Back');
  await press('Edit');
  const getItems = () => (certificate.report as any).sections.appliances.items;
  return { page, press, certificate, getItems, release };
}

test('what is changed, added and taken back on a certificate while its signature uploads stays so', async () => {
  const { page, press, certificate, getItems, release } = await openWhileSigned();
  const known = getItems().length;
  const card = inFront(page, 'appliance-item-0');
  await card.click();
  await page.getByTestId('applianceSafe-record-input').click();
  await choose(page, 'Is the appliance safe to use?', 'No');
  await inFront(page, 'modal-right-button').click();
  await page.getByTestId('add-appliance-button').click();
  await choose(page, 'Appliance type', 'Hob');
  await inFront(page, 'modal-right-button').click();
  await page.getByText('Reset', { exact: true }).click();
  release();
  await page.getByText('Changes saved').waitFor();
  // The first save had them as they were.
  expect([getItems().length, certificate.receiverSignatureUrl]).toEqual([
    known,
    expect.stringContaining('/files/'),
  ]);
  await card.getByText('Not Safe', { exact: true }).waitFor();

  await press('Save');
  await expect.poll(() => certificate.receiverSignatureUrl).toBeNull();
  expect(getItems()).toHaveLength(known + 1);
  expect(getItems()[0].applianceSafe).toBe('NO');
});

test('an appliance that another phone marks as unsafe while a certificate is saved stays unsafe', async () => {
  const { page, press, certificate, getItems, release } = await openWhileSigned();
  await page.getByTestId('record-received-by-name').fill('Priya Shah');
  await press('Save');

  getItems()[0].applianceSafe = 'NO';
  release();
  await expect.poll(() => certificate.receiverName).toBe('Priya Shah');
  expect(getItems()[0].applianceSafe).toBe('NO');

  // Nothing is left to save: the signature went up once.
  await page.getByText('Changes saved').waitFor();
  await press('Edit');
  await inFront(page, 'appliance-item-0').getByText('Not Safe', { exact: true }).waitFor();
  expect(await page.getByText(/^Unfinished/).count()).toBe(0);
});

test('without a connection a warning notice keeps its photo and signature, also through the end of the app', async () => {
  const { page, gateway, press } = await openApp();
  const { certificates, customers } = gateway.store;
  const { contact, customerAddresses } = customers[0];
  const { id: addressId, line1 } = customerAddresses[0].address;
  await page.getByTestId('add-new-button').click();
  await press('Certificate');
  const types = page.getByRole('dialog').filter({ hasText: 'Certificate Types' });
  await types.getByText('Gas Warning Notice').click();

  await page.getByTestId('customer-card').click();
  await inFront(page, 'select-contact-screen').getByText(contact.fullName).click();
  await page.getByTestId('address-modal').getByText(line1!).click();
  await choose(page, 'Does this have to be reported under RIDDOR?', 'No');

  gateway.refuse('Upload', { status: 503 });
  await page.getByTestId('add-appliance-button').click();
  await choose(page, 'How serious is it?', 'At risk (turned off)');
  await page.getByTestId('photos-record-input').click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Camera roll').click();
  await (await chooser).setFiles('gateway/server/pictures/photo.jpg');
  await page.getByRole('textbox', { name: 'Description of photo 1' }).fill('The flue');
  await endInBackground(page);
  await page.clock.setSystemTime('2026-03-19T08:30:00');
  await page.reload();

  // With the section that was open, and all that was on it.
  await page.getByText(`Unfinished certificate for ${contact.fullName}, from Wed 18 Mar`).waitFor();
  await press('Continue');
  await page.getByRole('button', { name: 'Send again' }).waitFor();
  await inFront(page, 'modal-right-button').click();
  await page.getByTestId('appliance-item-0').getByText('At risk (turned off)').waitFor();

  await page.getByTestId('get-signature-button').click();
  await drawSignature(page);
  await press('Sign');
  await page.getByText('Signed 19/03/2026').waitFor();
  await press('Save');
  await page.getByText('Failed to create certificate').waitFor();

  gateway.allow();
  await press('Save');
  await inFront(page, 'record-details-screen').waitFor();
  const url = expect.stringContaining('/files/');
  expect(certificates.at(-1)).toMatchObject({
    recordType: 'gas_warning_notice',
    contact: { id: contact.id },
    contactAddress: { id: addressId },
    receiverSignatureUrl: url,
    // The check was done the day before.
    dateOfCheck: '2026-03-18',
    receiverSignatureDate: '2026-03-19',
    report: {
      sections: {
        appliances: { photos: [{ url, description: 'The flue' }] },
        riddor: { riddorReportable: 'NO' },
      },
    },
  });
});

test('a certificate whose answer got lost together with the app is made once', async () => {
  const { page, gateway, press } = await openApp();
  const { certificates } = gateway.store;
  const job = findBookedJob(gateway, 'private');
  const link = `${gateway.url}/records/create?jobId=${job.id}`;
  const made = () => certificates.filter((each) => each.job?.id === job.id);
  const known = made().length;
  await page.getByRole('tab').first().waitFor();
  await page.goto(link);
  await page.getByTestId('details-of-work-done').fill('New injectors');
  await page.getByTestId('questions-answered').waitFor();

  gateway.drop('CreateRecord');
  gateway.refuse('GetRecordsV2', { status: 0 });
  await press('Save');
  await page.getByText('No answer. Save again').waitFor();
  await endInBackground(page);
  await page.goto(link);
  await press('Continue');
  await page.getByTestId('details-of-work-done').fill('New injectors and seals');
  gateway.allow();
  await press('Save');
  await inFront(page, 'record-details-screen').waitFor();
  expect(
    made()
      .map(({ detailsOfWorkDone }) => detailsOfWorkDone)
      .slice(known),
  ).toEqual(['New injectors and seals']);
});

test('a certificate that never arrived is told from another by its notes', async () => {
  const app = await openApp();
  const { page, gateway, press } = app;
  const { certificates } = gateway.store;
  const job = findBookedJob(gateway, 'private');
  const write = async (notes: string) => {
    await followLink(page, job.id);
    await press('Create Certificate');
    await page.getByText('Landlord Gas Safety').last().click();
    await inFront(page, 'questions-answered').waitFor();
    await inFront(page, 'details-of-work-required').fill(notes);
  };
  await page.getByRole('tab').first().waitFor();
  await write('None');
  await press('Save');
  await inFront(page, 'record-details-screen').waitFor();
  const other = { ...certificates.at(-1)!, id: 'other' };

  await write('UNSAFE');
  gateway.refuse('CreateRecord', { status: 0 });
  gateway.refuse('GetRecordsV2', { status: 0 });
  await press('Save');
  await page.getByText('No answer. Save again').waitFor();
  // Meanwhile another phone stores one for the same home.
  certificates.push(other);
  gateway.allow();
  await press('Save');
  await expect.poll(() => certificates.at(-1)!.detailsOfWorkRequired).toBe('UNSAFE');
});

test('a customer signs while the thumb of the hand that holds the phone rests on the pad', async () => {
  const { page, press } = await openApp();
  await page.getByTestId('add-new-button').click();
  await press('Certificate');
  await page.getByRole('dialog').getByText('Gas Warning Notice').click();
  await page.getByTestId('get-signature-button').click();
  const pad = page.getByTestId('signature-pad');
  await pad.hover();
  await page.clock.runFor(600);
  const { x, y, height } = (await pad.boundingBox())!;
  const cdp = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: object[]) =>
    cdp.send('Input.dispatchTouchEvent', { type, touchPoints } as any);
  const thumb = { id: 0, x: x + 20, y: y + height - 30 };
  await touch('touchStart', thumb);
  for (const top of [100, 300]) {
    const finger = { id: 1, x: x + 60, y: y + top };
    await touch('touchStart', thumb, finger);
    await touch('touchMove', thumb, { ...finger, x: x + 120 });
    await touch('touchEnd', finger);
  }
  const drawn = pad.locator('path');
  await expect.poll(async () => (await drawn.getAttribute('d'))?.match(/M[^M]*L/g)).toHaveLength(2);
});

test('a certificate that is given to another customer keeps nothing of the first, also through the end of the app', async () => {
  const { page, gateway, press, answer } = await openApp();
  const { certificates, customers } = gateway.store;
  const certificate = certificates.find(({ job, sentAt }) => job && !sentAt)!;
  certificate.receiverName = 'Priya Shah';
  const { contact, customerAddresses } = customers.find(
    (customer) =>
      customer.customerAddresses.length > 0 && customer.contact.id !== certificate.contact!.id,
  )!;
  await page.getByRole('tab').first().waitFor();
  await page.goto(`${gateway.url}/RecordDetails?recordId=${certificate.id}`);
  await press('Edit');
  const customer = inFront(page, 'customer-card');
  await customer.click();
  await inFront(page, 'select-contact-screen').getByText(contact.fullName).click();
  await page.getByTestId('address-modal').getByText(customerAddresses[0].address.line1!).click();
  await answer('Clear', 'Another customer');
  await customer.getByText(contact.fullName).waitFor();

  page.once('dialog', (browserAsks) => browserAsks.accept());
  await page.reload();
  await customer.getByText(contact.fullName).waitFor();
  await press('Save');
  await page.getByText('Changes saved').waitFor();
  expect(certificate).toMatchObject({ contact, job: null, receiverName: null });
});
