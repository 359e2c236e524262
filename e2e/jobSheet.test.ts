import type { Locator, Page } from 'playwright-core';
import { expect, test } from 'vitest';
import {
  awaitAnswers,
  drawSignature,
  endLineAfter,
  holdAnswer,
  holdRequest,
  pollEvents,
  useApp,
  type App,
} from './app';
import { fillIn, jobCards, openJob } from './jobs';
import { followLink } from './navigator';

const openApp = useApp();

const PHOTO = 'gateway/server/pictures/photo.jpg';

const sheets = { service: 'jobsheet-boiler-service', repair: 'jobsheet-repair' };

/** The sheet of one of today's jobs, which nobody has touched yet. */
async function openSheet(kind: keyof typeof sheets, progress?: 'half' | 'filled') {
  const app = await openApp({ flags: { newNotesField: false } });
  const { gateway, press } = app;
  const job = gateway.store.jobs.find(
    ({ jobSheet, appointment, startedAt }) =>
      jobSheet?.definitionId === sheets[kind] &&
      appointment.windowStart?.startsWith('2026-03-18') &&
      !startedAt,
  )!;
  if (progress) gateway.fillJobSheet(job.id, progress);
  await openJob(app, job);
  await press('Go to Job Sheet');
  await app.page.getByTestId('job-sheet-view').waitFor();
  return { ...app, ...fill(app), job, sheet: job.jobSheet! };
}

function fill({ page, press }: App) {
  const { find, ...others } = fillIn(page);
  async function save() {
    await press('Save');
    await isClosed(page);
  }
  return {
    ...others,
    find: (field: string, typed: string, choice: string) => find(`${field}-input`, typed, choice),
    save,
  };
}

const isClosed = (page: Page) =>
  page.getByRole('button', { name: 'Save', exact: true }).waitFor({ state: 'detached' });

/** The card of a section, by its type. */
const card = (page: Page, type: string): Locator => page.getByTestId(`${type}-summary`);

test('a boiler service, from the way there to the payment request', async () => {
  const app = await openSheet('service');
  const { page, press, answer, choose, type, find, save, job, sheet } = app;
  await press('Start travel to the job');
  await press('Hide job address');
  await press('Submit job sheet');
  await page.getByText('Job sheet is not completed').waitFor();

  await press('START System Information');
  await find('system-type', 'com', 'Combi');
  await find('manufacturer', 'Vokera', 'Other: Vokera');
  await find('model', 'Linea', 'Other: Linea');
  await type('Year installed', '2009');
  await choose('Where is the boiler?', 'Loft');
  await choose('Fuel', 'LPG');
  await save();
  await expect.poll(() => job.startedAt).toBeTruthy();

  await press('START Checks');
  for (const check of ['CO alarm', 'Safety device(s)', 'Ventilation', 'Flue', 'Magnet filter'])
    await choose(check, 'Pass');
  await save();
  await press('EDIT Checks (5 / 15)');
  await choose('Condensate trap', 'N/A');
  await choose('Installation & supply pipework', 'Pass');
  await choose('Gas tightness test', 'Pass');
  await choose('Fan pull test', 'Pass');
  await type('Operating pressure: reading', '20,1');
  await choose('Operating pressure', 'Pass');
  await choose('Combustion analyser min', 'N/A');
  await choose('Combustion analyser max', 'N/A');
  await save();

  await press('START Job Outcome');
  await choose('Service result', 'Immediately dangerous');
  for (const tick of await page.getByRole('checkbox').all()) await tick.click();
  await page.getByRole('button', { name: 'Service result' }).click();
  await choose('Service result', 'At risk');
  await save();

  await press('START Service Notes');
  await choose('Service record in the boiler logbook filled in?', 'Yes');
  await type('Work carried out', 'Cleaned the burner');
  await save();

  await press('Get signature');
  await press('Customer signature');
  await press('Sign');
  await page.getByText('Signature missing').waitFor();
  await drawSignature(page);
  await press('Sign');
  await page.getByText('Customer has signed').waitFor();
  await save();

  // Left while it is on its way: nothing can be added there either.
  const release = await holdRequest(page, 'SubmitJobSheet');
  await press('Submit job sheet');
  await answer('OK', 'Submit Job Sheet?');
  await press('Back');
  await press('Go to Job Sheet');
  const changes = page.getByRole('button', { name: /^(EDIT|START|Reset)/ });
  await card(page, 'boiler-checks').waitFor();
  expect([await changes.count(), sheet.submittedAt]).toEqual([0, null]);
  release();
  await page.getByText('Job sheet has been submitted').waitFor();
  expect(await changes.count()).toBe(0);
  expect(sheet.submittedAt).toBeTruthy();
  expect(sheet.report.sections).toMatchObject({
    'system-information': { manufacturer: 'Vokera', isOtherManufacturer: true, fuel: 'lpg' },
    checks: { coAlarm: 'PASS', condensateTrap: 'N/A', operatingPressureReading: '20.1' },
    notes: { serviceDate: '2026-03-18', workCarriedOut: 'Cleaned the burner' },
    'customer-signature': { customerName: job.contactList[0].fullName },
  });
  expect(sheet.report.sections['job-outcome']).toEqual({
    serviceResult: 'AT RISK',
    hasCustomerBeenToldBoilerNeedsRepairBeforeUse: true,
    doesBoilerHaveDangerLabel: true,
  });

  await page.getByTestId('tab-calendar').click();
  await jobCards(page, job.contactList[0].fullName).getByText('Done').waitFor();
});

