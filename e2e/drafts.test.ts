import { expect, test } from 'vitest';
import { inFront, useApp } from './app';
import { findBookedJob, openJob, openNewInvoice } from './jobs';
import { followLink } from './navigator';

const openApp = useApp();

test('what another device has changed meanwhile stays; where both did, the engineer decides', async () => {
  const app = await openApp();
  const { page, gateway, press, answer } = app;
  await openNewInvoice(app);
  await press('Save');
  await inFront(page, 'private-invoice-details-screen').waitFor();
  const invoice = gateway.store.invoices.at(-1)!;
  const comment = page.getByRole('textbox', { name: 'Additional comments for customer' });

  await press('Edit');
  await comment.fill('Thank you');
  // The phone ends the app.
  page.on('dialog', (browserAsks) => browserAsks.accept());
  invoice.paymentToDate = 20;
  await page.goto(`${gateway.url}/PrivateInvoiceDetails?invoiceId=${invoice.id}`);
  await press('Edit');
  await page.getByText('Unfinished, from Wed 18 Mar').waitFor();
  expect(await comment.inputValue()).toBe('Thank you');
  await expect.poll(() => page.getByTestId('payment-to-date-input').inputValue()).toBe('20.00');
  invoice.dueDate = '2026-05-01';
  await press('Save');
  await page.getByText('Invoice updated').waitFor();
  const both = { additionalComment: 'Thank you', paymentToDate: 20, dueDate: '2026-05-01' };
  expect(invoice).toMatchObject(both);

  await press('Edit');
  await comment.fill('Thank you very much');
  Object.assign(invoice, { additionalComment: 'Paid in cash', paymentToDate: 30 });
  await press('Save');
  await page.getByText(/since you opened it: additional comment\./).waitFor();
  await answer('Cancel', 'Changed meanwhile');
  await expect.poll(() => page.getByTestId('payment-to-date-input').inputValue()).toBe('30.00');
  expect(invoice.additionalComment).toBe('Paid in cash');
  await press('Save');
  await answer('Save mine', 'Changed meanwhile');
  await expect.poll(() => invoice.additionalComment).toBe('Thank you very much');
});

test('what another device deletes under an open form can be made again; what was typed for a job goes with it', async () => {
  const app = await openApp();
  const { page, gateway, press } = app;
  const { store } = gateway;
  await page.getByRole('tab').first().waitFor();

  const customer = store.customers[0];
  await page.goto(`${gateway.url}/ContactDetails?customerId=${customer.id}`);
  await press('Edit Contact');
  await page.getByLabel('Contact Name', { exact: true }).fill('Ivy Moss');
  store.customers = store.customers.filter((each) => each !== customer);
  await press('Save');
  await page.getByText('The contact was deleted. Save again to make another').waitFor();
  await press('Save');
  await page.getByRole('heading', { name: 'Ivy Moss' }).waitFor();

  const signed = store.certificates.find(({ receiverSignatureUrl }) => receiverSignatureUrl)!;
  await page.goto(`${gateway.url}/RecordDetails?recordId=${signed.id}`);
  await press('Edit');
  await page.getByRole('textbox', { name: 'Details of Work required' }).fill('A new flue');
  store.certificates = store.certificates.filter((each) => each !== signed);
  await press('Save');
  await page.getByText('The certificate was deleted. Save again to make another').waitFor();
  await press('Save');
  await inFront(page, 'record-details-screen').waitFor();
  expect(store.certificates.at(-1)).toMatchObject({
    detailsOfWorkRequired: 'A new flue',
    receiverSignatureUrl: expect.stringContaining('signature'),
  });

  const job = findBookedJob(gateway, 'private');
  await openJob(app, job);
  await page.getByText('Personal Notes', { exact: true }).click();
  await page.getByRole('textbox', { name: 'Personal Notes' }).fill('Ring first');
  store.jobs = store.jobs.filter((each) => each !== job);
  await press('Save');
  await page.getByText("Job doesn't exist.").waitFor();
  await press('Settings');
  await press('Logout');
  await page.getByLabel('Your email').waitFor();
});

test('a quote for a customer who was deleted elsewhere asks for another', async () => {
  const { page, gateway, press } = await openApp();
  const { store } = gateway;
  // One without jobs: of others the gateway still has the name.
  const fullName = 'Ada Quill';
  const contact = { ...store.customers[0].contact, id: 'ada', customerId: 'ada', fullName };
  store.customers.push({ ...store.customers[0], id: 'ada', contact });
  await page.getByTestId('add-new-button').click();
  await press('Quote');
  await page.getByTestId('customer-card').click();
  await inFront(page, 'select-contact-screen').getByText(fullName, { exact: true }).click();
  await inFront(page, 'customer-card').getByText(fullName).waitFor();
  await page.getByTestId('add-item-button').click();
  await page.getByLabel('Description').fill('Magnetic filter');
  await page.getByTestId('price-input').fill('120');
  await press('Add');

  store.customers.pop();
  await press('Save');
  await page.getByText('Tap to select a customer').waitFor();
  await press('Save');
  await page.getByText('You must select a Contact').waitFor();
});

test("a logout asks before it takes along what isn't saved", async () => {
  const { page, gateway, press, answer } = await openApp();
  await page.getByTestId('add-new-button').click();
  await press('Contact');
  await page.getByLabel('Contact Name', { exact: true }).fill('Ivy Moss');
  await followLink(page, gateway.store.jobs[0].id);
  await press('Back');
  await press('Settings');
  await press('Logout');
  await answer('Cancel', 'Logout?');
  await press('Logout');
  await answer('Yes', 'Logout?');
  await page.getByLabel('Your email').waitFor();
});

test("refusing new terms asks, too: they open over what isn't saved", async () => {
  const flags = { enableNotificationsScreenAndTabInApp: true };
  const { page, gateway, press, answer } = await openApp({ flags });
  await page.getByTestId('new-notifications-dot').first().waitFor();
  await page.getByTestId('add-new-button').click();
  await press('Contact');
  await page.getByLabel('Contact Name', { exact: true }).fill('Ivy Moss');
  gateway.publishTerms();
  await page.clock.fastForward(30_000);
  await page.getByTestId('screen-terms-and-conditions').waitFor();
  await press('Cancel');
  await answer('Cancel', 'Logout?');
  await press('Cancel');
  await answer('Yes', 'Logout?');
  await page.getByLabel('Your email').waitFor();
});
