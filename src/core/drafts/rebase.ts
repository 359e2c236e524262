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

/** The items of a list by the keys that the app gave them. Lists without are one field. */
const byKey = (value: unknown) =>
  Array.isArray(value) && value.every((item) => isRecord(item) && typeof item.key === 'string')
    ? Object.fromEntries(value.map((item) => [item.key, item]))
    : undefined;

/** Whether a save got through although its answer was lost: the rows that it added have got their ids. */
const isSavedAs = (changed: unknown, now: unknown) =>
  Array.isArray(changed) &&
  Array.isArray(now) &&
  changed.length === now.length &&
  changed.every((row, index) => isSame(row, row?.id ? now[index] : { ...now[index], id: null }));

/** Rows without ids were saved as they were, and some changed since: those that are still there get their ids. */
function withIds(changed: any[], from: any[], now: any[]) {
  const known = new Set([...from, ...changed].map((row) => row?.id));
  // A deleted row takes its id along: to another it would bring what belongs to the first.
  const left = new Set([...now.keys()].filter((place) => !known.has(now[place].id)));
  const places = changed.map((row) => {
    const place = from.findIndex((each, index) => left.has(index) && isSame(each, row));
    left.delete(place);
    return place;
  });
  return changed.map((row, index) => {
    if (places[index] >= 0) return now[places[index]];
    return !row?.id && left.delete(index) ? { ...row, id: now[index].id } : row;
  });
}

/**
 * Two phones have each begun one, by the keys that the app gave them: the readings of one boiler mustn't stand
 * under the verdict of another.
 */
const areTwo = (own: Fields, other: Fields) =>
  ['key', 'applianceKey'].some((name) => own[name] && other[name] && own[name] !== other[name]);

/** Where a field lies: its own name comes last. */
type Path = readonly string[];

/**
 * What was changed since `from`, on top of what is stored `now`: somebody else's changes stay. Where both have
 * changed the same field, the engineer's counts, and `onClash` hears of it.
 */
export function rebase<Value>(
  changed: Value,
  from: Value,
  now: Value,
  onClash?: (path: Path) => void,
  path: Path = [],
): Value {
  if (isSame(changed, from)) return now;
  if (isSame(now, from) || isSame(now, changed)) return changed;
  if (isSavedAs(changed, now)) return now;
  if (isSavedAs(from, now)) return withIds(changed as any[], from as any[], now as any[]) as Value;

  // Both may have begun the list.
  const [own, was, is] = [changed, from ?? [], now].map(byKey);
  if (own && was && is) {
    const merged = rebase(own, was, is, onClash, path);
    return Object.values(merged).filter((item) => item !== undefined) as Value;
  }
  if (isRecord(changed) && isRecord(from) && isRecord(now) && !areTwo(changed, now)) {
    const merge = (name: string) => [
      name,
      rebase(changed[name], from[name], now[name], onClash, [...path, name]),
    ];
    // A field that an earlier version of the form had goes, unless something was typed there.
    const isLeft = ([name, value]: unknown[]) => value !== undefined || (name as string) in now;
    return Object.fromEntries(namesOf(now, changed).map(merge).filter(isLeft)) as Value;
  }
  onClash?.(path);
  return changed;
}