test('a repair with appliances, costs and photos is paid once, though nobody heard the answer', async () => {
  const app = await openSheet('repair');
  const { page, gateway, press, answer, choose, type, find, save, job, sheet } = app;
  await press('START Fault');
  await choose('Was the fault resolved by phone?', 'No');
  await choose('When was the call-out?', 'Normal hours');
  await choose('Type of fault', 'Water leak');
  await type('Symptoms', 'Drips');
  await save();

  await press('START System Information');
  await find('system-type', 'com', 'Combi');
  await find('manufacturer', 'bax', 'Baxi');
  await find('model', 'avan', 'Avanta');
  await find('variant', '35', '35c Exclusive');
  await type('Year installed', '2019');
  await choose('Where is the boiler?', 'Loft');
  await choose('Fuel', 'Natural gas');
  await save();
  await card(page, 'boiler-system-information').getByText('GC 4728805').waitFor();

  for (const appliance of ['Hob', 'Cooker']) {
    await press('ADD Appliance');
    await find('appliance-type', appliance, appliance);
    await find('manufacturer', 'Stoves', 'Other: Stoves');
    await choose('Visual condition', 'Pass');
    await choose('Working pressure', 'N/A');
    await choose('Is the appliance safe to use?', 'Yes');
    await save();
  }
  const appliances = page.getByRole('button', { name: /^EDIT Appliance/ });
  await appliances.last().click();
  await find('model', 'Richmond', 'Other: Richmond');
  await save();
  await appliances.first().click();
  await press('Delete Appliance');
  await answer('Delete', 'Delete Appliance');
  await isClosed(page);
  await expect.poll(() => appliances.count()).toBe(1);

  await press('START Job Outcome');
  await choose('Service result', 'Safe');
  await save();

  await press('EDIT Job Costs');
  await press('Add a labour item');
  await type('Labour 1: description', 'Seal the pump');
  await type('Labour 1: hours', '1,5');
  await press('Add a part');
  await type('Part 1: name', 'Pump seal');
  await type('Part 1: cost', '10');
  await save();

  await press('START Further Work');
  await choose('Is further work needed?', 'No');
  await save();

  await press('Add photo');
  const chooser = page.waitForEvent('filechooser');
  await press('Camera roll');
  await (await chooser).setFiles(PHOTO);
  await type('Description of photo 1', 'The new seal');
  await page.getByLabel('Uploading image').waitFor({ state: 'detached' });
  await save();
  await card(page, 'photo-upload').getByText('1 photo added').waitFor();

  await press('START Engineer Declaration');
  await choose('Do you agree to sign this job sheet electronically?', 'Yes');
  await type('Your name', 'Sam Hartley');
  await type('Your gas licence number', '1234567');
  await save();

  await press("Can't get signature");
  await page.getByText('Customer has not signed the job sheet').waitFor();

  // Nobody asks again for what is still on its way.
  await awaitAnswers(page);
  // Taken up again, the phone asks for the job, and hears only later how it was then.
  const isAsked = page.waitForRequest((asked) =>
    Boolean(asked.postData()?.includes('"JobDetails"')),
  );
  const release = await holdAnswer(page, 'JobDetails', 1);
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  const late = (await isAsked).response();
  const { invoices } = gateway.store;
  const before = invoices.length;
  gateway.drop('SubmitJobSheet');
  await press('Submit job sheet');
  await answer('OK');
  await page.getByText('Job sheet has been submitted').waitFor();
  release();
  await late;
  expect(invoices).toHaveLength(before + 1);
  expect(job.completedAt).toBeTruthy();
  expect(sheet.report.sections).toMatchObject({
    appliances: { items: [{ applianceType: 'Cooker', manufacturer: 'Stoves', model: 'Richmond' }] },
    'job-costs': {
      rateType: 'normal',
      labour: [{ name: 'Seal the pump', hours: '1.5' }],
      parts: [{ name: 'Pump seal', cost: '10' }],
    },
    photos: { photos: [{ description: 'The new seal' }] },
  });

  // The job's own card says so, too, before anything is fetched again.
  gateway.delay('JobInfo', 60_000);
  await press('Back');
  await page.getByText('Completed on').waitFor();
});

