import { ApolloLink } from '@apollo/client';
import { BatchHttpLink } from '@apollo/client/link/batch-http';
import { ApolloProvider as ClientProvider } from '@apollo/client/react';
import { Fragment, useState, type ReactNode } from 'react';
import { appState } from '@/device/appState';
import { fetchInTime } from '@/device/fetchInTime';
import { env } from '../env';
import { useApolloEvents, useReinitApolloClient } from '../events';
import { useAuth } from '../session/AuthProvider';
import { thisBuild } from '../version/appVersion';
import { createDataClient } from './client';
import { useReconnect } from './useReconnect';

const createGatewayLink = (batchMax: number) =>
  new BatchHttpLink({
    uri: env.ZERVIO_GATEWAY_URI,
    fetch: fetchInTime,
    batchInterval: 10,
    batchMax,
    clientAwareness: { name: 'zervio', version: thisBuild.version },
    enhancedClientAwareness: { transport: false },
  });

/** A write, what is read for it, and everything once the phone is locked: Android holds up all timers then. */
const isUrgent = ({ operationType, getContext }: ApolloLink.Operation) =>
  operationType === 'mutation' || getContext().isUrgent || appState.current() === 'background';

/** Queries that start close together, as a screen's do, share one request. What is urgent waits for no company. */
const gatewayLink = ApolloLink.split(isUrgent, createGatewayLink(1), createGatewayLink(20));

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
