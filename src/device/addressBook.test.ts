import { expect, test, vi } from 'vitest';
import type { addressBook } from './addressBook';

type Access = 'undetermined' | 'denied' | 'limited';

/** What an iPhone's settings say of the contacts, and what the engineer answers. */
const phone = vi.hoisted(() => ({ access: 'undetermined', answer: 'denied' }));

vi.mock('react-native', () => ({ Platform: { OS: 'ios' } }));
vi.mock('expo-contacts', () => {
  const getPermissionsAsync = async () => ({
    granted: phone.access === 'limited',
    canAskAgain: phone.access !== 'denied',
  });
  return {
    ContactField: {},
    getPermissionsAsync,
    async requestPermissionsAsync() {
      if (phone.access === 'undetermined') phone.access = phone.answer;
      return getPermissionsAsync();
    },
  };
});

/** Not the browser's twin, which Vitest would take. */
const PHONES_OWN = './addressBook.ts';

test.each<[access: Access, answer: Access, expected: string]>([
  ['undetermined', 'denied', 'rejected'],
  ['undetermined', 'limited', 'granted'],
  ['denied', 'limited', 'denied'],
  ['limited', 'denied', 'granted'],
])('an iPhone with access %s, asked and answered %s: %s', async (access, answer, expected) => {
  Object.assign(phone, { access, answer });
  const own: typeof addressBook = (await import(PHONES_OWN)).addressBook;
  expect(await own.requestPermission()).toBe(expected);
});
