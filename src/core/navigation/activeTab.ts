import type { NavigationState, PartialState } from '@react-navigation/native';

type State = NavigationState | PartialState<NavigationState>;

/** The bottom tabs, where the engineer is signed in and the shell is below everything. */
function tabsState(root?: State) {
  const shell = root?.routes[0];
  return shell?.name === 'Authenticated' ? shell.state?.routes[0]?.state : undefined;
}

/** Whether the tab's own stack has the route; a tab has a stack once it has been shown. */
export function tabStackHas(root: State | undefined, tab: string, name: string) {
  const stack = tabsState(root)?.routes.find((route) => route.name === tab)?.state;
  return Boolean(stack?.routeNames?.includes(name));
}

/** The tab on screen, unless it is the plus button's, which shows nothing. */
export function focusedTab(root?: State) {
  const tabs = tabsState(root);
  const name = tabs?.routes[tabs.index ?? 0]?.name;
  return name === 'PlusButtonTab' ? undefined : name;
}

/** The way from the root stack to a screen in a tab. */
export const tabPath = (tab: string, screen: string, params?: object) => ({
  name: 'Authenticated',
  params: {
    screen: 'Home',
    pop: true,
    params: { screen: tab, params: { screen, params, pop: true } },
  },
});
