import { findFocusedRoute, useNavigation, type NavigationState } from '@react-navigation/native';
import { useState } from 'react';

/** The screen that the engineer came from: the one below this modal when it opened. */
export function useParentScreen() {
  const navigation = useNavigation();
  const [parentScreen] = useState(() => {
    const { routes } = navigation.getState() as NavigationState;
    return findFocusedRoute({ routes: routes.slice(0, -1) })?.name;
  });
  return parentScreen;
}
