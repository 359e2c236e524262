import {
  StackActions,
  useNavigation as useRawNavigation,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { useMemo } from 'react';
import { isFlagEnabled } from '@/core/flags';
import { activeTabStore } from '@/core/stores';
import { tabPath, tabStackHas } from './activeTab';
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
  /** Only tabs have some routes. From above them, the root stack opens such a route in the active tab. */
  const inActiveTab = (name: string, params?: object) => {
    const path = tabPath(activeTabStore(), name, params);
    rawNavigation.dispatch({ type: 'NAVIGATE', payload: { ...path, pop: true } });
  };
  const reaches = (name: string) => chain(rawNavigation).some(({ names }) => names.includes(name));
  const isInsideTabs = () => chain(rawNavigation).some(({ names }) => names.includes('HomeTab'));

  return {
    rawNavigation,
    push<Name extends RouteName>(name: Name, ...[params]: RouteArgs<Name>) {
      if (isFlagEnabled('pushNewScreenOnceDespiteMultipleTaps') && !rawNavigation.isFocused()) return;
      if (reaches(name)) rawNavigation.dispatch(StackActions.push(name, params));
      else inActiveTab(name, params);
    },
    navigate<Name extends RouteName>(name: Name, ...[params]: RouteArgs<Name>) {
      if (!tabStackHas(navigationRef.getRootState(), activeTabStore(), name) && reaches(name))
        (rawNavigation.navigate as Function)(name, params, { pop: true });
      else if (isInsideTabs())
        (rawNavigation.navigate as Function)(activeTabStore(), { screen: name, params, pop: true });
      else inActiveTab(name, params);
    },
    replace<Name extends RouteName>(name: Name, ...[params]: RouteArgs<Name>) {
      if (reaches(name)) rawNavigation.dispatch(StackActions.replace(name, params));
      else inActiveTab(name, params);
    },
    pop(count = 1) {
      rawNavigation.dispatch(StackActions.pop(count));
    },
    goBack() {
      if (rawNavigation.canGoBack()) rawNavigation.goBack();
      else rawNavigation.dispatch(StackActions.replace('Authenticated'));
    },
    goToTab(tab: keyof Tabs, screen?: keyof TabRoutes) {
      activeTabStore(tab);
      (rawNavigation.navigate as Function)(tab, screen && { screen, pop: true });
    },
  };
}

/** The calling screen's navigator and those around it, inside out. */
function chain(navigation: Raw): { names: readonly string[] }[] {
  const names = navigation.getState()?.routeNames ?? [];
  const parent = navigation.getParent<Raw>();
  return [{ names }, ...(parent ? chain(parent) : [])];
}
