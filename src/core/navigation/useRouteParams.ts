import { useRoute } from '@react-navigation/native';
import type { RouteName, Routes } from './routes';

/** The current route's params, never nothing. The name tells which screen's params are expected. */
export function useRouteParams<Name extends RouteName>(_name: Name): NonNullable<Routes[Name]> {
  return (useRoute().params ?? {}) as NonNullable<Routes[Name]>;
}
