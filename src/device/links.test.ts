import { beforeEach, expect, test, vi } from 'vitest';
import { errorReporter } from './errorReporter';
import { openMail, openPhone, openSms } from './links';
import { openMaps } from './maps';

vi.mock('react-native', () => ({ Linking: {} }));
vi.mock('./openAddress', () => ({
  /** As phones do it: the refusal quotes what it couldn't open. */
  async openAddress(address: string) {
    throw new Error(`Could not open URL '${address}'`);
  },
}));

const report = vi.spyOn(errorReporter, 'captureException').mockImplementation(() => {});
beforeEach(() => report.mockClear());

test.each([
  ['phone', () => openPhone('07700 900142')],
  ['sms', () => openSms('07700 900142')],
  ['mail', () => openMail('ann900142@example.com', 'Your boiler')],
  ['navigation', () => openMaps('900142 Kirk Lane, Yeadon')],
])('a %s app that is missing is reported, without whom or where', async (app, open) => {
  expect(await open()).toBe(false);
  const error = report.mock.calls[0][0] as Error;
  expect(error.message).toBe(`Failed to open ${app} app`);
  const told = [error.message, error.stack, String(error.cause), JSON.stringify(error)].join();
  expect(told).not.toContain('900');
});
