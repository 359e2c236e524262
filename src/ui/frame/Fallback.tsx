import type { ReactNode } from 'react';
import type { Query } from '@/api/queryResults';
import { P } from '../kit/P';

type Waiting<Data> = Pick<Query<Data>, 'data' | 'loading'>;

type Props<Data> = {
  query: Waiting<Data>;
  /** Must have answered too; its data is not handed on. */
  secondQuery?: Waiting<unknown>;
  fallback?: ReactNode;
  /** A query that gave up without data shows nothing in place of the fallback. */
  onlyFallbackOnLoading?: boolean;
  children(data: Data): ReactNode;
};

/** Holds the content back until its data is there. */
export function Fallback<Data>({
  query,
  secondQuery,
  fallback,
  onlyFallbackOnLoading = false,
  children,
}: Props<Data>) {
  const missing = [secondQuery, query].find((each) => each && each.data === undefined);
  if (missing) return onlyFallbackOnLoading && !missing.loading ? null : fallback;
  return children(query.data as Data);
}

type AsyncTextProps<Data> = {
  query: Waiting<Data>;
  /** Letters of the placeholder. */
  greek?: number;
  label: string;
  children(data: Data): string;
};

/** One line of text that waits for its data. */
export function AsyncText<Data>({ query, greek, label, children }: AsyncTextProps<Data>) {
  const skeleton = greek !== undefined && (
    <P.Skeleton characters={greek} aria-label={`Loading ${label}`} />
  );
  return (
    <Fallback query={query} fallback={skeleton}>
      {(data) => <P aria-label={label}>{children(data)}</P>}
    </Fallback>
  );
}
