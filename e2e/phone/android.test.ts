import { setTimeout as waitMs } from 'node:timers/promises';
import { expect, test } from 'vitest';
import { findBookedJob } from '../jobs';
import { usePhone } from './phone';

const openApp = usePhone();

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

test('an email address is taken without the blank that the keyboard puts behind it', async () => {
  const phone = await openApp();
  await phone.press('Office');
  await phone.press('Contacts');
  await phone.press('Add New Contact');
  await phone.type('Contact Name', 'Ada Moss');
  await phone.type('Email', 'ada@moss.example ');
  await phone.press('Save');
  const getLast = () => phone.gateway.store.customers.at(-1)?.contact;
  await expect
    .poll(getLast)
    .toMatchObject({ fullName: 'Ada Moss', emailAddress: 'ada@moss.example' });
});

test('every module runs on a phone', async () => {
  const phone = await openApp();
  phone.runModules();
});
