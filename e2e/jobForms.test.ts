import { expect, test } from 'vitest';
import { holdRequest, useApp } from './app';
import { findBookedJob, openJob } from './jobs';

const openApp = useApp();

async function open(kind: 'private' | 'repair', flags?: Record<string, boolean>) {
  const app = await openApp({ flags });
  const job = findBookedJob(app.gateway, kind);
  await openJob(app, job);
  return { ...app, job };
}

test('a job moves to a customer who is added on the way', async () => {
  const app = await open('private');
  const { page, gateway, job } = app;
  const edit = page.getByRole('button', { name: 'Edit' });
  const save = page.getByTestId('header-button-save-job-button');
  await edit.click();
  await page.getByTestId('choose-jobtype-button').click();
  await page.getByRole('radio', { name: 'Powerflush' }).click();

  await page.getByTestId('choose-customer-button').click();
  await page.getByRole('button', { name: 'Add New Contact' }).click();
  await page.getByLabel('Contact Name').fill('Olive Marsh');
  await page.getByRole('button', { name: 'Save' }).click();

  await page.getByTestId('job-card-contact-name').getByText('Olive Marsh').waitFor();
  await save.click();
  await page.getByText('Job successfully updated').waitFor();
  expect(job).toMatchObject({
    type: { name: 'powerflush' },
    contactList: [{ fullName: 'Olive Marsh' }],
    address: null,
  });

  // She gets an address later. The form shows it, so it is the job's.
  const { customers } = gateway.store;
  const { customerAddresses } = customers.find(
    ({ contact }) => contact.fullName === 'Olive Marsh',
  )!;
  customerAddresses.push(customers[0].customerAddresses[0]);
  const { address } = customerAddresses[0];
  await openJob(app, job);
  await edit.click();
  await page.getByText(address.line1!).waitFor();
  await save.click();
  await expect.poll(() => job.address).toEqual(address);
});

test('a type that was set back while it was being saved leaves the one that another phone has chosen', async () => {
  const { page, gateway, press, job } = await open('private');
  const { type } = gateway.store.jobs.find((each) => each.type.name === 'heating_repair')!;
  const save = page.getByTestId('header-button-save-job-button');
  async function choose(name: string) {
    await press('Edit');
    await page.getByTestId('choose-jobtype-button').click();
    await page.getByRole('radio', { name, exact: true }).click();
  }
  await choose('Powerflush');
  const release = await holdRequest(page, 'JobInfo', 1);
  await save.click();
  await press('Back');
  await choose('Boiler Service');
  await save.click();
  job.type = type;
  release();
  await save.waitFor({ state: 'detached' });
  expect(job.type.name).toBe('heating_repair');
});

test('a new job is made once, also when nobody knows whether it was saved', async () => {
  const { page, gateway } = await openApp({ flags: { showNewCreateJobFlow: false } });
  const { jobs, customers } = gateway.store;
  const before = jobs.length;
  const customer = customers.find(({ customerAddresses }) => customerAddresses.length === 1)!;
  const save = page.getByTestId('header-button-save-job-button');
  await page.getByTestId('add-new-button').click();
  await page.getByRole('button', { name: 'Job', exact: true }).click();
  await save.click();
  await page.getByText('You must select a customer').waitFor();
  await page.getByTestId('choose-customer-button').click();
  await page.getByTestId('contact-item').filter({ hasText: customer.contact.fullName }).click();

  gateway.drop('SetJobDetails');
  gateway.refuse('PaginatedJobs');
  await save.click();
  await page.getByText("No answer. Save again: the job won't be made twice").waitFor();
  await page.getByTestId('choose-jobtype-button').click();
  await page.getByRole('radio', { name: 'Plumbing' }).click();
  gateway.allow();
  await save.click();
  await page.getByRole('heading', { name: 'Job Details' }).first().waitFor();
  expect(jobs).toHaveLength(before + 1);
  expect(jobs.at(-1)!.type.name).toBe('plumbing_repair');
});

test('a note that was not saved stays in its form, and leaving asks', async () => {
  const { page, gateway, press, answer, job } = await open('private');
  const note = page.getByRole('textbox', { name: 'Personal Notes' });
  await page.getByText('Personal Notes', { exact: true }).click();
  await note.fill('Ring first, the dog is loose');

  gateway.refuse('SetJobNotes', { times: 1 });
  await press('Save');
  await page.getByText('Failed to save note').waitFor();
  await press('Cancel');
  await answer('Cancel');
  const browserAsks = page.waitForEvent('dialog');
  const reload = page.evaluate(() => location.reload());
  await (await browserAsks).dismiss();
  await reload;
  await press('Save');
  await page.getByText('Note successfully saved').waitFor();
  expect(job.notes).toBe('Ring first, the dog is loose');

  // What is set back, though its answer got lost, is a change.
  await page.getByText('Personal Notes', { exact: true }).first().click();
  await note.fill('');
  gateway.drop('SetJobNotes', 3);
  await press('Save');
  await page.getByText('Failed to save note').waitFor();
  await note.fill('Ring first, the dog is loose');
  await press('Save');
  await note.waitFor({ state: 'detached' });
  expect(job.notes).toBe('Ring first, the dog is loose');
});

test('a save that hangs ends without a word once the engineer has saved something newer', async () => {
  const { page, press, job } = await open('private');
  const write = async (text: string) => {
    await page.getByText('Personal Notes', { exact: true }).first().click();
    await page.getByRole('textbox', { name: 'Personal Notes' }).fill(text);
    await press('Save');
  };
  await holdRequest(page, 'SetJobNotes', 1);
  await write('Key is under the mat');
  await press('Cancel');

  await write('Key is with the neighbour');
  const toast = page.getByTestId('toast-message');
  await toast.getByText('Note successfully saved').waitFor();
  await page.clock.runFor(30_000);
  await expect.poll(() => toast.count()).toBe(0);
  expect(job.notes).toBe('Key is with the neighbour');

  await page.getByText('Personal Notes', { exact: true }).first().click();
  const note = page.getByRole('textbox', { name: 'Personal Notes' });
  await page.clock.runFor(1000);
  expect(await note.inputValue()).toBe('Key is with the neighbour');
});

test("a repair's costs are approved within the limit that its answers set", async () => {
  const { page, gateway, job } = await open('repair', { showCostPreApproval: true });
  const answer = (name: string) => page.getByRole('radio', { name }).click();
  const cost = page.getByLabel(/total cost of the parts/);
  const refusal = page.getByText(/unable to automatically authorise/);
  await page.getByTestId('cost-pre-approval-card').click();
  await answer('Yes');
  await answer('Yes');
  await answer('Ideal');
  await answer('Yes');
  await cost.focus();
  // A browser selects the field's text only now, and would do so amid quick typing.
  await page.evaluate(() => new Promise((selected) => setTimeout(selected)));
  await cost.pressSequentially('1,250');
  await refusal.waitFor();

  await page.getByRole('button', { name: /Boiler Make/ }).click();
  await answer('Worcester Bosch');
  await answer('Yes');
  expect(await cost.inputValue()).toBe('');
  await cost.fill('250');
  gateway.drop('SetJobCostsPreApproval', 3);
  await page.getByTestId('submit-request-button').click();
  await page.getByText('Authorised, Worcester Bosch, £250.00').waitFor();
  expect(job.costsPreApproval).not.toHaveProperty('validCost200');
});
