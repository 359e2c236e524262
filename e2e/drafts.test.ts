import { expect, test } from 'vitest';
import { inFront, useApp } from './app';
import { openNewInvoice } from './jobs';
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
  await page.goto(`${gateway.url}/PrivateInvoiceDetails?invoiceId=${invoice.id}`);
  invoice.paymentToDate = 20;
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
