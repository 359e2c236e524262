import { expect, test } from 'vitest';
import type { FieldDefinition } from './definition';
import { passGroupRules } from './fieldTree';
import { holds, isShown, policies } from './rules';

const isYes = {
  rule: 'fieldIsOneOf',
  args: { field: 'a', values: ['YES', '1', '', '0', 'false'] },
};
const isNoHob = { rule: 'fieldIsNotOneOf', args: { field: 'a', values: ['Hob'] } };
const isInRange = { rule: 'fieldIsInRangeOf', args: { field: 'a' } };
const isNews = { rule: 'fieldIsBlue', args: {} };

test.each([
  // Rule, answers, and whether it holds: in sections, on one page, in the checks.
  [isYes, { a: 'YES' }, [true, true, true]],
  [isYes, { a: 1 }, [true, true, true]],
  [isYes, { a: 'NO' }, [false, false, false]],
  [isYes, {}, [false, false, false]],
  [isYes, { a: '' }, [true, false, false]],
  [isYes, { a: 0 }, [true, true, false]],
  [isYes, { a: false }, [true, true, false]],
  [isNoHob, { a: 'Combi' }, [true, true, true]],
  [isNoHob, { a: 'Hob' }, [false, false, false]],
  [isNoHob, { a: null }, [false, false, false]],
  [isNoHob, { a: '' }, [true, false, false]],
  [isInRange, { a: '250', validCost200: 'YES' }, [true, true, false]],
  [isInRange, { a: '250', validCost300: 'YES' }, [false, false, false]],
  [isInRange, { a: '250' }, [false, false, false]],
  [isNews, {}, [true, true, false]],
])('%j with %j: %j', (rule, answers, held) => {
  const { sectioned, onePage, checked } = policies;
  expect([sectioned, onePage, checked].map((policy) => holds(rule, answers, policy))).toEqual(held);
});

test.each([
  [{ fault: { byPhone: 'NO' } }, true],
  [{ fault: { byPhone: 'YES' } }, false],
  [{ fault: { byPhone: '' } }, true],
  [{ fault: null }, true],
  [{}, true],
])('with %j the section is required: %s', (sections, isRequired) => {
  const rule = { rule: 'sectionFieldIsOneOf', args: { field: 'fault.byPhone', values: ['NO'] } };
  expect(holds(rule, sections, policies.sectionRequired)).toBe(isRequired);
});

const field = (more: Partial<FieldDefinition>): FieldDefinition => ({
  __typename: 'Field',
  name: 'flow',
  type: 'check',
  title: '',
  ...more,
});

test.each([
  ['asks to be left out', { requires: [isNoHob], omitIfNotRequired: true }, false],
  ['only has rules', { requires: [isNoHob] }, true],
  [
    'is hidden, and keeps its value',
    { type: 'hidden', requires: [isNoHob], omitIfNotRequired: true },
    true,
  ],
])('a field whose rules fail and which %s', (_, more, shows) => {
  expect(isShown(field(more), { a: 'Hob' }, 'sectioned')).toBe(shows);
});

test("on one page a group's rules count for its fields, not for theirs", () => {
  const group = { __typename: 'Group', type: 'group', children: ['flow', 'inner'] };
  const [, flow, inner, deep] = passGroupRules([
    field({ ...group, name: 'outer', requires: [isNoHob], omitIfNotRequired: true }),
    field({ requires: [isYes] }),
    field({ ...group, name: 'inner', children: ['deep'], validationRules: ['optional'] }),
    field({ name: 'deep' }),
  ]);
  expect(flow).toMatchObject({ requires: [isYes, isNoHob], omitIfNotRequired: true });
  expect(inner.requires).toEqual([isNoHob]);
  expect(deep).toMatchObject({ requires: [], validationRules: ['optional'] });
});
