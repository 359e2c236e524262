import { ApolloLink } from '@apollo/client';
import { defer, delay, mergeMap, of, race, retry, throwError } from 'rxjs';
import type { MutationName } from '@/api/generated/operationNames';
import type { DataClient } from './client';
import { isWithoutToken } from './tokenRefresh';
import { tooLate } from './tooLate';

/**
 * The writes that may be sent again when no answer came. Each merely sets a value or signs in, so a second
 * time changes nothing. All others could make or send something twice, or undo a newer change: they fail, and
 * the engineer decides. What never left, for want of a token, is tried again whatever it is.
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
const LONGEST_PAUSE_MS = 4000;
/** With all its attempts, and the wait for a new token. */
const WRITE_AT_MOST_MS = 20_000;

/** On a bad connection a request often gets through the second time, unless its user's session has ended. */
export const retryLink = new ApolloLink((operation, forward) => {
  const send = defer(() => forward(operation));
  const isSignedIn = () => !(operation.client as DataClient).isStopped;
  if (operation.operationType === 'query')
    return send.pipe(repeat((_, failures) => failures < ATTEMPTS && isSignedIn()));

  return race(
    send.pipe(
      repeat(
        (error, failures) =>
          (isWithoutToken(error) || (isRepeatable(operation) && failures < ATTEMPTS)) &&
          isSignedIn(),
      ),
    ),
    tooLate(WRITE_AT_MOST_MS),
  );
});

const repeat = (mayRepeat: (error: Error, failures: number) => boolean) =>
  retry<ApolloLink.Result>({
    delay(error, failures) {
      const check = () => (mayRepeat(error, failures) ? of(true) : throwError(() => error));
      const pause = Math.min(FIRST_PAUSE_MS * 2 ** (failures - 1), LONGEST_PAUSE_MS);
      // Much can happen during the pause.
      return check().pipe(delay(pause), mergeMap(check));
    },
  });
