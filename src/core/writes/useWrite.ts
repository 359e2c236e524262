import type {
  ApolloClient,
  ErrorLike,
  OperationVariables,
  TypedDocumentNode,
} from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback, useRef, useState } from 'react';
import { operationName } from '@/api/operationName';
import { errorReporter } from '@/device/errorReporter';
import { deleteFromCache, refetchActive, type Refetch } from '../data/cache';
import { useUpdatingRef } from '../react/useUpdatingRef';
import { trackEvent } from '../services/analytics';
import { mainToasts } from '../toast';
import { sendOnce, takeStock, type Before } from './sendOnce';

type Told<Data, Variables, Value> = Value | ((data: Data, variables: Variables) => Value);

type Options<Data, Variables> = {
  /** Toasts. A function may choose the text by the answer, or none. */
  success?: Told<Data, Variables, string | undefined>;
  failure?: string | ((error: ErrorLike, variables: Variables) => string | undefined);
  /** Gives a failure the name under which the error reporter groups it. */
  reportAs?(error: ErrorLike): Error;
  /** An answer that says no although the gateway raised no error: throw what went wrong. */
  check?(data: Data, variables: Variables): void;
  /**
   * For a write that makes something new: finds it after its answer got lost, so that the next press
   * doesn't make it twice. Rejects while the line is down.
   */
  findMade?(variables: Variables, before: Before, client: ApolloClient): Promise<Data | undefined>;
  /**
   * For a form that makes one thing: gives it the form's present content. Needed when the answer to a
   * save got lost and the form was changed before the next.
   */
  change?(made: Data, variables: Variables, client: ApolloClient): Promise<Data>;
  /** Objects that are gone. */
  evict?(data: Data, variables: Variables): { __typename: string; id: string }[];
  /** Queries on screen that now show something old, by document or by operation name. */
  refetch?: Told<Data, Variables, Refetch[]>;
  event?: Told<Data, Variables, string | [name: string, properties: object] | undefined>;
  onDone?(data: Data, variables: Variables): void;
  /** After the toast and the report. */
  onFailed?(error: ErrorLike, variables: Variables): void;
  /** False for what somebody asks who isn't signed in. */
  requiresAuth?: false;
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
  const latest = useUpdatingRef(options);
  const inFlight = useRef(new Set<string>());
  const [busy, setBusy] = useState(false);

  const write = useCallback(
    async (variables: Variables): Promise<Data | undefined> => {
      const key = JSON.stringify([operationName(document), variables]);
      if (inFlight.current.has(key)) return undefined;
      inFlight.current.add(key);
      setBusy(true);

      let data: Data;
      try {
        const { requiresAuth, check, findMade, change } = latest.current;
        const request = { mutation: document, variables, context: { requiresAuth } };
        const send = async () => (await client.mutate(request as any)).data as Data;
        const before = takeStock(client);
        data = findMade
          ? await sendOnce(
              {
                key,
                sender: inFlight,
                at: before.at,
                send,
                findMade: (asked) => findMade(variables, before, asked),
                change: change && ((made) => change(made, variables, client)),
              },
              client,
            )
          : await send();
        check?.(data, variables);
      } catch (error) {
        followFailure(latest.current, error as ErrorLike, variables);
        return undefined;
      } finally {
        inFlight.current.delete(key);
        setBusy(inFlight.current.size > 0);
      }
      followSuccess(client, latest.current, data, variables);
      return data;
    },
    [client, document, latest],
  );

  return [write, busy] as const;
}

function followSuccess<Data, Variables>(
  client: ApolloClient,
  options: Options<Data, Variables>,
  data: Data,
  variables: Variables,
) {
  const told = <Value>(what: Told<Data, Variables, Value> | undefined) =>
    typeof what === 'function' ? (what as Function)(data, variables) : what;

  const gone = options.evict?.(data, variables) ?? [];
  gone.forEach(({ __typename, id }) => deleteFromCache(__typename, id, client.cache));
  const stale = told(options.refetch);
  if (stale) refetchActive(client, stale).catch(errorReporter.captureException);

  const happened = told(options.event);
  if (happened) trackEvent(...([happened].flat() as [string, object?]));
  const message = told(options.success);
  if (message) mainToasts.showToast(message, { mode: 'success' });
  options.onDone?.(data, variables);
}

function followFailure<Data, Variables>(
  { failure, reportAs, onFailed }: Options<Data, Variables>,
  error: ErrorLike,
  variables: Variables,
) {
  errorReporter.captureException(reportAs ? reportAs(error) : error);
  const message = typeof failure === 'function' ? failure(error, variables) : failure;
  if (message) mainToasts.showToast(message, { mode: 'error' });
  onFailed?.(error, variables);
}
