import type { LineItemInput } from '@/api/types';
import { convertNumberTo2DPString, roundNumberTo2DP, stringIsInteger } from '@/core/money';

/** A line item as a form holds it; one that was added there has no id yet. */
export const mapToLineItemInput = ({
  id,
  description,
  amount,
  quantity,
  taxPercentage,
}: LineItemInput): LineItemInput => ({ id, description, amount, quantity, taxPercentage });

/** What keeps an invoice or a quote with these items from being saved. */
export const findItemProblem = (items: LineItemInput[]) =>
  items.every(({ description }) => description)
    ? undefined
    : 'Each Line Item must have a description';

/**
 * What the field of a quantity shows after an edit: whole numbers. Another sign that is typed behind one stays
 * in sight, and nothing after it: of "1.5" the 5 would make 15.
 */
export function editQuantity(typed: string, before: string) {
  if (typed === '') return '0';
  if (stringIsInteger(typed)) return String(Number(typed));
  const whole = typed.slice(0, -1);
  // It may have been typed over some of the digits, or over all of them.
  const isOneMore = stringIsInteger(before) && before.startsWith(whole);
  return isOneMore ? (whole || '0') + typed.slice(-1) : before;
}

/** What one item comes to, before any discount. */
export function calculateTotals(
  { amount, quantity, taxPercentage }: LineItemInput,
  isTaxEnabled: boolean,
) {
  const subTotal = roundNumberTo2DP(amount * quantity);
  const vat = isTaxEnabled ? roundNumberTo2DP((subTotal * (taxPercentage ?? 0)) / 100) : 0;
  return { subTotal, vat, total: roundNumberTo2DP(subTotal + vat) };
}

/** "-£5.00", or "- 10% (£12.50)". */
export function generateDiscountLabel(
  type: string | null | undefined,
  amount: number | null | undefined,
  totalDiscount: number,
) {
  const pounds = `£${convertNumberTo2DPString(totalDiscount)}`;
  if (type === 'fixed') return `-${pounds}`;
  if (type === 'percent') return `- ${amount ?? 0}% (${pounds})`;
  return '';
}

type Payment = { paymentToDate?: number | null; paidAt?: string | null };

/** What of an invoice has been paid. Whoever marks it as paid has the rest, too. */
export function getPaid(total: number, { paymentToDate, paidAt }: Payment) {
  const noted = paymentToDate ?? 0;
  return paidAt ? Math.max(noted, total) : noted;
}
