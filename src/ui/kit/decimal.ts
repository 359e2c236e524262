/**
 * Cleans a typed or pasted number to digits and one point: "£1,234.50" to "1234.50", ".5" to "0.5". A comma
 * stays until it is clear what follows it: pence in "12,50", thousands in "1,250".
 */
export function parseNumberInput(typed: string) {
  const text = typed
    .replace(/^[^\w.,]*(?=[.,])/, '0')
    // What is pasted along may have numbers of its own: "1,250 + 20% VAT".
    .replace(/(\d[.,]?)\s+[^\s\d.,].*/, '$1')
    // "1 250,50" and "1,250,50" have both.
    .replace(/(\d)[\s.,](?=(\d{3}[\s.,])*\d{3},\d\d?(?!\d))/g, '$1');
  const [, withComma] = /^\D*(0+,\d*|\d+,\d{0,2}(?!\s*\d))/.exec(text) ?? [];
  if (withComma) return withComma;
  const [whole, ...decimals] = (text.match(/\d+(\.\d*)?/g) ?? []).join('').split('.');
  return decimals.length > 0 ? `${whole}.${decimals.join('')}` : whole;
}

/** The same with a point, as a number is read and stored. */
export const withPoint = (cleaned: string) => cleaned.replace(',', '.');

/** Cleans a typed amount to digits, one point and two decimals. */
export const parseDecimalInput = (typed: string) =>
  parseNumberInput(typed).replace(/([.,]\d\d)\d+$/, '$1');

/** An amount as a field shows it; nothing for 0, so that the placeholder shows. */
export function ensureTwoDecimalPlaces(value: unknown) {
  const amount = typeof value === 'string' ? parseFloat(value) : value;
  if (typeof amount !== 'number' || !Number.isFinite(amount) || value === 0) return '';
  return amount.toFixed(2);
}
