import { useCallback } from 'react';
import { errorReporter } from '@/device/errorReporter';
import { useDataClient } from '../data/client';
import { mainToasts } from '../toast';

export type TellFailure = (error: unknown, message: string) => void;

/**
 * For what fails under the engineer's hands: the maker gets the error, the engineer the message. What fails
 * because the session has ended says nothing: the sign-in page does.
 */
export function useTellFailure(): TellFailure {
  const client = useDataClient();
  return useCallback(
    (error, message) => {
      if (client.isStopped) return;
      errorReporter.captureException(error);
      mainToasts.showToast(message, { mode: 'error' });
    },
    [client],
  );
}
