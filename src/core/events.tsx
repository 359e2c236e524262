import { useCallback, useEffect, useMemo, useState, type ReactNode } from 'react';
import { createSafeContext } from './react/context';
import { useUpdatingRef } from './react/hooks';

/** Signals between parts of the app that share no state, with what each carries. */
type Events = {
  'apollo-403-forbidden-response': [];
  'apollo-token-refresh-failed': [error: unknown];
  'apollo-refresh-token-missing': [];
  'reinit-apollo-client': [keepsScreens?: boolean];
  'invoices-sent': [];
  'job-decline-success': [];
  'autobook-job-success': [];
};
type EventName = keyof Events;
type Listener = (...payload: any[]) => void;

const [RegisterContext, useRegister] =
  createSafeContext<Map<EventName, Set<Listener>>>('Event Register');

export function EventRegisterProvider({ children }: { children: ReactNode }) {
  const [register] = useState(() => new Map<EventName, Set<Listener>>());
  return <RegisterContext value={register}>{children}</RegisterContext>;
}

/**
 * Listens for an event while the component is there, with the handler of its latest rendering.
 * Returns the function that raises the event; it stays the same.
 */
export function useEvent<Name extends EventName>(
  name: Name,
  handler?: (...payload: Events[Name]) => void,
) {
  const register = useRegister();
  const latest = useUpdatingRef(handler);
  const listens = Boolean(handler);

  useEffect(() => {
    if (!listens) return;
    const listener = (...payload: Events[Name]) => latest.current?.(...payload);
    const listeners = register.get(name) ?? new Set();
    register.set(name, listeners.add(listener));
    return () => void listeners.delete(listener);
  }, [register, name, listens, latest]);

  return useCallback(
    (...payload: Events[Name]) =>
      [...(register.get(name) ?? [])].forEach((tell) => tell(...payload)),
    [register, name],
  );
}

type ApolloHandlers = {
  onForbiddenError?(): void;
  onTokenRefreshFailed?(error: unknown): void;
  onNoRefreshToken?(): void;
};

/** What the data client tells the session and the terms guard. */
export function useApolloEvents(handlers: ApolloHandlers = {}) {
  const emitForbiddenError = useEvent('apollo-403-forbidden-response', handlers.onForbiddenError);
  const emitTokenRefreshFailed = useEvent(
    'apollo-token-refresh-failed',
    handlers.onTokenRefreshFailed,
  );
  const emitNoRefreshToken = useEvent('apollo-refresh-token-missing', handlers.onNoRefreshToken);

  return useMemo(
    () => ({ emitForbiddenError, emitTokenRefreshFailed, emitNoRefreshToken }),
    [emitForbiddenError, emitTokenRefreshFailed, emitNoRefreshToken],
  );
}

/** A new data client. The screens start afresh, too, unless they are to stay. */
export const useReinitApolloClient = (onReinit?: (keepsScreens?: boolean) => void) =>
  useEvent('reinit-apollo-client', onReinit);
