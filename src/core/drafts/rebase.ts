import { equal } from '@wry/equality';

type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/** Without what is empty: an empty row or text is as good as none. */
function strip(value: unknown): unknown {
  if (Array.isArray(value)) {
    const filled = value.map(strip).filter((each) => each !== undefined);
    return filled.length > 0 ? filled : undefined;
  }
  if (!isRecord(value)) return value === '' || value === null ? undefined : value;
  const filled = Object.entries(value).flatMap(([name, each]) => {
    const rest = strip(each);
    return rest === undefined ? [] : [[name, rest]];
  });
  return filled.length > 0 ? Object.fromEntries(filled) : undefined;
}

const namesOf = (...records: Fields[]) => [...new Set(records.flatMap(Object.keys))];

/** Quick where little has changed: it is asked at each press of a key. */
export function isSame(one: unknown, other: unknown): boolean {
  if (one === other) return true;
  if (isRecord(one) && isRecord(other))
    return namesOf(one, other).every((name) => isSame(one[name], other[name]));
  return equal(strip(one), strip(other));
}

/** The items of a list by their keys, where they have any. */
const byKey = (value: unknown) =>
  Array.isArray(value) && value.every((item) => isRecord(item) && typeof item.key === 'string')
    ? Object.fromEntries(value.map((item) => [item.key, item]))
    : undefined;

/**
 * What was changed since `from`, on top of what is stored `now`. Somebody else's changes stay; where both
 * have changed the same field, the engineer's counts.
 */
export function rebase<Value>(changed: Value, from: Value, now: Value): Value {
  if (isSame(changed, from)) return now;
  const [own, was, is] = [changed, from, now].map(byKey);
  if (own && was && is)
    return Object.values(rebase(own, was, is)).filter((item) => item !== undefined) as Value;
  if (!isRecord(changed) || !isRecord(from) || !isRecord(now)) return changed;
  const merge = (name: string) => [name, rebase(changed[name], from[name], now[name])];
  return Object.fromEntries(namesOf(now, changed).map(merge)) as Value;
}
