import { expect, test } from 'vitest';
import { inFront, useApp, type App } from './app';
import { openNewInvoice } from './jobs';

const openApp = useApp();

/** A new invoice whose save got through, while its answer and the search for it got lost. */
async function loseNewInvoice(app: App) {
  const { page, gateway, press } = app;
  const job = await openNewInvoice(app);
  await addLine(app, 'New boiler', '2000');
  gateway.drop('CreateInvoice', 9);
  gateway.refuse('GetInvoicesV2', { status: 0 });
  await press('Save');
  await page.getByText("No answer. Save again: the invoice won't be made twice").waitFor();
  return { job, made: gateway.store.invoices.at(-1)! };
}

async function addLine({ page, press }: App, description: string, price: string) {
  await inFront(page, 'add-item-button').click();
  await page.getByLabel('Description').fill(description);
  await page.getByTestId('price-input').fill(price);
  await press('Add');
}

/** What the app tells by itself, some time later. It goes again soon: the page itself looks out for it. */
async function hearLater({ page }: App, text: string) {
  let isHeard = false;
  const hearing = page
    .waitForFunction((words) => document.body.innerText.includes(words), text)
    .then(() => (isHeard = true));
  const goOn = () => page.clock.runFor(1000).then(() => isHeard);
  await Promise.all([hearing, expect.poll(goOn, { interval: 200 }).toBe(true)]);
}

/** The phone ends the app. */
async function restart({ page, gateway }: App) {
  page.once('dialog', (browserAsks) => browserAsks.accept());
  await page.goto(gateway.url);
}

test('what was sent, stored and changed since is never written over by its form', async () => {
  const app = await openApp();
  const { page, gateway, press } = app;
  const { invoices } = gateway.store;
  const { made } = await loseNewInvoice(app);
  const known = invoices.length;
  // The phone ends the app, and on another device the invoice is corrected meanwhile.
  await restart(app);
  await openNewInvoice(app);
  Object.assign(made.lineItems[0], { amount: 2400 });
  Object.assign(made, { amount: 2400 });

  await press('Continue');
  await addLine(app, 'Carbon monoxide alarm', '40');
  gateway.allow();
  await press('Save');
  const details = inFront(page, 'private-invoice-details-screen');
  await page.getByRole('alertdialog', { name: 'Changed meanwhile' }).waitFor();
  expect(made.lineItems).toHaveLength(1);
  await app.answer('Save mine');
  await details.getByText('Carbon monoxide alarm').waitFor();
  expect(invoices).toHaveLength(known);
});

test('what a save has made is found as soon as the connection is back, and its form is done', async () => {
  const app = await openApp();
  const { page, gateway } = app;
  const { made } = await loseNewInvoice(app);
  await restart(app);
  await openNewInvoice(app);
  await page.getByText('Unfinished invoice for').waitFor();

  gateway.allow();
  await hearLater(app, 'Invoice created');
  await expect.poll(() => page.getByText('Unfinished invoice for').count()).toBe(0);
  expect(gateway.store.invoices.at(-1)).toBe(made);
});

test('the form that is still open goes on by itself, or changes what it has made', async () => {
  const app = await openApp();
  const { page, gateway, press } = app;
  const { invoices } = gateway.store;
  const { made } = await loseNewInvoice(app);
  const known = invoices.length;
  await addLine(app, 'Flue', '150');
  gateway.allow();
  await hearLater(app, 'Invoice created');
  await press('Save');
  await inFront(page, 'private-invoice-details-screen').getByText('Flue').waitFor();
  expect(invoices).toHaveLength(known);
  expect(made.lineItems.map(({ amount }) => amount)).toEqual([2000, 150]);
});

test.each([
  ['Yes', 'Job Details'],
  ['Cancel', 'Invoice'],
])('found while the form asks whether to leave, "%s" leads to: %s', async (choice, title) => {
  const app = await openApp();
  const { page, gateway, press, answer } = app;
  await loseNewInvoice(app);
  await press('Back');
  gateway.allow();
  await hearLater(app, 'Invoice created');
  await answer(choice);
  await page.getByRole('heading', { name: title, exact: true }).waitFor();
});

test.each([
  ['is found while the engineer picks', true],
  ["isn't found yet", false],
])(
  'for another customer the form makes another invoice, where the first %s',
  async (_, isFound) => {
    const app = await openApp();
    const { page, gateway, press } = app;
    const { invoices, customers } = gateway.store;
    const { made } = await loseNewInvoice(app);
    const { fullName } = customers.find(({ contact }) => contact.id !== made.contact!.id)!.contact;
    await inFront(page, 'customer-card').click();
    const item = page.getByTestId('contact-item').filter({ hasText: fullName }).first();
    await item.waitFor();
    if (isFound) {
      gateway.allow();
      await hearLater(app, 'Invoice created');
    }
    await item.click();
    await inFront(page, 'customer-card').getByText(fullName).waitFor();
    gateway.allow();
    await press('Save');
    await inFront(page, 'private-invoice-details-screen').getByText(fullName).first().waitFor();
    expect(invoices.at(-2)).toBe(made);
    expect(Number(invoices.at(-1)!.invoiceNumber)).toBe(Number(made.invoiceNumber) + 1);
  },
);

