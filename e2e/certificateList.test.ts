import type { Locator } from 'playwright-core';
import { expect, test } from 'vitest';
import { holdAnswer, inFront, useApp } from './app';

const openApp = useApp();

const isReady = (button: Locator) =>
  expect.poll(() => button.getAttribute('aria-busy')).not.toBe('true');

test('a check reminder is set and cancelled, and the certificate stays whole', async () => {
  const { page, gateway, press } = await openApp();
  const { certificates } = gateway.store;
  // The addresses of sample photos change when they come back.
  const certificate = certificates.find(
    (each) =>
      each.recordType === 'homeowner_gas_safety' && !JSON.stringify(each).includes('{files}'),
  )!;
  Object.assign(certificate, { dateOfNextCheck: '2026-05-27', dateOfReminder: null });
  certificates.splice(0, certificates.length, certificate);
  const before = structuredClone(certificate);
  await page.getByTestId('tab-office').click();
  await press('Certificates');
  await page.getByRole('tab', { name: /^All/ }).click();

  const release = await holdAnswer(page, 'GetRecord');
  await page.getByText('Set check reminder').click();
  const set = page.getByRole('button', { name: /^Set reminder/ });
  // Nothing is saved before the whole certificate is there.
  await set.click();
  release();
  await isReady(set);
  expect(certificate.dateOfReminder).toBe(null);

  gateway.refuse('UpdateRecord', { times: 1 });
  await set.click();
  await page.getByText('Failed to update record').waitFor();
  gateway.allow();
  await page.getByText('Set check reminder').click();
  await isReady(set);
  await set.click();
  await page.getByText('2 months till next check').click();
  expect(certificate).toEqual({ ...before, dateOfReminder: '2026-05-13' });

  await page.getByText('13th May 2026').waitFor();
  const cancel = page.getByRole('button', { name: 'Cancel reminder' });
  await isReady(cancel);
  await cancel.click();
  await page.getByText('Set check reminder').waitFor();
  expect(certificate).toEqual(before);
});

test('one type is shown and counted, and a new certificate begins with its type', async () => {
  const { page, gateway, press } = await openApp();
  const services = gateway.store.certificates.filter(
    ({ recordType }) => recordType === 'boiler_service',
  );
  await page.getByTestId('add-new-button').click();
  await press('Certificate');
  // The list asks for the type at once.
  const types = page.getByRole('dialog', { name: 'Certificate Types' });
  await types.getByRole('button', { name: 'Close' }).click();

  await press('Sort');
  await page.getByText(`Service (${services.length})`, { exact: true }).click();
  await press('Apply');
  await page.getByRole('tab', { name: `All ${services.length}` }).click();
  await page.getByText('Show only Service').waitFor();

  gateway.store.certificates = [];
  await page.goto(`${gateway.url}/records`);
  await page.getByText('Create your first certificate').click();
  await page.getByText('Gas Warning Notice', { exact: true }).click();
  await inFront(page, 'create-certificate-screen')
    .getByText('Gas Warning Notice')
    .first()
    .waitFor();
});