test('on a bad connection every section that was typed is stored, or still there', async () => {
  const app = await openSheet('service', 'half');
  const { page, gateway, press, choose, type, save, job, sheet } = app;
  const saved = () => sheet.report.sections;

  // Nothing got through, however often it was tried.
  gateway.refuse('SetJobSheetReport', { status: 0 });
  await press('START Job Outcome');
  await choose('Service result', 'Safe');
  await type('Problem description', 'None');
  await press('Save');
  await page.getByText('Failed to save section').waitFor();
  gateway.allow();
  await save();
  expect(saved()['job-outcome']).toEqual({ serviceResult: 'SAFE', problemDescription: 'None' });

  // Everything got through but the answers.
  gateway.drop('SetJobSheetReport', 9);
  await press('EDIT Checks (7 / 15)');
  await choose('Magnet filter', 'Pass');
  await save();
  gateway.allow();
  expect(saved().checks).toMatchObject({ magnetFilter: 'PASS', flue: 'FAIL' });

  // Two sections, one right after the other; nobody waits for the first.
  const release = await holdRequest(page, 'SetJobSheetReport');
  await press('EDIT Job Outcome');
  await type('Problem description', 'Noisy pump');
  await press('Save');
  await press('Cancel');
  await press('START Service Notes');
  await type('Work carried out', 'Bled the pump');
  await press('Save');
  release();
  await isClosed(page);
  expect(saved()).toMatchObject({
    'job-outcome': { problemDescription: 'Noisy pump' },
    notes: { workCarriedOut: 'Bled the pump' },
  });

  // The same one twice: nobody else has changed it meanwhile.
  const releaseBoth = await holdRequest(page, 'SetJobSheetReport');
  const describe = async (problem: string) => {
    await press('EDIT Job Outcome');
    await type('Problem description', problem);
    await press('Save');
  };
  await describe('Noisy fan');
  await press('Cancel');
  await describe('Loose fan');
  releaseBoth();
  await isClosed(page);
  expect(saved()['job-outcome']).toMatchObject({ problemDescription: 'Loose fan' });

  // Left while it was being saved, which then failed: it waits in its form.
  gateway.refuse('SetJobSheetReport', { status: 0 });
  await press('EDIT Job Outcome');
  await type('Problem description', 'Quiet pump');
  await press('Save');
  await press('Cancel');
  await press('EDIT Job Outcome');
  await expect
    .poll(() => page.getByRole('textbox', { name: 'Problem description' }).inputValue())
    .toBe('Quiet pump');
  gateway.allow();
  await save();
  expect(saved()['job-outcome']).toMatchObject({ problemDescription: 'Quiet pump' });

  // The phone ended the app before the save had got through: it is still there, and is asked for.
  gateway.delay('SetJobSheetReport', 60_000);
  await press('EDIT Job Outcome');
  await type('Problem description', 'New pump');
  await press('Save');
  await press('Cancel');
  await isClosed(page);
  await openJob(app, job);
  await press('Go to Job Sheet');
  await press('Submit job sheet');
  await page.getByText('Job Outcome: not saved yet').waitFor();
  await press('EDIT Job Outcome');
  await expect
    .poll(() => page.getByRole('textbox', { name: 'Problem description' }).inputValue())
    .toBe('New pump');
});

