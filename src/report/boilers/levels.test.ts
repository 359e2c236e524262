import { expect, test } from 'vitest';
import {
  chooseInSection,
  chooseOnOnePage,
  getBoilerLookups,
  getGcNumber,
  type BoilerAnswers,
} from './levels';
import { loadBoilers } from './useBoilers';

const catalogue = await loadBoilers();

const combi = (manufacturer?: string, model?: string, variant?: string) => ({
  applianceType: 'Combi Boiler',
  manufacturer,
  model,
  variant,
});
const fire = (manufacturer?: string, model?: string) => ({
  ...combi(manufacturer, model),
  applianceType: 'Gas Fire',
});

const values = (options?: readonly { value: string }[]) => options?.map(({ value }) => value);

test.each([
  ['manufacturer', combi(), ['Worcester Bosch', 'Vaillant', 'Baxi', 'Ideal', 'Glow-worm']],
  ['model', combi('Alpha'), ['CD', 'HE']],
  ['model', combi('Biasi'), ['Advance', 'Riva Compact']],
  ['model', combi('constructor'), undefined],
  ['variant', combi('Baxi', 'Combi'), ['80', '124', '128', '224', '228']],
  ['variant', combi('Alpha', 'Eco'), []],
  ['variant', combi('Alpha', 'My own'), undefined],
  ['manufacturer', fire(), undefined],
] as const)('%s of %j: %j are suggested', (level, answers, names) => {
  expect(values(getBoilerLookups(catalogue, answers, 'sectioned')[level].suggestions)).toEqual(
    names,
  );
});

test('in sections a system type has its own makes, one page offers those of all', () => {
  const offered = (kind: 'sectioned' | 'onePage') => {
    const { manufacturer, model, variant } = getBoilerLookups(
      catalogue,
      combi('Vaillant', 'ecoTEC plus'),
      kind,
    );
    return [manufacturer, model, variant].map(({ options }) => values(options));
  };
  const [makes, models, variants] = offered('sectioned');
  expect(makes).not.toContain('Potterton');
  expect(models).toEqual(['ecoTEC plus', 'ecoTEC pro']);
  expect(variants).toEqual(['825', '832', '835', '838']);

  const [allMakes, allModels, allVariants] = offered('onePage');
  expect(allMakes).toContain('Potterton');
  expect(allModels).toEqual(models);
  expect(allVariants).toEqual([...variants!, '618', '624', '630', '415', '418']);
});

test.each([
  [combi('Baxi', 'Avanta', '28c Exclusive'), '4728803'],
  [combi('Baxi', 'Avanta'), undefined],
  [combi('Alpha', 'Eco'), '4753259'],
  [combi('Alpha', '500'), undefined],
  [combi('Other'), undefined],
])('GC number of %j: %s', (answers, number) => {
  expect(getGcNumber(catalogue, answers)).toBe(number);
});

type Case = [BoilerAnswers, BoilerAnswers, object];

const toSystem = { applianceType: 'System Boiler' };
const toFire = { applianceType: 'Gas Fire' };
const no = null;

test.each<Case>([
  [combi('Baxi', 'Avanta', '28c'), toSystem, { manufacturer: no, model: no, variant: no }],
  [combi('Baxi', 'Avanta'), toFire, { manufacturer: no, model: no }],
  [combi('Typed', 'M1'), toSystem, { manufacturer: no, model: no }],
  [fire('Valor', 'Homeflame'), toSystem, {}],
  [combi('Baxi', 'Avanta'), { manufacturer: 'Ideal' }, { isOtherManufacturer: false, model: no }],
  [combi('Baxi', 'Avanta'), { manufacturer: 'Typed' }, { isOtherManufacturer: true, model: no }],
  [combi('Baxi', 'Avanta'), { manufacturer: 'Baxi' }, { isOtherManufacturer: false }],
  [combi('Typed', 'M1'), { manufacturer: 'Baxi' }, { isOtherManufacturer: false }],
  [combi('Baxi', 'Avanta', '28c'), { model: 'Combi' }, { variant: no }],
  [combi('Baxi', 'M1', 'V1'), { model: 'Combi' }, {}],
  [
    combi('Baxi', 'M1', 'V1'),
    { manufacturer: 'Ideal' },
    { isOtherManufacturer: false, model: no, variant: no },
  ],
])('in sections: %j, then %j also changes %j', (answers, choice, changes) => {
  expect(chooseInSection(catalogue, answers, choice)).toEqual({ ...choice, ...changes });
});

test('while the catalogue loads a choice clears nothing, and a make counts as typed', () => {
  const choice = { manufacturer: 'Ideal' };
  const changes = { ...choice, isOtherManufacturer: true };
  expect(chooseInSection(undefined, combi('Baxi', 'Avanta'), choice)).toEqual(changes);
});

const [listed, typed] = [{ isOtherManufacturer: 'false' }, { isOtherManufacturer: 'true' }];
const withoutModel = { model: undefined, variant: undefined };

test.each<Case>([
  [combi('Baxi', 'Avanta', '28c'), { manufacturer: 'Ideal' }, { ...listed, ...withoutModel }],
  [combi('Baxi', 'Avanta', '28c'), { manufacturer: 'Typed' }, { ...typed, ...withoutModel }],
  [combi('Baxi', undefined, '28c'), { manufacturer: 'Ideal' }, { ...listed, variant: undefined }],
  [combi('Baxi', 'Avanta', '28c'), { manufacturer: 'Baxi' }, listed],
  [combi('Typed', 'M1', 'V1'), { manufacturer: 'Baxi' }, { ...listed, ...withoutModel }],
  [combi('Typd', 'M1', 'V1'), { manufacturer: 'Typed' }, typed],
  [combi('Baxi'), { manufacturer: '' }, { isOtherManufacturer: undefined }],
  [combi('Baxi', 'Avanta', '28c'), { model: 'Combi' }, { variant: undefined }],
  [combi('Baxi', 'Avanta', '28c'), { model: 'Typed' }, { variant: undefined }],
  [fire('Bax', 'Bermuda'), { manufacturer: 'Baxi' }, listed],
])('on one page: %j, then %j also changes %j', (answers, choice, changes) => {
  expect(chooseOnOnePage(catalogue, answers, choice)).toStrictEqual({ ...choice, ...changes });
});
