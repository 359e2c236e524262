import { RetryLink } from '@apollo/client/link/retry';

/**
 * The writes that may be sent again when no answer came. Each merely sets a value, so a second time
 * changes nothing. All others could create a thing or send a message twice: they fail, and the
 * engineer decides.
 */
const REPEATABLE_WRITES = new Set([
  'CompleteJob',
  'MarkInvoiceAsPaid',
  'MarkInvoiceAsSent',
  'MarkJobAsIncomplete',
  'MarkQuoteAsSent',
  'MarkRecordAsSent',
  'SetAvailabilities',
  'SetDefaultAvailabilities',
  'SetJobCostsPreApproval',
  'SetJobNotes',
  'SetJobSheetReport',
  'SetProfile',
  'UpdateJobDurationAndStartTime',
  'UpdateJobType',
  'UpdateNotificationSettings',
]);

/** On a bad line a request often gets through the second time. */
export const retryLink = new RetryLink({
  delay: { initial: 1000, jitter: false },
  attempts: {
    max: 3,
    retryIf: (_error, { operationType, operationName = '', variables }) =>
      operationType === 'query' ||
      REPEATABLE_WRITES.has(operationName) ||
      // Without an id it makes a new job.
      (operationName === 'SetJobDetails' && Boolean(variables.id)),
  },
});
