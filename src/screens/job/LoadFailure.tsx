import { useLogErrors, type Query } from '@/api/queryResults';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { ActionCard } from '@/ui/kit/ActionCard';

type Props = { query: Query<unknown>; what: string };

/** In place of a part of the job that didn't load; a tap asks again. The other parts stay in reach. */
export function LoadFailure({ query, what }: Props) {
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