test('of two saves of one section that was changed elsewhere as well only the newer one asks', async () => {
  const { page, press, answer, choose, sheet } = await openSheet('service', 'half');
  const { sections } = sheet.report;
  const edit = () => page.getByRole('button', { name: /^EDIT Checks/ }).click();
  await edit();
  await choose('Magnet filter', 'Pass');
  const release = await holdRequest(page, 'JobSheetReport', 1);
  await press('Save');
  await press('Cancel');
  await edit();
  await choose('Condensate trap', 'Pass');
  await press('Save');
  sections.checks = { ...(sections.checks as object), magnetFilter: 'FAIL', coAlarm: 'FAIL' };
  release();
  await answer('Save mine', 'Changed meanwhile');
  await isClosed(page);
  expect(await page.getByRole('alertdialog').count()).toBe(0);
  expect(sheet.report.sections.checks).toMatchObject({
    magnetFilter: 'PASS',
    condensateTrap: 'PASS',
    coAlarm: 'FAIL',
  });
});

test('a fault fixed by phone costs no parts, neither unsaved ones nor those opened while it is being saved', async () => {
  const app = await openSheet('repair', 'filled');
  const { page, gateway, press, answer, choose, type, save, sheet } = app;
  const editCosts = () => page.getByRole('button', { name: /^EDIT Job Costs/ }).click();
  gateway.refuse('SetJobSheetReport', { status: 0 });
  await editCosts();
  await press('Add a part');
  await type('Part 3: name', 'Pump');
  await type('Part 3: cost', '99');
  await press('Save');
  await page.getByText('Failed to save section').waitFor();
  await press('Cancel');

  gateway.allow();
  const release = await holdRequest(page, 'SetJobSheetReport');
  const editFault = async (byPhone: string) => {
    await page.getByRole('button', { name: /^EDIT Fault/ }).click();
    await page.getByRole('button', { name: /^Was the fault resolved/ }).click();
    await choose('Was the fault resolved by phone?', byPhone);
  };
  await editFault('Yes');
  await type('What did you advise?', 'Restart the boiler');
  await press('Save');
  await answer('Cancel', 'Delete labour and parts?');
  expect(sheet.report.sections['job-costs']).toHaveProperty('labour');
  await press('Save');
  await answer('Delete');
  await press('Cancel');
  await editCosts();
  release();
  await save();
  expect(sheet.report.sections['job-costs']).toEqual({ rateType: 'phone_fix' });

  // Not by phone after all: then there is nothing to pay for yet.
  await editFault('No');
  await choose('When was the call-out?', 'Normal hours');
  await save();
  await press('Submit job sheet');
  await page.getByText(/^Not complete: Job Costs\.\s+The job costs come to £0/).waitFor();
});

