import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { askAgain, holdRequest, inFront, useApp } from './app';
import { jobCards, openNewInvoice } from './jobs';
import { followLink } from './navigator';

const openApp = useApp();

async function addItem(page: Page, description: string, price: string, quantity = '1') {
  await inFront(page, 'add-item-button').click();
  await page.getByLabel('Description').fill(description);
  await page.getByTestId('price-input').fill(price);
  await page.getByLabel('Quantity').fill(quantity);
  await page.getByRole('button', { name: 'Add', exact: true }).click();
}

test('from the finished job to the money: written once, right to the penny, shown and paid', async () => {
  const app = await openApp({ flags: { allowDiscounts: true } });
  const { page, gateway, press, answer } = app;
  const { invoices } = gateway.store;
  const known = invoices.length;
  const job = await openNewInvoice(app);

  await addItem(page, 'Mixer tap', '33.33', '3');
  await inFront(page, 'discount-button').click();
  await page.getByRole('radio', { name: 'Percent (%)' }).click();
  await press('Add');
  await answer('OK', 'Please add percentage before saving');
  await page.getByTestId('discount-input').fill('12.5');
  await press('Add');
  await page.getByTestId('discount').getByText('- 12.5% (£12.50)').waitFor();

  await press('Back');
  await answer('Cancel');
  gateway.drop('CreateInvoice');
  gateway.refuse('GetInvoicesV2');
  await press('Save');
  await page.getByText("No answer. Save again: the invoice won't be made twice").waitFor();
  await page.getByTestId('payment-to-date-input').fill('20');
  gateway.allow();
  await press('Save');

  const details = inFront(page, 'private-invoice-details-screen');
  await details.getByTestId('balance-due').getByText('£84.99').waitFor();
  expect(invoices).toHaveLength(known + 1);
  expect(invoices.at(-1)).toMatchObject({ job: { id: job.id }, paymentToDate: 20 });

  const pdf = page.waitForResponse((response) => response.url().endsWith('.pdf'));
  await press('Preview');
  const paper = await (await fetch((await pdf).url())).text();
  expect(paper).toContain('(Mixer tap)');
  expect(paper).toContain('104.99)');
  await press('Close');

  gateway.drop('MarkInvoiceAsPaid', 3);
  await press('Mark as paid');
  await page.getByText('£84.99 Paid 🎉 Happy Days!').waitFor();
  await details.getByText('Date Paid').waitFor();
  await details.getByTestId('balance-due').getByText('£0.00').waitFor();
  expect(await details.getByText('Edit', { exact: true }).count()).toBe(0);
});

test('a half-written line item is still there when a link has opened another page', async () => {
  const app = await openApp();
  const { page, gateway, press, answer } = app;
  const { invoices } = gateway.store;
  const job = await openNewInvoice(app);
  await inFront(page, 'add-item-button').click();
  await page.getByLabel('Description').fill('Thermocouple, supplied and fitted');
  await followLink(page, job.id);

  await press('Create Invoice');
  await press('Continue');
  await press('Cancel');
  await answer('Cancel');
  await press('Add');
  // On another phone an invoice takes the number that this form shows.
  gateway.store.counters.find(({ counterName }) => counterName === 'invoice')!.nextNumber = 501;
  await press('Save');
  await page.getByText('Invoice created').waitFor();
  expect(invoices.at(-1)).toMatchObject({
    invoiceNumber: '501',
    lineItems: [{ description: 'Thermocouple, supplied and fitted' }],
  });
});

test('an invoice that is begun while another is being saved has nothing of that, and outlives it', async () => {
  const app = await openApp();
  const { page, gateway, press } = app;
  const { invoices } = gateway.store;
  const job = await openNewInvoice(app);
  await addItem(page, 'Call-out', '60');
  const release = await holdRequest(page, 'CreateInvoice');
  await press('Save');
  await press('Back');
  await press('Create Invoice');
  await addItem(page, 'Mixer tap', '90');
  await followLink(page, job.id);
  release();
  await page.getByText('Invoice created').waitFor();
  await press('Create Invoice');
  await press('Continue');
  await page.getByText('Mixer tap').waitFor();
  await press('Save');
  await inFront(page, 'private-invoice-details-screen').waitFor();
  const descriptions = invoices
    .slice(-2)
    .map(({ lineItems }) => lineItems.map((item) => item.description));
  expect(descriptions).toEqual([['Call-out'], ['Mixer tap']]);
});

test('an invoice that never arrived leaves its number to the next one', async () => {
  const app = await openApp();
  const { page, gateway, press } = app;
  const { invoices } = gateway.store;
  const job = await openNewInvoice(app);
  await addItem(page, 'Call-out', '60');
  gateway.refuse('CreateInvoice', { status: 0 });
  await press('Save');
  await page.getByText("No answer. Save again: the invoice won't be made twice").waitFor();
  gateway.allow();
  await followLink(page, job.id);
  // The search for what was made tells them apart by their moments.
  await page.clock.runFor(2000);
  const known = invoices.length;
  await press('Create Invoice');
  await addItem(page, 'Mixer tap', '90');
  await press('Save');
  await expect.poll(() => invoices.length).toBe(known + 1);
  // Its page opens with the answer, and would come over the job's.
  await inFront(page, 'private-invoice-details-screen').waitFor();
  await followLink(page, job.id);
  await press('Create Invoice');
  await press('Continue');
  await press('Save');
  await expect.poll(() => invoices.length).toBe(known + 2);
  const [one, other] = invoices.slice(known).map(({ invoiceNumber }) => Number(invoiceNumber));
  expect(other).toBe(one + 1);
});

