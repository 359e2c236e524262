/** Cleans a typed amount to digits, one point and two decimals; tells the amount that it reads as. */
export function parseDecimalInput(typed: string, onAmount?: (amount: number) => void) {
  const text = typed.trim().startsWith('.') ? `0${typed.trim()}` : typed;
  const digits = (text.match(/\d+(\.\d*)?/g) ?? []).join('');
  const point = digits.indexOf('.');
  const cleaned = point < 0 ? digits : digits.slice(0, point) + toPence(digits.slice(point));

  onAmount?.(Number(cleaned));
  return cleaned;
}

const toPence = (fraction: string) => `.${fraction.replaceAll('.', '').slice(0, 2)}`;

/** An amount as a field shows it; nothing for 0, so that the placeholder shows. */
export function ensureTwoDecimalPlaces(value: unknown) {
  const amount = typeof value === 'string' ? parseFloat(value) : value;
  if (typeof amount !== 'number' || !Number.isFinite(amount) || value === 0) return '';
  return amount.toFixed(2);
}
