import type {
  ApolloClient,
  ErrorLike,
  OperationVariables,
  TypedDocumentNode,
} from '@apollo/client';
import { useCallback, useRef, useState } from 'react';
import { operationName } from '@/api/doc';
import type { QueryName } from '@/api/generated/operationNames';
import { errorReporter } from '@/device/errorReporter';
import { deleteFromCache } from '../data/cache';
import { useDataClient, type DataClient } from '../data/client';
import { isUnanswered } from '../data/gatewayErrors';
import { addToLists, type Added } from '../data/lists';
import { refetchActive } from '../data/refetch';
import { dropDraftsOf } from '../drafts/drawer';
import { unanswered, type Before, type SentForm } from '../drafts/unanswered';
import { useUpdatingRef } from '../react/hooks';
import { trackEvent } from '../services/analytics';
import { mainToasts } from '../toast';
import { sendOnce, takeStock, type Kind, type Outcome } from './sendOnce';
import { inTurn, toThing } from './turns';

type Told<Data, Variables, Value> = Value | ((data: Data, variables: Variables) => Value);

export type WriteOptions<Data, Variables> = {
  /** Toasts. A function may choose the text by the answer, or none. */
  success?: Told<Data, Variables, string | undefined>;
  failure?: string | ((error: ErrorLike, variables: Variables) => string | undefined);
  /** Gives a failure the name under which the error reporter groups it. */
  reportAs?(error: ErrorLike): Error;
  /** An answer that says no although the gateway raised no error: throw what went wrong. */
  check?(data: Data, variables: Variables): void;
  /**
   * Finds what the write has made or set after its answer got lost, so that the next press doesn't make it
   * twice. Rejects while there is no connection.
   */
  findMade?(variables: Variables, before: Before, client: ApolloClient): Promise<Data | undefined>;
  /**
   * For what is sent again after a lost answer, with changes: what the first has done stands, and this does the
   * rest.
   */
  change?(made: Data, variables: Variables, client: ApolloClient): Promise<Data>;
  /** In whose line it waits for its turn: by default that of the id that it writes to. Null: it doesn't wait. */
  thing?: string | null;
  /** Adds what only the gateway can tell, when it is its turn: the next number. */
  complete?(variables: Variables, client: ApolloClient): Promise<Variables>;
  /** Of what it makes, see `useMake`. */
  kind?: Kind<Data, Variables>;
  /** Whose content it sends. */
  form?: SentForm;
  /**
   * What was just made stands in every known list that it fits at once. Give the lists' names, the item
   * with whatever they show of it and the write hasn't answered, and as `traits` the values by which they
   * may be filtered: a list that is filtered by anything else waits until it is fetched again.
   */
  add?(data: Data, variables: Variables, client: ApolloClient): Added | undefined;
  /** Objects that are gone. */
  evict?(data: Data, variables: Variables): { __typename: string; id: string }[];
  /** Queries on screen that now show something old. */
  refetch?: Told<Data, Variables, QueryName[]>;
  event?: Told<Data, Variables, string | [name: string, properties: object] | undefined>;
  onDone?(data: Data, variables: Variables): void;
  /** After the toast and the report. */
  onFailed?(error: ErrorLike, variables: Variables): void;
  /** False for what somebody asks who isn't signed in. */
  requiresAuth?: false;
};

/** How something new is made, with all that follows when nobody waits for the answer any more. */
export type Making<Data = any, Variables extends OperationVariables = any> = Kind<Data, Variables> &
  Pick<
    WriteOptions<Data, Variables>,
    'thing' | 'complete' | 'success' | 'check' | 'add' | 'refetch'
  > &
  Required<Pick<WriteOptions<Data, Variables>, 'findMade'>> & {
    document: TypedDocumentNode<Data, Variables>;
  };

/**
 * A write that makes something new, from a form as a rule. When the answer gets lost the app goes on looking
 * for it; a form that is saved again changes what it has made.
 */
export const useMake = <Data, Variables extends OperationVariables>(
  making: Making<Data, Variables>,
  options: Omit<WriteOptions<Data, Variables>, 'kind' | 'findMade'>,
) => useWrite(making.document, { thing: null, ...making, ...options, kind: making });

/**
 * For what has to be read before it is written, since the gateway takes it only as a whole. `read` gives what to
 * write, or nothing when the engineer doesn't want to after all. Nobody else writes to the thing meanwhile.
 */
export function useChange<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options: WriteOptions<Data, Variables>,
) {
  const [write] = useWrite(document, { ...options, thing: null });
  const [busy, setBusy] = useState(false);
  async function change(thing: string, read: () => Promise<Variables | undefined>) {
    setBusy(true);
    try {
      return await inTurn(thing, async () => {
        const variables = await read();
        return variables && write(variables);
      });
    } finally {
      setBusy(false);
    }
  }
  return [change, busy] as const;
}

