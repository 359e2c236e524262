import { expect, test } from 'vitest';
import { endLineAfter, holdAnswer, holdRequest, inFront, useApp, type App } from './app';
import { jobCards } from './jobs';

const openApp = useApp();

const openQuotes = async ({ page }: App) => {
  await page.getByTestId('tab-office').click();
  await page.getByRole('button', { name: 'Quotes' }).click();
};

test('a quote is made once although the answer got lost, and becomes an invoice', async () => {
  const app = await openApp();
  const { page, gateway, press } = app;
  const { quotes, invoices, customers } = gateway.store;
  const known = quotes.length;
  const { fullName } = customers[0].contact;

  await page.getByTestId('add-new-button').click();
  await press('Quote');
  await press('Save');
  await page.getByText('You must select a Contact').waitFor();
  await page.getByTestId('customer-card').click();
  await inFront(page, 'select-contact-screen').getByText(fullName).click();
  await page.getByTestId('add-item-button').click();
  await page.getByLabel('Description').fill('Magnetic filter');
  await page.getByTestId('price-input').fill('120');
  await press('Add');
  await page.getByTestId('discount-button').click();
  await page.getByRole('radio', { name: 'Percent (%)' }).click();
  await page.getByTestId('discount-input').fill('10');
  await press('Add');

  gateway.drop('CreateQuote');
  await press('Save');
  await inFront(page, 'quote-details-screen').getByText('Magnetic filter').waitFor();
  expect(quotes).toHaveLength(known + 1);

  // Its number is still on the way.
  const release = await holdAnswer(page, 'TradespersonDetails');
  await press('Convert to Invoice');
  await inFront(page, 'create-private-invoice-screen').getByText('Magnetic filter').waitFor();
  await press('Save');
  release();
  await page.getByText('Invoice created').waitFor();
  expect(invoices.at(-1)).toMatchObject({
    contact: { fullName },
    quoteId: quotes.at(-1)!.id,
    lineItems: [{ description: 'Magnetic filter', amount: 120, quantity: 1 }],
    discountType: 'percent',
    discountAmount: 10,
  });
});

test('changes of a quote are asked about, saved, and gone with it', async () => {
  const app = await openApp();
  const { page, gateway, press, answer } = app;
  await openQuotes(app);
  await page.getByTestId('quote-card').first().click();
  await press('Edit');
  const comment = page.getByRole('textbox', { name: 'Additional comments for customer' });
  await comment.fill('Valid for a month');
  await press('Back');
  await answer('Cancel');
  await press('Save');
  const details = inFront(page, 'quote-details-screen');
  await details.getByText('Valid for a month').waitFor();

  const known = gateway.store.quotes.length;
  await press('Delete Quote');
  await answer('Delete');
  await page.getByText('Quote deleted').waitFor();
  await page.getByRole('tab', { name: `All ${known - 1}` }).waitFor();
});

test('a quote becomes an invoice with what is still being saved; without it nothing goes on unasked', async () => {
  const app = await openApp();
  const { page, gateway, press, answer } = app;
  const comment = page.getByRole('textbox', { name: 'Additional comments for customer' });
  await openQuotes(app);
  await page.getByTestId('quote-card').first().click();
  const change = async (text: string) => {
    await press('Edit');
    await comment.fill(text);
    const release = await holdRequest(page, 'UpdateQuote');
    await press('Save');
    await press('Back');
    await press('Convert to Invoice');
    release();
  };
  await change('Valid for a month');
  await inFront(page, 'create-private-invoice-screen').waitFor();
  expect(await comment.inputValue()).toBe('Valid for a month');
  await press('Back');

  gateway.refuse('UpdateQuote');
  await change('Valid for a week');
  await answer('Cancel', 'Convert without your changes?');
  await page.getByTestId('send-or-resend-button').getByRole('button').click();
  await press('Next');
  const known = gateway.store.mails.length;
  await press('Send as Email');
  await answer('Cancel', 'Send without your changes?');
  expect(gateway.store.mails).toHaveLength(known);
});

test('a customer who is added while the list of them is on its way stays on the quote', async () => {
  const { page, press } = await openApp();
  const customer = page.getByTestId('customer-card');
  const contacts = inFront(page, 'select-contact-screen').getByTestId('contact-item');
  await page.getByTestId('add-new-button').click();
  await press('Quote');
  await customer.click();
  await contacts.first().click();

  const release = await holdAnswer(page, 'TradespersonCustomers', 1);
  await customer.click();
  await press('Add New Contact');
  await page.getByLabel('Contact Name', { exact: true }).fill('Abe Moss');
  await press('Save');
  await customer.getByText('Abe Moss').waitFor();
  release();
  // The list that has just closed may have gone with its answer: nothing else tells that it is over.
  await page.clock.runFor(1000);
  expect(await customer.innerText()).toContain('Abe Moss');
});

test('nobody has to wait while a quote gets its job', async () => {
  const app = await openApp();
  const { page, gateway, press } = app;
  gateway.store.quotes.forEach((quote) => (quote.job = null));
  await openQuotes(app);
  await page.getByTestId('quote-card').first().click();
  await press('Add Job');
  const release = await holdAnswer(page, 'UpdateQuote');
  await jobCards(page).filter({ visible: true }).first().click();
  await press('Back');
  const offer = inFront(page, 'quote-details-screen').getByText('No linked jobs');
  await offer.waitFor();
  release();
  await offer.waitFor({ state: 'hidden' });
});

test('a job’s list without quotes offers one for that job', async () => {
  const { page, gateway, press } = await openApp({ flags: { linkJobToFile: true } });
  const { jobs, quotes } = gateway.store;
  const hasQuote = new Set(quotes.map(({ job }) => job));
  const job = jobs.find((each) => each.partner.slug === 'private' && !hasQuote.has(each))!;
  await page.getByRole('tab').first().waitFor();
  await page.goto(`${gateway.url}/Quotes?jobId=${job.id}`);
  await press('Create your first quote');
  await page.getByTestId('linked-job-input').getByText(job.contactList[0].fullName).waitFor();
});

test('a comment that got through unheard together with a job can be taken back', async () => {
  const { page, gateway, press } = await openApp({ flags: { addAddressesToInvoice: false } });
  const quote = gateway.store.quotes.find(({ job, sentAt }) => job && !sentAt)!;
  const job = quote.job!;
  Object.assign(quote, { job: null, jobAddress: null });
  await page.getByRole('tab').first().waitFor();
  await page.goto(`${gateway.url}/QuoteDetails?quoteId=${quote.id}`);
  await press('Edit');
  const linked = inFront(page, 'linked-job-input');
  await linked.click();
  const { fullName } = job.contactList[0];
  await jobCards(page, fullName).first().click();
  await linked.getByText(fullName).waitFor();
  const comment = page.getByRole('textbox', { name: 'Additional comments for customer' });
  await comment.fill('Valid for a month');
  const mendLine = await endLineAfter(page, 'UpdateQuote');
  await press('Save');
  await page.getByText('Failed to update quote').waitFor();
  expect(quote.additionalComment).toBe('Valid for a month');

  await mendLine();
  await comment.fill('');
  await press('Save');
  await inFront(page, 'quote-details-screen').waitFor();
  expect(quote.additionalComment).toBeNull();
});
