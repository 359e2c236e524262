import { expect, test } from 'vitest';
import { getChoices, getChosenText, toOption, type Lookup } from './lookup';

const makes = ['Baxi', 'Ideal', 'Vaillant'].map(toOption);
const lookup = (selected?: string): Lookup => ({
  options: makes,
  suggestions: makes.slice(1),
  selected,
});

test.each([
  ['sectioned', lookup(), '', 'Suggested', ['Ideal', 'Vaillant']],
  ['sectioned', lookup('Vaillant'), ' ', 'Suggested', ['Vaillant', 'Ideal']],
  ['sectioned', lookup('Typed'), '', 'Suggested', ['Typed', 'Ideal', 'Vaillant']],
  ['onePage', lookup('Typed'), '', 'Suggested', ['Other: Typed', 'Ideal', 'Vaillant']],
  ['sectioned', {}, '', 'Suggested', undefined],
  ['sectioned', lookup(), 'bax', '1 results', ['Baxi', 'Other: bax']],
  ['sectioned', lookup(), 'Baxi ', '1 results', ['Baxi', 'Other: Baxi ']],
  ['sectioned', lookup(), 'Baxi', '1 results', ['Baxi', 'Other: Baxi']],
  ['onePage', lookup(), 'Baxi', '1 results', ['Baxi']],
  ['onePage', lookup('My make'), 'make', '1 results', ['Other: My make', 'Other: make']],
  ['sectioned', lookup('My make'), 'make', '0 results', ['Other: make']],
  ['sectioned', {}, 'Baxi', '0 results', ['Other: Baxi']],
] as const)('on a %s %j with "%s" typed: %s, %j', (kind, from, typed, heading, labels) => {
  const { choices, ...shown } = getChoices(from, typed, { kind });
  expect(shown).toEqual({ heading });
  expect(choices?.map(({ label }) => label)).toEqual(labels);
});

test('where nothing may be typed only the list is offered', () => {
  expect(getChoices(lookup(), 'bax', { kind: 'sectioned', canType: false }).choices).toEqual([
    toOption('Baxi'),
  ]);
});

test.each([
  [lookup(), undefined, undefined],
  [lookup('Baxi'), 'Baxi', 'Baxi'],
  [lookup('Typed'), 'Typed', 'Other: Typed'],
  // Not known yet whether it is listed.
  [{ selected: 'Baxi' }, 'Baxi', 'Baxi'],
  [{ options: [], suggestions: [] }, 'N/A', undefined],
])('%j, closed, reads %s in sections and %s on one page', (from, inSections, onOnePage) => {
  expect(getChosenText(from, 'sectioned')).toBe(inSections);
  expect(getChosenText(from, 'onePage')).toBe(onOnePage);
});
