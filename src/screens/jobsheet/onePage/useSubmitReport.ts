import { JobSheetDetailsDocument } from '@/api/generated/JobSheetDetails';
import { SubmitJobSheetDocument } from '@/api/generated/SubmitJobSheet';
import { useDataClient } from '@/core/data/client';
import { useNavigation } from '@/core/navigation/useNavigation';
import { mainToasts } from '@/core/toast';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { saysYes, type Question } from '@/core/writes/useConfirmedWrite';
import { useWrite } from '@/core/writes/useWrite';
import { staleAfter } from '@/jobs/actions/jobWrites';
import { getCosts } from '@/report/costs/costs';
import type { RateCard } from '@/report/costs/rateCard';
import type { SheetDefinition } from '@/report/sheet/definition';
import { getJobSheetReport, type Report } from '@/report/sheet/report';
import { readReportSection } from '@/report/sheet/reportSection';
import { findSubmitted, getReportWriter } from '@/report/writer';
import type { JobWithSheet } from '../useJobSheetData';
import { markCompleted, useIsHeld } from '../useSubmitSheet';
import { findUnsent, hasClashes, withUnsent } from './unsent';
import { useSendSections } from './useUnsent';

const withoutCosts: Question = {
  title: 'Submit without costs?',
  message: 'The job costs come to £0, so the partner will pay nothing for this job.',
  no: 'Cancel',
  yes: 'Submit',
};

/** Whether the partner would pay nothing. */
function isFree({ definition }: SheetDefinition, { sections }: Report, rates?: RateCard) {
  const section = definition.sections.find(({ type }) => type === 'job-costs');
  if (!section) return false;
  const costs = sections[section.name] ?? {};
  return rates
    ? getCosts(costs, rates, 'onePage').totalGrossCost === 0
    : Object.keys(costs).length === 0;
}

/** Hands the sheet to the partner, as it stands on the page. It can be changed and submitted again. */
export function useSubmitReport(job: JobWithSheet, rates?: RateCard) {
  const client = useDataClient();
  const { goBack, rawNavigation } = useNavigation();
  const sendSections = useSendSections(job);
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

  const isHeld = useIsHeld(id);
  const [start, isStarting] = useAsyncAction(async () => {
    const { finish, hold } = getReportWriter(client);
    // The partner gets what is stored: first everything on the page has to be.
    await finish(id);
    let mayBeFree = false;
    for (;;) {
      const unsent = findUnsent(job.id);
      const { jobSheet } =
        client.readQuery({ query: JobSheetDetailsDocument, variables: { id } }) ?? {};
      const report = withUnsent(getJobSheetReport(jobSheet ?? job.jobSheet), unsent);
      const isValid = definition.definition.sections.every(
        (section) => readReportSection(section, report.sections[section.name] ?? {}).isValid,
      );
      if (!isValid) {
        mainToasts.showToast('Report has missing or invalid fields', { mode: 'error' });
        return;
      }
      if (!mayBeFree && isFree(definition, report, rates)) {
        if (!(await saysYes(withoutCosts))) return;
        mayBeFree = true;
      }
      if (unsent.length === 0) break;
      // One may be saved again on its way, or wait for the engineer's word, who may take what somebody else has.
      const isSent = await sendSections(unsent);
      if (!isSent || findUnsent(job.id).some(hasClashes)) return;
    }
    const submitted = await hold(id, submit({ id }));
    if (submitted && rawNavigation.isFocused()) goBack();
  });
  return [start, isStarting || isHeld] as const;
}
