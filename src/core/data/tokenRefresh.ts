import { CombinedGraphQLErrors } from '@apollo/client';
import { errorReporter } from '@/device/errorReporter';
import type { TokenStore } from '../session/tokenStore';
import { leaveAuthBreadcrumb } from './breadcrumbs';
import { describeRefusal, hasCode, hasStatus, type GatewayError } from './gatewayErrors';

type Tokens = { accessToken?: string; refreshToken?: string };
export type RefreshAnswer = {
  tokens?: Tokens | null;
  errors: GatewayError[];
};

type Setup = {
  accessToken: TokenStore;
  refreshToken: TokenStore;
  /** Rejects when no answer comes. */
  askForTokens(refreshToken: string): Promise<RefreshAnswer>;
  /** The session can't be kept. */
  onRefused(error: Error): void;
};

const failures = new WeakSet<Error>();
/** Whether an operation failed before it was sent: there was no new token for it. */
export const isWithoutToken = (error: Error) => failures.has(error);

/** Trades the refresh token for a new pair: once at a time, however many operations need it. */
export function createTokenRefresh({ accessToken, refreshToken, askForTokens, onRefused }: Setup) {
  /** Holds the refusal, if it comes to one; rejects when it failed for now. */
  let running: Promise<Error | undefined> | undefined;

  /** Takes the operation that needs the token, for the trail. */
  return async function refreshTokens(startedBy?: object): Promise<void> {
    if (running) {
      leaveAuthBreadcrumb('Operation waiting on access token', startedBy);
      // Who joins shares a failure for now. After a refusal the logout ends their waiting.
      return void (await running);
    }

    running = renew(startedBy)
      .catch((failure) => {
        failures.add(failure);
        throw failure;
      })
      .finally(() => {
        running = undefined;
      });
    const refusal = await running;
    if (refusal) throw refusal;
  };

  async function renew(startedBy?: object) {
    const spent = refreshToken()!;
    leaveAuthBreadcrumb('Refreshing tokens', startedBy);
    let answer = await askForTokens(spent);
    if (answer.errors.length > 0 && !isRefusal(answer.errors)) {
      const graphQLErrors = JSON.stringify(answer.errors.map(describeRefusal), undefined, 2);
      leaveAuthBreadcrumb('Retrying refresh operation', {
        operation: 'RefreshAuthTokens',
        graphQLErrors,
      });
      answer = await askForTokens(spent);
    }

    // Somebody has signed in or out meanwhile: this answer is of the past.
    if (refreshToken() !== spent) return undefined;

    const { errors, tokens } = answer;
    if (isRefusal(errors)) return refuse('Refresh token operation failed', errors);
    if (errors.length > 0) throw clientError('Error during refresh operation', errors);
    if (!tokens?.accessToken && !tokens?.refreshToken) return refuse('No refresh token returned');

    await keep(tokens);
    leaveTokenBreadcrumb(tokens, startedBy).catch(errorReporter.captureException);
    return undefined;
  }

  function refuse(message: string, errors: GatewayError[] = []) {
    const error = clientError(message, errors);
    onRefused(error);
    return error;
  }

  /**
   * The access token sets everybody off who waits for it, and from its first use no other pair works:
   * by then the phone must have the new one. Unsaved, they serve until the app is closed.
   */
  async function keep(tokens: Tokens) {
    const { captureException } = errorReporter;
    const held = tokens.refreshToken || refreshToken();
    if (tokens.refreshToken)
      await refreshToken.setToken(tokens.refreshToken).catch(captureException);
    // Again somebody may have signed in or out meanwhile.
    if (tokens.accessToken && refreshToken() === held)
      accessToken.setToken(tokens.accessToken).catch(captureException);
  }
}

const isRefusal = (errors: GatewayError[]) =>
  hasCode(errors, 'UNAUTHENTICATED') || hasStatus(errors, 400, 406, 422);

const clientError = (message: string, errors: GatewayError[]) =>
  Object.assign(new CombinedGraphQLErrors({ errors }), { message });

/** Tells tokens apart without giving them away. */
async function leaveTokenBreadcrumb({ accessToken, refreshToken }: Tokens, startedBy?: object) {
  // The start has no use for it.
  const { bytesToHex, sha1, utf8ToBytes } = await import('./sha1');
  const digest = (token?: string) => token && bytesToHex(sha1(utf8ToBytes(token)));
  leaveAuthBreadcrumb('Refreshed tokens', {
    ...startedBy,
    accessToken: digest(accessToken),
    refreshToken: digest(refreshToken),
  });
}
