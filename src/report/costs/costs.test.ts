import { expect, test } from 'vitest';
import { getCosts, isFree, toHoursText, toMarkupTitle, toMoneyText, toRateText } from './costs';
import type { RateCard } from './rateCard';

const card = (amount: number, unit: string, markup: number, registered: boolean): RateCard => ({
  rate: { __typename: 'Rate', id: 'rate', type: 'normal', unit, amount, currency: 'GBP' },
  partMarkup: { __typename: 'PartMarkup', id: 'markup', rate: markup },
  vat: { __typename: 'VAT', id: 'vat', rate: 20, registered },
  offersOutOfHours: false,
});
const hourly = card(45, 'hour', 20, true);
const withoutVat = card(45, 'hour', 20, false);
const fixed = card(60, 'job', 0, true);

const typed = {
  labour: [{ name: 'Trace leak', hours: '1.5' }, { hours: '0.25' }, { hours: '' }],
  parts: [{ name: 'Valve', cost: '10' }, { cost: ' 5.50' }, { cost: '0.' }, {}],
};

test.each([
  ['an hourly rate', typed, hourly, ['78.75', '3.10', '18.60', '97.35', '19.47', '116.82']],
  ['no VAT', typed, withoutVat, ['78.75', '3.10', '18.60', '97.35', '0.00', '97.35']],
  ['a fixed price', typed, fixed, ['60.00', '0.00', '15.50', '75.50', '15.10', '90.60']],
  ['no items yet', { labour: null }, hourly, ['0.00', '0.00', '0.00', '0.00', '0.00', '0.00']],
  ['a fixed price alone', {}, fixed, ['60.00', '0.00', '0.00', '60.00', '12.00', '72.00']],
])('with %s', (_, items, rates, amounts) => {
  const texts = Object.values(getCosts(items, rates, 'sectioned')).map((pounds) =>
    toMoneyText(pounds, 'sectioned'),
  );
  expect(texts).toEqual(amounts.map((amount) => `£${amount}`));
});

test('one page rounds at each step, sections when they show an amount', () => {
  const items = { parts: [{ cost: 0.33 }] };
  const rates = card(45, 'hour', 15, true);
  expect(getCosts(items, rates, 'onePage')).toMatchObject({
    partsMarkupValue: 0.05,
    totalPartsCost: 0.38,
    vatValue: 0.08,
    totalGrossCost: 0.46,
  });
  expect(getCosts(items, rates, 'sectioned').totalGrossCost).toBeCloseTo(0.4554, 10);
});

test.each([
  [1234.5, '£1234.50', '£1,234.5'],
  [undefined, '-', '-'],
  [getCosts({ parts: [{ cost: 'ten' }] }, hourly, 'sectioned').totalGrossCost, '-', '-'],
])('%s reads %s in sections and %s on one page', (pounds, inSections, onOnePage) => {
  expect([toMoneyText(pounds, 'sectioned'), toMoneyText(pounds, 'onePage')]).toEqual([
    inSections,
    onOnePage,
  ]);
});

test.each([
  [hourly, '£45 per hour', 'Material markup (20%)', '1.15 Hours (£51.75)'],
  [
    card(47.55, 'hour', 17.5, true),
    '£47.55 per hour',
    'Material markup (17.5%)',
    '1.15 Hours (£54.68)',
  ],
  [fixed, '£60 per job', 'Material markup (0%)', '1.15 Hours'],
  [undefined, '-', 'Material markup (-)', '1.15 Hours'],
])('texts of a rate card: %#', (rates, rate, markup, hours) => {
  expect([toRateText(rates), toMarkupTitle(rates), toHoursText({ hours: 1.15 }, rates)]).toEqual([
    rate,
    markup,
    hours,
  ]);
});

test.each([
  [{}, hourly, true],
  [{ labour: [{ hours: '0' }], parts: [{ cost: 0 }] }, hourly, true],
  [{ labour: [{ hours: '1' }] }, hourly, false],
  [{ labour: [{ hours: '1' }] }, undefined, false],
  [{}, fixed, false],
])('for %j at the rate of %j the partner pays nothing: %s', (items, rates, isNothing) => {
  expect(isFree(items, rates?.rate)).toBe(isNothing);
});
