import { setTimeout as waitMs } from 'node:timers/promises';
import { expect, test } from 'vitest';
import { findBookedJob } from '../jobs';
import { DAY, usePhone } from './phone';

const openApp = usePhone();
type Phone = Awaited<ReturnType<typeof openApp>>;

test('a login link leads to the day’s jobs, and the back button asks before a note is lost', async () => {
  const phone = await openApp();
  await phone.see('6 Jobs Booked, Morning 2, Afternoon 3, Evening 1');
  await phone.press('Calendar');
  const { contactList } = findBookedJob(phone.gateway, 'partner', '2026-03-18');
  await phone.press(contactList[0].fullName);

  await phone.press('Personal Notes');
  await phone.type('Personal Notes', 'The dog is loose');
  // A call comes in just then.
  await phone.whileAway(phone.pressBack);
  await phone.answer('You will lose unsaved changes.', 'Yes');
  await expect.poll(() => phone.shows('Save')).toBe(false);
});

test('a double tap opens a screen and leaves alone what that has in the same place', async () => {
  const phone = await openApp();
  await phone.press('Office');
  await phone.tap('Contacts', 0);
  await phone.tap('Add New Contact', 300);
  // Time to read what it says.
  await waitMs(400);
  expect(phone.shows('Save')).toBe(false);
  await phone.tap('Add New Contact', 800);
  await phone.see('Save');
});

test('a double tap that closes a sheet does not save the form below', async () => {
  const phone = await openApp();
  const { quotes } = phone.gateway.store;
  const known = quotes.length;
  await phone.press('Calendar');
  const { contactList } = findBookedJob(phone.gateway, 'private', '2026-03-18');
  await phone.press(contactList[0].fullName);
  await phone.press('Create Quote');
  await phone.press('Add Item');
  await phone.type('Description', 'Call-out');
  await phone.tap('Add', 0);
  await phone.tap('Save', 300);
  await waitMs(400);
  expect(quotes).toHaveLength(known);
  await phone.tap('Save', 800);
  await expect.poll(() => quotes.length).toBe(known + 1);
});

test('an email address and a number are taken without what the phone adds to them', async () => {
  const phone = await openApp();
  await phone.press('Office');
  await phone.press('Contacts');
  await phone.press('Add New Contact');
  await phone.type('Contact Name', 'Ada Moss');
  await phone.type('Email', 'ada@moss.example ');
  // As an iPhone copies it.
  await phone.type('Mobile', '\u202a07700 900123\u202c');
  await phone.press('Save');
  const getLast = () => phone.gateway.store.customers.at(-1)?.contact;
  await expect.poll(getLast).toMatchObject({
    fullName: 'Ada Moss',
    emailAddress: 'ada@moss.example',
    phoneNumberList: [{ originallyEnteredAs: '07700 900123' }],
  });
});

test('an amount is replaced by what is typed, not by each of its digits', async () => {
  const phone = await openApp();
  await phone.press('Calendar');
  const { contactList } = findBookedJob(phone.gateway, 'private', '2026-03-18');
  await phone.press(contactList[0].fullName);
  await phone.press('Create Quote');
  await phone.press('Add Item');
  await phone.press('Quantity');
  await phone.type('Quantity', '2');
  const { text, selectTextOnFocus } = (await phone.see('Quantity')).props;
  // Should the field change its size now, Android selects the text again where it is still told to.
  await phone.type('Quantity', selectTextOnFocus ? '5' : `${text}5`);
  expect((await phone.see('Quantity')).props.text).toBe('25');
});

/** Opens a partner's job sheet that lacks nothing, and presses "Submit". */
async function submitSheet(phone: Phone) {
  const { gateway, press } = phone;
  const job = findBookedJob(gateway, 'partner', '2026-03-18');
  gateway.fillJobSheet(job.id, 'filled');
  await press('Calendar');
  await press(job.contactList[0].fullName);
  await press('Go to Job Sheet');
  await press('Submit job sheet');
  return {
    sheet: job.jobSheet!,
    sayOK: () => phone.answer("This will send a payment request and can't be undone.", 'OK'),
  };
}

test('a job sheet is submitted in the pocket, also where that takes a new token', async () => {
  const phone = await openApp();
  const { sheet, sayOK } = await submitSheet(phone);
  phone.gateway.expireAccessTokens();
  await sayOK();
  await phone.whileAway(() => expect.poll(() => sheet.submittedAt).toBeTruthy());
  await phone.hear('Job sheet submitted');
});

test('a job sheet whose way out had no connection gets its time once the phone is unlocked', async () => {
  const phone = await openApp();
  const { sheet, sayOK } = await submitSheet(phone);
  phone.gateway.drop('JobSheetReport');
  await sayOK();
  await phone.whileAway(() => {}, 60_000);
  await expect.poll(() => sheet.submittedAt).toBeTruthy();
  await phone.hear('Job sheet submitted');
});

test('an invoice that is refused in the pocket says so on return, and goes there the next time', async () => {
  const phone = await openApp();
  const { gateway, press, whileAway } = phone;
  const { invoices } = gateway.store;
  const known = invoices.length;
  const job = findBookedJob(gateway, 'private', '2026-03-18');
  job.completedAt = DAY;
  await press('Calendar');
  await press(job.contactList[0].fullName);
  await press('Create Invoice');
  await press('Add Item');
  await phone.type('Description', 'Call-out');
  await press('Add');

  gateway.refuse('CreateInvoice');
  await press('Save');
  const failure = 'Failed to create invoice';
  await whileAway(() => expect.poll(phone.texts).toContain(failure), 60_000);
  await phone.hear(failure);
  gateway.allow();
  await press('Save');
  await whileAway(() => expect.poll(() => invoices.length).toBe(known + 1));
  await phone.hear('Invoice created');
});

test('every module runs on a phone', async () => {
  const phone = await openApp();
  phone.runModules();
});
