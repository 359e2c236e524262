import { expect, test } from 'vitest';
import repair from '../../../gateway/sample/definitions/jobsheet-repair.json';
import { getSection, type SectionDefinition, type SheetDefinition } from './definition';
import { openSection, saveSection, toFirstRow } from './editing';
import { dropsCosts, getRemovedPhotos } from './effects';
import { deleteItem, getJobSheetReport, type Report, type Values } from './report';
import { validateSection } from './verdicts';

const sectionOf = (name: string) => getSection(repair as object as SheetDefinition, name)!;

const save = (name: string, saved: Values, values: Values, asked = Object.keys(values)) =>
  saveSection({ sections: { [name]: saved } }, sectionOf(name), { values, asked }, 'sectioned')
    .sections[name];

test.each([
  ['05-03-2021', '2021-03-05'],
  ['5/3/2021', '2021-03-05'],
  ['25-12-20', '2020-12-25'],
  ['31-02-2021', undefined],
  ['2021-03-05', undefined],
  ['05-03-202', undefined],
])('the date %s is stored as %s', (dateReported, stored) => {
  expect(save('fault', {}, { dateReported })).toEqual(stored ? { dateReported: stored } : {});
});

test.each([
  ['2021-03-05', '05-03-2021'],
  // Late in the evening it is the next day already in London's summer.
  ['2021-06-05T23:30:00Z', '05-06-2021'],
  ['soon', ''],
  [undefined, undefined],
])('the stored date %s opens as %s', (dateReported, typed) => {
  const report = { sections: { fault: { dateReported, faultType: '2021-03-05' } } };
  expect(openSection(report, sectionOf('fault'))).toEqual({
    dateReported: typed,
    faultType: '2021-03-05',
  });
});

test('what the form never asked for stays, what left it or no longer applies goes', () => {
  const saved = {
    callReference: 'C-1',
    ofAnotherVersion: 1,
    resolvedByPhone: 'YES',
    phoneAdvice: 'Bleed the radiator',
    faultCode: 'E1',
    symptoms: 'Cold',
  };
  const values = { resolvedByPhone: 'NO', faultCode: '', calloutTime: undefined };
  expect(save('fault', saved, values, [...Object.keys(values), 'symptoms'])).toEqual({
    callReference: 'C-1',
    ofAnotherVersion: 1,
    resolvedByPhone: 'NO',
  });
});

test('a reading goes with the check that it belongs to', () => {
  const pressure = {
    name: 'pressure',
    type: 'check-with-reading',
    title: '',
    reading: { name: 'pressureReading', unit: 'mbar' },
    __typename: 'Field',
    requires: [{ rule: 'fieldIsOneOf', args: { field: 'hasGas', values: ['YES'] } }],
    omitIfNotRequired: true,
  };
  const section: SectionDefinition = { name: 'gas', type: 'data-capture', fields: [pressure] };
  const report = { sections: { gas: { pressure: 'PASS', pressureReading: '20' } } };
  const values = { hasGas: 'NO' };
  const edit = { values, asked: ['hasGas'] };
  expect(saveSection(report, section, edit, 'sectioned').sections.gas).toEqual(values);
});

const appliances = (...keys: string[]): Report => ({
  version: 2,
  sections: { fault: { faultCode: 'E1' }, appliances: { items: keys.map((key) => ({ key })) } },
});

test.each([
  ['in its place', ['a', 'b', 'c'], ['a', 'b', 'c']],
  ['at the end when it is new, or was deleted meanwhile', ['a', 'c'], ['a', 'c', 'b']],
  ['as the first', [], ['b']],
])('an appliance is saved %s', (_, before, after) => {
  const values = { applianceType: 'Hob', model: '' };
  const edit = { values, asked: Object.keys(values), itemKey: 'b' };
  const report = saveSection(appliances(...before), sectionOf('appliances'), edit, 'sectioned');
  const items = after.map((key) => (key === 'b' ? { key, applianceType: 'Hob' } : { key }));
  expect(report).toEqual({
    version: 2,
    sections: { fault: { faultCode: 'E1' }, appliances: { items } },
  });
});

