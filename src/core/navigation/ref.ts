import { createNavigationContainerRef } from '@react-navigation/native';
import type { RootRoutes, RouteArgs } from './routes';

export const navigationRef = createNavigationContainerRef<RootRoutes>();

/** For code outside of screens. Before the container is ready it does nothing. */
export function navigate<Name extends keyof RootRoutes & string>(
  name: Name,
  ...[params]: RouteArgs<Name>
) {
  if (navigationRef.isReady()) (navigationRef.navigate as Function)(name, params, { pop: true });
}
