import { ApolloLink } from '@apollo/client';
import { catchError, defer, delay, mergeMap, of, retry, throwError, timeout } from 'rxjs';
import type { MutationName } from '@/api/generated/operationNames';
import { createErrorClass } from '@/device/errors';
import type { DataClient } from './client';
import { toTarget } from './target';

/**
 * The writes that may be sent again when no answer came. Each merely sets a value, so a second time
 * changes nothing. All others could create a thing or send a message twice: they fail, and the
 * engineer decides.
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
  'updateFeedbackActivity',
]);

const isRepeatable = ({ operationName = '', variables }: ApolloLink.Operation) =>
  REPEATABLE_WRITES.has(operationName) ||
  // Without an id it makes a new job.
  (operationName === ('SetJobDetails' satisfies MutationName) && Boolean(variables.id));

/** Each of these sets a few fields or slots among many: one says nothing about the others. */
const PARTIAL_WRITES: ReadonlySet<string> = new Set<MutationName>([
  'SetAvailabilities',
  'SetDefaultAvailabilities',
  'SetProfile',
  'UpdateNotificationSettings',
]);

const ATTEMPTS = 3;
const FIRST_PAUSE_MS = 1000;
/** With all its attempts, and the wait for a new token. */
const WRITE_AT_MOST_MS = 20_000;

/** The write failed, but a newer one sets the same: nobody needs to hear of this one. */
export const ReplacedError = createErrorClass('ReplacedError');

/** For each thing that is set, the write that began last: its target alone, so that no typed text stays here. */
const newest = new Map<string, { target: string }>();

/**
 * On a bad connection a request often gets through the second time, unless its user's session has ended. A
 * write isn't sent again once a newer one has started on the same thing: it would bring back what was there
 * before.
 */
export const retryLink = new ApolloLink((operation, forward) => {
  const send = () => forward(operation);
  const { operationName = '', operationType, variables, client } = operation;
  const isSignedIn = () => !(client as DataClient).isStopped;
  if (operationType === 'query') return defer(send).pipe(repeat(isSignedIn));

  const write = { target: toTarget(operationName, variables) };
  const thing = PARTIAL_WRITES.has(operationName)
    ? write.target
    : `${operationName} ${variables.id}`;
  if (isRepeatable(operation)) newest.set(thing, write);
  const isNewest = () => newest.get(thing) === write;
  const isReplaced = () => !isNewest() && newest.get(thing)?.target === write.target;
  return defer(send).pipe(
    repeat(() => isNewest() && isSignedIn()),
    timeout({
      first: WRITE_AT_MOST_MS,
      with: () => throwError(() => new Error('No answer in time')),
    }),
    catchError((error) => throwError(() => (isReplaced() ? ReplacedError.from(error) : error))),
  );
});

const repeat = (mayRepeat: () => boolean) =>
  retry<ApolloLink.Result>({
    count: ATTEMPTS - 1,
    delay(error, failures) {
      const check = () => (mayRepeat() ? of(true) : throwError(() => error));
      // Much can happen during the pause.
      return check().pipe(delay(FIRST_PAUSE_MS * 2 ** (failures - 1)), mergeMap(check));
    },
  });
