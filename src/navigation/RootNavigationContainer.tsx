import {
  DefaultTheme,
  getStateFromPath,
  NavigationContainer,
  type LinkingOptions,
} from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import type { ReactNode } from 'react';
import { env } from '@/core/env';
import { useIdentifyUser } from '@/core/identity';
import { mustWait, screens, waitingState, withNext } from '@/core/navigation/linkTable';
import { navigationRef } from '@/core/navigation/ref';
import type { RootRoutes } from '@/core/navigation/routes';
import { useLinkingSideEffects } from '@/core/navigation/useLinkingSideEffects';
import { useNavigationAnalytics } from '@/core/navigation/useNavigationAnalytics';
import { useAuth } from '@/core/session';
import { useUpdatingRef } from '@/core/useUpdatingRef';
import { launchLink } from '@/device/launchLink';
import { theme } from '@/ui/theme';

const navigationTheme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: theme.tokens.colors.background.grey },
};

export function RootNavigationContainer({ children }: { children: ReactNode }) {
  useIdentifyUser();
  useLinkingSideEffects();
  const onStateChange = useNavigationAnalytics();
  const linking = useLinking();

  return (
    <NavigationContainer<RootRoutes>
      ref={navigationRef}
      linking={linking}
      theme={navigationTheme}
      onReady={onStateChange}
      onStateChange={onStateChange}
      documentTitle={{ formatter: () => 'zervio' }}
    >
      <StatusBar style="dark" />
      {children}
    </NavigationContainer>
  );
}

function useLinking(): LinkingOptions<RootRoutes> {
  const { isAuthenticated } = useAuth();
  const signedIn = useUpdatingRef(isAuthenticated);
  return {
    prefixes: ['zervio://', env.LOGIN_URI].filter(Boolean),
    config: { screens } as LinkingOptions<RootRoutes>['config'],
    getInitialURL: launchLink.read,
    getStateFromPath(path, config) {
      if (signedIn.current) return getStateFromPath(path, config);
      if (!mustWait(path)) return getStateFromPath(withNext(path, launchLink.keptPage()), config);
      if (getStateFromPath(path, config)) launchLink.keepPage(path);
      return waitingState(path);
    },
  };
}
