import { ApolloLink } from '@apollo/client';
import { catchError, from, mergeMap, NEVER, of, throwError, type Observable } from 'rxjs';
import { errorReporter } from '@/device/errorReporter';
import { waitFor } from '../react/observe';
import type { TokenStore } from '../session/tokenStore';
import { describeOperation, leaveAuthBreadcrumb } from './breadcrumbs';
import { gatewayErrors, hasCode } from './gatewayErrors';

type Setup = {
  accessToken: TokenStore;
  refreshToken: TokenStore;
  refreshTokens(startedBy: object): Promise<void>;
  onNoRefreshToken(): void;
  isStopped(): boolean;
};

/**
 * Sends the user's access token with every operation that doesn't say `requiresAuth: false`.
 * Without a token an operation waits for one. Refused, it is sent once more with a new one.
 */
export function createAuthLink(setup: Setup) {
  const { accessToken, refreshToken, refreshTokens, onNoRefreshToken, isStopped } = setup;

  async function tokenFor(operation: ApolloLink.Operation) {
    await Promise.all([accessToken.ready, refreshToken.ready]);
    if (accessToken()) return accessToken()!;

    if (refreshToken()) await refreshTokens(describeOperation(operation));
    else onNoRefreshToken();
    return waitFor(accessToken);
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
      return from(tokenFor(operation)).pipe(
        mergeMap((token) => {
          if (isStopped()) return NEVER;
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
