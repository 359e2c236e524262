/** Object functions that keep the type of the keys. */
export const Strictly = {
  getKeys: <Of extends object>(object: Of) => Object.keys(object) as (keyof Of)[],
  fromEntries: <Key extends PropertyKey, Value>(entries: Iterable<readonly [Key, Value]>) =>
    Object.fromEntries(entries) as Record<Key, Value>,
};

/** A test for the values of an enum's table, not for its names. */
export const isSomeEnum =
  <Table extends Record<string, unknown>>(table: Table) =>
  (value: unknown): value is Table[keyof Table] =>
    Object.values(table).includes(value);
