import { ApolloLink, type DocumentNode } from '@apollo/client';
import { finalize, tap } from 'rxjs';
import { now } from '@/device/clock';
import { operationName } from './doc';

const FRESH_MS = 10_000;
const answeredAt = new Map<string, number>();

const toKey = (name: string | undefined, variables: unknown) =>
  `${name} ${JSON.stringify(variables ?? {})}`;

/** Notes when the gateway answered what. A write may have changed any of it. */
export const freshnessLink = new ApolloLink((operation, forward) => {
  const { operationType, variables } = operation;
  const key = toKey(operation.operationName, variables);
  if (operationType === 'query')
    return forward(operation).pipe(
      tap(
        ({ errors }) =>
          void (errors ? answeredAt.delete(key) : answeredAt.set(key, now().getTime())),
      ),
    );
  return forward(operation).pipe(finalize(() => answeredAt.clear()));
});

/** Whether the same was asked and answered a moment ago: on a bad connection nobody asks twice. */
export function isFresh(document: DocumentNode, variables: unknown) {
  const time = answeredAt.get(toKey(operationName(document), variables));
  return time !== undefined && now().getTime() - time < FRESH_MS;
}