test('a job done out of hours is paid so also after a failed save, until the engineer takes it back', async () => {
  const app = await openSheet('repair', 'filled');
  const { page, gateway, press, save, job, sheet } = app;
  const costs = () => sheet.report.sections['job-costs'];
  const box = page.getByRole('checkbox', { name: 'Job completed out of hours' });
  const open = async (rate: string) => {
    job.rateCard!.invoicingRateId = rate;
    await openJob(app, job);
    await press('Go to Job Sheet');
    await page.getByRole('button', { name: /^EDIT Job Costs/ }).click();
  };
  Object.assign(costs()!, { labour: [{ name: 'Trace the leak', hours: '1' }] });

  await open('rate-repair-ooh');
  gateway.refuse('SetJobSheetReport', { status: 0 });
  await box.click();
  await press('Save');
  await page.getByText('Failed to save section').waitFor();
  await press('Cancel');
  gateway.allow();
  await open('rate-repair-ooh');
  await save();
  expect(costs()).toMatchObject({ rateType: 'ooh' });

  // The partner says otherwise by now.
  await open('rate-repair-normal');
  await box.click();
  await page.getByText(/^£48/).first().waitFor();
  await box.click();
  await box.click();
  await save();
  expect(costs()).toMatchObject({ rateType: 'normal' });
});

test('what the app puts in by itself is stored, also when nothing else was typed', async () => {
  const { page, save, sheet } = await openSheet('repair', 'filled');
  const system = sheet.report.sections['system-information'] as object;
  // The partner's word for the boiler, which nobody has looked at yet.
  sheet.report.sections['system-information'] = { ...system, notCaptured: true };
  await page.reload();
  await page.getByRole('button', { name: /^EDIT System Information/ }).click();
  await save();
  expect(sheet.report.sections['system-information']).toEqual({ ...system, notCaptured: false });
});

test('a repair by the hour needs labour, one at a fixed price none', async () => {
  const { page, press, save, job, sheet } = await openSheet('repair', 'filled');
  const missing = card(page, 'repairs-job-costs').getByText('Please complete all fields');
  const edit = () => page.getByRole('button', { name: /^EDIT Job Costs/ }).click();
  await edit();
  const rows = page.getByRole('button', { name: /^Delete Labour/ });
  await rows.first().waitFor();
  while ((await rows.count()) > 0) await rows.first().click();
  await save();
  await missing.waitFor();

  job.rateCard = structuredClone(job.rateCard)!;
  for (const rate of job.rateCard.invoicingDetails!.rates) rate!.unit = 'job';
  const release = await holdAnswer(page, 'JobInvoicingDetails');
  await page.reload();
  await edit();
  await press('Save');
  await page.getByText("Labour: The job's rates haven't loaded yet").waitFor();
  release();
  await page.getByText('Fixed rate').filter({ visible: true }).last().waitFor();
  await save();
  await missing.waitFor({ state: 'detached' });
  expect(sheet.report.sections['job-costs']).toMatchObject({ labour: [] });
});

test('a link that opens another page leaves what was typed in its section', async () => {
  const { page, press, type, job } = await openSheet('service', 'half');
  await press('START Service Notes');
  await type('Work carried out', 'Cleaned the burner');

  await followLink(page, job.id);
  await isClosed(page);

  await press('Go to Job Sheet');
  await press('START Service Notes');
  const notes = page.getByRole('textbox', { name: 'Work carried out' });
  await expect.poll(() => notes.inputValue()).toBe('Cleaned the burner');
});

test('an answer that was taken back leaves nothing unsaved', async () => {
  const { page, press, answer, choose, type, sheet } = await openSheet('repair', 'filled');
  sheet.report.sections['job-outcome'] = { serviceResult: 'AT RISK' };
  await page.reload();
  const question = 'Was the fault resolved by phone?';
  const unfold = () => page.getByRole('button', { name: question }).click();
  await page.getByRole('button', { name: /^EDIT Fault/ }).click();
  await unfold();
  await choose(question, 'Yes');
  await type('What did you advise?', 'Restart the boiler');
  await unfold();
  await choose(question, 'No');
  await press('Cancel');
  await isClosed(page);

  await press('EDIT Job Outcome');
  const tick = page.getByRole('checkbox', { name: /visible Danger/ });
  await tick.click();
  await tick.click();
  await press('Cancel');
  await isClosed(page);
  await press('Submit job sheet');
  await answer('Cancel', 'Submit Job Sheet?');
});

