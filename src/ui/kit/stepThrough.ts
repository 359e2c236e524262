/**
 * The value beside the present one. Past an end it is none, and the outcome says which end. Next to a
 * value that isn't in the list the step starts from the middle.
 */
export function stepThrough(values: readonly number[], value: number | undefined, by: 1 | -1) {
  const known = values.findIndex((each) => each === value);
  const target = (known < 0 ? Math.floor(values.length / 2) : known) + by;
  if (target < 0) return { end: 'low' } as const;
  if (target >= values.length) return { end: 'high' } as const;
  return { value: values[target]! };
}
