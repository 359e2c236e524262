import { ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';
import { errorReporter } from '@/device/errorReporter';

/** Their variables hold tokens, bank details or signatures: no report needs to know them. */
const CONFIDENTIAL = new Set([
  'authenticateUser',
  'CreateRecord',
  'RefreshAuthTokens',
  'SetJobSheetReport',
  'SetProfile',
  'UpdateRecord',
]);

export const describeOperation = ({ operationName = '', variables }: ApolloLink.Operation) => ({
  operation: operationName,
  variables: CONFIDENTIAL.has(operationName) ? undefined : variables,
});

/** Leaves the error reporter a trail of what the app asked for. */
export const breadcrumbLink = new ApolloLink((operation, forward) => {
  const leaveBreadcrumb = (errors?: readonly { message: string }[]) =>
    errorReporter.addBreadcrumb({
      category: 'graphql',
      message: operation.operationName ?? '',
      data: { ...describeOperation(operation), errors: errors?.map(({ message }) => message) },
    });

  return forward(operation).pipe(
    tap({
      next: ({ errors }) => leaveBreadcrumb(errors),
      error: (error) => leaveBreadcrumb([error]),
    }),
  );
});

/** How the session keeps its tokens: never with one in the data. */
export const leaveAuthBreadcrumb = (message: string, data = {}) =>
  errorReporter.addBreadcrumb({ type: 'AuthLink', category: 'debug', message, data });
