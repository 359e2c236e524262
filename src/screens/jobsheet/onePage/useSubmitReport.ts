import { SubmitJobSheetDocument } from '@/api/generated/SubmitJobSheet';
import { useDataClient } from '@/core/data/client';
import { useNavigation } from '@/core/navigation/useNavigation';
import { mainToasts } from '@/core/toast';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { useWrite } from '@/core/writes/useWrite';
import { staleAfter } from '@/jobs/actions/jobWrites';
import { getJobSheetReport } from '@/report/sheet/report';
import { readReportSection } from '@/report/sheet/reportSection';
import { findSubmitted, getReportWriter } from '@/report/writer';
import type { JobWithSheet } from '../useJobSheetData';
import { markCompleted, useIsHeld } from '../useSubmitSheet';
import { putSections, type UnsentSections } from './unsentSections';
import { useSendSections } from './useUnsentSections';

/** Hands the sheet to the partner, as it stands on the page. It can be changed and submitted again. */
export function useSubmitReport(job: JobWithSheet, unsent: UnsentSections) {
  const client = useDataClient();
  const { goBack, rawNavigation } = useNavigation();
  const sendSections = useSendSections(unsent);
  const { id, definition, submittedAt } = job.jobSheet;

  const [submit] = useWrite(SubmitJobSheetDocument, {
    success: 'Jobsheet successfully submitted',
    failure: 'Failed to submit jobsheet',
    findMade: (asked, _before, asking) => findSubmitted(asked.id, asking, submittedAt),
    // Pressed again after a lost answer: the sheet may have been changed since.
    async change(_found, variables, asking) {
      const { data } = await asking.mutate({ mutation: SubmitJobSheetDocument, variables });
      return data!;
    },
    // The job may have been asked for just before: that answer would open it again.
    refetch: [...staleAfter.completed, 'JobDetails'],
    onDone: ({ submitJobSheet }) => markCompleted(client, job, submitJobSheet?.submittedAt),
  });

  const isValid = () => {
    const report = getJobSheetReport(job.jobSheet);
    const { sections } = putSections(report, unsent.getState().sections);
    return definition.definition.sections.every(
      (section) => readReportSection(section, sections[section.name] ?? {}).isValid,
    );
  };

  const isHeld = useIsHeld(id);
  const [start, isStarting] = useAsyncAction(async () => {
    if (!isValid()) {
      mainToasts.showToast('Report has missing or invalid fields', { mode: 'error' });
      return;
    }
    // The partner gets what is stored: first everything on the page has to be.
    const { finish, hold } = getReportWriter(client);
    await finish(id);
    while (unsent.hasAny()) if (!(await sendSections())) return;
    const submitted = await hold(id, submit({ id }));
    if (submitted && rawNavigation.isFocused()) goBack();
  });
  return [start, isStarting || isHeld] as const;
}
