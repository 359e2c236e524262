import { toOption, toTitleCase, type Lookup } from '../fields/lookups/lookup';
import type { SectionDefinition, SheetKind } from '../sheet/definition';
import type { BoilerCatalogue, Makes } from './useBoilers';

/** The answers that say which boiler it is. Names are the catalogue's or typed. */
export type BoilerAnswers = {
  systemType?: string | null;
  /** Asked in place of the system type where an appliance may be something else. */
  applianceType?: string | null;
  manufacturer?: string | null;
  model?: string | null;
  variant?: string | null;
};

const systemTypes = new Map([
  ['Combi Boiler', 'combi'],
  ['System Boiler', 'system'],
  ['Heat Only / Regular', 'regular'],
]);

const getSystemType = ({ systemType, applianceType }: BoilerAnswers) =>
  systemType ?? systemTypes.get(applianceType ?? '');

/** Whether the catalogue may have it: make, model and variant of all else are typed. */
export const isBoiler = (answers: BoilerAnswers) => getSystemType(answers) !== undefined;

/** A sectioned sheet offers the makes of the system type, a one-page sheet those of all. */
function getMakes(
  catalogue: BoilerCatalogue | undefined,
  answers: BoilerAnswers,
  kind: SheetKind,
): Makes | undefined {
  const systemType = getSystemType(answers);
  if (!catalogue || !systemType) return undefined;
  return kind === 'onePage' ? catalogue.all : catalogue.systemTypes.get(systemType);
}

/** Where in the catalogue each name is picked from: nowhere below a typed one. */
function findLists(makes: Makes | undefined, { manufacturer, model }: BoilerAnswers) {
  const make = makes?.makes.get(manufacturer ?? '');
  return { manufacturer: makes, model: make, variant: make?.models.get(model ?? '') };
}

const SUGGESTED_VARIANTS = 5;

/** What there is to choose from at each level. A level without options is typed. */
export function getBoilerLookups(
  catalogue: BoilerCatalogue | undefined,
  answers: BoilerAnswers,
  kind: SheetKind,
) {
  const lists = findLists(getMakes(catalogue, answers, kind), answers);
  const types = toNames(catalogue?.systemTypes)?.map(toTitleOption);
  const models = toNames(lists.model?.models);
  const variants = toNames(lists.variant?.variants);

  const toLookup = (selected?: string | null, names?: string[], suggested = names): Lookup => ({
    options: names?.map(toOption),
    suggestions: suggested?.map(toOption),
    selected,
  });
  return {
    systemType: { options: types, suggestions: types, selected: answers.systemType } as Lookup,
    manufacturer: toLookup(
      answers.manufacturer,
      toNames(lists.manufacturer?.makes),
      lists.manufacturer && [...lists.manufacturer.suggestions],
    ),
    model: toLookup(
      answers.model,
      models,
      lists.model?.suggestions.size ? [...lists.model.suggestions] : models,
    ),
    variant: toLookup(answers.variant, variants, variants?.slice(0, SUGGESTED_VARIANTS)),
  };
}

const toNames = (entries?: Map<string, unknown>) => entries && [...entries.keys()];
const toTitleOption = (name: string) => ({ label: toTitleCase(name), value: name });

/** Nothing while the choice isn't complete, for a typed name, and where the catalogue has no number. */
export function getGcNumber(catalogue: BoilerCatalogue | undefined, answers: BoilerAnswers) {
  const { variant: model } = findLists(getMakes(catalogue, answers, 'sectioned'), answers);
  return model?.gcNumber || model?.variants.get(answers.variant ?? '') || undefined;
}

const levels = ['manufacturer', 'model', 'variant'] as const;

/**
 * Which names a choice makes wrong. One goes with the list that it was picked from, and all below it go
 * along. What was typed below a typed name stays: that one may only have been spelled right.
 */
function findStale(
  catalogue: BoilerCatalogue | undefined,
  answers: BoilerAnswers,
  choice: BoilerAnswers,
  kind: SheetKind,
) {
  const changed = { ...answers, ...choice };
  const before = findLists(getMakes(catalogue, answers, kind), answers);
  const now = findLists(getMakes(catalogue, changed, kind), changed);
  const first = levels.findIndex((level) =>
    // One-page sheets give up what was typed once there is something to pick.
    before[level] ? before[level] !== now[level] : kind === 'onePage' && now[level],
  );
  return first < 0 ? [] : levels.slice(first).filter((level) => changed[level]);
}

type BoilerChanges = BoilerAnswers & { isOtherManufacturer?: boolean | string };

/** What a choice on a sectioned sheet changes. */
export function chooseInSection(
  catalogue: BoilerCatalogue | undefined,
  answers: BoilerAnswers,
  choice: BoilerAnswers,
) {
  const makes = getMakes(catalogue, { ...answers, ...choice }, 'sectioned');
  const changes: BoilerChanges = { ...choice };
  if (choice.manufacturer) changes.isOtherManufacturer = !makes?.makes.has(choice.manufacturer);
  for (const level of findStale(catalogue, answers, choice, 'sectioned')) changes[level] = null;
  return changes;
}

/** What a choice on a one-page sheet changes. */
export function chooseOnOnePage(
  catalogue: BoilerCatalogue | undefined,
  answers: BoilerAnswers,
  choice: BoilerAnswers,
) {
  const { manufacturer } = choice;
  const changes: BoilerChanges = { ...choice };
  if (manufacturer !== undefined) {
    const isListed = catalogue?.all.makes.has(manufacturer ?? '') ?? false;
    changes.isOtherManufacturer = manufacturer ? String(!isListed) : undefined;
  }
  for (const level of findStale(catalogue, answers, choice, 'onePage')) changes[level] = undefined;
  return changes;
}

/** What identifies a boiler: looked up in the catalogue, and never asked or shown like other fields. */
export const boilerFieldNames = ['systemType', 'manufacturer', 'model', 'variant', 'notCaptured'];

export const asksForBoiler = ({ fields }: SectionDefinition) =>
  !fields || fields.some(({ name }) => name === 'systemType');
