import type { ApolloClient } from '@apollo/client';
import { useReactiveVar } from '@apollo/client/react';
import { JobSheetDetailsDocument } from '@/api/generated/JobSheetDetails';
import { SubmitJobSheetDocument } from '@/api/generated/SubmitJobSheet';
import { useDataClient } from '@/core/data/client';
import { noteWritten } from '@/core/data/lateAnswers';
import { dropDraftsOf } from '@/core/drafts/drawer';
import { useNavigation } from '@/core/navigation/useNavigation';
import { mainToasts } from '@/core/toast';
import { useNetworkCheck } from '@/core/writes/networkCheck';
import { saysYes, type Question } from '@/core/writes/saysYes';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { useTellFailure } from '@/core/writes/useTellFailure';
import { useWrite } from '@/core/writes/useWrite';
import { staleAfter } from '@/jobs/actions/jobWrites';
import { trackJobSheetSubmitted } from '@/jobs/jobEvents';
import { getJobSheetReport } from '@/report/sheet/report';
import { getSectionTitle } from '@/report/sheet/sectionMappings';
import { findUnfinished, validateSheet } from '@/report/sheet/verdicts';
import { findSubmitted, getReportWriter } from '@/report/writer';
import { findUnsaved } from './findUnsaved';
import { PAYS_NOTHING, paysNothing, useSubmitSeen } from './payment';
import type { JobWithSheet } from './useJobSheetData';

const failure = 'Failed to submit job sheet';
const tell = (problem: string) => mainToasts.showToast(problem, { mode: 'error' });

const toQuestion = (unfinished: string[], isFree: boolean): Question => ({
  title: 'Submit Job Sheet?',
  message: [
    unfinished.length > 0 && `Not complete: ${unfinished.join(', ')}.`,
    isFree && PAYS_NOTHING,
    "This will send a payment request and can't be undone.",
  ]
    .filter(Boolean)
    .join('\n\n'),
  no: 'Cancel',
  yes: 'OK',
});

/** Asks the partner for the money. It can't be undone. */
export function useSubmitSheet(job: JobWithSheet) {
  const client = useDataClient();
  const tellFailure = useTellFailure();
  const { id } = job.jobSheet;
  const { rawNavigation } = useNavigation();
  const { checkNetworkBeforePress } = useNetworkCheck();
  const isHeld = useIsHeld(id);

  const [submit] = useWrite(SubmitJobSheetDocument, {
    success: 'Job sheet submitted',
    failure,
    findMade: (asked, _before, asking) => findSubmitted(asked.id, asking),
    refetch: staleAfter.completed,
    onDone({ submitJobSheet }) {
      trackJobSheetSubmitted(job);
      markCompleted(client, job, submitJobSheet?.submittedAt);
    },
  });

  const submitSeen = useSubmitSeen(id, submit, failure);

  const [start, isStarting] = useAsyncAction(
    async () => {
      // What is still on its way counts: sections, and a "Submit" from before the page was left.
      await getReportWriter(client).whenThrough(id);
      // Whoever has opened a section meanwhile isn't done yet.
      if (!rawNavigation.isFocused()) return;
      const { jobSheet } =
        client.readQuery({ query: JobSheetDetailsDocument, variables: { id } }) ?? {};
      if (jobSheet?.submittedAt) return;
      const sheet = { ...job.jobSheet, report: (jobSheet ?? job.jobSheet).report };
      const { isComplete, isValid } = validateSheet(sheet);
      const unsaved = findUnsaved(sheet);
      if (unsaved) tell(unsaved);
      else if (!isComplete || !isValid) tell('Job sheet is not completed');
      else
        await checkNetworkBeforePress(async () => {
          const unfinished = findUnfinished(sheet).map(getSectionTitle);
          const report = getJobSheetReport(sheet);
          const isFree = await paysNothing(client, job, report);
          if (await saysYes(toQuestion(unfinished, isFree))) await submitSeen(report);
        })();
    },
    // A rule that this version of the app doesn't know.
    { onError: (error) => tellFailure(error, failure) },
  );
  return [() => void start(), isStarting || isHeld] as const;
}

/** The answer to "Submit" speaks of the sheet alone; every card of the job shows it as done. */
export function markCompleted({ cache }: ApolloClient, job: JobWithSheet, at?: string | null) {
  const completedAt = job.completedAt ?? at;
  cache.modify({ id: cache.identify(job), fields: { completedAt: () => completedAt } });
  // The job may have been asked for just before: that answer would open it again.
  noteWritten({ __typename: 'Job', id: job.id, completedAt });
  dropDraftsOf(job.jobSheet.id);
}

/** Whether the sheet is being submitted, also since before the page was opened: what is added now isn't paid. */
export const useIsHeld = (sheetId: string) =>
  useReactiveVar(getReportWriter(useDataClient()).held).includes(sheetId);
