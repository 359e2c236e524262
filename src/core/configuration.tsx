import type { ErrorLike } from '@apollo/client';
import { useMemo, type ReactNode } from 'react';
import { useAppConfiguration } from '@/api/generated/AppConfiguration';
import type { AppConfiguration } from '@/api/types';
import { createSafeContext } from './react/context';

/** Until the first answer every value is absent, and `isReady` is false. */
type Configuration = ReturnType<typeof toConfiguration> & {
  isReady: boolean;
  error?: ErrorLike;
  refetch(): Promise<unknown>;
};

const [ConfigurationContext, useConfiguration] = createSafeContext<Configuration>('Configuration');
export { useConfiguration };

/** The gateway's settings for the app: the day's windows, thresholds, how often to ask again. */
export function ConfigurationProvider({
  pollInterval,
  children,
}: {
  pollInterval: number;
  children: ReactNode;
}) {
  const { data, error, refetch } = useAppConfiguration({ pollInterval });
  const configuration = useMemo(
    () => ({ ...toConfiguration(data), isReady: Boolean(data?.configuration), error, refetch }),
    [data, error, refetch],
  );
  return <ConfigurationContext value={configuration}>{children}</ConfigurationContext>;
}

function toConfiguration(data?: AppConfiguration) {
  const configuration = data?.configuration;
  return {
    dailySlotShape: configuration?.DAILY_SLOT_SHAPE,
    slotRating: configuration?.SLOT_RATING,
    gqlConfig: data && (configuration?.GQL_CONFIG ?? { pollInterval: 0 }),
    saveTimeAutobookingJobThreshold: configuration?.SAVE_TIME_AUTOBOOKING_JOB_THRESHOLD,
    integrations: configuration?.INTEGRATIONS,
  };
}
