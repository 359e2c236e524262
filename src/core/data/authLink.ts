import { ApolloLink } from '@apollo/client';
import {
  asapScheduler,
  catchError,
  from,
  mergeMap,
  Observable,
  observeOn,
  of,
  throwError,
} from 'rxjs';
import { errorReporter } from '@/device/errorReporter';
import { createErrorClass } from '@/device/errors';
import type { TokenStore } from '../session/tokenStore';
import { describeOperation, leaveAuthBreadcrumb } from './breadcrumbs';
import { gatewayErrors, hasCode } from './gatewayErrors';

/** What was begun in a session ends with it, also when the same user signs in again. */
const SessionEndedError = createErrorClass('SessionEndedError');

type Setup = {
  accessToken: TokenStore;
  refreshToken: TokenStore;
  refreshTokens(startedBy: object): Promise<void>;
  onNoRefreshToken(): void;
  isStopped(): boolean;
};

/**
 * Sends the user's access token with every operation that doesn't say `requiresAuth: false`.
 * Without a token an operation waits for one. Refused, it is sent once more with a new one. Once its user's
 * session has ended it fails, whoever repeats it: the next token is somebody else's.
 */
export function createAuthLink(setup: Setup) {
  const { accessToken, refreshToken, refreshTokens, onNoRefreshToken, isStopped } = setup;

  async function askForToken(operation: ApolloLink.Operation) {
    await Promise.all([accessToken.ready, refreshToken.ready]);
    checkSession();
    if (accessToken()) return;
    if (refreshToken()) await refreshTokens(describeOperation(operation));
    else onNoRefreshToken();
  }

  function checkSession() {
    if (isStopped()) throw new SessionEndedError('The session has ended');
  }

  return new ApolloLink((operation, forward) => {
    if (operation.getContext().requiresAuth === false) return forward(operation);

    let isReplay = false;
    const isRefused = (answer: unknown) =>
      !isReplay && hasCode(gatewayErrors(answer), 'UNAUTHENTICATED');

    function replay(refused: string) {
      isReplay = true;
      leaveAuthBreadcrumb(
        'Operation returned UNAUTHENTICATED, triggering refresh',
        describeOperation(operation),
      );
      // Another operation may have brought a new one by now.
      if (accessToken() === refused) {
        accessToken.clearToken().catch(errorReporter.captureException);
      }
      return send();
    }

    function send(): Observable<ApolloLink.Result> {
      return from(askForToken(operation)).pipe(
        mergeMap(() => whenThere(accessToken)),
        mergeMap((token) => {
          checkSession();
          operation.setContext(({ headers }) => ({
            headers: { ...headers, authorization: `Bearer ${token}` },
          }));
          return forward(operation).pipe(
            catchError((error) => (isRefused(error) ? replay(token) : throwError(() => error))),
            mergeMap((answer) => (isRefused(answer) ? replay(token) : of(answer))),
          );
        }),
      );
    }

    return send();
  });
}

/** The token, once there is one and everybody has heard of it. Whoever gives up waiting is forgotten. */
const whenThere = (token: TokenStore) =>
  new Observable<string>((waiting) => {
    let stopListening: (() => void) | undefined;
    function check(value = token()) {
      if (!value) return void (stopListening = token.onNextChange(check));
      waiting.next(value);
      waiting.complete();
    }
    check();
    return () => stopListening?.();
  }).pipe(observeOn(asapScheduler));