test('notes of another day that start anew bear the date of today', async () => {
  const { page, gateway, press, answer, type, job } = await openSheet('service');
  await press('START Service Notes');
  await type('Work carried out', 'Cleaned the burner');
  await followLink(page, job.id);
  gateway.setDay('2026-03-20T08:30:00');
  await page.clock.setSystemTime('2026-03-20T08:30:00');
  await press('Go to Job Sheet');
  await press('START Service Notes');
  await press('Start anew');
  await answer('Yes', 'Start anew?');
  const day = page.getByRole('textbox', { name: 'Date of service' });
  await expect.poll(() => day.inputValue()).toBe('20-03-2026');
});

test('a new appliance without an answer waits behind "ADD", and the sheet says so', async () => {
  const { page, gateway, press, find, choose, save, sheet } = await openSheet('repair', 'filled');
  gateway.refuse('SetJobSheetReport', { status: 0 });
  await press('ADD Appliance');
  await find('appliance-type', 'Cooker', 'Cooker');
  await press('Save');
  await page.getByText('Failed to save section').waitFor();
  await press('Cancel');
  gateway.allow();
  const note = page.getByText('Not saved yet. Press "ADD", then "Continue".', { exact: true });
  await note.waitFor();
  await press('Submit job sheet');
  await page.getByText('Appliance: not saved yet. Press "ADD"').waitFor();

  await press('ADD Appliance');
  await press('Continue');
  await choose('Visual condition', 'Pass');
  await save();
  await note.waitFor({ state: 'detached' });
  expect(sheet.report.sections.appliances).toMatchObject({
    items: [{}, {}, { applianceType: 'Cooker', visualCondition: 'PASS' }],
  });
});

test('an appliance that was deleted elsewhere comes back whole, or not at all', async () => {
  const { page, press, answer, type, sheet } = await openSheet('repair', 'filled');
  const { appliances } = sheet.report.sections as { appliances: { items: object[] } };
  const [boiler, hob] = appliances.items;
  await page
    .getByRole('button', { name: /^EDIT Appliance/ })
    .last()
    .click();
  await type('Notes', 'Needs a new seal');
  appliances.items = [boiler];
  await press('Save');
  await answer('Cancel', 'Deleted meanwhile');
  expect(appliances.items).toEqual([boiler]);
  await press('Save');
  await answer('Save mine', 'Deleted meanwhile');
  await isClosed(page);
  expect(sheet.report.sections.appliances).toEqual({
    items: [boiler, { ...hob, applianceNotes: 'Needs a new seal' }],
  });
});

test.each(['jobsheet-repair', 'jobsheet-consolidated'])(
  'what the partner has to say stands on a %s',
  async (definitionId) => {
    const app = await openApp();
    const { page, gateway, press } = app;
    const { id, job, disputes } = gateway.store.invoices.find((invoice) =>
      invoice.disputes.some(({ isAcceptable, acceptedAt }) => isAcceptable && !acceptedAt),
    )!;
    job!.jobSheet!.definitionId = definitionId;
    const submit = page.getByRole('button', { name: /^Submit job sheet/i });
    const signature = page.getByRole('heading', { name: /^Customer Signature/i });
    await openJob(app, job!);
    await press('Go to Job Sheet');
    await signature.waitFor();
    await page.getByText('from the customer').waitFor();
    await page.getByText(disputes[0].message!).waitFor();

    gateway.drop('AcceptDispute');
    await press('Accept compromise');
    await page.getByText('Dispute is being resolved').waitFor();
    expect(disputes[0].acceptedAt).toBeTruthy();

    await press('Reply');
    await pollEvents(app, 'Dispute Reply Button Clicked').toEqual([
      { invoice_id: id, dispute_id: disputes[0].id },
    ]);

    await press('Back');
    job!.completedBy = 'partner';
    await press('Go to Job Sheet');
    await page.getByText('This job was completed in the web portal').waitFor();
    expect([await signature.count(), await submit.count()]).toEqual([0, 0]);
  },
);

