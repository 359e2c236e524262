import { CommonActions, createNavigationContainerRef } from '@react-navigation/native';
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
