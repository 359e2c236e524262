import type { SheetKind } from '../../sheet/definition';

/** One choice of a long list: what is shown and what is stored. */
export type LookupOption = { label: string; value: string };

export const toOption = (name: string): LookupOption => ({ label: name, value: name });

/** A make or model that the catalogue lacks, and that nobody typed. */
export const otherOption = toOption('Other');

export const toTitleCase = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** For a value that the list lacks. It is stored as it was typed. */
export const toTypedOption = (typed: string): LookupOption => ({
  label: `Other: ${typed}`,
  value: typed,
});

export type Lookup = {
  /** All that can be found; absent while they load. */
  options?: readonly LookupOption[];
  /** What shows before anything is typed; absent where there is nothing to suggest from. */
  suggestions?: readonly LookupOption[];
  selected?: string | null;
};

/** Only one-page sheets tell a typed value from a listed one, and find it again. */
const getTypedBefore = ({ options, selected }: Lookup, kind: SheetKind) =>
  kind === 'onePage' && selected && options && !has(options, selected)
    ? toTypedOption(selected)
    : undefined;

const has = (options: readonly LookupOption[], wanted: string) =>
  options.some(({ value }) => value === wanted);

/** What an open lookup lists, and under which heading. */
export function getChoices(
  lookup: Lookup,
  typed = '',
  { kind, canType = true }: { kind: SheetKind; canType?: boolean },
): { heading: string; choices?: LookupOption[] } {
  const { options = [], suggestions, selected } = lookup;
  const typedBefore = getTypedBefore(lookup, kind);
  if (!typed.trim()) {
    const first = typedBefore ?? (selected ? toOption(selected) : undefined);
    return { heading: 'Suggested', choices: suggestions && putFirst(suggestions, first) };
  }

  const found = findOptions(typedBefore ? [...options, typedBefore] : options, typed);
  const offersTyped = canType && !(kind === 'onePage' && has(found, typed));
  return {
    heading: `${found.length} results`,
    choices: offersTyped ? [...found, toTypedOption(typed)] : found,
  };
}

const putFirst = (options: readonly LookupOption[], first?: LookupOption) =>
  first ? [first, ...options.filter(({ value }) => value !== first.value)] : [...options];

/** A phone's keyboard leaves a space after each word. */
export const findOptions = (options: readonly LookupOption[], typed: string) =>
  options.filter(({ label }) => label.toLowerCase().includes(typed.trim().toLowerCase()));

/** What a closed lookup shows. "N/A": there is nothing to choose from. */
export function getChosenText(lookup: Lookup, kind: SheetKind) {
  const { options = [], suggestions, selected } = lookup;
  if (kind === 'sectioned') return selected || (suggestions?.length === 0 ? 'N/A' : undefined);
  const listed = options.find(({ value }) => value === selected);
  return (listed ?? getTypedBefore(lookup, kind))?.label ?? selected ?? undefined;
}
