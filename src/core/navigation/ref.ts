import { CommonActions, createNavigationContainerRef } from '@react-navigation/native';
import type { RootRoutes, RouteArgs } from './routes';

export const navigationRef = createNavigationContainerRef<RootRoutes>();

/** For code outside of screens. Before the container is ready it does nothing. */
export function navigate<Name extends keyof RootRoutes & string>(
  name: Name,
  ...[params]: RouteArgs<Name>
) {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (!root) return;
  const action = CommonActions.navigate(name, params, { pop: true });
  // The stack in front may have a screen of the same name; here the root's is meant.
  navigationRef.dispatch({ ...action, target: root.key });
}
