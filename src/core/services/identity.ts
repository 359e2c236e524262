import { useEffect } from 'react';
import { useTradespersonDetails } from '@/api/generated/TradespersonDetails';
import { analytics } from '@/device/analytics';
import { errorReporter } from '@/device/errorReporter';
import { messenger } from '@/device/messenger';
import { useAuth } from '../session/AuthProvider';
import type { AuthUser } from '../session/session';
import { identifyInSmartlook, startSmartlookRecording, stopSmartlook } from './analytics';
import { toReportable } from './reportable';
import { isBeingImpersonated } from './userContext';

/** Tells the outside services who is using the app. */
export function useIdentifyUser() {
  const { user } = useAuth();
  useEffect(() => {
    if (user) introduce(user);
    else forget();
  }, [user]);
  useIntercomUserRegistration();
}

function introduce({ userId, context }: AuthUser) {
  if (isBeingImpersonated()) stopSmartlook();
  else {
    identifyInSmartlook(userId);
    startSmartlookRecording();
  }
  analytics.identify(userId);
  const reportable = toReportable(context) as object;
  errorReporter.setUser({ id: userId, ...reportable });
  for (const [key, value] of Object.entries(reportable))
    if (value != null) errorReporter.setTag(`context.${key}`, String(value));
}

function forget() {
  analytics.reset();
  errorReporter.setUser(null);
}

/** Support sees who writes. */
function useIntercomUserRegistration() {
  const { isAuthenticated } = useAuth();
  const { id, emailAddress, fullName } = useTradespersonDetails().data?.tradesperson ?? {};

  useEffect(() => {
    if (!id || !emailAddress) return;
    let isStillHere = true;
    async function register(userId: string, email: string) {
      await messenger.registerUser(email);
      const name = fullName ?? undefined;
      if (isStillHere) await messenger.setUserAttributes({ userId, email, name });
    }
    void register(id, emailAddress);
    return () => {
      isStillHere = false;
      void messenger.logout();
    };
  }, [id, emailAddress, fullName]);

  useEffect(() => {
    if (!isAuthenticated) void messenger.logout();
  }, [isAuthenticated]);
}
