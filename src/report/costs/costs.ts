import { commaSeparatedCurrency, formatAsMoney, roundNumberTo2DP } from '@/core/money';
import type { SheetKind } from '../sheet/definition';
import { sumPartsCost, totalHours, type LabourItem, type List, type PartItem } from './items';
import { isFixedRate, type Rate, type RateCard } from './rateCard';

/** A sectioned sheet rounds what it shows, a one-page sheet each step: they may differ by a penny. */
const money = {
  sectioned: {
    round: (pounds: number) => pounds,
    write: (pounds: number) => formatAsMoney(pounds, '£'),
  },
  onePage: {
    round: roundNumberTo2DP,
    write: (pounds: number) => `£${commaSeparatedCurrency(pounds)}`,
  },
};

type CostItems = { labour?: List<LabourItem>; parts?: List<PartItem> };

/** What the partner pays. Only parts are marked up, and only registered engineers charge VAT. */
export function getCosts(
  { labour, parts }: CostItems,
  { rate, partMarkup, vat }: RateCard,
  kind: SheetKind,
) {
  const { round } = money[kind];
  const totalLabourCost = round(getLabourCost(totalHours(labour), rate));
  const partsCost = round(sumPartsCost(parts));
  const partsMarkupValue = round((partsCost * partMarkup.rate) / 100);
  const totalPartsCost = round(partsCost + partsMarkupValue);
  const totalNetCost = round(totalLabourCost + totalPartsCost);
  const vatValue = vat.registered ? round((totalNetCost * vat.rate) / 100) : 0;
  const totalGrossCost = round(totalNetCost + vatValue);
  return {
    totalLabourCost,
    partsMarkupValue,
    totalPartsCost,
    totalNetCost,
    vatValue,
    totalGrossCost,
  };
}

/** Whether the partner would pay nothing. While the rate is unknown, hours count as paid. */
export const isFree = ({ labour, parts }: CostItems, rate?: Rate | null) =>
  sumPartsCost(parts) === 0 &&
  (rate ? getLabourCost(totalHours(labour), rate) : totalHours(labour)) === 0;

const getLabourCost = (hours: number, rate: Rate) =>
  isFixedRate(rate) ? rate.amount : hours * rate.amount;

/** "£1234.50" in sections, "£1,234.5" on one page; "-" without a rate card, and for what is no number. */
export const toMoneyText = (pounds: number | undefined, kind: SheetKind) =>
  pounds === undefined || Number.isNaN(pounds) ? '-' : money[kind].write(pounds);

/** "£45 per hour", "£62.5 per job". */
export const toRateText = (card?: RateCard) =>
  card ? `£${card.rate.amount} per ${card.rate.unit}` : '-';

export const toMarkupTitle = (card?: RateCard) =>
  `Material markup (${card ? `${card.partMarkup.rate}%` : '-'})`;

/** Under a labour item on one page: "1.5 Hours (£67.5)". At a fixed price hours have none of their own. */
export function toHoursText({ hours }: LabourItem, card?: RateCard) {
  const text = `${hours ?? 0} Hours`;
  if (!card || isFixedRate(card.rate)) return text;
  return `${text} (${toMoneyText(roundNumberTo2DP(Number(hours ?? 0) * card.rate.amount), 'onePage')})`;
}
