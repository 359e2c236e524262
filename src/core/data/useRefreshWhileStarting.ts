import { useEffect } from 'react';
import { useAuth } from '@/core/session';
import { appState } from '@/device/appState';
import { network } from '@/device/network';

/**
 * With a refresh token alone nobody can tell yet who is signed in. The app waits for it, so it asks
 * at once, and again whenever that may work: the line is back, or the engineer.
 */
export function useRefreshWhileStarting(refreshTokens: () => Promise<void>) {
  const { isAuthReady, accessToken, refreshToken } = useAuth();

  useEffect(() => {
    if (isAuthReady) return;

    async function refresh() {
      await Promise.all([accessToken.ready, refreshToken.ready]);
      if (refreshToken() && !accessToken()) await refreshTokens();
    }
    const attempt = () => refresh().catch(() => {});

    void attempt();
    const stopListening = [
      network.onChange((isConnected) => isConnected && attempt()),
      appState.onChange((state) => state === 'active' && attempt()),
    ];
    return () => stopListening.forEach((stop) => stop());
  }, [isAuthReady, accessToken, refreshToken, refreshTokens]);
}
