import { ServerError } from '@apollo/client';
import { ErrorLink } from '@apollo/client/link/error';
import { gatewayErrors, hasCode, hasStatus } from './gatewayErrors';

/** Tells when the gateway forbids something: usually there are new terms to accept. */
export const createPermissionsLink = (onForbiddenError: () => void) =>
  new ErrorLink(({ error }) => {
    const errors = gatewayErrors(error);
    const isForbidden =
      (ServerError.is(error) && error.statusCode === 403) ||
      hasStatus(errors, 403) ||
      hasCode(errors, 'FORBIDDEN');
    if (isForbidden) onForbiddenError();
  });
