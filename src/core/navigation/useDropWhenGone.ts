import { CommonActions, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

/**
 * For a screen of something that may be deleted elsewhere. While another screen covers it, it leaves its
 * stack: nobody should come back to an empty page.
 */
export function useDropWhenGone(isGone: boolean) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { key } = useRoute();

  useEffect(() => {
    if (!isGone || isFocused) return;
    navigation.dispatch((state) => {
      const routes = state.routes.filter((route) => route.key !== key);
      const isAlone = routes.length === 0;
      return CommonActions.reset(isAlone ? state : { ...state, routes, index: routes.length - 1 });
    });
  }, [isGone, isFocused, key, navigation]);
}
