import { ApolloLink } from '@apollo/client';
import { catchError, defer, delay, mergeMap, of, retry, throwError, timeout } from 'rxjs';
import { createErrorClass } from '@/device/errors';
import { toTarget } from './target';

/**
 * The writes that may be sent again when no answer came. Each merely sets a value, so a second time
 * changes nothing. All others could create a thing or send a message twice: they fail, and the
 * engineer decides.
 */
const REPEATABLE_WRITES = new Set([
  'MarkInvoiceAsPaid',
  'MarkInvoiceAsSent',
  'MarkQuoteAsSent',
  'MarkRecordAsSent',
  'RecordFeedbackActivity',
  'SetAvailabilities',
  'SetDefaultAvailabilities',
  'SetJobCostsPreApproval',
  'SetJobNotes',
  'SetJobSheetReport',
  'SetProfile',
  'UpdateJobDurationAndStartTime',
  'UpdateJobType',
  'UpdateNotificationSettings',
  'UpdateRecord',
  'updateFeedbackActivity',
]);

const isRepeatable = ({ operationName = '', variables }: ApolloLink.Operation) =>
  REPEATABLE_WRITES.has(operationName) ||
  // Without an id it makes a new job.
  (operationName === 'SetJobDetails' && Boolean(variables.id));

/** Each of these sets a few fields or slots among many: one says nothing about the others. */
const PARTIAL_WRITES = new Set([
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

/** By what they set, the writes that were started last. */
const newest = new Map<string, ApolloLink.Operation>();

/**
 * On a bad line a request often gets through the second time. A write isn't sent again once a newer
 * one has started on the same thing: it would bring back what was there before.
 */
export const retryLink = new ApolloLink((operation, forward) => {
  const send = () => forward(operation);
  if (operation.operationType === 'query') return defer(send).pipe(repeat(() => true));

  const { operationName = '', variables } = operation;
  const thing = PARTIAL_WRITES.has(operationName)
    ? targetOf(operation)
    : `${operationName} ${variables.id}`;
  if (isRepeatable(operation)) newest.set(thing, operation);
  const isNewest = () => newest.get(thing) === operation;
  const isReplaced = () => {
    const newer = newest.get(thing);
    return newer && newer !== operation && targetOf(newer) === targetOf(operation);
  };
  return defer(send).pipe(
    repeat(isNewest),
    timeout({
      first: WRITE_AT_MOST_MS,
      with: () => throwError(() => new Error('No answer in time')),
    }),
    catchError((error) => throwError(() => (isReplaced() ? ReplacedError.from(error) : error))),
  );
});

const targetOf = ({ operationName, variables }: ApolloLink.Operation) =>
  toTarget(operationName, variables);

const repeat = (mayRepeat: () => boolean) =>
  retry<ApolloLink.Result>({
    count: ATTEMPTS - 1,
    delay(error, failures) {
      const check = () => (mayRepeat() ? of(true) : throwError(() => error));
      // Much can happen during the pause.
      return check().pipe(delay(FIRST_PAUSE_MS * 2 ** (failures - 1)), mergeMap(check));
    },
  });
