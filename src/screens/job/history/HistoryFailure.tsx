import { useLogErrors, type Query } from '@/api';
import { useAsyncAction } from '@/core/useAsyncAction';
import { ActionCard } from '@/ui/kit';

/** In place of a history that didn't load: nobody may take it for an empty one. */
export function HistoryFailure({ query }: { query: Query<unknown> }) {
  useLogErrors(query);
  // The query itself carries a new failure.
  const [retry, isBusy] = useAsyncAction(query.refetch, { onError: () => {} });
  return (
    <ActionCard
      label="Failed to load job history, tap to try again"
      color="error"
      leftIcon="repeat"
      onPress={retry}
      isBusy={isBusy}
    />
  );
}
