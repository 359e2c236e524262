import { expect, test } from 'vitest';
import { createReport, jobSheetDefinitions } from '../../../gateway/sample/definitions';
import type { SectionDefinition, SheetDefinition } from './definition';
import type { Report, Values } from './report';
import { getCardTitle, getFailedMessage } from './sectionMappings';
import {
  getSectionState,
  getSectionStatus,
  validateSection,
  validateSheet,
  type Sheet,
} from './verdicts';

function sample(id: string, progress: 'filled' | 'half') {
  const definition = jobSheetDefinitions.find(
    (each) => each.id === id,
  ) as object as SheetDefinition;
  const report = createReport(id, progress, 'Jo Reed', new Date()) as Report;
  const cards = definition.definition.sections
    .filter(({ type }) => type !== 'travel-to-job')
    .map((section) => [
      getCardTitle(section, report.sections[section.name]),
      getSectionStatus(getSectionState({ definition, report }, section.name)),
    ]);
  return { cards: Object.fromEntries(cards), verdict: validateSheet({ definition, report }) };
}

test.each(['jobsheet-boiler-service', 'jobsheet-repair'])('a filled %s can be submitted', (id) => {
  const { cards, verdict } = sample(id, 'filled');
  expect(new Set(Object.values(cards))).toEqual(new Set(['complete']));
  expect(verdict).toEqual({ isComplete: true, isValid: true });
});

test('half-way through a service', () => {
  expect(sample('jobsheet-boiler-service', 'half')).toEqual({
    cards: {
      'System Information': 'complete',
      'Checks (7 / 15)': 'failed',
      'Job Outcome': 'not-started',
      'Service Notes': 'not-started',
      'Customer Signature': 'not-ready',
    },
    verdict: { isComplete: false, isValid: false },
  });
});

const field = (name: string, more = {}) => ({
  __typename: 'Field',
  name,
  type: 'string',
  title: name,
  validationRules: ['required'],
  ...more,
});

/** A sheet with one section of these answers. */
const sheetOf = (section: Partial<SectionDefinition>, values?: Values | null): Sheet => ({
  definition: {
    id: 'd1',
    definition: {
      sections: [{ name: 's', type: 'data-capture', validationRules: ['required'], ...section }],
    },
  },
  report: { sections: { s: values } },
});

const checked = (rule: string) => ({ validationRules: [rule] });
const withFields = { fields: [field('a'), field('b', { validationRules: [] })] };
const withReading = {
  fields: [field('a', { reading: { name: 'r', unit: 'mbar', validationRules: ['required'] } })],
};
const withLabourLimit = {
  validators: [{ name: 'maxTotalLabourHours', options: { max: 3 } }, { name: 'of a newer app' }],
};
const withEither = {
  fields: [field('code', { validationRules: null }), field('symptoms', { validationRules: null })],
  validators: [
    { name: 'required' },
    {
      name: 'conditionalSectionFieldsRequirementValidator',
      options: {
        fieldToTest: 'code',
        testRules: [{ name: 'isFalsy' }],
        fieldsToRequireIfTestPasses: ['symptoms'],
      },
    },
  ],
};
const hours = (...all: string[]) => ({ labour: all.map((each) => ({ name: '', hours: each })) });
const atRisk = {
  serviceResult: 'AT RISK',
  hasCustomerBeenToldBoilerNeedsRepairBeforeUse: false,
};

