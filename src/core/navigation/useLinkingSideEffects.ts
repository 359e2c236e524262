import { useEffect } from 'react';
import { Linking } from 'react-native';
import { useCancelImpersonation } from '../session';
import { useUpdatingRef } from '../useUpdatingRef';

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
