import { expect, test } from 'vitest';
import { getInitials } from '@/core/initials';
import { filterContacts, sortByLastName, withLetterHeadings } from './listedContacts';

const list = (...names: string[]) =>
  withLetterHeadings(
    names.map((fullName) => ({
      fullName,
      companyName: 'Acme Heating',
      addresses: [
        { line1: '1 Mill Lane', town: 'Leeds', postcode: 'LS1 4DY' },
        { line1: '2 Mill Lane', town: 'Bramley', postcode: 'AB1 2CD' },
      ],
    })),
  );
const headed = (entries: ReturnType<typeof list>) =>
  entries.filter((entry) => entry.showContactTitleLetter).map(({ fullName }) => fullName);

test.each([
  ['SMITH', 1],
  ['john s', 1],
  ['mith', 0],
  ['o’b', 1],
  ["o'b", 1],
  ['acme', 2],
  ['ab1 2', 2],
  ['bramley ab1', 2],
  ['mill', 0],
  ['zoe ', 1],
  [' ', 2],
])('searching "%s" finds %d', (search, count) => {
  expect(filterContacts(list('John Smith', "Zoë O'Brien"), search)).toHaveLength(count);
});

test('the first name of each letter has a heading, among the found ones anew', () => {
  const all = list('Anna Brown', 'Bill Black', 'Carl Adams', '   ');
  expect(headed(all)).toEqual(['Anna Brown', 'Carl Adams', '   ']);
  expect(headed(filterContacts(all, 'bill'))).toEqual(['Bill Black']);
  expect(filterContacts(all, '')).toBe(all);
});

test.each([
  ['Mary Anne Smith', 'MS'],
  ['jo  bloggs', 'JB'],
  ['Cher', 'C'],
  ['   ', ''],
  [undefined, ''],
])('the initials of %s are %s', (name, initials) => {
  expect(getInitials(name)).toBe(initials);
});

test('names sort by their last word, capitals first', () => {
  const names = ['Zoe adams', 'Al Young', 'Bo van Berg'];
  expect(names.sort(sortByLastName)).toEqual(['Bo van Berg', 'Al Young', 'Zoe adams']);
});
