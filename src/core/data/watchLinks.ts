import { ApolloLink, ServerError } from '@apollo/client';
import { ErrorLink } from '@apollo/client/link/error';
import { tap } from 'rxjs';
import { errorReporter } from '@/device/errorReporter';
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

const CARRY_TOKENS = ['RefreshAuthTokens', 'authenticateUser'];

/** Leaves the error reporter a trail of what the app asked for. */
export const breadcrumbLink = new ApolloLink((operation, forward) => {
  const { operationName = '', variables } = operation;
  const leaveBreadcrumb = (errors?: { message: string }[]) =>
    errorReporter.addBreadcrumb({
      category: 'graphql',
      message: operationName,
      data: {
        variables: CARRY_TOKENS.includes(operationName) ? undefined : variables,
        errors: errors?.map(({ message }) => message),
      },
    });

  return forward(operation).pipe(
    tap({
      next: ({ errors }) => leaveBreadcrumb(errors && [...errors]),
      error: (error) => leaveBreadcrumb([error]),
    }),
  );
});
