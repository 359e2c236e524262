import type { ErrorLike } from '@apollo/client';
import { useEffect, useMemo, useRef } from 'react';
import { errorReporter } from '@/device/errorReporter';

/** What a screen needs to know of a query. */
export type Query<Data> = {
  data?: Data;
  loading: boolean;
  error?: ErrorLike;
  refetch(): Promise<unknown>;
};

type Result = { data?: unknown; loading: boolean; error?: ErrorLike; variables?: unknown };
type DataOf<Of extends Result> = NonNullable<Of['data']>;
type With<Data, Of extends Result> = Omit<Of, 'data' | 'error' | 'dataState'> & {
  data: Data;
  error?: ErrorLike;
};

/** An answer that the app couldn't make sense of; it has the members of the data client's own errors. */
export class ParseQueryError extends Error {
  override name = 'ParseQueryError';
  extraInfo = undefined;
  graphQLErrors = [];
  networkError = undefined;

  static fromError({ message, stack }: Error) {
    return Object.assign(new ParseQueryError(message), { stack });
  }

  static isParseQueryError = (value: unknown): value is ParseQueryError =>
    value instanceof ParseQueryError;
}

/** What takes the place of an answer's data: view data, or the default with what went wrong. */
export function parseAnswer<Data, View>(
  data: Data,
  parse: (data: NonNullable<Data>) => View,
  defaultData?: View,
): { data?: View; error?: Error } {
  if (!data) return { data: defaultData };
  try {
    return { data: parse(data) };
  } catch (failure) {
    return { data: defaultData, error: ParseQueryError.fromError(failure as Error) };
  }
}

/** Puts view data in place of an answer's, made once for each answer and `parse`: keep that stable. */
export function useParseQuery<Of extends Result, View>(
  source: { query: Of; defaultData: View },
  parse: (data: DataOf<Of>) => View,
): With<View, Of>;
export function useParseQuery<Of extends Result, View>(
  source: Of,
  parse: (data: DataOf<Of>) => View,
): With<View | undefined, Of>;
export function useParseQuery(source: any, parse: (data: any) => unknown) {
  const { query, defaultData } = 'query' in source ? source : { query: source };
  const { data } = query;
  const parsed = useMemo(() => parseAnswer(data, parse, defaultData), [data, parse, defaultData]);
  return useMemo(() => ({ ...query, ...parsed }), [query, parsed]);
}

/** Runs with each new data. An effect may return its clean-up. */
export function useQueryEffect<Data>(
  { data }: { data?: Data },
  effect: (data: NonNullable<Data>) => void | (() => void),
) {
  const latest = useRef(effect);
  useEffect(() => {
    latest.current = effect;
  });
  useEffect(() => (data ? latest.current(data) : undefined), [data]);
}

/** Two queries as one: it has data once both have, and an error as soon as one has. */
export function mergeQueries<First extends Result, Second extends Result>(
  first: First,
  second: Second,
) {
  const loading = first.loading || second.loading;
  const data: [DataOf<First>, DataOf<Second>] | undefined =
    !loading && first.data && second.data ? [first.data, second.data] : undefined;

  return {
    ...first,
    loading,
    data,
    error: first.error ?? second.error,
    variables: [first.variables, second.variables],
    refetch: async (): Promise<never> => {
      throw new Error('Cannot refetch a merged query');
    },
  };
}

export const useMergeQueries = <First extends Result, Second extends Result>(
  first: First,
  second: Second,
) => useMemo(() => mergeQueries(first, second), [first, second]);

export function useLogErrors({ error }: { error?: ErrorLike }) {
  useEffect(() => {
    if (error) errorReporter.captureException(error);
  }, [error]);
}
