import { refetchFailed } from './cache';
import { useDataClient } from './useDataClient';

/** What "retry" does. Where one query has failed others mostly have, too: all of them are asked for again. */
export function useRetry<Answer>(refetch: () => Answer) {
  const client = useDataClient();
  return () => {
    const answer = refetch();
    // What fails again shows it where it is needed.
    refetchFailed(client).catch(() => {});
    return answer;
  };
}