/**
 * One write with all that follows from it. The mutation's answer alone decides success;
 * a failing refetch is only reported. An equal write in flight is ignored, others run beside it unless they
 * change the same thing.
 * The returned promise holds the answer, or nothing after a failure: it never rejects.
 */
export function useWrite<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options: WriteOptions<Data, Variables> = {},
) {
  const client = useDataClient();
  const latest = useUpdatingRef(options);
  const underway = useRef(new Set<string>());
  const [busy, setBusy] = useState(false);

  const write = useCallback(
    async (variables: Variables): Promise<Data | undefined> => {
      const key = JSON.stringify([operationName(document), variables]);
      if (underway.current.has(key)) return undefined;
      underway.current.add(key);
      setBusy(true);
      const [outcome] = await Promise.allSettled([
        send(client, document, latest.current, variables, underway),
      ]);
      underway.current.delete(key);
      setBusy(underway.current.size > 0);
      return follow(client, latest.current, outcome, variables);
    },
    [client, document, latest],
  );

  return [write, busy] as const;
}

/** What the write has answered. `follow` tells how it went. */
export async function send<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  document: TypedDocumentNode<Data, Variables>,
  options: WriteOptions<Data, Variables>,
  variables: Variables,
  sender: object,
): Promise<Outcome<Data>> {
  const { requiresAuth, check, findMade, change, complete, kind, form } = options;
  const name = operationName(document) ?? '';
  const { thing = toThing(name, variables) } = options;
  // Whoever has left the form may have typed more on it by the time it is sent, or its answer lost.
  const sent = form?.getSent();
  async function mutate() {
    try {
      const completed = complete ? await complete(variables, client) : variables;
      const request = { mutation: document, variables: completed, context: { requiresAuth } };
      return (await client.mutate(request as any)).data as Data;
    } catch (error) {
      if (isUnanswered(error as ErrorLike)) form?.loseAnswer(sent);
      throw error;
    }
  }
  const outcome: Outcome<Data> = findMade
    ? await sendOnce<Data, Variables>(
        {
          name,
          variables,
          before: takeStock(client),
          thing,
          send: mutate,
          findMade,
          kind,
          form,
          sender,
          change: change && ((made) => change(made, variables, client)),
        },
        client,
      )
    : { data: await inTurn(thing, mutate) };
  if (outcome.data === undefined) return outcome;
  check?.(outcome.data, variables);
  if (kind) unanswered.noteMade(kind.typename, kind.idOf(outcome.data));
  return outcome;
}

/** All that comes after an answer or a failure. Returns the answer, if there is one. */
export function follow<Data, Variables>(
  client: DataClient,
  options: WriteOptions<Data, Variables>,
  outcome: PromiseSettledResult<Outcome<Data>>,
  variables: Variables,
): Data | undefined {
  if (client.isStopped) return undefined;
  if (outcome.status === 'rejected') {
    // A newer save of the same form has it all, and tells how it went.
    const failure = options.form?.isSavedAnew() ? undefined : options.failure;
    followFailure({ ...options, failure }, outcome.reason, variables);
    return undefined;
  }
  const { data, isKnown } = outcome.value;
  if (data === undefined) return undefined;
  const success = isKnown ? undefined : options.success;
  followSuccess(client, { ...options, success }, data, variables);
  return data;
}

/** What an answer brings about, also one that comes late. */
export function followSuccess<Data, Variables>(
  client: ApolloClient,
  options: WriteOptions<Data, Variables>,
  data: Data,
  variables: Variables,
) {
  const told = <Value>(what: Told<Data, Variables, Value> | undefined) =>
    typeof what === 'function' ? (what as Function)(data, variables) : what;

  const made = options.add?.(data, variables, client);
  if (made) addToLists(client.cache, made);
  const gone = options.evict?.(data, variables) ?? [];
  for (const { __typename, id } of gone) {
    deleteFromCache(__typename, id, client.cache);
    dropDraftsOf(id);
    unanswered.dropMade(id);
  }
  const stale = told(options.refetch);
  if (stale) refetchActive(client, stale).catch(errorReporter.captureException);

  const happened = told(options.event);
  if (happened) trackEvent(...([happened].flat() as [string, object?]));
  const message = told(options.success);
  if (message) mainToasts.showToast(message, { mode: 'success' });
  options.onDone?.(data, variables);
}

function followFailure<Data, Variables>(
  { failure, reportAs, onFailed }: WriteOptions<Data, Variables>,
  error: ErrorLike,
  variables: Variables,
) {
  errorReporter.captureException(reportAs ? reportAs(error) : error);
  const message = typeof failure === 'function' ? failure(error, variables) : failure;
  if (message) mainToasts.showToast(message, { mode: 'error' });
  onFailed?.(error, variables);
}
