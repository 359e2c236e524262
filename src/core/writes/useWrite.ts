import type {
  ApolloClient,
  DocumentNode,
  ErrorLike,
  OperationVariables,
  TypedDocumentNode,
} from '@apollo/client';
import { equal } from '@wry/equality';
import { useCallback, useRef, useState } from 'react';
import { operationName } from '@/api/doc';
import type { QueryName } from '@/api/generated/operationNames';
import { errorReporter } from '@/device/errorReporter';
import { deleteFromCache } from '../data/cache';
import { useDataClient } from '../data/client';
import { addToLists, type Added } from '../data/lists';
import { refetchActive } from '../data/refetch';
import { toTarget } from '../data/target';
import { dropDraftsOf } from '../drafts/drawer';
import { unanswered, type Before } from '../drafts/unanswered';
import { useUpdatingRef } from '../react/hooks';
import { trackEvent } from '../services/analytics';
import { mainToasts } from '../toast';
import {
  isUnanswered,
  sendOnce,
  takeStock,
  type Kind,
  type Outcome,
  type SentForm,
} from './sendOnce';
import { inTurn, toThing } from './turns';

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
   * Finds what the write has made or set after its answer got lost, so that the next press doesn't make it
   * twice. Rejects while there is no connection.
   */
  findMade?(variables: Variables, before: Before, client: ApolloClient): Promise<Data | undefined>;
  /**
   * For a choice of many that is sent again after a lost answer, with others: what the first has done stands,
   * and this does the rest.
   */
  change?(made: Data, variables: Variables, client: ApolloClient): Promise<Data>;
  /** With what else it goes one after another: by rule with all that is written to the same id. Null: with nothing. */
  thing?: string | null;
  /** Adds what only the gateway can tell, when it is its turn: the next number. */
  complete?(variables: Variables, client: ApolloClient): Promise<Variables>;
  /** Of what it makes, see `useMake`. */
  kind?: Kind<Data, Variables>;
  /** Whose content it sends. */
  form?: SentForm;
  /**
   * For a switch, which shows its new state at once: what the gateway is going to answer. Of quick taps
   * the last one counts, and it alone is told about. After a failure the switch goes back.
   */
  optimistic?(variables: Variables): Data;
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
  Pick<Options<Data, Variables>, 'thing' | 'complete' | 'success' | 'check' | 'add' | 'refetch'> &
  Required<Pick<Options<Data, Variables>, 'findMade'>> & {
    document: TypedDocumentNode<Data, Variables>;
  };

/**
 * A write that makes something new, from a form as a rule. When the answer gets lost the app goes on looking
 * for it; a form that is saved again changes what it has made.
 */
export const useMake = <Data, Variables extends OperationVariables>(
  making: Making<Data, Variables>,
  options: Omit<Options<Data, Variables>, 'kind' | 'findMade'>,
) => useWrite(making.document, { thing: null, ...making, ...options, kind: making });

/**
 * For what has to be read before it is written, since the gateway takes it only as a whole. `read` gives what to
 * write, or nothing when the engineer doesn't want to after all. Nobody else writes to the thing meanwhile.
 */
export function useChange<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options: Options<Data, Variables>,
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
  options: Options<Data, Variables> = {},
) {
  const client = useDataClient();
  const latest = useUpdatingRef(options);
  /** What each write on its way is to set in the end. */
  const wanted = useRef(new Map<string, Variables>());
  const shownAhead = useRef(new Set<string>());
  const [busy, setBusy] = useState(false);

  const write = useCallback(
    async (asked: Variables): Promise<Data | undefined> => {
      const { optimistic } = latest.current;
      const name = operationName(document);
      const key = optimistic ? toTarget(name, asked) : JSON.stringify([name, asked]);
      if (optimistic) {
        const answer = { query: document, variables: asked, result: optimistic(asked) };
        showAhead(client, answer, key);
        shownAhead.current.add(key);
      }

      const isUnderway = wanted.current.has(key);
      wanted.current.set(key, asked);
      if (isUnderway) return undefined;
      setBusy(true);

      let variables = asked;
      async function sendLatest() {
        let outcome: PromiseSettledResult<Outcome<Data>>;
        do {
          variables = wanted.current.get(key)!;
          [outcome] = await Promise.allSettled([
            send(client, document, latest.current, variables, wanted),
          ]);
          // A switch that was tapped again meanwhile isn't where it should be yet.
        } while (!equal(wanted.current.get(key), variables));
        return outcome;
      }
      // Whoever taps it on the same screen opened anew comes after all of them.
      const outcome = await inTurn(optimistic ? key : null, sendLatest);

      wanted.current.delete(key);
      setBusy(wanted.current.size > 0);
      // Each shows the whole thing: alone, an older one would turn back the switch beside it.
      if (wanted.current.size === 0) {
        shownAhead.current.forEach((each) => client.cache.removeOptimistic(each));
        shownAhead.current.clear();
      }
      if (client.isStopped) return undefined;
      if (outcome.status === 'rejected') {
        const { form, failure } = latest.current;
        // A newer save of the same form has it all, and tells how it went.
        const told = { ...latest.current, failure: form?.isSavedAnew() ? undefined : failure };
        followFailure(told, outcome.reason, variables);
        return undefined;
      }
      const { data, isKnown } = outcome.value;
      if (data === undefined) return undefined;
      const options = isKnown ? { ...latest.current, success: undefined } : latest.current;
      followSuccess(client, options, data, variables);
      return data;
    },
    [client, document, latest],
  );

  return [write, busy] as const;
}

async function send<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  document: TypedDocumentNode<Data, Variables>,
  options: Options<Data, Variables>,
  variables: Variables,
  sender: object,
): Promise<Outcome<Data>> {
  const { requiresAuth, check, optimistic, findMade, change, complete, kind, form } = options;
  const name = operationName(document) ?? '';
  // A switch has its turn already.
  const { thing = optimistic ? null : toThing(name, variables) } = options;
  // Whoever has left the form may have typed more on it by the time it is sent, or its answer lost.
  const sent = form?.getState().values;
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

/** What an answer brings about, also one that comes late. */
export function followSuccess<Data, Variables>(
  client: ApolloClient,
  options: Options<Data, Variables>,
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
  { failure, reportAs, onFailed }: Options<Data, Variables>,
  error: ErrorLike,
  variables: Variables,
) {
  errorReporter.captureException(reportAs ? reportAs(error) : error);
  const message = typeof failure === 'function' ? failure(error, variables) : failure;
  if (message) mainToasts.showToast(message, { mode: 'error' });
  onFailed?.(error, variables);
}
