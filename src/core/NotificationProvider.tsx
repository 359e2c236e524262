import type { ReactNode } from 'react';
import { useGetNotifications } from '@/api/generated/GetNotifications';
import { errorReporter } from '@/device/errorReporter';

const firstPage = { apolloQueryKey: 'regular', paging: { first: 10 } };

/** Fetches the newest notifications early, so that their screen opens with them. */
export function NotificationProvider({ children }: { children: ReactNode }) {
  useGetNotifications({
    variables: firstPage,
    fetchPolicy: 'cache-and-network',
    onError: errorReporter.captureException,
  });
  return children;
}
