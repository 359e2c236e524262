import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { holdAnswer, inFront, useApp, type App } from './app';

const openApp = useApp();

const chip = (page: Page, name: RegExp) =>
  page.getByRole('tab', { name }).filter({ visible: true });
const cards = (page: Page) =>
  page.getByRole('button', { name: /^Private .* Invoice / }).filter({ visible: true });
const openInvoices = ({ page, gateway }: App, partner: string, query = '') =>
  page.goto(`${gateway.url}/PartnerInvoices?partnerId=source-${partner}${query}`);
const isUnpaid = ({ partner, sentAt, paidAt, dueDate }: any) =>
  partner.slug === 'private' && sentAt && !paidAt && dueDate >= '2026-03-18';

test('a paid invoice leaves the unpaid ones at once, and a double tap pays no other', async () => {
  const app = await openApp();
  const { page, gateway } = app;
  await page.getByTestId('tab-office').waitFor();
  await openInvoices(app, 'private', '&filter=Unpaid');
  const unpaid = gateway.store.invoices.filter(isUnpaid).length;
  await chip(page, new RegExp(`Unpaid ${unpaid}$`)).waitFor();

  const pay = page.getByText('Mark as paid', { exact: true }).filter({ visible: true }).first();
  gateway.refuse('MarkInvoiceAsPaid', { times: 1 });
  await pay.click();
  await page.getByText('Failed to mark invoice as paid').waitFor();
  const payee = await cards(page).first().innerText();
  // On a slow machine, too, the second tap comes 100 ms after the first.
  await page.clock.pauseAt('2026-03-18T09:00:00');
  await pay.click();
  await page.clock.runFor(100);
  await expect.poll(() => cards(page).first().innerText()).not.toBe(payee);
  await pay.click();
  await page.clock.resume();
  await chip(page, new RegExp(`Unpaid ${unpaid - 1}$`)).waitFor();
  expect(gateway.store.invoices.filter(isUnpaid)).toHaveLength(unpaid - 1);
});

test('what is paid or deleted while its list is being fetched changes at once, and stays so', async () => {
  const app = await openApp();
  const { page, gateway, press, answer } = app;
  await page.getByTestId('tab-office').waitFor();
  await openInvoices(app, 'private', '&filter=Unpaid');
  const unpaid = gateway.store.invoices.filter(isUnpaid).length;
  await chip(page, new RegExp(`Unpaid ${unpaid}$`)).waitFor();
  await expect.poll(() => cards(page).count()).toBe(unpaid);

  const isAsked = page.waitForRequest((asked) => /"GetInvoicesV2"/.test(asked.postData() ?? ''));
  const release = await holdAnswer(page, 'GetInvoicesV2');
  // What has just been asked for isn't asked for again. On a slow machine that is over by now.
  await page.clock.runFor(2000);
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await isAsked;
  const listed = () => cards(page).allInnerTexts();
  const [, ...others] = await listed();
  const deleted = others.at(-1);
  await page.getByText('Mark as paid', { exact: true }).filter({ visible: true }).first().click();
  await expect.poll(listed).toEqual(others);
  await cards(page).last().click();
  await press('Delete Invoice');
  await answer('Delete', 'Delete Invoice');
  await expect.poll(listed).toEqual(others.slice(0, -1));

  release();
  await chip(page, new RegExp(`Unpaid ${unpaid - 2}$`)).waitFor();
  await expect.poll(listed).not.toContain(deleted);
});

