import type { Locator } from 'playwright-core';
import { expect, test } from 'vitest';
import { awaitAnswers, drawSignature, holdRequest, holdUploads, useApp } from './app';
import { fillIn, findBookedJob, openJob } from './jobs';

const openApp = useApp();

const PHOTO = 'gateway/server/pictures/photo.jpg';
const flags = {
  showConsolidatedJobsheets: true,
  newJobDetailsScreen: true,
  newBWCJobDetailsScreen3: true,
};

/** The sheet of one of today's jobs: empty, or filled in so far. */
async function openSheet(progress?: 'half' | 'filled', changes = {}) {
  const app = await openApp({ flags: { ...flags, ...changes } });
  const { page, gateway, press } = app;
  const job = findBookedJob(gateway, 'repair', '2026-03-18');
  const sheet = Object.assign(job.jobSheet!, { definitionId: 'jobsheet-consolidated' });
  if (progress) gateway.fillJobSheet(job.id, progress);

  async function reopen() {
    await openJob(app, job);
    await press('Go to Job Sheet');
    await page.getByRole('heading', { name: 'Customer Signature' }).waitFor();
  }
  await reopen();

  const card = (title: string) => page.getByTestId(`add-info-button-${title}`);
  const { find, ...others } = fillIn(page);
  async function save() {
    await press('Save');
    await isGone(page.getByTestId('report-section-modal'));
  }
  return {
    ...app,
    ...others,
    reopen,
    card,
    find: (field: string, typed: string, choice: string) =>
      find(`${field}-record-input`, typed, choice),
    save,
    job,
    sheet,
  };
}

const isGone = (thing: Locator) => thing.waitFor({ state: 'detached' });

test('a repair on one page, from nothing to its submission', async () => {
  const app = await openSheet();
  const { page, gateway, press, answer, reopen, card, choose, type, find, save, sheet } = app;
  await press('Submit Job Sheet');
  await page.getByText('Report has missing or invalid fields: Appliance').waitFor();

  await press('Add Appliance');
  await choose('Appliance type', 'Combi Boiler');
  await find('manufacturer', 'bax', 'Baxi');
  await find('model', 'duo-tec', 'Duo-tec Combi HE');
  await find('applianceLocation', 'Under', 'Other: Under');
  await type('Working pressure (mbar)', '20.1');
  await choose('Flow test', 'Pass');
  await choose('Spillage test', 'N/A');
  await choose('Is the appliance safe to use?', 'No');
  await type('Why is it not safe?', 'Leaks');
  await page.getByRole('button', { name: /Is the appliance safe/ }).click();
  await choose('Is the appliance safe to use?', 'Yes');

  gateway.refuse('Upload', { status: 503, times: 1 });
  await page.getByTestId('photos-record-input').click();
  const chooser = page.waitForEvent('filechooser');
  await press('Camera roll');
  const dialog = await chooser;
  await press('Save');
  await page.getByText('Photos: A photo is still being added').first().waitFor();
  await dialog.setFiles([PHOTO, PHOTO]);
  await type('Description of photo 2', 'Data plate');
  await press('Send again');
  await isGone(page.getByLabel('Uploading image'));
  await save();
  await page.getByText('Baxi, Duo-tec Combi HE').waitFor();
  await expect
    .poll(() => sheet.report.sections.appliances)
    .toMatchObject({
      applianceKey: expect.any(String),
      manufacturer: 'Baxi',
      isOtherManufacturer: 'false',
      applianceLocation: 'Under',
      photos: [{ description: '' }, { description: 'Data plate' }],
    });
  expect(sheet.report.sections.appliances).not.toHaveProperty('notSafeReason');

  await card('Checks').click();
  await choose('Can the emergency control valve be reached?', 'Yes');
  await choose('Visible pipework', 'Pass');
  await choose('Gas tightness test', 'Pass');
  await choose('Is the gas pipe bonded?', 'N/A');
  await type('Gas used (m³)', '0,09');
  await type('Length of test (minutes)', '2');
  await save();

  // The phone may have been off since.
  await reopen();
  await card('Checks').getByText('Complete').waitFor();
  await card('Job Report').click();
  await choose('How did you leave the system?', 'System OK');
  await type('Work carried out', 'New pump');
  await choose('Is a return visit needed?', 'No');
  await save();
  await card('Fixed Price Repair').click();
  await choose('Is a fixed price repair needed?', 'No');
  await choose('Is the appliance beyond repair?', 'No');
  await save();
  await card('Fixed Price Repair').getByText('Not necessary').waitFor();

  const part = page.getByRole('dialog', { name: 'Part', exact: true });
  const pressInPart = (name: string) => part.getByRole('button', { name, exact: true }).click();
  await card('Job Costs').click();
  await press('Add a part');
  await type('Part', 'Pump');
  await pressInPart('Save');
  await answer('Complete', 'Incomplete Part');
  // The phone ends the app before the cost is known.
  await reopen();
  await part.waitFor();
  await type('Cost', '100');
  // Cleared, it isn't known any more.
  await type('Cost', '');
  await pressInPart('Save');
  await answer('Complete', 'Incomplete Part');
  await type('Cost', '100');
  await pressInPart('Cancel');
  await answer('Save', 'Save Part');
  await isGone(part);
  await press('Cancel');
  await answer('Yes');
  await card('Job Costs').getByText('Tap to Add').waitFor();
  await card('Job Costs').click();
  for (const name of ['Valve', 'Pump']) {
    await press('Add a part');
    await type('Part', name);
    await type('Cost', '100');
    await pressInPart('Save');
  }
  await press('Delete Part 1');
  await save();

  await card('Customer Signature').click();
  await type('Name', 'Jo Reed');
  const draw = async () => {
    await press('Get signature');
    await drawSignature(page);
  };
  await draw();
  const pad = page.getByRole('dialog', { name: 'Signature' });
  await pad.getByRole('button', { name: 'Cancel' }).click();
  await press("Can't get signature");
  await save();
  await expect
    .poll(() => sheet.report.sections['customer-signature'])
    .toEqual({ responsiblePersonName: 'Jo Reed', signature: { signatureDate: '18/03/2026' } });

  await card('Customer Signature').click();
  await press('Reset');
  await draw();
  // Without a line it waits in its section, and goes out with that.
  gateway.refuse('Upload', { status: 0 });
  await press('Sign');
  await page.getByText('Signed 18/03/2026').waitFor();
  await save();
  await page.getByText('Not saved yet').waitFor();
  await reopen();
  await card('Customer Signature').getByText('Complete').waitFor();
  gateway.allow();

  const { invoices } = gateway.store;
  const before = invoices.length;
  gateway.drop('SubmitJobSheet');
  await press('Submit Job Sheet');
  await page.getByText('Jobsheet successfully submitted').waitFor();
  await page.getByTestId('job-status').getByText('Done').waitFor();
  expect(invoices).toHaveLength(before + 1);
  expect(sheet.report.sections).toMatchObject({
    'checks-and-installation': { gasRate: '0.0450' },
    'job-costs': { parts: [{ name: 'Pump', cost: 100 }] },
    'customer-signature': {
      responsiblePersonName: 'Jo Reed',
      signature: {
        signatureDate: '18/03/2026',
        url: expect.stringMatching(/\/jobsheet-receiver-signature-2026-03-18T.*\.png$/),
      },
    },
  });
});

