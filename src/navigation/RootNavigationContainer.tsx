import {
  DefaultTheme,
  getStateFromPath,
  NavigationContainer,
  type LinkingOptions,
} from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import type { ReactElement } from 'react';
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
import { Spinner } from '@/ui/frame/Spinner';
import { theme } from '@/ui/theme';
import { useStart, type Start } from './useStart';

const navigationTheme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: theme.tokens.colors.background.grey },
};

/** Nothing is drawn twice: the screens wait until it is known where the app opens. */
export function RootNavigationContainer({ children }: { children(start: Start): ReactElement }) {
  useIdentifyUser();
  useLinkingSideEffects();
  const onStateChange = useNavigationAnalytics();
  const start = useStart();
  const linking = useLinking(start);
  if (!start) return <Spinner />;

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
      {children(start)}
    </NavigationContainer>
  );
}

function useLinking(start?: Start): LinkingOptions<RootRoutes> {
  const { isAuthenticated } = useAuth();
  const signedIn = useUpdatingRef(isAuthenticated);
  return {
    prefixes: ['zervio://', env.LOGIN_URI].filter(Boolean),
    config: { screens } as LinkingOptions<RootRoutes>['config'],
    getInitialURL: launchLink.read,
    getStateFromPath(path, config) {
      const isInside = signedIn.current && (navigationRef.isReady() || start === 'Authenticated');
      if (isInside) return getStateFromPath(path, config);
      if (!mustWait(path)) return getStateFromPath(withNext(path, launchLink.keptPage()), config);
      if (getStateFromPath(path, config)) launchLink.keepPage(path);
      return waitingState(path);
    },
  };
}
