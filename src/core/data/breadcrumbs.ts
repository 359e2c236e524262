import { ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';
import { errorReporter } from '@/device/errorReporter';
import { toReportable } from '../services/reportable';
import { describeRefusal, gatewayErrors } from './gatewayErrors';

export const describeOperation = ({ operationName = '', variables }: ApolloLink.Operation) => ({
  operation: operationName,
  variables: toReportable(variables),
});

/** Leaves the error reporter a trail of what the app asked for. */
export const breadcrumbLink = new ApolloLink((operation, forward) => {
  const leaveBreadcrumb = (outcome: unknown) => {
    const refusals = gatewayErrors(outcome).map(describeRefusal);
    const errors = outcome instanceof Error ? [outcome.message, ...refusals] : refusals;
    errorReporter.addBreadcrumb({
      category: 'graphql',
      message: operation.operationName ?? '',
      data: { ...describeOperation(operation), errors },
    });
  };

  return forward(operation).pipe(
    tap<ApolloLink.Result>({ next: leaveBreadcrumb, error: leaveBreadcrumb }),
  );
});

/** How the session keeps its tokens: never with one in the data. */
export const leaveAuthBreadcrumb = (message: string, data = {}) =>
  errorReporter.addBreadcrumb({ type: 'AuthLink', category: 'debug', message, data });