test('a signature that is taken back while it is on its way stays so', async () => {
  const { page, press, card, type, save, sheet } = await openSheet();
  const getStored = () => sheet.report.sections['customer-signature'];
  /** Signs, saves, and takes it back just before the gateway has it. */
  async function signAndReset() {
    const release = await holdUploads(page);
    await press('Get signature');
    await drawSignature(page);
    await press('Sign');
    await page.getByText('Signed 18/03/2026').waitFor();
    await save();
    await card('Customer Signature').click();
    await press('Reset');
    release();
    await expect.poll(getStored).toHaveProperty('signature.url');
  }
  await card('Customer Signature').click();
  await type('Name', 'Jo Reed');
  await signAndReset();
  await press("Can't get signature");
  await save();
  await expect
    .poll(getStored)
    .toEqual({ responsiblePersonName: 'Jo Reed', signature: { signatureDate: '18/03/2026' } });

  await card('Customer Signature').click();
  await press('Reset');
  await signAndReset();
  await save();
  await expect.poll(getStored).toEqual({ responsiblePersonName: 'Jo Reed' });
});

test('on a bad connection the page keeps what was saved, and submits nothing older', async () => {
  const app = await openSheet('filled');
  const { page, gateway, press, reopen, card, type, save, job, sheet } = app;
  const stored = () =>
    (sheet.report.sections['job-report'] as { workCarriedOut?: string }).workCarriedOut;
  const notSaved = page.getByText('Not saved yet');
  const report = async (text: string) => {
    await card('Job Report').click();
    await type('Work carried out', text);
    await save();
  };

  gateway.refuse('SetJobSheetReport', { status: 0 });
  await report('New pump');
  await notSaved.waitFor();
  const release = await holdRequest(page, 'SetJobSheetReport');
  await press('Submit Job Sheet');
  await isGone(notSaved);
  release();
  await notSaved.waitFor();
  expect([sheet.submittedAt, stored()]).not.toContain('New pump');
  expect(sheet.submittedAt).toBeFalsy();
  // Whoever leaves to call the customer isn't asked, and not even the end of the app loses it.
  await press('Back');
  await press('Go to Job Sheet');
  await notSaved.waitFor();
  await reopen();
  await notSaved.waitFor();
  await card('Job Report').click();
  expect(await page.getByRole('textbox', { name: 'Work carried out' }).inputValue()).toBe(
    'New pump',
  );
  await press('Cancel');

  // It goes out with the next, over what the gateway has got since.
  gateway.allow();
  sheet.report.sections.ofThePortal = { seen: true };
  await card('Fixed Price Repair').click();
  await save();
  // The word goes while the save is still on its way.
  await expect.poll(stored).toBe('New pump');
  await isGone(notSaved);

  // "Submit" waits for a save that is still on its way, but not for rates that change nothing.
  gateway.delay('JobInvoicingDetails', 120_000);
  await reopen();
  gateway.delay('SetJobSheetReport', 2000);
  await report('New pump and valve');
  await press('Submit Job Sheet');
  await page.getByText('Jobsheet successfully submitted').waitFor();
  expect(stored()).toBe('New pump and valve');
  expect(job.completedAt).toBeTruthy();
});

