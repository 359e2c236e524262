import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { CalendarDocument, CalendarJobsDocument } from '@/api';
import { format } from '@/core/dates';
import { errorReporter } from '@/device/errorReporter';
import { weekVariables } from '../weeks';

/** Also for weeks and days that no screen shows now: the calendar goes back to what it knows of them. */
export function refreshCalendar(client: ApolloClient, dates: Date[]) {
  function refresh<Variables extends OperationVariables>(
    query: TypedDocumentNode<unknown, Variables>,
    variables: Variables,
  ) {
    client
      .query({ query, variables, fetchPolicy: 'network-only' } as any)
      .catch(errorReporter.captureException);
  }

  refresh(CalendarDocument, { days: dates.map((date) => format(date, 'yyyy-MM-dd')) });
  dates.forEach((date) => refresh(CalendarJobsDocument, weekVariables(date)));
}
