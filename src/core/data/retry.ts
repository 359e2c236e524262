import { ApolloLink } from '@apollo/client';
import {
  concat,
  defer,
  delay,
  EMPTY,
  finalize,
  lastValueFrom,
  mergeMap,
  of,
  retry,
  Subject,
  throwError,
  timeout,
  type Observable,
} from 'rxjs';
import type { MutationName } from '@/api/generated/operationNames';
import type { DataClient } from './client';
import { toTarget } from './target';
import { isWithoutToken } from './tokenRefresh';

/**
 * The writes that may be sent again when no answer came. Each merely sets a value or signs in, so a second
 * time changes nothing. All others could create a thing or send a message twice: they fail, and the
 * engineer decides. What never left, for want of a token, is tried again whatever it is.
 */
const REPEATABLE_WRITES: ReadonlySet<string> = new Set<MutationName>([
  'MarkInvoiceAsPaid',
  'MarkInvoiceAsSent',
  'MarkQuoteAsSent',
  'MarkRecordAsSent',
  'RecordFeedbackActivity',
  'SetAvailabilities',
  'SetDefaultAvailabilities',
  'SetJobCostsPreApproval',
  'SetJobNotes',
  'SetProfile',
  'UpdateJobDurationAndStartTime',
  'UpdateJobType',
  'UpdateNotificationSettings',
  'authenticateUser',
  'updateFeedbackActivity',
]);

const isRepeatable = ({ operationName = '', variables }: ApolloLink.Operation) =>
  REPEATABLE_WRITES.has(operationName) ||
  // Without an id it makes a new job.
  (operationName === ('SetJobDetails' satisfies MutationName) && Boolean(variables.id));

const ATTEMPTS = 3;
const FIRST_PAUSE_MS = 1000;
/** With all its attempts, and the wait for a new token. */
const WRITE_AT_MOST_MS = 20_000;

/** What a write changes: a thing, or fields that belong to none. What is made or sent stands in nobody's way. */
function toThing(operation: ApolloLink.Operation): unknown {
  const { operationName = '', variables } = operation;
  if (operationName.startsWith('Generate')) return operation; // A PDF changes nothing.
  const { id, appointmentId, customerId } = { ...variables.input, ...variables };
  // Each sets fields of its own: a note that hangs holds up no "Done".
  if (id && isRepeatable(operation) && operationName.includes('Job'))
    return `${operationName} ${id}`;
  const fields = isRepeatable(operation) ? toTarget(operationName, variables) : operation;
  return id ?? appointmentId ?? customerId ?? fields;
}

/** For each thing, when the write that began last ends. */
const endings = new Map<unknown, Observable<never>>();

/** Resolves once nothing is on its way to it: what was read of it before would undo that when it is written back. */
export const whenWritten = (thing: string) =>
  lastValueFrom(endings.get(thing) ?? EMPTY, { defaultValue: undefined });

/**
 * On a bad connection a request often gets through the second time, unless its user's session has ended. What is
 * written to one thing goes one after another: an older save that comes later would undo a newer one.
 */
export const retryLink = new ApolloLink((operation, forward) => {
  const send = defer(() => forward(operation));
  const isSignedIn = () => !(operation.client as DataClient).isStopped;
  if (operation.operationType === 'query') return send.pipe(repeat(isSignedIn));

  const write = send.pipe(
    repeat((error) => (isRepeatable(operation) || isWithoutToken(error)) && isSignedIn()),
    timeout({
      first: WRITE_AT_MOST_MS,
      with: () => throwError(() => new Error('No answer in time')),
    }),
  );
  return inTurn(toThing(operation), write);
});

const inTurn = (thing: unknown, write: Observable<ApolloLink.Result>) =>
  defer(() => {
    const ending = new Subject<never>();
    const earlier = endings.get(thing) ?? EMPTY;
    endings.set(thing, ending);
    return concat(earlier, write).pipe(
      finalize(() => {
        if (endings.get(thing) === ending) endings.delete(thing);
        ending.complete();
      }),
    );
  });

const repeat = (mayRepeat: (error: Error) => boolean) =>
  retry<ApolloLink.Result>({
    count: ATTEMPTS - 1,
    delay(error, failures) {
      const check = () => (mayRepeat(error) ? of(true) : throwError(() => error));
      // Much can happen during the pause.
      return check().pipe(delay(FIRST_PAUSE_MS * 2 ** (failures - 1)), mergeMap(check));
    },
  });
