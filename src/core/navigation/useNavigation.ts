import {
  DrawerActions,
  StackActions,
  useNavigation as useRawNavigation,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { useMemo } from 'react';
import { isFlagEnabled } from '../flags/flags';
import { activeTabStore } from '../stores';
import { isMenuOpen, tabStackHas } from './activeTab';
import { navigationRef } from './ref';
import type { RouteArgs, RouteName, TabRoutes, Tabs } from './routes';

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