test.each([
  ['Another', 'Tap', false],
  ['The same', 'New boiler', true],
])('%s, saved while an invoice is on its way, gets the next number', async (_, work, isAsked) => {
  const app = await openApp();
  const { page, gateway, press, answer } = app;
  const { invoices } = gateway.store;
  const known = invoices.length;
  await openNewInvoice(app);
  await addLine(app, 'New boiler', '2000');
  let arrive = () => {};
  const isSlow = new Promise<void>((resolve) => (arrive = resolve));
  await page.route('**/graphql', async (route) => {
    if (route.request().postData()?.includes('New boiler')) await isSlow;
    return route.fallback();
  });
  await press('Save');
  await press('Back');
  await press('Create Invoice');
  await addLine(app, work, '2000');
  await press('Save');
  await page.waitForTimeout(1000);
  arrive();
  if (isAsked) await answer('Make another', 'Saved already');
  await expect.poll(() => invoices.length).toBe(known + 2);
  const [one, two] = invoices.slice(known).map(({ invoiceNumber }) => Number(invoiceNumber));
  expect(two).toBe(one + 1);
});

test.each([
  ['Open it', 0],
  ['Make another', 1],
])('the same typed again is asked about: %s', async (choice, more) => {
  const app = await openApp();
  const { page, gateway, press, answer } = app;
  const { invoices } = gateway.store;
  const { made } = await loseNewInvoice(app);
  const known = invoices.length;
  await press('Back');
  await answer('Yes');
  gateway.allow();

  await press('Create Invoice');
  await addLine(app, 'New boiler', '2000');
  await press('Save');
  await answer(choice, `Saved already as #${made.invoiceNumber}`);
  await inFront(page, 'private-invoice-details-screen').getByText('New boiler').waitFor();
  expect(invoices).toHaveLength(known + more);
});

test('after a pick without an answer somebody else gets a job of their own', async () => {
  const { page, gateway, press } = await openApp();
  const { jobs, customers } = gateway.store;
  const [one, other] = customers
    .filter(({ customerAddresses }) => customerAddresses.length === 1)
    .map(({ contact }) => contact);
  const pick = async (name: string) => {
    await page.getByRole('searchbox').fill(name);
    await page.getByTestId('contact-item').first().click();
  };
  await page.getByTestId('add-new-button').click();
  await press('Job');
  gateway.drop('SetJobDetails', 9);
  gateway.refuse('PaginatedJobs', { status: 0 });
  await pick(one.fullName);
  await page.getByText("the job won't be made twice").waitFor();
  gateway.allow('SetJobDetails');
  await pick(other.fullName);
  await page.getByRole('heading', { name: 'Job Details' }).waitFor();
  expect(jobs.slice(-2).map(({ contactList }) => contactList[0])).toEqual([one, other]);
});

test('a pick that made a job is known after the end of the app, too', async () => {
  const app = await openApp();
  const { page, gateway, press, answer } = app;
  const { jobs, customers } = gateway.store;
  const { contact } = customers.find(({ customerAddresses }) => customerAddresses.length === 1)!;
  const pick = async () => {
    await page.getByTestId('add-new-button').click();
    await press('Job');
    await page.getByRole('searchbox').fill(contact.fullName);
    await page.getByTestId('contact-item').first().click();
  };
  gateway.drop('SetJobDetails', 9);
  gateway.refuse('PaginatedJobs', { status: 0 });
  await pick();
  await page.getByText("the job won't be made twice").waitFor();
  const known = jobs.length;
  await page.goto(gateway.url);
  gateway.allow();
  await hearLater(app, 'Job successfully created');

  await pick();
  await answer('Open it', 'Saved already');
  await page.getByRole('heading', { name: 'Job Details' }).waitFor();
  expect(jobs).toHaveLength(known);
});

test('a form that was given up changes nothing of what it had made', async () => {
  const app = await openApp();
  const { page, gateway, press, answer } = app;
  const { made } = await loseNewInvoice(app);
  await press('Back');
  await answer('Yes');
  gateway.allow();
  await hearLater(app, 'Invoice created');

  await page.goto(`${gateway.url}/PrivateInvoiceDetails?invoiceId=${made.id}`);
  await press('Edit');
  await inFront(page, 'add-item-button').waitFor();
  await page.getByText('New boiler').last().waitFor();
  expect(await page.getByText('Unfinished').count()).toBe(0);
});

test('nothing is added to an invoice that was paid meanwhile, and what was typed stays in sight', async () => {
  const app = await openApp();
  const { page, gateway, press } = app;
  const { made } = await loseNewInvoice(app);
  await addLine(app, 'Flue', '150');
  gateway.allow();
  await hearLater(app, 'Invoice created');
  Object.assign(made, { paidAt: '2026-03-18T09:00:00Z', paymentToDate: 2400 });
  await press('Save');
  await page.getByText('Not saved: this invoice is paid').waitFor();
  expect(made.lineItems).toHaveLength(1);
  page.on('dialog', (browserAsks) => browserAsks.accept());
  await page.goto(`${gateway.url}/PrivateInvoiceDetails?invoiceId=${made.id}`);
  await press('Continue');
  await page.getByText('Flue').last().waitFor();
});
