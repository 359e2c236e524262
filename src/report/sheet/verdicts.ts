import { jobSheetChecks, sectionChecks, type CheckResult } from './checks';
import { getSection, type SectionDefinition, type SheetDefinition } from './definition';
import { getItems, getJobSheetReport, type Report, type Values } from './report';
import { isKnownType } from './sectionMappings';

export type Verdict = {
  /** There was enough to judge by. */
  isComplete: boolean;
  isValid: boolean;
};

/** A job sheet as the gateway has it: its definition, and what is saved. */
export type Sheet = { definition?: SheetDefinition | null; report: any };

const toVerdict = (results: CheckResult[]): Verdict => ({
  isComplete: !results.includes('inconclusive'),
  isValid: results.includes('pass') && !results.includes('fail'),
});

/** Whether the sheet may be submitted. Its sections count only where a rule says so. */
export function validateSheet({ definition, report }: Sheet): Verdict {
  if (!definition) return { isComplete: false, isValid: false };
  const rules = definition.definition.validationRules ?? [];
  if (rules.length === 0) return { isComplete: true, isValid: true };
  return toVerdict(
    rules.map((rule) => {
      const check = jobSheetChecks[rule];
      if (!check) throw new Error(`Missing validation rule ${rule}`);
      return check(getJobSheetReport({ report }));
    }),
  );
}

export type SectionVerdict = Verdict & {
  /** Of each item in a repeating section, by its key. */
  items: Record<string, Verdict>;
};

const hasChecks = ({ validationRules, validators = [] }: SectionDefinition) =>
  Boolean(validationRules && validationRules.length + validators.length > 0);

export function validateSection(sheet: Sheet, name: string): SectionVerdict {
  if (!sheet.definition) return { isComplete: false, isValid: false, items: {} };
  const section = findSection(sheet.definition, name);
  const report = getJobSheetReport(sheet);
  const values = report.sections[name] ?? undefined;

  if (!hasChecks(section)) return { isComplete: Boolean(values), isValid: true, items: {} };
  if (!Array.isArray(values?.items)) return { ...validateData(report, section, values), items: {} };

  const judged = getItems(values).map(
    (item) => [item.key, validateData(report, section, item)] as const,
  );
  return {
    isComplete: judged.every(([, { isComplete }]) => isComplete),
    isValid: judged.every(([, { isValid }]) => isValid),
    items: Object.fromEntries(judged),
  };
}

const isDone = ({ isComplete, isValid }: Verdict) => isComplete && isValid;

/** The sections on the page that still need something. */
export const findUnfinished = (sheet: Sheet) =>
  (sheet.definition?.definition.sections ?? []).filter(
    (section) =>
      isKnownType(section.type) &&
      hasChecks(section) &&
      !isDone(validateSection(sheet, section.name)),
  );

function findSection(definition: SheetDefinition, name: string) {
  const section = getSection(definition, name);
  if (section) return section;
  throw new Error(`Section ${name} not defined in jobsheet definition ${definition.id}`);
}

/** A check that the app doesn't know passes. */
function validateData(report: Report, section: SectionDefinition, values: Values | undefined) {
  const checks = section.validators?.length
    ? section.validators.map(({ name }) => name)
    : section.validationRules!;
  return toVerdict(
    checks.map((name) => sectionChecks[name]?.({ report, section, values }) ?? 'pass'),
  );
}

/** Whether a section can be opened yet: some wait for others. */
function isReady(sheet: Sheet, name: string) {
  if (!sheet.definition) return false;
  const { requires } = findSection(sheet.definition, name);
  return (requires ?? []).every(({ rule, args }) => {
    if (rule !== 'sectionsComplete') return true;
    if (!args.sections) throw new Error('sectionComplete requirement is missing sections arg');
    return args.sections.every((other) => isDone(validateSection(sheet, other)));
  });
}

export type SectionState = SectionVerdict & {
  isReady: boolean;
  /** Something is saved. */
  isStarted: boolean;
};

/** All that a section's card has to know. */
export const getSectionState = (sheet: Sheet, name: string): SectionState => ({
  ...validateSection(sheet, name),
  isReady: isReady(sheet, name),
  isStarted: Boolean(getJobSheetReport(sheet).sections[name]),
});

export type SectionStatus = 'not-ready' | 'not-started' | 'started' | 'complete' | 'failed';

/** Of a section, or of the item with that key. */
export function getSectionStatus(state: SectionState, itemKey?: string): SectionStatus {
  const { isComplete, isValid } = state.items[itemKey ?? ''] ?? state;
  if (!state.isReady) return 'not-ready';
  if (isComplete && isValid) return 'complete';
  if (!state.isStarted) return 'not-started';
  return isValid ? 'started' : 'failed';
}
