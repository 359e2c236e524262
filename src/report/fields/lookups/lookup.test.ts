import { expect, test } from 'vitest';
import { getChoices, getChosenText, toOption, type Lookup } from './lookup';

const makes = ['Baxi', 'Ideal', 'Vaillant'].map(toOption);
const lookup = (selected?: string): Lookup => ({
  options: makes,
  suggestions: makes.slice(1),
  selected,
});

test.each([
  ['jobSheet', lookup(), '', 'Suggested', ['Ideal', 'Vaillant']],
  ['jobSheet', lookup('Vaillant'), ' ', 'Suggested', ['Vaillant', 'Ideal']],
  ['jobSheet', lookup('Typed'), '', 'Suggested', ['Typed', 'Ideal', 'Vaillant']],
  ['report', lookup('Typed'), '', 'Suggested', ['Other: Typed', 'Ideal', 'Vaillant']],
  ['jobSheet', {}, '', 'Suggested', undefined],
  ['jobSheet', lookup(), 'bax', '1 results', ['Baxi', 'Other: bax']],
  ['jobSheet', lookup(), 'Baxi ', '1 results', ['Baxi', 'Other: Baxi ']],
  ['jobSheet', lookup(), 'Baxi', '1 results', ['Baxi', 'Other: Baxi']],
  ['report', lookup(), 'Baxi', '1 results', ['Baxi']],
  ['report', lookup('My make'), 'make', '1 results', ['Other: My make', 'Other: make']],
  ['jobSheet', lookup('My make'), 'make', '0 results', ['Other: make']],
  ['jobSheet', {}, 'Baxi', '0 results', ['Other: Baxi']],
] as const)('on a %s %j with "%s" typed: %s, %j', (kind, from, typed, heading, labels) => {
  const { choices, ...shown } = getChoices(from, typed, { kind });
  expect(shown).toEqual({ heading });
  expect(choices?.map(({ label }) => label)).toEqual(labels);
});

test('where nothing may be typed only the list is offered', () => {
  expect(getChoices(lookup(), 'bax', { canType: false }).choices).toEqual([toOption('Baxi')]);
});

test.each([
  [lookup(), undefined, undefined],
  [lookup('Baxi'), 'Baxi', 'Baxi'],
  [lookup('Typed'), 'Typed', 'Other: Typed'],
  // Not known yet whether it is listed.
  [{ selected: 'Baxi' }, 'Baxi', 'Baxi'],
  [{ options: [], suggestions: [] }, 'N/A', undefined],
])('%j, closed, reads %s on a job sheet and %s on a report', (from, onJobSheet, onReport) => {
  expect(getChosenText(from)).toBe(onJobSheet);
  expect(getChosenText(from, 'report')).toBe(onReport);
});
