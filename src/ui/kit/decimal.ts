/** Cleans a typed or pasted number to digits and one point: "£1,234.50" to "1234.50", "£.5" to "0.5". */
export function parseNumberInput(typed: string) {
  const text = typed.replace(/^[\s£]*\./, '0.');
  const [whole, ...decimals] = (text.match(/\d+(\.\d*)?/g) ?? []).join('').split('.');
  return decimals.length > 0 ? `${whole}.${decimals.join('')}` : whole;
}

/** Cleans a typed amount to digits, one point and two decimals; tells the amount that it reads as. */
export function parseDecimalInput(typed: string, onAmount?: (amount: number) => void) {
  const cleaned = parseNumberInput(typed).replace(/(\.\d\d)\d+$/, '$1');
  onAmount?.(Number(cleaned));
  return cleaned;
}

/** An amount as a field shows it; nothing for 0, so that the placeholder shows. */
export function ensureTwoDecimalPlaces(value: unknown) {
  const amount = typeof value === 'string' ? parseFloat(value) : value;
  if (typeof amount !== 'number' || !Number.isFinite(amount) || value === 0) return '';
  return amount.toFixed(2);
}
