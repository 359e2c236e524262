import type { RouteName } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { findRouteBefore } from './routeBefore';

/** Leaves all screens of something that is gone, also those that lie further down. */
export function useNavigateBeforeRoute() {
  const { rawNavigation, navigate, replace } = useNavigation();
  return (text: string) => {
    // Who has gone on to something else stays there: what is covered goes by itself.
    if (!rawNavigation.isFocused()) return;
    const route = findRouteBefore(rawNavigation.getState()?.routes ?? [], text);
    if (route) navigate(route.name as RouteName, route.params as never);
    else replace('Authenticated');
  };
}
