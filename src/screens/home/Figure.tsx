import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Query } from '@/api/queryResults';
import { RetryStrip } from '@/ui/frame/RetryStrip';
import { Heading1 } from '@/ui/kit/Heading';
import { Spinner } from '@/ui/kit/Spinner';

type Props = {
  /** Nothing until it is known. */
  children?: ReactNode;
  /** It couldn't be loaded: nothing turns, and nothing is told as zero. */
  isMissing?: boolean;
  Heading?: ComponentType<{ children: ReactNode }>;
};

/** A number that may still be on its way; its line is as high as it will be. */
export function Figure({ children, isMissing = false, Heading = Heading1 }: Props) {
  const isKnown = children !== undefined;
  return (
    <View style={styles.line}>
      {isKnown || isMissing ? <Heading>{isKnown ? children : '–'}</Heading> : <Spinner />}
    </View>
  );
}

export const hasFailed = ({ data, error }: Pick<Query<unknown>, 'data' | 'error'>) =>
  data === undefined && error !== undefined;

/** What a tile shows of a query: a number once there is an answer, and whether there will be none. */
export function toFigure<Data>(
  query: Query<Data>,
  pick: (data: Data) => number | null | undefined,
) {
  const { data } = query;
  return { number: data && (pick(data) ?? 0), isMissing: hasFailed(query) };
}

type MissingProps = { message: string; queries: Query<unknown>[] };

/** Stands by figures that couldn't be loaded. Those that are known from before say nothing. */
export function Missing({ message, queries }: MissingProps) {
  const missing = queries.filter(hasFailed);
  if (missing.length === 0) return null;
  const retry = () => Promise.all(missing.map(({ refetch }) => refetch()));
  return <RetryStrip message={message} error={missing[0].error} retry={retry} />;
}

const styles = StyleSheet.create({
  line: { minHeight: 45, alignItems: 'flex-start', justifyContent: 'center' },
});
