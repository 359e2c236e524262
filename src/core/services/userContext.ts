import { makeVar } from '@apollo/client';
import { env } from '../env';
import { useObservedState } from '../react/observe';

/** What the gateway tells about the signed-in user; "1" means yes. */
export type UserContext = Record<string, string>;

const current = makeVar<UserContext | undefined>(undefined);

/** For code outside of screens. Nothing when nobody is signed in. */
export function setUserContext(context?: UserContext) {
  current(context);
}

export const isBeingImpersonated = (context = current()) => context?.is_being_impersonated === '1';

/** For headers: staff who act as an engineer see that they do. */
export const useIsImpersonated = () => isBeingImpersonated(useObservedState(current));

/** What the maker's own people do in the app never counts as an engineer's work. */
export function isSuppressed(
  service: 'analytics' | 'recorder',
  context = current(),
  environment: string = env.ENVIRONMENT,
) {
  const isImpersonated = isBeingImpersonated(context);
  if (service === 'recorder') return isImpersonated;
  return environment === 'production' && (isImpersonated || context?.is_internal_user === '1');
}
