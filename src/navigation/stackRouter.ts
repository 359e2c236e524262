import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import { returnToAnchor } from '@/core/navigation/anchors';
import { anchorStore } from '@/core/stores';

type AnyRouter = Router<NavigationState, NavigationAction>;

/** The root stack's: a picker's last step becomes a return to the form that waits for it. */
export const anchoredRouter = (original: Router<any, any>): Partial<Router<any, any>> => ({
  getStateForAction(state, action, options) {
    const top = state.routes[state.routes.length - 1].name;
    const next = returnToAnchor(anchorStore(), top, action);
    return (original as AnyRouter).getStateForAction(state, next, options);
  },
});