test('the last appliance leaves no list behind', () => {
  const left = deleteItem(appliances('a', 'b'), 'appliances', 'a');
  expect(left.sections.appliances).toEqual({ items: [{ key: 'b' }] });
  expect(deleteItem(left, 'appliances', 'b').sections.appliances).toEqual({ items: null });
});

test('a new sheet reads as an empty report', () => {
  expect(getJobSheetReport({ report: {} })).toEqual({ sections: {} });
});

const costs = { rateType: 'ooh', labour: [{ name: 'Pump', hours: '2' }] };

test.each([
  ['YES', costs, { rateType: 'phone_fix' }],
  ['NO', costs, costs],
  ['NO', { rateType: 'phone_fix' }, { rateType: 'normal' }],
  ['NO', undefined, { rateType: 'normal' }],
])('fixed by phone: %s. The costs %j become %j', (resolvedByPhone, before, after) => {
  const report = { sections: { 'job-costs': before } };
  const edit = { values: { resolvedByPhone }, asked: ['resolvedByPhone'] };
  expect(saveSection(report, sectionOf('fault'), edit, 'sectioned').sections['job-costs']).toEqual(
    after,
  );
});

const phoneFix = { rateType: 'phone_fix' };

test.each([
  ['stored labour goes', costs, phoneFix, [], true],
  ['what was typed goes', {}, phoneFix, [costs], true],
  ['nothing was entered', { rateType: 'ooh' }, phoneFix, [{ parts: [] }], false],
  ['what was typed stays', {}, { rateType: 'normal' }, [costs], false],
  ['it was help by phone before', phoneFix, phoneFix, [costs], false],
])('help by phone takes costs along where %s', (_, before, now, typed, drops) => {
  const report = (values: Values) => ({ sections: { 'job-costs': values } });
  expect(dropsCosts(report(before), report(now), typed)).toBe(drops);
});

test('a required photo is answered by a photo alone', () => {
  const field = { __typename: 'Field', name: 'photos', type: 'photos', title: 'Photos' };
  const fields = [{ ...field, validationRules: ['required'] }];
  const section = { name: 'photos', type: 'photo-upload', fields };
  const edit = { values: { photos: [] }, asked: ['photos'] };
  expect(saveSection({ sections: {} }, section, edit, 'sectioned').sections.photos).toEqual({});
});

test('only photos that are gone are deleted, not those with another description', () => {
  const photo = (url: string, description = '') => ({ url: `https://files/${url}`, description });
  const report = (...photos: object[]) => ({ sections: { photos: { photos } } });
  const before = report(photo('1.jpg'), photo('2.jpg'), photo('3.jpg'));
  const now = report(photo('1.jpg'), photo('3.jpg', 'New pump'));
  expect(getRemovedPhotos(sectionOf('photos'), before, now)).toEqual({
    addresses: ['https://files/2.jpg'],
    remaining: 2,
  });
  expect(getRemovedPhotos(sectionOf('fault'), before, now).addresses).toEqual([]);
});

const hourly = { [toFirstRow('labour')]: undefined };
const pump = { name: 'Pump', hours: '1' };

test.each<[string, Values, Values, boolean]>([
  ['a fixed price', { labour: undefined }, { labour: [] }, true],
  ['a fixed price, its last item deleted', { labour: [] }, { labour: [] }, true],
  ['an hourly rate', { labour: undefined, ...hourly }, {}, false],
  ['an hourly rate, its last item deleted', { labour: [], ...hourly }, {}, false],
  ['an hourly rate, with labour', { labour: [pump], ...hourly }, { labour: [pump] }, true],
  ['a price that never was on the form', {}, {}, false],
])('costs at %s: %j is stored as %j, complete: %s', (_, costs, stored, isComplete) => {
  const values = { rateType: 'normal', parts: [], ...costs };
  const edit = { values, asked: Object.keys(values) };
  const report = saveSection({ sections: {} }, sectionOf('job-costs'), edit, 'sectioned');
  expect(report.sections['job-costs']).toStrictEqual({ rateType: 'normal', ...stored });
  const verdict = validateSection(
    { definition: repair as object as SheetDefinition, report },
    'job-costs',
  );
  expect(verdict.isComplete && verdict.isValid).toBe(isComplete);
});
