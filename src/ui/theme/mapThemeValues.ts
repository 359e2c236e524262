/** One value for each token: a text colour style for each colour, for example. */
export function mapThemeValues<Key extends string | number, Value, Result>(
  tokens: Record<Key, Value>,
  toResult: (value: Value) => Result,
) {
  const entries = Object.entries<Value>(tokens).map(([key, value]) => [key, toResult(value)]);
  return Object.fromEntries(entries) as Record<Key, Result>;
}
