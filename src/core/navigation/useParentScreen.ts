import { findFocusedRoute, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { navigationRef } from './ref';

/** The name of the screen below this modal when it opened: where the engineer came from. */
export function useParentScreen() {
  const { key } = useRoute();
  const [name] = useState(() => {
    // Only the root's own state knows the screen of a tab that nobody has moved in yet.
    const routes = navigationRef.getRootState()?.routes ?? [];
    const below = routes.slice(
      0,
      routes.findIndex((route) => route.key === key),
    );
    return below.length > 0 ? findFocusedRoute({ routes: below })?.name : undefined;
  });
  return name ?? '';
}
