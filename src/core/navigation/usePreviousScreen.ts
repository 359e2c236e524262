import { findFocusedRoute, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';

/** The name of the screen below this one when it opened: where the engineer came from. */
export function usePreviousScreen() {
  const navigation = useNavigation();
  const { key } = useRoute();
  const [name] = useState(() => {
    const routes = navigation.getState()?.routes ?? [];
    const below = routes.slice(0, routes.findIndex((route) => route.key === key));
    return below.length > 0 ? findFocusedRoute({ routes: below })?.name : undefined;
  });
  return name ?? '';
}
