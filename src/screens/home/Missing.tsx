import type { Query } from '@/api/queryResults';
import { RetryStrip } from '@/ui/frame/RetryStrip';

export const isMissing = ({ data, error }: Pick<Query<unknown>, 'data' | 'error'>) =>
  data === undefined && error !== undefined;

/** What a tile shows of a query: a number once there is an answer, and whether there will be none. */
export function toFigure<Data>(
  query: Query<Data>,
  pick: (data: Data) => number | null | undefined,
) {
  const { data } = query;
  return { number: data && (pick(data) ?? 0), isMissing: isMissing(query) };
}

type Props = { message: string; queries: Query<unknown>[] };

/** Stands by figures that couldn't be loaded. Those that are known from before say nothing. */
export function Missing({ message, queries }: Props) {
  const missing = queries.filter(isMissing);
  if (missing.length === 0) return null;
  const retry = () => Promise.all(missing.map(({ refetch }) => refetch()));
  return <RetryStrip message={message} error={missing[0].error} retry={retry} />;
}
