import { useState, type ReactNode } from 'react';
import { useGetNotifications } from '@/api/generated/GetNotifications';
import { errorReporter } from '@/device/errorReporter';
import { useTimeout } from './time/useTimers';

const firstPage = { apolloQueryKey: 'regular', paging: { first: 10 } };
/** The day's work comes first. */
const AFTER_MS = 1500;

/** Fetches the newest notifications early, so that their screen opens with them. */
export function NotificationProvider({ children }: { children: ReactNode }) {
  const [isDue, setDue] = useState(false);
  useTimeout(() => setDue(true), AFTER_MS);
  useGetNotifications({
    variables: firstPage,
    fetchPolicy: 'cache-and-network',
    skip: !isDue,
    onError: errorReporter.captureException,
  });
  return children;
}
