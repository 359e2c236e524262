import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import { returnToAnchor } from '@/core/navigation/anchors';
import { isMenuOpen, navigationRef } from '@/core/navigation/ref';
import { anchorStore } from '@/core/stores';

type AnyRouter = Router<NavigationState, NavigationAction>;

const newPapers = ['CreateRecord', 'CreateQuote'];

/** A link to a new paper opens another over one that is half written: that may be for somebody else. */
function openAnother(action: NavigationAction): NavigationAction {
  const { name, path } = (action.payload ?? {}) as { name?: string; path?: string };
  const isLink = action.type === 'NAVIGATE' && path !== undefined;
  return isLink && newPapers.includes(name ?? '') ? { ...action, type: 'PUSH' } : action;
}

/** The root stack's: a picker's last step becomes a return to the form that waits for it. */
export const anchoredRouter = (original: Router<any, any>): Partial<Router<any, any>> => ({
  getStateForAction(state, action, options) {
    const top = state.routes[state.routes.length - 1];
    const next = returnToAnchor(anchorStore(), top, openAnother(action));
    return (original as AnyRouter).getStateForAction(state, next, options);
  },
  // What a link opens lies above the tabs: alone, Android's back key would leave the app.
  getRehydratedState(state, options) {
    const bases = ['EntryPoint', 'Authenticated'];
    const isBased = state.routes.some((route: { name: string }) => bases.includes(route.name));
    const routes = isBased ? state.routes : [{ name: 'Authenticated' }, ...state.routes];
    return (original as AnyRouter).getRehydratedState({ ...state, routes }, options);
  },
});

/** Inside the drawer: a browser's back button closes the open menu before it moves what is below. */
export const menuFirstRouter = (original: Router<any, any>): Partial<Router<any, any>> => ({
  getStateForAction(state, action, options) {
    if (action.type === 'GO_BACK' && isMenuOpen(navigationRef.getRootState())) return null;
    return (original as AnyRouter).getStateForAction(state, action, options);
  },
});
