import type { ReactNode } from 'react';
import type { Query } from '@/api/queryResults';
import { Spinner } from '../kit/Spinner';
import { ErrorGuard } from './ErrorGuard';
import { Fallback } from './Fallback';

/** The content of a screen: drawn from a query's data, or simply there. */
export type ContentProps<Data> =
  | {
      query: Query<Data>;
      /** What went wrong when the query fails; a tap on it asks again. */
      failure: string;
      /** Stands in for the content until it is there: a spinner, if nothing else is given. */
      waiting?: ReactNode;
      children?(data: Data): ReactNode;
    }
  | { query?: undefined; failure?: undefined; waiting?: undefined; children?: ReactNode };

export function QueryContent<Data>({
  spinnerID,
  ...content
}: ContentProps<Data> & { spinnerID?: string }) {
  if (!content.query) return content.children;
  const { query, waiting = <Spinner fill testID={spinnerID} />, children = () => null } = content;
  return (
    // Under a failure's message nothing turns.
    <Fallback query={query} fallback={query.error ? null : waiting}>
      {children}
    </Fallback>
  );
}

type GuardProps = Pick<ContentProps<unknown>, 'query' | 'failure'> & { children: ReactNode };

/** Lays the query's failure, if it comes to one, over what frames the content. */
export function FailureGuard({ query, failure = '', children }: GuardProps) {
  if (!query) return children;
  return (
    <ErrorGuard query={query} message={failure}>
      {children}
    </ErrorGuard>
  );
}
