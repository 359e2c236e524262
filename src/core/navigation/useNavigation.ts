import {
  DrawerActions,
  findFocusedRoute,
  StackActions,
  useNavigation as useRawNavigation,
  useRoute,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { isFlagEnabled } from '../flags/flags';
import { activeTabStore } from '../stores';
import { isMenuOpen, navigationRef, tabStackHas } from './ref';
import type { RouteArgs, RouteName, Routes, TabRoutes, Tabs } from './routes';

type Raw = NavigationProp<ParamListBase>;

/** How screens move: by route name, into the tab that the engineer is on. */
export function useNavigation() {
  const rawNavigation = useRawNavigation<Raw>();
  return useMemo(() => createNavigation(rawNavigation), [rawNavigation]);
}

export type Navigation = ReturnType<typeof createNavigation>;

function createNavigation(rawNavigation: Raw) {
  const reaches = (name: string) => namesAround(rawNavigation).includes(name);

  /** From above the tabs it brings them to the front. */
  function openInTab(tab: string, screen?: string, params?: object, pop?: boolean) {
    const inTab = screen && { screen, params, pop };
    const inShell = { screen: 'Home', params: { screen: tab, params: inTab } };
    if (reaches(tab)) return void (rawNavigation.navigate as Function)(tab, inTab);
    rawNavigation.dispatch(StackActions.popTo('Authenticated', inShell));
    // The menu from which the screens above were opened would cover it.
    if (isMenuOpen(navigationRef.getRootState()))
      navigationRef.dispatch(DrawerActions.closeDrawer());
  }

  return {
    rawNavigation,
    push<Name extends RouteName>(name: Name, ...[params]: RouteArgs<Name>) {
      if (isFlagEnabled('pushNewScreenOnceDespiteMultipleTaps') && !rawNavigation.isFocused())
        return;
      if (reaches(name)) rawNavigation.dispatch(StackActions.push(name, params));
      else openInTab(activeTabStore(), name, params);
    },
    /** Returns to the route where it is still open below. */
    navigate<Name extends RouteName>(name: Name, ...[params]: RouteArgs<Name>) {
      const tab = activeTabStore();
      if (tabStackHas(navigationRef.getRootState(), tab, name) || !reaches(name))
        openInTab(tab, name, params, true);
      else (rawNavigation.navigate as Function)(name, params, { pop: true });
    },
    replace<Name extends RouteName>(name: Name, ...[params]: RouteArgs<Name>) {
      if (reaches(name)) rawNavigation.dispatch(StackActions.replace(name, params));
      else openInTab(activeTabStore(), name, params);
    },
    pop(count = 1) {
      rawNavigation.dispatch(StackActions.pop(count));
    },
    goBack() {
      // A save may end after its screen was left: whatever is in front now stays.
      if (!rawNavigation.isFocused()) return;
      if (rawNavigation.canGoBack()) rawNavigation.goBack();
      else rawNavigation.dispatch(StackActions.replace('Authenticated'));
    },
    goToTab<Name extends keyof TabRoutes>(
      tab: keyof Tabs,
      screen?: Name,
      params?: NonNullable<TabRoutes[Name]>,
    ) {
      activeTabStore(tab);
      openInTab(tab, screen, params, true);
    },
  };
}

/** The routes of the calling screen's navigator and of those around it. */
function namesAround(navigation: Raw): string[] {
  const parent = navigation.getParent<Raw>();
  const names = navigation.getState()?.routeNames ?? [];
  return parent ? [...names, ...namesAround(parent)] : [...names];
}

/** The current route's params, never nothing. The name tells which screen's params are expected. */
export function useRouteParams<Name extends RouteName>(_name: Name): NonNullable<Routes[Name]> {
  return (useRoute().params ?? {}) as NonNullable<Routes[Name]>;
}

/** The name of the screen below this modal when it opened: where the engineer came from. */
export function useParentScreen() {
  const { key } = useRoute();
  const [name] = useState(() => {
    // Only the root's own state knows the screen of a tab that nobody has moved in yet.
    const routes = navigationRef.getRootState()?.routes ?? [];
    const below = routes.slice(
      0,
      routes.findIndex((route) => route.key === key),
    );
    return below.length > 0 ? findFocusedRoute({ routes: below })?.name : undefined;
  });
  return name ?? '';
}
