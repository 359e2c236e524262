import { normalise } from './listedContacts';

const TITLES = ['', 'mr', 'mrs', 'ms', 'miss', 'dr'];
const toWords = (name?: string) =>
  normalise(name)
    .split(/[\s.,&'-]+/)
    .filter((word) => !TITLES.includes(word));

/**
 * Whether a name that was typed over another is still that person's: each word is there again, but for a typing
 * error or what was only begun. A couple shares its surname, and many a plumber the rest of the firm's name.
 */
export function isCorrectedName(name?: string, before?: string) {
  const [fewer, more] = [toWords(name), toWords(before)].sort(
    (one, two) => one.length - two.length,
  );
  return fewer.every((word) => more.some((other) => isAlike(word, other)));
}

const isAlike = (word: string, other: string) =>
  word.startsWith(other) ||
  other.startsWith(word) ||
  isTypedAs(word, other, Math.floor(Math.max(word.length, other.length) / 3));

/** With so many letters wrong, left out, too many or swapped. */
function isTypedAs(word: string, other: string, errors: number): boolean {
  if (word === other) return true;
  if (word[0] === other[0]) return isTypedAs(word.slice(1), other.slice(1), errors);
  if (errors === 0) return false;
  const isSwapped = word[0] === other[1] && word[1] === other[0];
  const rests = [[1, 1], [0, 1], [1, 0], ...(isSwapped ? [[2, 2]] : [])];
  return rests.some(([own, its]) => isTypedAs(word.slice(own), other.slice(its), errors - 1));
}
