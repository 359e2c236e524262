import { useApolloClient } from '@apollo/client/react';
import { JobSheetDetailsDocument } from '@/api/generated/JobSheetDetails';
import { SubmitJobSheetDocument } from '@/api/generated/SubmitJobSheet';
import { mainToasts } from '@/core/toast';
import { useNetworkCheck } from '@/core/writes/networkCheck';
import { tellFailure } from '@/core/writes/tellFailure';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { useConfirmedWrite } from '@/core/writes/useConfirmedWrite';
import { staleAfter } from '@/jobs/actions/staleAfter';
import { trackJobSheetSubmitted } from '@/jobs/jobEvents';
import { findSubmitted } from '@/report/findSubmitted';
import { validateSheet } from '@/report/sheet/verdicts';
import { getReportWriter } from '@/report/writer';
import { markCompleted } from './markCompleted';
import type { JobWithSheet } from './useJobSheet';

const failure = 'Failed to submit job sheet';

/** Asks the partner for the money. It can't be undone. */
export function useSubmitSheet(job: JobWithSheet) {
  const client = useApolloClient();
  const { id } = job.jobSheet;
  const { checkNetworkBeforePress } = useNetworkCheck();

  const [submit, isSubmitting] = useConfirmedWrite(
    SubmitJobSheetDocument,
    {
      title: 'Submit Job Sheet?',
      message: "This will send a payment request and can't be undone.",
      no: 'Cancel',
      yes: 'OK',
    },
    {
      success: 'Job sheet submitted',
      failure,
      findMade: (asked, _before, asking) => findSubmitted(asked.id, asking),
      refetch: staleAfter.completed,
      onDone({ submitJobSheet }) {
        trackJobSheetSubmitted(job);
        markCompleted(client, job, submitJobSheet?.submittedAt);
      },
    },
  );

  const [start, isChecking] = useAsyncAction(
    async () => {
      // What is still on its way counts: sections, and a "Submit" from before the page was left.
      const { finish, hold } = getReportWriter(client);
      await finish(id);
      const { jobSheet } =
        client.readQuery({ query: JobSheetDetailsDocument, variables: { id } }) ?? {};
      if (jobSheet?.submittedAt) return;
      const { isComplete, isValid } = validateSheet(jobSheet ?? job.jobSheet);
      if (isComplete && isValid) await checkNetworkBeforePress(() => hold(id, submit({ id })))();
      else mainToasts.showToast('Job sheet is not completed', { mode: 'error' });
    },
    // A rule that this version of the app doesn't know.
    { onError: (error) => tellFailure(error, failure) },
  );
  return [() => void start(), isChecking || isSubmitting] as const;
}
