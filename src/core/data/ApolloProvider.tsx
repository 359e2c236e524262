import { ApolloProvider as ClientProvider } from '@apollo/client/react';
import { Fragment, useState, type ReactNode } from 'react';
import { env } from '../env';
import { useApolloEvents, useReinitApolloClient } from '../events';
import { useAuth } from '../session/AuthProvider';
import { createDataClient } from './client';
import { gatewayLink } from './gatewayLink';
import { useReconnect } from './useReconnect';

/**
 * Gives the data client of whoever is signed in. With the next user's everything inside starts afresh; a
 * staff member who signs in as an engineer stays on the page that leads back.
 */
export function ApolloProvider({ children }: { children: ReactNode }) {
  const { accessToken, refreshToken } = useAuth();
  const events = useApolloEvents();

  const create = (count: number) => ({
    count,
    ...createDataClient({
      accessToken,
      refreshToken,
      events,
      transport: gatewayLink,
      hasDevtools: env.ENVIRONMENT === 'local',
    }),
  });
  const [current, setCurrent] = useState(() => create(0));

  useReinitApolloClient((keepsScreens) => {
    current.client.stop();
    setCurrent(create(current.count + (keepsScreens ? 0 : 1)));
  });
  useReconnect(current.client, current.refreshTokens);

  return (
    <ClientProvider client={current.client}>
      <Fragment key={current.count}>{children}</Fragment>
    </ClientProvider>
  );
}
