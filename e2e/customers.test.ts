import { expect, test } from 'vitest';
import { endLineAfter, useApp } from './app';
import { followLink } from './navigator';

const openApp = useApp();

async function open() {
  const app = await openApp();
  const { page, press } = app;
  return {
    ...app,
    async openForm() {
      await page.getByTestId('add-new-button').click();
      await press('Contact');
    },
    type: (label: string, text: string) => page.getByLabel(label, { exact: true }).fill(text),
    seeToast: (text: string) => page.getByTestId('toast-message').getByText(text).waitFor(),
  };
}

test('a customer comes and goes, on a bad connection', async () => {
  const { page, gateway, press, type, seeToast } = await open();
  const kept = () => gateway.store.customers.filter(({ contact }) => /^Ada/.test(contact.fullName));

  await page.getByTestId('add-new-button').click();
  await press('Contact');
  await type('Contact Name', 'Ada Moss');
  await type('Mobile', '07');
  await press('Save');
  await seeToast('Invalid mobile number');
  await type('Mobile', '07700 900123');

  await page.getByTestId('autocomplete-address-input-field').click();
  await type('autocomplete address', 'canal');
  await press('Canal Street Manchester (10+ Addresses)');
  await page.getByText('12 Canal Street').click();

  gateway.drop('CreateCustomer');
  await press('Save');
  await page.getByRole('heading', { name: 'Ada Moss' }).waitFor();
  expect(kept()).toMatchObject([{ customerAddresses: [{ address: { postcode: 'M4 6JG' } }] }]);

  await press('Edit Contact');
  await type('Contact Name', 'Ada Holt');
  gateway.refuse('UpdateCustomer', { times: 1 });
  await press('Save');
  await seeToast('Failed to update contact');
  await press('Save');
  await page.getByRole('heading', { name: 'Ada Holt' }).waitFor();

  await press('Edit Contact');
  await press('Delete Contact');
  await press('Delete');
  await page.getByRole('searchbox').fill('holt');
  await page.getByText('No results found').waitFor();
  expect(kept()).toEqual([]);
});

test('picking a customer makes one job, also when the answer got lost', async () => {
  const { page, gateway, press, seeToast } = await open();
  const before = gateway.store.jobs.length;
  const customer = gateway.store.customers.find(
    ({ customerAddresses }) => customerAddresses.length > 1,
  )!;

  await page.getByTestId('add-new-button').click();
  await press('Job');
  await page.getByRole('searchbox').fill(customer.contact.fullName);
  await page.getByTestId('contact-item').click();
  gateway.drop('SetJobDetails');
  gateway.refuse('PaginatedJobs', { status: 0 });
  await page.getByTestId('address-selection').nth(0).click();
  await seeToast(`No answer. Pick ${customer.contact.fullName} again: the job won't be made twice`);
  await page.getByTestId('contact-item').click();
  gateway.allow();
  await page.getByTestId('address-selection').nth(1).click();

  await page.getByRole('heading', { name: 'Job Details' }).waitFor();
  expect(gateway.store.jobs.length).toBe(before + 1);
  expect(gateway.store.jobs.at(-1)!.address).toBe(customer.customerAddresses[1].address);
});

test.each([
  ['above the list', 'Add New Contact'],
  ['on the card of a search without a match', 'Add new contact'],
])('a customer added %s gets the job at once', async (_, button) => {
  const { page, gateway, press, type } = await open();
  await page.getByTestId('add-new-button').click();
  await press('Job');
  await page.getByTestId('contact-item').first().waitFor();

  // The list isn't fetched again in time.
  gateway.delay('TradespersonCustomers', 60_000);
  await page.getByRole('searchbox').fill('Abe Moss');
  await press(button);
  await type('Contact Name', 'Abe Moss');
  await press('Save');
  await page.getByTestId('contact-item').filter({ hasText: 'Abe Moss', visible: true }).click();
  await page.getByRole('heading', { name: 'Job Details' }).waitFor();
  expect(gateway.store.jobs.at(-1)!.contactList).toMatchObject([{ fullName: 'Abe Moss' }]);
});

