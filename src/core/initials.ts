/** The first and the last word's letter; one word has one letter. */
export function getInitials(fullName?: string | null) {
  const words = (fullName ?? '').split(' ').filter(Boolean);
  // Spread, so that an emoji isn't cut in half.
  const letters = words.map((word) => [...word][0].toUpperCase());
  return letters.length > 2 ? letters[0] + letters.at(-1) : letters.join('');
}
