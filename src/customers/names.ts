const words = (name?: string | null) => (name ?? '').split(' ').filter(Boolean);

// Spread, so that an emoji in an address book's name isn't cut in half.
const firstLetter = (word = '') => ([...word][0] ?? '').toUpperCase();

const getLastName = (fullName?: string | null) => words(fullName).at(-1) ?? '';

/** The letter under which a list files the name. */
export const getLastNameLetter = (fullName?: string | null) => firstLetter(getLastName(fullName));

/** For sorting. Capitals come before small letters, as the imported lists have always been sorted. */
export function sortByLastName(a: string, b: string) {
  const [first, second] = [getLastName(a), getLastName(b)];
  if (first === second) return 0;
  return first < second ? -1 : 1;
}
