import type { ErrorLike, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback, useRef, useState } from 'react';
import { errorReporter } from '@/device/errorReporter';
import { trackEvent } from './analytics';
import { deleteFromCache, refetchActive, type Refetch } from './data/cache';
import { useNearestToast } from './toast';
import { useUpdatingRef } from './useUpdatingRef';

type Told<Data, Variables, Value> = Value | ((data: Data, variables: Variables) => Value);

type Options<Data, Variables> = {
  /** Toasts. A function may choose the text by the answer, or none. */
  success?: Told<Data, Variables, string | undefined>;
  failure?: string | ((error: ErrorLike, variables: Variables) => string | undefined);
  /** An answer that says no although the gateway raised no error: throw what went wrong. */
  check?(data: Data, variables: Variables): void;
  /** Objects that are gone. */
  evict?(data: Data, variables: Variables): { __typename: string; id: string }[];
  /** Queries on screen that now show something old, by document or by operation name. */
  refetch?: Told<Data, Variables, Refetch[]>;
  event?: Told<Data, Variables, string | [name: string, properties: object] | undefined>;
  onDone?(data: Data, variables: Variables): void;
  /** After the toast and the report. */
  onFailed?(error: ErrorLike, variables: Variables): void;
};

/**
 * One write with all that follows from it. The mutation's answer alone decides success;
 * a failing refetch is only reported. An equal write in flight is ignored, others run beside it.
 * The returned promise holds the answer, or nothing after a failure: it never rejects.
 */
export function useWrite<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options: Options<Data, Variables> = {},
) {
  const client = useApolloClient();
  const { showToast } = useNearestToast();
  const latest = useUpdatingRef({ options, showToast });
  const inFlight = useRef(new Set<string>());
  const [running, setRunning] = useState(0);

  const write = useCallback(
    async (variables: Variables): Promise<Data | undefined> => {
      const key = JSON.stringify(variables);
      if (inFlight.current.has(key)) return undefined;
      inFlight.current.add(key);
      setRunning((count) => count + 1);

      let data: Data;
      try {
        const answer = await client.mutate({ mutation: document, variables } as any);
        data = answer.data as Data;
        latest.current.options.check?.(data, variables);
      } catch (caught) {
        const error = caught as ErrorLike;
        const { failure, onFailed } = latest.current.options;
        errorReporter.captureException(error);
        const message = typeof failure === 'function' ? failure(error, variables) : failure;
        if (message) latest.current.showToast(message, { mode: 'error' });
        onFailed?.(error, variables);
        return undefined;
      } finally {
        inFlight.current.delete(key);
        setRunning((count) => count - 1);
      }

      const { success, evict, refetch, event, onDone } = latest.current.options;
      const told = <Value>(what: Told<Data, Variables, Value> | undefined) =>
        typeof what === 'function' ? (what as Function)(data, variables) : what;

      evict?.(data, variables).forEach(({ __typename, id }) =>
        deleteFromCache(__typename, id, client.cache),
      );
      const stale = told(refetch);
      if (stale) refetchActive(client, stale).catch(errorReporter.captureException);

      const happened = told(event);
      if (happened) trackEvent(...([happened].flat() as [string, object?]));
      const message = told(success);
      if (message) latest.current.showToast(message, { mode: 'success' });
      onDone?.(data, variables);
      return data;
    },
    [client, document, latest],
  );

  return [write, running > 0] as const;
}