test('a section that was changed elsewhere as well holds up no other, and is asked about again', async () => {
  const { page, press, answer, card, type, save, sheet } = await openSheet('filled');
  const { sections } = sheet.report;
  const write = (name: string, changes: object) =>
    void (sections[name] = { ...(sections[name] as object), ...changes });
  await card('Job Report').click();
  await type('Work carried out', 'New pump');
  write('job-report', { workCarriedOut: 'New valve' });
  await save();
  await answer('Cancel', 'Changed meanwhile');

  await card('Customer Signature').click();
  await type('Name', 'Jo Reed');
  await save();
  await expect
    .poll(() => sheet.report.sections['customer-signature'])
    .toMatchObject({ responsiblePersonName: 'Jo Reed' });
  await page.getByText('Not saved yet. Open it and save.').waitFor();
  expect(sheet.report.sections['job-report']).toMatchObject({ workCarriedOut: 'New valve' });

  await press('Submit Job Sheet');
  await answer('Save mine', 'Changed meanwhile');
  await page.getByText('Jobsheet successfully submitted').waitFor();
  expect(sheet.report.sections['job-report']).toMatchObject({ workCarriedOut: 'New pump' });
});

test('without costs it asks first, and says what changes after the submission are for', async () => {
  // Without the flag, too: the other page has no place for these costs, and would submit none.
  const app = await openSheet('filled', { showConsolidatedJobsheets: false });
  const { page, gateway, press, answer, reopen, card, type, save, sheet } = app;
  delete sheet.report.sections['job-costs'];
  await reopen();
  await press('Submit Job Sheet');
  await answer('Cancel', 'Submit without costs?');
  await card('Job Costs').click();
  await press('Add a part');
  await type('Part', 'Pump');
  await type('Cost', '100');
  await page.getByRole('dialog', { name: 'Part', exact: true }).getByText('Save').click();
  await save();
  // The engineer lowers them on another device, and this one hasn't heard of it.
  await expect.poll(() => sheet.report.sections).toHaveProperty('job-costs');
  gateway.delay('JobDetails', 60_000);
  sheet.report.sections['job-costs'] = { parts: [{ key: 'pump', name: 'Pump', cost: 50 }] };
  await press('Submit Job Sheet');
  await page.getByText('The job costs have changed').waitFor();
  await card('Job Costs').getByText('£69').waitFor();
  expect(sheet.submittedAt).toBeFalsy();
  // Costs that are still on their way bring along what the other device has made of them.
  await card('Job Costs').click();
  await press('Add a labour item');
  await type('Description', 'Fit the pump');
  await type('Hours', '2');
  await page.getByRole('dialog', { name: 'Labour Item' }).getByText('Save').click();
  sheet.report.sections['job-costs'] = {};
  const release = await holdRequest(page, 'JobSheetReport');
  await save();
  await press('Submit Job Sheet');
  release();
  await card('Job Costs').getByText('£115.2').waitFor();
  gateway.allow();
  await press('Submit Job Sheet');
  await page.getByText('Jobsheet successfully submitted').waitFor();
  await press('Go to Job Sheet');
  await page.getByText('Submitted on 18 March. Changes count once you submit again.').waitFor();
});

test('a page whose job the partner takes away says so at the next save, and closes', async () => {
  const { page, gateway, press, card, type, job } = await openSheet('filled');
  await card('Job Report').click();
  // What is still being asked would find the job gone, and close the page before the save.
  await awaitAnswers(page);
  gateway.store.jobs = gateway.store.jobs.filter((each) => each !== job);
  await type('Work carried out', 'New pump');
  await press('Save');
  await page.getByText("Job doesn't exist.").waitFor();
  await isGone(page.getByTestId('consolidated-job-sheet-screen'));
});
