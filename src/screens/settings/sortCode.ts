/** A sort code as it is typed: "123456" becomes "12-34-56". */
export const formatSortCodeInput = (typed: string) =>
  typed
    .replace(/\D/g, '')
    .replace(/^(\d\d)(?=\d)/, '$1-')
    .replace(/^(\d\d-\d\d)(?=\d)/, '$1-');

/**
 * The digits of a bank's number, however it was typed or pasted. More of them than it has change nothing: cut
 * off, a pasted "12-34-56 12345678" would read as somebody else's account.
 */
export function readDigits(typed: string, before: string, length: number) {
  const digits = typed.replace(/\D/g, '');
  return digits.length > length ? before.replace(/\D/g, '') : digits;
}

/**
 * What the field of a sort code shows after an edit. One within the text moves no hyphens until all digits are
 * there: the cursor would jump to the end.
 */
export function editSortCode(typed: string, before: string) {
  const digits = readDigits(typed, before, 6);
  const isWithin = !typed.startsWith(before) && !before.startsWith(typed);
  return isWithin && digits.length < 6 ? typed : formatSortCodeInput(digits);
}