test('a half-typed customer outlives a link, a reload and the session, until they are saved', async () => {
  const { page, gateway, press, openForm, type } = await open();
  const name = page.getByLabel('Contact Name', { exact: true });
  await openForm();
  await type('Contact Name', 'Ivy Moss');
  await followLink(page, gateway.store.jobs[0].id);
  await openForm();
  await press('Continue');
  await expect.poll(() => name.inputValue()).toBe('Ivy Moss');

  await type('Contact Name', 'Ivy Holt');
  page.on('dialog', (browserAsks) => browserAsks.accept());
  await page.reload();
  await press('Continue');
  await expect.poll(() => name.inputValue()).toBe('Ivy Holt');

  gateway.endSessions();
  // The app asks for its settings from time to time.
  await page.clock.fastForward(300_000);
  await page.getByLabel('Your email').waitFor();
  await page.goto(gateway.loginLink());
  await openForm();
  await press('Continue');
  await expect.poll(() => name.inputValue()).toBe('Ivy Holt');

  await press('Save');
  await page.getByRole('heading', { name: 'Ivy Holt' }).waitFor();
  await openForm();
  await page.clock.runFor(1000);
  expect(await name.inputValue()).toBe('');
});

test.each([
  ['Eve Moss', 'corrected, is made once', ['Eve Moss']],
  ['Adam Mos', 'typed over by another, stays', ['Eve Mos', 'Adam Mos']],
])('with "%s" a contact whose answer got lost, %s', async (name, _, names) => {
  const { page, gateway, press, openForm, type, seeToast } = await open();
  await openForm();
  const known = gateway.store.customers.length;
  await type('Contact Name', 'Eve Mos');
  gateway.drop('CreateCustomer');
  gateway.refuse('TradespersonCustomers', { status: 0 });
  await press('Save');
  await seeToast("No answer. Save again: the contact won't be made twice");
  page.on('dialog', (browserAsks) => browserAsks.accept());
  await page.goto(gateway.url);

  await openForm();
  await press('Continue');
  await type('Contact Name', name);
  gateway.allow();
  await press('Save');
  await page.getByRole('heading', { name }).waitFor();
  const made = gateway.store.customers.slice(known);
  expect(made.map(({ contact }) => contact.fullName)).toEqual(names);
});

test('a contact who never arrived, typed over by another, can still be finished', async () => {
  const { page, gateway, press, openForm, type, seeToast } = await open();
  await openForm();
  await type('Contact Name', 'Eve Moss');
  gateway.refuse('CreateCustomer', { status: 0, times: 1 });
  await press('Save');
  await seeToast("No answer. Save again: the contact won't be made twice");
  await type('Contact Name', 'Adam Moss');
  await press('Save');
  await page.getByRole('heading', { name: 'Adam Moss' }).waitFor();

  await openForm();
  await press('Continue');
  await press('Save');
  await page.getByRole('heading', { name: 'Eve Moss' }).waitFor();
  const made = gateway.store.customers.slice(-2).map(({ contact }) => contact.fullName);
  expect(made).toEqual(['Adam Moss', 'Eve Moss']);
});

test('what got through unheard beside a new number can be taken back', async () => {
  const { page, gateway, press, type, seeToast } = await open();
  const { id, contact } = gateway.store.customers[0];
  await page.getByRole('tab').first().waitFor();
  await page.goto(`${gateway.url}/ContactDetails?customerId=${id}`);
  await press('Edit Contact');
  await type('Company Name', 'Acme');
  await type('Mobile', '07700 900123');
  const mendLine = await endLineAfter(page, 'UpdateCustomer');
  await press('Save');
  await seeToast('Failed to update contact');
  expect(contact.companyName).toBe('Acme');

  await mendLine();
  await type('Company Name', '');
  await press('Save');
  await seeToast('Contact updated');
  expect(contact).toMatchObject({
    companyName: '',
    phoneNumberList: [{ phoneNumber: '+447700900123' }],
  });
});
