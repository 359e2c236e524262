import {
  DefaultTheme,
  getPathFromState,
  getStateFromPath,
  NavigationContainer,
  type LinkingOptions,
} from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useEffect, type ReactElement } from 'react';
import { Linking, Platform } from 'react-native';
import { useTradespersonDetails } from '@/api/generated/TradespersonDetails';
import { env } from '@/core/env';
import {
  fromOutside,
  inWriting,
  isMenuLink,
  menuState,
  mustWait,
  screens,
  toPage,
  waitingState,
  withNext,
} from '@/core/navigation/linkTable';
import { navigationRef } from '@/core/navigation/ref';
import type { RootRoutes } from '@/core/navigation/routes';
import { useNavigationAnalytics } from '@/core/navigation/useNavigationAnalytics';
import { useUpdatingRef } from '@/core/react/hooks';
import { useIdentifyUser } from '@/core/services/identity';
import { useAuth } from '@/core/session/AuthProvider';
import { useCancelImpersonation } from '@/core/session/impersonation';
import { anchorStore } from '@/core/stores';
import { currentTour } from '@/core/tour/tour';
import { launchLink } from '@/device/launchLink';
import { Spinner } from '@/ui/kit/Spinner';
import { theme } from '@/ui/theme';
import { tabTable } from './table';
import { useStart, type Start } from './useStart';

const navigationTheme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: theme.tokens.colors.background.grey },
};

/**
 * Pages without a path: a browser's address names them, and opens them in the tab that they belong to. Home and
 * the notifications are no such pages.
 */
const jobPages = ['Calendar', 'Job', 'JobInfo', 'JobHistory', 'JobSheet', 'ConsolidatedJobSheet'];
const isElsewhere = new Set(['Home', 'Notifications', ...jobPages]);
const officePages = Object.keys(tabTable).filter((name) => !isElsewhere.has(name));
const toTab = (initialRouteName: string, names: string[]) => ({
  initialRouteName,
  screens: Object.fromEntries(names.map((name) => [name, toPage(name)])),
});
const tabs = { CalendarTab: toTab('Calendar', jobPages), OfficeTab: toTab('Office', officePages) };
const namedConfig = {
  screens: { Authenticated: { screens: { Home: { screens: tabs } } } },
} as LinkingOptions<RootRoutes>['config'];
const isWeb = Platform.OS === 'web';
/** A reload ends the product tour: the samples on its pages are gone. */
const isSample = (path: string) => path.includes('=mock-');
const getStateFromName = (path: string) =>
  isWeb && !isSample(path) ? getStateFromPath(path, namedConfig) : undefined;

/** Once the tabs are there, a link to the menu is theirs: another set of them would hide an open form. */
const hasTabs = () =>
  navigationRef.isReady() &&
  navigationRef.getRootState()?.routes.some(({ name }) => name === 'Authenticated');

/** Nothing is drawn twice: the screens wait until it is known where the app opens. */
export function RootNavigationContainer({ children }: { children(start: Start): ReactElement }) {
  useIdentifyUser();
  useLinkingSideEffects();
  const track = useNavigationAnalytics();
  const start = useStart();
  const linking = useLinking(start);
  useArrival(start);
  if (!start) return <Spinner fill />;

  const onStateChange = () => {
    track();
    // A reload ends the product tour, and no form waits for a picker's answer any more.
    const canReturn = hasTabs() && !currentTour() && anchorStore().length === 0;
    launchLink.keepScreens(canReturn ? navigationRef.getRootState() : undefined);
  };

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

/** Links that do something instead of opening a screen. */
function useLinkingSideEffects() {
  const [restoreTPAccess] = useCancelImpersonation();
  const restore = useUpdatingRef(restoreTPAccess);

  useEffect(() => {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      if (url.endsWith('/actions/cancel-impersonation')) void restore.current();
    });
    return () => subscription.remove();
  }, [restore]);
}

/** Who starts inside has followed the launch link as soon as the gateway still knows them. */
function useArrival(start?: Start) {
  const { data } = useTradespersonDetails();
  const hasArrived = start === 'Authenticated' && Boolean(data);
  useEffect(() => {
    if (hasArrived) launchLink.arrive();
  }, [hasArrived]);
}

function useLinking(start?: Start): LinkingOptions<RootRoutes> {
  const { isAuthenticated } = useAuth();
  const signedIn = useUpdatingRef(isAuthenticated);
  return {
    prefixes: ['zervio://', env.LOGIN_URI].filter(Boolean),
    config: { screens } as LinkingOptions<RootRoutes>['config'],
    getInitialURL: launchLink.read,
    getPathFromState: (state, config) => getPathFromState(inWriting(state), config),
    getStateFromPath(link, config) {
      const open = launchLink.findScreens(link);
      const path = open ? link : fromOutside(link);
      const isInside = signedIn.current && (navigationRef.isReady() || start === 'Authenticated');
      if (isInside && isMenuLink(path)) return hasTabs() ? undefined : menuState;
      if (isInside && open) return open;
      if (isInside) {
        const state = getStateFromPath(path, config) ?? getStateFromName(path);
        // A running app has no use for a login link, and its engineer may be in the middle of a form.
        const isLogin = state?.routes[0].name === 'EntryPoint';
        return isLogin && navigationRef.isReady() ? undefined : state;
      }
      if (!mustWait(path)) return getStateFromPath(withNext(path, launchLink.keptPage()), config);
      // A browser that goes back after a sign-out asks for a page of the one who left.
      const isBack = isWeb && navigationRef.isReady();
      if (!isBack && (isMenuLink(path) || getStateFromPath(path, config)))
        launchLink.keepPage(path);
      return waitingState(path);
    },
  };
}
