import { useEffect } from 'react';
import { Linking } from 'react-native';
import { useUpdatingRef } from '../react/useUpdatingRef';
import { useCancelImpersonation } from '../session/impersonation';

/** Links that do something instead of opening a screen. */
export function useLinkingSideEffects() {
  const [restoreTPAccess] = useCancelImpersonation();
  const restore = useUpdatingRef(restoreTPAccess);

  useEffect(() => {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      if (url.endsWith('/actions/cancel-impersonation')) void restore.current();
    });
    return () => subscription.remove();
  }, [restore]);
}
