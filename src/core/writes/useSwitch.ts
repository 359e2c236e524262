import type {
  ApolloClient,
  DocumentNode,
  OperationVariables,
  TypedDocumentNode,
} from '@apollo/client';
import { equal } from '@wry/equality';
import { useCallback, useRef } from 'react';
import { operationName } from '@/api/doc';
import { useDataClient } from '../data/client';
import { toTarget } from '../data/target';
import { useUpdatingRef } from '../react/hooks';
import type { Outcome } from './sendOnce';
import { inTurn } from './turns';
import { follow, send, type WriteOptions } from './useWrite';

type Options<Data, Variables> = Omit<WriteOptions<Data, Variables>, 'thing'> & {
  /** What the gateway is going to answer. */
  optimistic(variables: Variables): Data;
};

/**
 * A write for a switch, which shows its new state at once. Of quick taps the last one counts, and it alone is told
 * about. After a failure the switch goes back.
 */
export function useSwitch<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options: Options<Data, Variables>,
) {
  const client = useDataClient();
  const latest = useUpdatingRef(options);
  /** What each write on its way is to set in the end. */
  const wanted = useRef(new Map<string, Variables>());
  const shownAhead = useRef(new Set<string>());

  return useCallback(
    async (asked: Variables) => {
      const key = toTarget(operationName(document), asked);
      const result = latest.current.optimistic(asked);
      showAhead(client, { query: document, variables: asked, result }, key);
      shownAhead.current.add(key);

      const isUnderway = wanted.current.has(key);
      wanted.current.set(key, asked);
      if (isUnderway) return;

      let variables = asked;
      async function sendLatest() {
        let outcome: PromiseSettledResult<Outcome<Data>>;
        do {
          variables = wanted.current.get(key)!;
          [outcome] = await Promise.allSettled([
            send(client, document, { ...latest.current, thing: null }, variables, wanted),
          ]);
          // Tapped again meanwhile, it isn't where it should be yet.
        } while (!equal(wanted.current.get(key), variables));
        return outcome;
      }
      // Whoever taps it on the same screen opened anew comes after all of them.
      const outcome = await inTurn(key, sendLatest);

      wanted.current.delete(key);
      // Each shows the whole thing: alone, an older one would turn back the switch beside it.
      if (wanted.current.size === 0) {
        shownAhead.current.forEach((each) => client.cache.removeOptimistic(each));
        shownAhead.current.clear();
      }
      follow(client, latest.current, outcome, variables);
    },
    [client, document, latest],
  );
}

/** Lays an answer over what is known, until it is taken away again. */
function showAhead(
  { cache }: ApolloClient,
  answer: { query: DocumentNode; variables: OperationVariables; result: any },
  key: string,
) {
  cache.recordOptimisticTransaction(
    (layer) => void layer.write({ dataId: 'ROOT_MUTATION', ...answer }),
    key,
  );
}