test.each<[Partial<SectionDefinition>, Values | null | undefined, string]>([
  // Without checks all depends on whether something is saved.
  [{ validationRules: null, ...withLabourLimit }, undefined, 'valid'],
  [{ validationRules: null, ...withLabourLimit }, hours('9'), 'complete valid'],
  [{ validationRules: [] }, null, 'valid'],

  [withFields, undefined, ''],
  [withFields, {}, ''],
  [withFields, { b: 1 }, 'complete'],
  [withFields, { a: 0 }, 'complete valid'],
  [withFields, { a: null }, 'complete'],
  [withReading, { a: 'PASS' }, 'complete'],
  [withReading, { a: 'PASS', r: '20' }, 'complete valid'],
  [withReading, { a: 'N/A' }, 'complete valid'],
  [withEither, { other: 1 }, 'complete'],
  [withEither, { code: 'E1' }, 'complete valid'],
  [withEither, { symptoms: 'Cold' }, 'complete valid'],
  [withLabourLimit, hours('1.5', '1.5'), 'complete valid'],
  [withLabourLimit, hours('1.5', '2'), 'complete'],
  [withLabourLimit, hours('0.8', '1.6', '0.6'), 'complete valid'],

  [checked('boilerSystemInfoComplete'), { manufacturer: 'Baxi', model: 'Duo' }, 'complete'],
  [
    checked('boilerSystemInfoComplete'),
    { manufacturer: 'Baxi', model: 'Duo', yearInstalled: '2016' },
    'complete valid',
  ],
  [
    checked('boilerSystemInfoComplete'),
    { manufacturer: 'Other', yearInstalled: '2016' },
    'complete valid',
  ],
  [checked('boilerJobOutcomeComplete'), { problemDescription: 'None' }, ''],
  [checked('boilerJobOutcomeComplete'), { serviceResult: 'SAFE' }, 'complete valid'],
  [checked('boilerJobOutcomeComplete'), atRisk, 'complete'],
  [
    checked('boilerJobOutcomeComplete'),
    { ...atRisk, doesBoilerHaveDangerLabel: true },
    'complete valid',
  ],

  [withFields, { items: [] }, 'complete valid'],
  [withFields, { items: null }, 'complete'],
])('a section with %j and %j is: %s', (section, values, verdict) => {
  const { isComplete, isValid } = validateSection(sheetOf(section, values), 's');
  expect([isComplete && 'complete', isValid && 'valid'].filter(Boolean).join(' ')).toBe(verdict);
});

test('each item is judged alone, and the section by all of them', () => {
  const items = [{ key: 'fine', a: 1 }, { key: 'unfinished' }];
  const state = getSectionState(sheetOf(withFields, { items }), 's');
  expect([undefined, 'fine', 'unfinished'].map((key) => getSectionStatus(state, key))).toEqual([
    'failed',
    'complete',
    'failed',
  ]);
});

const signed = { customerSignatureAvailable: false };
const agreed = { agreeToElectronicSignature: 'YES', yourName: 'Sam', yourGsrLicenseNumber: '1' };

test.each<[string[], Report['sections'], string]>([
  [[], {}, 'complete valid'],
  [['requireSignatureComplete'], {}, ''],
  [['requireSignatureComplete'], { 'customer-signature': null }, ''],
  [['requireSignatureComplete'], { 'customer-signature': { customerName: 'Jo' } }, 'complete'],
  [['requireSignatureComplete'], { 'customer-signature': signed }, 'complete valid'],
  [['requireAgreedToSignature'], {}, 'complete'],
  [['requireAgreedToSignature'], { signature: agreed }, 'complete valid'],
])('a sheet with the rules %j and %j is: %s', (validationRules, sections, verdict) => {
  const definition = { id: 'd1', definition: { sections: [], validationRules } };
  const { isComplete, isValid } = validateSheet({ definition, report: { sections } });
  expect([isComplete && 'complete', isValid && 'valid'].filter(Boolean).join(' ')).toBe(verdict);
});

test('a definition that the app cannot work with says what is wrong', () => {
  const definition = { id: 'd1', definition: { sections: [], validationRules: ['new'] } };
  expect(() => validateSheet({ definition, report: {} })).toThrow('Missing validation rule new');
  expect(() => getSectionState({ definition, report: {} }, 's')).toThrow(
    'Section s not defined in jobsheet definition d1',
  );
  const requires = [{ rule: 'sectionsComplete', args: {} }];
  expect(() => getSectionState(sheetOf({ requires }), 's')).toThrow(
    'sectionComplete requirement is missing sections arg',
  );
});

test.each([
  ['10.1', 'Labour can not exceed 10 hours'],
  ['', 'Please complete all fields'],
])('a card with "%s" hours of at most 10 asks: %s', (hours, message) => {
  const costs = jobSheetDefinitions
    .find(({ id }) => id === 'jobsheet-repair')!
    .definition.sections.find(({ name }) => name === 'job-costs') as SectionDefinition;
  expect(getFailedMessage(costs, { labour: [{ name: 'Pump', hours }] })).toBe(message);
});
