import type { LineItemInput } from '@/api/types';
import { convertNumberTo2DPString, doAnyLineItemsHaveTax, getInvoiceTotals } from '@/core/money';
import { DividerComponent } from '@/ui/kit/dividers';
import { AmountRow, AmountRows } from './AmountRows';
import { generateDiscountLabel, getPaid } from './lineItems';

type Props = {
  lineItems?: LineItemInput[] | null;
  showLineItems?: boolean;
  isTaxEnabled: boolean;
  hasDiscount?: boolean | null;
  discountType?: string | null;
  discountAmount?: number | null;
  paymentToDate?: number | null;
  paidAt?: string | null;
  /** Quotes aren't paid. */
  isQuote?: boolean;
};

const toText = (pounds: number) => `£${convertNumberTo2DPString(pounds)}`;

/** What an invoice or a quote comes to, from its items to what is left to pay. */
export function TotalInvoiceCost({
  lineItems,
  showLineItems,
  isTaxEnabled,
  hasDiscount,
  discountType,
  discountAmount,
  paymentToDate,
  paidAt,
  isQuote,
}: Props) {
  const items = lineItems ?? [];
  const totals = getInvoiceTotals(items, discountType, discountAmount);
  const paid = getPaid(totals.total, { paymentToDate, paidAt });
  const hasTax = isTaxEnabled || doAnyLineItemsHaveTax(items);
  const hasParts = hasTax || Boolean(hasDiscount);

  return (
    <AmountRows isCard={showLineItems}>
      {showLineItems &&
        items.map(({ description, quantity, amount }, index) => (
          <AmountRow
            key={index}
            label={description}
            isTyped
            amount={`${quantity}x ${toText(amount)}`}
            testID={`line-item-${index}`}
          />
        ))}
      {showLineItems && items.length > 0 && <DividerComponent space={2} />}
      {hasParts && (
        <AmountRow label="Sub Total" amount={toText(totals.subTotal)} testID="sub-total" />
      )}
      {hasDiscount && (
        <AmountRow
          label="Discount"
          amount={generateDiscountLabel(discountType, discountAmount, totals.totalDiscount)}
          color="error"
          testID="discount"
        />
      )}
      {hasTax && <AmountRow label="VAT" amount={toText(totals.totalVAT)} testID="vat" />}
      {hasParts && <DividerComponent space={2} />}
      <AmountRow label="Total" amount={toText(totals.total)} testID="total" />
      {!isQuote && <AmountRow label="Paid to date" amount={toText(paid)} testID="paid-to-date" />}
      {!isQuote && (
        <AmountRow
          label="Balance Due"
          amount={toText(totals.total - paid)}
          strong
          testID="balance-due"
        />
      )}
    </AmountRows>
  );
}
