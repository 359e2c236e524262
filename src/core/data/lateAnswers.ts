import { ApolloLink } from '@apollo/client';
import { finalize, map, tap } from 'rxjs';

/** Things by type and id, each with the plain values that a write answered. */
type Written = Map<string, Record<string, unknown>>;

/**
 * A query that was asked before a write may be answered after it, with what was there before. The
 * cache would take that for news, and what has just been saved would be gone from the screen. So the
 * late answer gets the values that the write has answered.
 */
export function createLateAnswersLink() {
  /** One for each query on its way: what has been written since it was asked. */
  const underway = new Set<Written>();

  return new ApolloLink((operation, forward) => {
    if (operation.operationType !== 'query')
      return forward(operation).pipe(
        tap(({ data }) => underway.forEach((written) => note(data, written))),
      );
    const written: Written = new Map();
    underway.add(written);
    return forward(operation).pipe(
      map((answer) =>
        written.size > 0 ? { ...answer, data: renew(answer.data, written) } : answer,
      ),
      finalize(() => underway.delete(written)),
    );
  });
}

const keyOf = ({ __typename, id }: any) => __typename && id && `${__typename}:${id}`;
const hasType = (value: any) => Boolean((Array.isArray(value) ? value[0] : value)?.__typename);

function note(value: any, written: Written) {
  if (!value || typeof value !== 'object') return;
  const key = !Array.isArray(value) && keyOf(value);
  const values = { ...(key && written.get(key)) };
  for (const [name, part] of Object.entries(value)) {
    if (hasType(part)) delete values[name];
    else values[name] = part;
    note(part, written);
  }
  if (key) written.set(key, values);
}

function renew(value: any, written: Written): any {
  if (Array.isArray(value)) return value.map((each) => renew(each, written));
  if (!value || typeof value !== 'object') return value;
  const values = written.get(keyOf(value)) ?? {};
  return Object.fromEntries(
    Object.entries(value).map(([name, part]) => [
      name,
      name in values ? values[name] : renew(part, written),
    ]),
  );
}