test('an invoice from nothing keeps its items while customer and job are picked', async () => {
  const { page, gateway, press } = await openApp({ flags: { linkJobToFile: true } });
  const { jobs, customers, invoices } = gateway.store;
  const job = jobs.find(
    ({ partner, contactList }) => partner.slug === 'private' && contactList.length === 1,
  )!;
  const { id, fullName } = job.contactList[0];
  const other = customers.find(({ contact }) => contact.id !== id)!.contact;
  await page.getByTestId('add-new-button').click();
  await press('Invoice');

  await addItem(page, 'Call-out', '60');
  await press('Save');
  await page.getByText('You must select a Contact').waitFor();
  for (const name of [other.fullName, fullName]) {
    await inFront(page, 'customer-card').click();
    await inFront(page, 'contact-item').first().waitFor();
    await page.getByTestId('contact-item').filter({ hasText: name }).first().click();
    await inFront(page, 'customer-card').getByText(name).waitFor();
  }
  await inFront(page, 'linked-job-input').click();
  await jobCards(page, fullName).first().click();
  await inFront(page, 'linked-job-input').getByText(fullName).waitFor();
  await press('Save');
  await page.getByText('Invoice created').waitFor();
  expect(invoices.at(-1)).toMatchObject({
    contact: { id },
    job: { contactList: [{ id }] },
    lineItems: [{ description: 'Call-out', amount: 60 }],
  });
});

test('a stored invoice survives a failed save, gets a job, and goes without leaving an empty page', async () => {
  const app = await openApp({ flags: { linkJobToFileShortcut: true } });
  const { page, gateway, press, answer } = app;
  const { invoices } = gateway.store;
  await openNewInvoice(app);
  await press('Save');
  const details = inFront(page, 'private-invoice-details-screen');
  await details.waitFor();
  const invoice = invoices.at(-1)!;

  await press('Edit');
  await inFront(page, 'due-date-input').click();
  await page.getByTestId('due-date-option-30').click();
  await inFront(page, 'date-input-button').click();
  await page.getByTestId('date-picker').fill('2026-03-20');
  await press('Confirm');
  await inFront(page, 'due-date-input').getByText('30 days (19 Apr)').waitFor();
  gateway.refuse('UpdateInvoice', { times: 1 });
  await press('Save');
  await page.getByText('Failed to update invoice').waitFor();
  gateway.drop('UpdateInvoice');
  await press('Save');
  await details.getByText('Sun 19 Apr').waitFor();
  expect(invoice.dueDate).toBe('2026-04-19');

  // Somebody deletes its job.
  invoice.job = null;
  await press('Edit');
  await press('Save');
  await press('Add Job');
  gateway.refuse('UpdateInvoice', { times: 1 });
  const listed = jobCards(page).filter({ visible: true });
  await listed.first().click();
  await page.getByText('Failed to update invoice').waitFor();
  gateway.drop('UpdateInvoice');
  await listed.first().click();
  await details.getByText('Linked Job', { exact: true }).waitFor();
  await details.getByText('No linked jobs').waitFor({ state: 'detached' });
  expect(invoice.job).not.toBeNull();

  await press('Edit');
  gateway.drop('DeleteInvoice');
  await press('Delete Invoice');
  await answer('Delete', 'Delete Invoice');
  await page.getByRole('heading', { name: 'Job Details' }).first().waitFor();
  await expect.poll(() => page.getByTestId('private-invoice-details-screen').count()).toBe(0);
  expect(gateway.store.invoices).not.toContain(invoice);
});

test('a customer and a job that fail to load are not taken for missing, and come back together', async () => {
  const app = await openApp({ flags: { linkJobToFile: true } });
  const { page, gateway, press } = app;
  const { id, contact } = gateway.store.invoices.find(({ job, paidAt }) => job && !paidAt)!;
  await page.getByRole('tab').first().waitFor();
  gateway.refuse('TradespersonCustomers');
  gateway.refuse('JobCardDetails');
  await page.goto(`${gateway.url}/PrivateInvoiceDetails?invoiceId=${id}`);
  await press('Edit');
  await page.getByText('Failed to load the job').waitFor();
  await askAgain(app, page.getByText('Failed to load the customer'));
  await page.getByTestId('customer-card').getByText(contact!.fullName).waitFor();
  await page.getByTestId('linked-job-input').getByText(contact!.fullName).waitFor();
});

test('a change that fails late does not come back over a newer one', async () => {
  const { page, press } = await openApp();
  await page.getByTestId('tab-office').click();
  await page.getByRole('button', { name: 'Invoices' }).last().click();
  await page
    .getByRole('button', { name: /^Private .* Invoice / })
    .first()
    .click();
  const comment = page.getByRole('textbox', { name: 'Additional comments for customer' });
  const change = async (text: string) => {
    await press('Edit');
    await comment.fill(text);
    await press('Save');
  };
  await holdRequest(page, 'UpdateInvoice', 1);
  await change('Pay within a week');
  await press('Back');
  await change('Pay within a month');
  await page.getByText('Invoice updated').waitFor();
  // By then the first has got no answer.
  await page.clock.runFor(30_000);

  await press('Edit');
  await page.clock.runFor(1000);
  expect(await comment.inputValue()).toBe('Pay within a month');
});
