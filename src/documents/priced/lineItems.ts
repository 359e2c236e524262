import type { LineItemInput } from '@/api/types';
import { convertNumberTo2DPString, roundNumberTo2DP } from '@/core/money';

/** A line as a form holds it; one that was added there has no id yet. */
export const mapToLineItemInput = ({
  id,
  description,
  amount,
  quantity,
  taxPercentage,
}: LineItemInput): LineItemInput => ({ id, description, amount, quantity, taxPercentage });

/** What keeps an invoice or a quote with these lines from being saved. */
export const findLineProblem = (items: LineItemInput[]) =>
  items.every(({ description }) => description)
    ? undefined
    : 'Each Line Item must have a description';

/** What one line comes to, before any discount. */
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
