import type { ErrorLike } from '@apollo/client';
import { useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useLogErrors, type Query } from '@/api/queryResults';
import { useRetry } from '@/core/data/refetch';
import { theme } from '@/ui/theme';
import { palette } from '@/ui/theme/palette';
import { Icon } from '../kit/Icon';
import { P, Strong } from '../kit/P';
import { Spinner } from '../kit/Spinner';
import { filterError, type ErrorFilter } from './errorFilter';

type Failing = Pick<Query<unknown>, 'error' | 'refetch'>;

type GuardProps = {
  query: Failing;
  message: string;
  filterErrors?: ErrorFilter;
  testID?: string;
  children?: ReactNode;
};

/** Keeps the content and lays a message over it when the query failed; a tap anywhere asks again. */
export function ErrorGuard({ query, message, filterErrors = 'all', testID, children }: GuardProps) {
  const error = filterError(query.error, filterErrors);
  useLogErrors({ error });
  return (
    <View style={styles.root} testID={testID}>
      {children}
      {error && <Retry message={message} refetch={query.refetch} />}
    </View>
  );
}

function Retry({ message, refetch }: { message: string; refetch: Query<unknown>['refetch'] }) {
  const [asking, setAsking] = useState(0);
  const ask = useRetry(refetch);
  const retry = () => {
    setAsking((count) => count + 1);
    const done = () => setAsking((count) => count - 1);
    // The query itself carries a new failure.
    ask().then(done, done);
  };
  return (
    <View role="alert" style={StyleSheet.absoluteFill}>
      <Pressable
        role="button"
        aria-label={message}
        accessibilityHint="Tries again"
        aria-busy={asking > 0}
        onPress={retry}
        style={styles.overlay}
      >
        <View style={styles.note}>
          {asking > 0 ? (
            <View style={styles.busy}>
              <Spinner color="action" />
            </View>
          ) : (
            <Icon name="repeat" color="action" />
          )}
          <P align="center">
            <Strong>{message}</Strong>
          </P>
        </View>
      </Pressable>
    </View>
  );
}

type FallbackProps = {
  query: Failing;
  fallback?(failure: { error: ErrorLike; refetch(): Promise<unknown> }): ReactNode;
  filterErrors?: ErrorFilter;
  children?: ReactNode;
};

/** Shows something else in place of the content when the query failed. */
export function ErrorFallback({ query, fallback, filterErrors = 'all', children }: FallbackProps) {
  const error = filterError(query.error, filterErrors);
  useLogErrors({ error });
  return error ? fallback?.({ error, refetch: query.refetch }) : children;
}

const { space, colors, borderRadius, elevation } = theme.tokens;
const styles = StyleSheet.create({
  // Not `flex: 1`, which on phones is no height at all in a box that is as high as its content.
  root: { flexGrow: 1, flexShrink: 1, width: '100%' },
  overlay: {
    flex: 1,
    padding: space[6],
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.veil,
  },
  note: {
    maxWidth: 320,
    alignItems: 'center',
    gap: space[2],
    paddingHorizontal: space[6],
    paddingVertical: space[4],
    borderRadius: borderRadius.large,
    backgroundColor: colors.background.white,
    ...elevation.shadow,
  },
  busy: { height: 24, justifyContent: 'center' },
});