test('a job that the partner takes away closes its sheet, and the open section says why', async () => {
  const { page, gateway, press, answer, type, job } = await openSheet('service', 'filled');
  await press('EDIT Service Notes (8 / 8)');
  gateway.store.jobs = gateway.store.jobs.filter((each) => each !== job);
  await type('Work carried out', 'Cleaned the burner');
  await press('Save');
  await page.getByText("Job doesn't exist.").waitFor();
  await press('Cancel');
  await answer('Yes');
  await page.getByTestId('job-sheet-view').waitFor({ state: 'detached' });
});

test('what got through unheard is taken back, also beside answers that are stored otherwise than typed', async () => {
  const { page, press, choose, type, save, sheet } = await openSheet('repair');
  const question = 'Was the fault resolved by phone?';
  await press('START Fault');
  await choose(question, 'Yes');
  await type('What did you advise?', 'Restart the boiler');
  await page.getByRole('button', { name: question }).click();
  await choose(question, 'No');
  await choose('When was the call-out?', 'Normal hours');
  await choose('Type of fault', 'Water leak');
  await type('Date reported', '5/3/2026');
  await type('Symptoms', 'Drips');
  // Another phone has stored that meanwhile.
  sheet.report.sections.fault = { faultCode: 'E119' };
  const mendLine = await endLineAfter(page, 'SetJobSheetReport');
  await press('Save');
  await page.getByText('Failed to save section').waitFor();
  expect(sheet.report.sections.fault).toHaveProperty('symptoms', 'Drips');

  await mendLine();
  await type('Symptoms', '');
  await save();
  expect(sheet.report.sections.fault).toEqual({
    resolvedByPhone: 'NO',
    calloutTime: 'normal',
    faultType: 'Water leak',
    faultCode: 'E119',
    dateReported: '2026-03-05',
  });
});

test('answers that a "No" hides come back with "Yes", and hold no sheet back after a save that got through unheard', async () => {
  const { page, gateway, press, answer, choose, save, sheet } = await openSheet('repair', 'filled');
  const work = {
    furtherWorkNeeded: 'YES',
    labour: [{ name: 'Flush', hours: '2' }],
    totalCost: '250',
  };
  sheet.report.sections['further-work'] = { ...work, boilerRelated: 'NO', validCost300: 'YES' };
  await page.reload();
  const failure = page.getByText('Failed to save section');
  const edit = () => page.getByRole('button', { name: /^EDIT Further Work/ }).click();
  const change = async (question: string, choice: string) => {
    await page.getByRole('button', { name: question }).click();
    await choose(question, choice);
  };
  gateway.refuse('SetJobSheetReport', { status: 0 });
  await edit();
  await change('Is further work needed?', 'No');
  await press('Save');
  await failure.waitFor();
  await press('Cancel');
  gateway.allow();

  await edit();
  await change('Is further work needed?', 'Yes');
  await save();

  await edit();
  await change('Is the work on the boiler itself?', 'Yes');
  await choose('Is the total less than £200 including VAT?', 'No');
  const mendLine = await endLineAfter(page, 'SetJobSheetReport');
  await failure.waitFor({ state: 'detached' });
  await press('Save');
  await failure.waitFor();
  await mendLine();
  await press('Cancel');
  // The page asks again what is stored.
  await page.getByText('Not saved yet').waitFor({ state: 'detached' });
  await press('Submit job sheet');
  await answer('OK', 'Submit Job Sheet?');
  await page.getByText('Job sheet has been submitted').waitFor();
  expect(sheet.report.sections['further-work']).toEqual({
    ...work,
    boilerRelated: 'YES',
    validCost200: 'NO',
  });
});
