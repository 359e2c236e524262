import { CommonActions, DrawerActions, StackActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { findTabStack, isMenuOpen, navigationRef } from '@/core/navigation/ref';
import { useUpdatingRef } from '@/core/react/hooks';
import { activeTabStore } from '@/core/stores';
import { currentTour } from '@/core/tour/tour';
import type { Step } from './tours';

type Page = Pick<Step, 'screen' | 'params'>;

const KEY = 'tour-';

/** Whether a step's page is in front. */
export function isInFront({ screen, params = {} }: Page) {
  const route = navigationRef.getCurrentRoute();
  const own = (route?.params ?? {}) as Page['params'] & {};
  return (
    route?.name === screen &&
    Object.entries(params).every(([name, value]) => own[name] === value) &&
    !isMenuOpen(navigationRef.getRootState())
  );
}

/** The tour's pages lie over the office, one at a time. The first lists the engineer's own jobs. */
export function openPage({ screen, params }: Page, partnerId?: string | null) {
  if (isInFront({ screen, params })) return;
  const page = { name: screen, params: params ?? { partnerId }, key: `${KEY}${Date.now()}` };
  const state = { routes: screen === 'Office' ? [{ name: screen }] : [{ name: 'Office' }, page] };
  activeTabStore('OfficeTab');
  navigationRef.dispatch(
    StackActions.popTo('Authenticated', {
      screen: 'Home',
      params: { screen: 'OfficeTab', params: { state } },
    }),
  );
  // The tour may have been started from a page that the menu led to.
  if (isMenuOpen(navigationRef.getRootState())) navigationRef.dispatch(DrawerActions.closeDrawer());
}

/** Takes the tour's page away, wherever the engineer is by now. */
export function closePage() {
  const stack = findTabStack(navigationRef.getRootState(), 'OfficeTab');
  const routes = stack?.routes.filter(({ key }) => !key?.startsWith(KEY));
  if (!stack?.key || !routes || routes.length === stack.routes.length) return;
  const state = { ...stack, routes, index: routes.length - 1 };
  navigationRef.dispatch({
    ...CommonActions.reset(state as Parameters<typeof CommonActions.reset>[0]),
    target: stack.key,
  });
}

/** After the tour a browser's "forward" would open a sample that is no longer there. */
navigationRef.addListener('state', () => {
  if (!currentTour()) closePage();
});

/** Tells when the engineer has left a page that was in front: by a link, or a browser's back button. */
export function useLeaving({ screen, params }: Page, onLeave: () => void) {
  const latest = useUpdatingRef(onLeave);
  useEffect(() => {
    let wasInFront = isInFront({ screen, params });
    return navigationRef.addListener('state', () => {
      const isThere = isInFront({ screen, params });
      if (wasInFront && !isThere) latest.current();
      wasInFront = isThere;
    });
  }, [screen, params, latest]);
}
