import { expect, test } from 'vitest';
import { useApp } from './app';

const openApp = useApp();

type Opening = { flags?: Record<string, boolean>; kind: 'private' | 'repair' };

/** An open job's own screen, reached by a link. */
async function openJob({ flags, kind }: Opening) {
  const { page, gateway } = await openApp({ flags });
  const job = gateway.store.jobs.find(
    ({ partner, type, appointment, completedAt }) =>
      !completedAt &&
      appointment.windowStart &&
      (partner.slug === 'private' ? kind === 'private' : type.group === kind),
  )!;
  await page.getByRole('tab').first().waitFor();
  await page.goto(`${gateway.url}/job/${job.id}`);
  return { page, gateway, job };
}

test('a job moves to a customer who is added on the way', async () => {
  const { page, job } = await openJob({ kind: 'private' });
  await page.getByRole('button', { name: 'Edit' }).click();
  await page.getByTestId('choose-jobtype-button').click();
  await page.getByRole('radio', { name: 'Powerflush' }).click();

  await page.getByTestId('choose-customer-button').click();
  await page.getByRole('button', { name: 'Add New Contact' }).click();
  await page.getByLabel('Contact Name').fill('Olive Marsh');
  await page.getByRole('button', { name: 'Save' }).click();

  await page.getByTestId('job-card-contact-name').getByText('Olive Marsh').waitFor();
  await page.getByTestId('header-button-save-job-button').click();
  await page.getByText('Job successfully updated').waitFor();
  expect(job).toMatchObject({
    type: { name: 'powerflush' },
    contactList: [{ fullName: 'Olive Marsh' }],
    address: null,
  });
}, 30_000);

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
  gateway.refuse('PaginatedJobs', { times: 1 });
  await save.click();
  await page.getByText("No answer. Save again: the job won't be made twice").waitFor();
  await page.getByTestId('choose-jobtype-button').click();
  await page.getByRole('radio', { name: 'Plumbing' }).click();
  await save.click();
  await page.getByRole('heading', { name: 'Job Details' }).first().waitFor();
  expect(jobs).toHaveLength(before + 1);
  expect(jobs.at(-1)!.type.name).toBe('plumbing_repair');
}, 30_000);

test('a note that was not saved stays in its form, and leaving asks', async () => {
  const { page, gateway, job } = await openJob({ kind: 'private' });
  const note = page.getByRole('textbox', { name: 'Personal Notes' });
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await page.getByText('Personal Notes', { exact: true }).click();
  await note.fill('Ring first, the dog is loose');

  gateway.refuse('SetJobNotes', { times: 1 });
  await press('Save');
  await page.getByText('Failed to save note').waitFor();
  await press('Cancel');
  await page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click();
  await press('Save');
  await page.getByText('Note successfully saved').waitFor();
  expect(job.notes).toBe('Ring first, the dog is loose');
}, 30_000);

test("a repair's costs are approved within the limit that its answers set", async () => {
  const { page, job } = await openJob({ kind: 'repair', flags: { showCostPreApproval: true } });
  const answer = (name: string) => page.getByRole('radio', { name }).click();
  const cost = page.getByLabel(/total cost of the parts/);
  const refusal = page.getByText(/unable to automatically authorise/);
  await page.getByTestId('cost-pre-approval-card').click();
  await answer('Yes');
  await answer('Yes');
  await answer('Ideal');
  await answer('Yes');
  await cost.fill('250');
  await refusal.waitFor();

  await page.getByRole('button', { name: /Boiler Make/ }).click();
  await answer('Worcester Bosch');
  await answer('Yes');
  expect(await cost.inputValue()).toBe('');
  await cost.fill('250');
  await page.getByTestId('submit-request-button').click();
  await page.getByText('Authorised, Worcester Bosch, £250.00').waitFor();
  expect(job.costsPreApproval).not.toHaveProperty('validCost200');
}, 30_000);
