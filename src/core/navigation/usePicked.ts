import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { useUpdatingRef } from '../react/hooks';
import { anchorStore } from '../stores';
import type { RouteName } from './routes';

/** Sends the engineer's next pick back to the calling form, whichever of these pickers it ends in. */
export function useSetAnchor() {
  const navigation = useNavigation();
  return (pickers: RouteName[], params?: object) => {
    const routes = navigation.getState()?.routes;
    if (!routes) return;
    const anchor = routes[routes.length - 1].name;
    anchorStore(pickers.map((screen) => ({ anchor, screen, params })));
  };
}

/** A customer or job that a picker sent back as route params: applied once, then cleared. */
export function usePicked<Params extends object>(
  names: (keyof Params & string)[],
  apply: (picked: Partial<Params>) => void,
) {
  const navigation = useNavigation();
  const params = useRoute().params as Partial<Params> | undefined;
  const latest = useUpdatingRef(apply);
  const picked = names.filter((name) => params?.[name] !== undefined);
  const key = JSON.stringify(picked.map((name) => [name, params?.[name]]));

  useEffect(() => {
    if (key === '[]') return;
    const values = Object.fromEntries(JSON.parse(key)) as Partial<Params>;
    latest.current(values);
    const cleared = Object.fromEntries(Object.keys(values).map((name) => [name, undefined]));
    navigation.setParams(cleared as never);
  }, [key, latest, navigation]);
}
