export type ChoiceOption = { label: string; value: string };
export type ChoiceOptions = readonly ChoiceOption[] | readonly string[];

/** Options may be given as texts: each is then its own label and value. */
export function getOptionObjects(options: ChoiceOptions): readonly ChoiceOption[] {
  return options.map((option) =>
    typeof option === 'string' ? { label: option, value: option } : option,
  );
}

/** The label of the option that holds the value; a value without an option shows as it is. */
export function getSelectedOptionLabel(
  value: string | undefined | null,
  options: readonly ChoiceOption[],
) {
  return options.find((option) => option.value === value)?.label ?? value;
}
