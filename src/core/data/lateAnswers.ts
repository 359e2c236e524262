import { ApolloLink } from '@apollo/client';
import { equal } from '@wry/equality';
import { finalize, mergeMap, of, tap, type Observable } from 'rxjs';

/** Things by type and id, each with what a write answered: plain values, and in place of other things their keys. */
type Written = Map<string, Record<string, unknown>>;
/** The same as the cache has it. */
type Known = Partial<Record<string, Record<string, unknown>>>;

/** For each operation on its way: what has been written since it was asked. */
const underway = new Map<ApolloLink.Operation, Written>();
/** What belongs to answers that are old by now, whatever they hold. */
const outdated = new WeakSet<Written>();

/**
 * A query that was asked before a write may be answered after it, with what was there before. The
 * cache would take that for news, and what has just been saved would be gone from the screen. So the
 * late answer gets the values that the write has answered, and loses what was deleted; where other things
 * belong together by now, such as an invoice and its items, it is asked for anew. An earlier write that is
 * answered late gets the values that the newer one has changed.
 */
export const lateAnswersLink = new ApolloLink((operation, forward) => {
  const isQuery = operation.operationType === 'query';
  const ask = (): Observable<ApolloLink.Result> => {
    const written: Written = new Map();
    underway.set(operation, written);
    return forward(operation).pipe(
      mergeMap((answer) => {
        const isOld = outdated.has(written) || hasOldLinks(answer.data, written);
        if (isQuery && isOld) return ask();
        if (written.size === 0) return of(answer);
        return of({ ...answer, data: renew(answer.data, written) });
      }),
    );
  };
  return ask().pipe(
    tap(({ data }) => !isQuery && tell(operation, data)),
    finalize(() => underway.delete(operation)),
  );
});

function tell(operation: ApolloLink.Operation, data: unknown) {
  noteWritten(data);
  let isEarlier = true;
  for (const [other, written] of underway) {
    if (other === operation) isEarlier = false;
    // The rest of this answer may be older than what the earlier write has set meanwhile.
    else if (isEarlier && other.operationType !== 'query')
      note(data, written, operation.client.cache.extract() as Known);
  }
}

/** What was written though no answer says so, for the queries on their way. The cache is the caller's. */
export function noteWritten(data: unknown) {
  for (const [{ operationType }, written] of underway)
    if (operationType === 'query') note(data, written);
}

/** What was deleted is in no list any more. */
export function noteGone(thing: { __typename: string; id: string }) {
  for (const written of underway.values()) written.set(keyOf(thing), GONE);
}

/**
 * For what only the gateway can work out, such as counts: a write has changed what these queries answer. To fetch
 * them again would merely join those on their way. What joins nothing, since a save waits for it, isn't held up.
 */
export function askAnew(names: readonly string[]) {
  for (const [operation, written] of underway)
    if (
      names.includes(operation.operationName ?? '') &&
      operation.getContext().queryDeduplication !== false
    )
      outdated.add(written);
}

const GONE = {};
const keyOf = ({ __typename, id }: any) => __typename && id && `${__typename}:${id}`;
const hasType = (value: any) => Boolean((Array.isArray(value) ? value[0] : value)?.__typename);

/** In place of other things: which they are. What has no id is known by what it holds. */
class Links {
  constructor(readonly keys: unknown[]) {}
}
const toLinks = (value: any) => new Links([value ?? []].flat().map((each) => keyOf(each) || each));

/** With what was `known` before, only what differs from that. */
function note(value: any, written: Written, known?: Known) {
  if (!value || typeof value !== 'object') return;
  const key = !Array.isArray(value) && keyOf(value);
  const values = { ...(key && written.get(key)) };
  const before = known && { ...value, ...known[key] };
  for (const [name, part] of Object.entries(value)) {
    if (hasType(part)) values[name] = toLinks(part);
    else if (!before || !equal(before[name], part)) values[name] = part;
    note(part, written, known);
  }
  if (key) written.set(key, values);
}

function renew(value: any, written: Written): any {
  if (Array.isArray(value))
    return value
      .filter((each) => written.get(keyOf(each?.node ?? each ?? {})) !== GONE)
      .map((each) => renew(each, written));
  if (!value || typeof value !== 'object') return value;
  const values = written.get(keyOf(value)) ?? {};
  return Object.fromEntries(
    Object.entries(value).map(([name, part]) => [
      name,
      name in values && !(values[name] instanceof Links) ? values[name] : renew(part, written),
    ]),
  );
}

function hasOldLinks(value: any, written: Written): boolean {
  if (Array.isArray(value)) return value.some((each) => hasOldLinks(each, written));
  if (!value || typeof value !== 'object') return false;
  const values = written.get(keyOf(value)) ?? {};
  return Object.entries(value).some(
    ([name, part]) =>
      (values[name] instanceof Links && !equal(values[name], toLinks(part))) ||
      hasOldLinks(part, written),
  );
}