test.each([true, false])(
  'the reports of a day are emailed, with copies; ticked in the list itself: %s',
  async (BWCInvoicesSelectionMode) => {
    const app = await openApp({ flags: { BWCInvoicesSelectionMode } });
    const { page, gateway, press, answer } = app;
    const { mails } = gateway.store;
    await page.getByTestId('tab-office').click();
    await page.getByTestId('bwc-invoices-button').click();
    await press('Select');

    const boxes = page.getByRole('checkbox').filter({ visible: true });
    await boxes.first().click();
    const ticked = boxes.filter({ has: page.locator('xpath=self::*[@aria-checked="true"]') });
    const count = (await ticked.count()) - 1;
    await press(BWCInvoicesSelectionMode ? 'Send' : 'Email Invoices');

    await page.getByText(new RegExp(`^${count} invoices?$`)).waitFor();
    await page.getByTestId('text-email').fill('ada');
    await press('Send');
    await page.getByText('The email addresses are not valid').waitFor();

    const sent = mails.length;
    await page.getByTestId('text-email').fill('ada@a.uk, bob@b.uk');
    gateway.drop('EmailInvoiceReports', 1);
    await press('Send');
    await page.getByText('No answer. The email may have gone').waitFor();
    await press('Send');
    await answer('Send again');

    await chip(page, /^Paid/).waitFor();
    await page.getByRole('button', { name: 'Select', exact: true }).waitFor();
    expect(await boxes.count()).toBe(0);
    expect(mails).toHaveLength(sent + 2);
    const mail = mails.at(-1)!;
    expect(mail.to).toEqual([gateway.store.engineers[0].emailAddress, 'ada@a.uk', 'bob@b.uk']);
    const links = mail.text.match(/http\S+/g)!;
    expect(links).toHaveLength(count);
    expect((await fetch(links[0])).headers.get('content-type')).toContain('application/pdf');
  },
);

test('a send that hangs can be left, and the same invoices don’t go again unasked', async () => {
  const { page, gateway, press, answer } = await openApp({
    flags: { BWCInvoicesSelectionMode: true },
  });
  await page.getByTestId('tab-office').click();
  await page.getByTestId('bwc-invoices-button').click();
  await press('Select');
  const boxes = page.getByRole('checkbox').filter({ visible: true });
  await boxes.first().click();
  const { length: before } = gateway.store.mails;
  const countSent = () => gateway.store.mails.length - before;
  const openForm = async () => {
    await press('Send');
    await page.getByTestId('text-email').waitFor();
  };

  const release = await holdAnswer(page, 'EmailInvoiceReports', 1);
  await openForm();
  await press('Send');
  await expect.poll(countSent).toBe(1);
  await press('Cancel');
  release();
  await page.getByText('Your invoices are being emailed').waitFor();
  expect(await boxes.first().isChecked()).toBe(true);

  await openForm();
  await press('Send');
  await answer('Send again');
  await page.getByRole('button', { name: 'Select', exact: true }).waitFor();
  expect(countSent()).toBe(2);
});

test('a list for one job shows that job’s invoices, also with the flags at their defaults', async () => {
  const app = await openApp();
  const { page, gateway } = app;
  await page.getByTestId('tab-office').waitFor();
  gateway.forgetFlags();
  const { job } = gateway.store.invoices.find(
    ({ partner, job: found }) => partner.slug === 'private' && found,
  )!;
  await openInvoices(app, 'private', `&jobId=${job!.id}&jobLabel=ABC`);
  await page.getByText('Filter for Job ABC').waitFor();
  await expect.poll(() => cards(page).count()).toBe(1);
});

test('only counts that have arrived say that there are no invoices', async () => {
  const app = await openApp();
  const { page, gateway } = app;
  await page.getByTestId('tab-office').waitFor();
  gateway.refuse('GetInvoiceStats');
  await openInvoices(app, 'private');
  await cards(page).first().waitFor();
  expect(await page.getByText('Create your first invoice').count()).toBe(0);

  gateway.allow();
  gateway.store.invoices = [];
  await openInvoices(app, 'private');
  await page.getByText('Create your first invoice').waitFor();

  await openInvoices(app, 'nobody');
  await inFront(page, 'partner-invoices-screen')
    .getByText(/Failed to load your invoices/)
    .waitFor();
  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).waitFor();
});
