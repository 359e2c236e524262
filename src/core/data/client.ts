import { ApolloClient, ApolloLink, ServerError } from '@apollo/client';
import { ErrorLink } from '@apollo/client/link/error';
import { useApolloClient } from '@apollo/client/react';
import { firstValueFrom } from 'rxjs';
import { freshnessLink } from '@/api/freshness';
import { RefreshAuthTokensDocument } from '@/api/generated/RefreshAuthTokens';
import type { TokenStore } from '../session/tokenStore';
import { createAuthLink } from './authLink';
import { breadcrumbLink } from './breadcrumbs';
import { createInMemoryCache } from './cache';
import { gatewayErrors, hasCode, hasStatus } from './gatewayErrors';
import { lateAnswersLink } from './lateAnswers';
import { retryLink } from './retry';
import { createTokenRefresh, type RefreshAnswer } from './tokenRefresh';

type Setup = {
  accessToken: TokenStore;
  refreshToken: TokenStore;
  events: {
    emitForbiddenError(): void;
    emitTokenRefreshFailed(error: unknown): void;
    emitNoRefreshToken(): void;
  };
  /** Where operations leave the app. */
  transport: ApolloLink;
  hasDevtools?: boolean;
};

/** The data client of one user: the next one gets a new client with an empty cache. */
export function createDataClient({ accessToken, refreshToken, events, ...setup }: Setup) {
  const transport = ApolloLink.from([breadcrumbLink, setup.transport]);

  const refreshTokens = createTokenRefresh({
    accessToken,
    refreshToken,
    askForTokens: (spent) => askForTokens(transport, client, spent),
    onRefused: events.emitTokenRefreshFailed,
  });

  const client: DataClient = new DataClient({
    cache: createInMemoryCache(),
    link: ApolloLink.from([
      freshnessLink,
      lateAnswersLink,
      retryLink,
      createPermissionsLink(events.emitForbiddenError),
      createAuthLink({
        accessToken,
        refreshToken,
        refreshTokens,
        onNoRefreshToken: events.emitNoRefreshToken,
        isStopped: () => client.isStopped,
      }),
      transport,
    ]),
    devtools: { enabled: setup.hasDevtools ?? false },
    defaultOptions: { watchQuery: { notifyOnNetworkStatusChange: false } },
  });

  return { client, refreshTokens };
}

/** Stopped, it also keeps back what still waits for a token: the next one is somebody else's. */
export class DataClient extends ApolloClient {
  isStopped = false;

  override stop() {
    this.isStopped = true;
    super.stop();
  }
}

/** The signed-in user's client. Once it `isStopped` the session has ended, and the sign-in page says so. */
export const useDataClient = () => useApolloClient() as DataClient;

/** Tells when the gateway forbids something: usually there are new terms to accept. */
const createPermissionsLink = (onForbiddenError: () => void) =>
  new ErrorLink(({ error }) => {
    const errors = gatewayErrors(error);
    const isForbidden =
      (ServerError.is(error) && error.statusCode === 403) ||
      hasStatus(errors, 403) ||
      hasCode(errors, 'FORBIDDEN');
    if (isForbidden) onForbiddenError();
  });

async function askForTokens(
  transport: ApolloLink,
  client: ApolloClient,
  refreshToken: string,
): Promise<RefreshAnswer> {
  const request = {
    query: RefreshAuthTokensDocument,
    variables: { refreshToken },
    context: { requiresAuth: false },
  };
  try {
    const answer = await firstValueFrom(ApolloLink.execute(transport, request, { client }));
    return { tokens: answer.data?.refreshAuthTokens, errors: gatewayErrors(answer) };
  } catch (failure) {
    const errors = gatewayErrors(failure);
    if (errors.length === 0) throw failure;
    return { errors };
  }
}
