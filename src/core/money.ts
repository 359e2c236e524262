// Amounts are pounds.

export type LineItem = {
  amount: number;
  quantity: number;
  taxPercentage?: number | null;
};

/** Rounds pounds to pence. A half goes up, also below zero. */
export function roundNumberTo2DP(pounds: number): number {
  // 1.005 is stored a hair too low and would lose its penny.
  return Math.round((pounds + Number.EPSILON) * 100) / 100;
}

export const convertNumberTo2DPString = (pounds: number) => roundNumberTo2DP(pounds).toFixed(2);

/** "1,234.5": the number as it is, so round it first where a price is shown. */
export const commaSeparatedCurrency = (amount: number | string) =>
  String(amount).replace(/\B(?=(\d{3})+(?!\d))/g, ',');

/** "£1234.50", for fields and forms. */
export const formatAsMoney = (pounds: number, symbol: string) => symbol + pounds.toFixed(2);

/** "£1,234.50", for sums to read. */
export const fullyFormatAsMoney = (pounds: number, symbol: string) =>
  symbol + commaSeparatedCurrency(convertNumberTo2DPString(pounds));

export const stringIsInteger = (text: string) => /^[0-9]+$/.test(text);

const taxOf = ({ taxPercentage }: LineItem) => taxPercentage ?? 0;
export const doAnyLineItemsHaveTax = (items: LineItem[]) => items.some((item) => taxOf(item) > 0);

const sum = (amounts: number[]) =>
  roundNumberTo2DP(amounts.reduce((total, amount) => total + amount, 0));

/** The discount lowers every item by its share before tax. */
export function getInvoiceTotals(
  items: LineItem[],
  discountType?: string | null,
  discountAmount?: number | null,
) {
  const priced = items.map((item) => ({ price: item.amount * item.quantity, tax: taxOf(item) }));
  const subTotal = sum(priced.map(({ price }) => price));
  const totalDiscount = getDiscount(subTotal, discountType, discountAmount ?? 0);
  const totalVAT =
    subTotal === 0
      ? 0
      : sum(
          priced.map(
            ({ price, tax }) => ((price - (price / subTotal) * totalDiscount) * tax) / 100,
          ),
        );
  const total = roundNumberTo2DP(subTotal - totalDiscount + totalVAT);
  return { subTotal, totalDiscount, totalVAT, total };
}

function getDiscount(subTotal: number, type: string | null | undefined, amount: number) {
  if (type === 'fixed') return amount;
  if (type === 'percent') return roundNumberTo2DP(subTotal - subTotal * ((100 - amount) / 100));
  return 0;
}
