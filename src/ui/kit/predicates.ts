export function isNullOrUndefined(value: unknown): value is null | undefined {
  return value === null || value === undefined;
}

/** For `filter` and `find`: the records whose field holds exactly this value. */
export function fieldEquals<Field extends string, Value>(field: Field, value: Value) {
  return (record: { [Key in Field]?: unknown }) => record[field] === value;
}

export function isPromise(value: unknown): value is Promise<unknown> {
  return value instanceof Promise;
}
