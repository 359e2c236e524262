import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLogErrors, type Query } from '@/api/queryResults';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { ActionCard } from '@/ui/kit/ActionCard';
import { theme } from '@/ui/theme';
import type { JobDetails } from './useJobInfoScreenData';

type Props = Pick<JobDetails, 'failed'> & {
  /** The cards keep clear of the screen's edges. */
  inset?: boolean;
  children: ReactNode;
};

/** All that a screen has to say about one job, as far as it has loaded. */
export const CardColumn = ({ failed, inset, children }: Props) => (
  <View style={[styles.column, inset && styles.inset]}>
    {children}
    {failed && <LoadFailure query={failed} what="the rest of the job" />}
  </View>
);

type LoadFailureProps = { query: Query<unknown>; what: string };

/** In place of a part of the job that didn't load; a tap asks again. The other parts stay in reach. */
export function LoadFailure({ query, what }: LoadFailureProps) {
  useLogErrors(query);
  // The query itself carries a new failure.
  const [retry, isBusy] = useAsyncAction(() => query.refetch(), { onError: () => {} });
  return (
    <ActionCard
      label={`Failed to load ${what}, tap to try again`}
      color="error"
      leftIcon="repeat"
      onPress={() => void retry()}
      isBusy={isBusy}
      applyBorderRadiusTop
      applyBorderRadiusBottom
    />
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  column: { gap: space[2], paddingBottom: space[4] },
  inset: { paddingHorizontal: space[3] },
});
