import type { ApolloClient } from '@apollo/client';
import { useEffect } from 'react';
import { appState } from '@/device/appState';
import { network } from '@/device/network';
import { useAuth } from '../session/AuthProvider';
import { refetchFailed } from './refetch';

const ASK_AGAIN_MS = 5000;

/** The connection is back, or the engineer: what failed may work now. Returns what stops listening. */
export function onReconnect(attempt: () => void) {
  const stopListening = [
    network.onChange((isConnected) => isConnected && attempt()),
    appState.onChange((state) => state === 'active' && attempt()),
  ];
  return () => stopListening.forEach((stop) => stop());
}

export const nextReconnect = () =>
  new Promise<void>((resolve) => {
    const stopListening = onReconnect(() => {
      stopListening();
      resolve();
    });
  });

/**
 * With a refresh token alone nobody knows yet who is signed in, and the app waits for that. So it asks at
 * once, and goes on asking: a bad connection doesn't tell when it gets better. When the connection or the
 * engineer comes back, it also asks again for what has failed meanwhile.
 */
export function useReconnect(client: ApolloClient, refreshTokens: () => Promise<void>) {
  const { isAuthReady, accessToken, refreshToken } = useAuth();

  useEffect(() => {
    async function connect() {
      await Promise.all([accessToken.ready, refreshToken.ready]);
      if (!isAuthReady && refreshToken() && !accessToken()) await refreshTokens();
      await refetchFailed(client);
    }
    // Whatever fails again shows it where it is needed, and waits for the next time.
    const attempt = () => void connect().catch(() => {});

    if (!isAuthReady) attempt();
    const timer = isAuthReady ? undefined : setInterval(attempt, ASK_AGAIN_MS);
    const stopListening = onReconnect(attempt);
    return () => {
      clearInterval(timer);
      stopListening();
    };
  }, [client, refreshTokens, isAuthReady, accessToken, refreshToken]);
}
