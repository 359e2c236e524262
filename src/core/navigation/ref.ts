import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import type { RootRoutes } from './routes';

export const navigationRef = createNavigationContainerRef<RootRoutes>();

/**
 * Opens a screen over everything else, from outside of screens. One that is open already, perhaps
 * covered by now, moves to the front. Before the container is ready it does nothing.
 */
export function bringToFront(name: keyof RootRoutes & string) {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (!root) return;
  const others = root.routes.filter((route) => route.name !== name);
  const screen = root.routes.find((route) => route.name === name) ?? { name };
  const next = { ...root, routes: [...others, screen], index: others.length };
  navigationRef.dispatch({ ...CommonActions.reset(next as typeof root), target: root.key });
}

type State = NavigationState | PartialState<NavigationState>;

/** The drawer with the tabs in it. A link can have opened a screen below them. */
const drawerState = (root?: State) =>
  root?.routes.find(({ name }) => name === 'Authenticated')?.state;

const tabsState = (root?: State) => drawerState(root)?.routes[0]?.state;

export function isMenuOpen(root?: State) {
  const history = (drawerState(root)?.history ?? []) as { type: string }[];
  return history.some(({ type }) => type === 'drawer');
}

/** The screens of a tab, once it has been shown. */
export const findTabStack = (root: State | undefined, tab: string) =>
  tabsState(root)?.routes.find((route) => route.name === tab)?.state;

export const tabStackHas = (root: State | undefined, tab: string, name: string) =>
  Boolean(findTabStack(root, tab)?.routeNames?.includes(name));

/** The tab on screen, unless it is the plus button's, which shows nothing. */
export function focusedTab(root?: State) {
  const tabs = tabsState(root);
  const name = tabs?.routes[tabs.index ?? 0]?.name;
  return name === 'PlusButtonTab' ? undefined : name;
}
