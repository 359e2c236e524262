import { JobSheetDetailsDocument } from '@/api/generated/JobSheetDetails';
import { SubmitJobSheetDocument } from '@/api/generated/SubmitJobSheet';
import { useDataClient } from '@/core/data/client';
import { useNavigation } from '@/core/navigation/useNavigation';
import { mainToasts } from '@/core/toast';
import { saysYes, type Question } from '@/core/writes/saysYes';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { useWrite } from '@/core/writes/useWrite';
import { staleAfter } from '@/jobs/actions/jobWrites';
import { readOnePageSection } from '@/report/sheet/onePageSection';
import { getJobSheetReport } from '@/report/sheet/report';
import { getSectionTitle } from '@/report/sheet/sectionMappings';
import { findSubmitted, getReportWriter } from '@/report/writer';
import { PAYS_NOTHING, paysNothing, useSubmitSeen } from '../payment';
import type { JobWithSheet } from '../useJobSheetData';
import { markCompleted, useIsHeld } from '../useSubmitSheet';
import { findUnsent, hasClashes, withUnsent } from './unsent';
import { useSendSections } from './useUnsent';

const failure = 'Failed to submit jobsheet';

const withoutCosts: Question = {
  title: 'Submit without costs?',
  message: PAYS_NOTHING,
  no: 'Cancel',
  yes: 'Submit',
};

/** Hands the sheet to the partner, as it stands on the page. It can be changed and submitted again. */
export function useSubmitOnePage(job: JobWithSheet) {
  const client = useDataClient();
  const { goBack, rawNavigation } = useNavigation();
  const sendSections = useSendSections(job);
  const { id, definition, submittedAt } = job.jobSheet;

  const [submit] = useWrite(SubmitJobSheetDocument, {
    success: 'Jobsheet successfully submitted',
    failure,
    findMade: (asked, _before, asking) => findSubmitted(asked.id, asking, submittedAt),
    // Pressed again after a lost answer: the sheet may have been changed since.
    async change(_found, variables, asking) {
      const { data } = await asking.mutate({ mutation: SubmitJobSheetDocument, variables });
      return data!;
    },
    refetch: staleAfter.completed,
    onDone: ({ submitJobSheet }) => markCompleted(client, job, submitJobSheet?.submittedAt),
  });

  const submitSeen = useSubmitSeen(id, submit, failure);
  const isHeld = useIsHeld(id);

  function readPage() {
    const known = client.readQuery({ query: JobSheetDetailsDocument, variables: { id } });
    return withUnsent(getJobSheetReport(known?.jobSheet ?? job.jobSheet), findUnsent(job.id));
  }
  const [start, isStarting] = useAsyncAction(async () => {
    // Storing a section brings along what somebody else has made of the costs.
    const seen = readPage();
    // The partner gets what is stored: first everything on the page has to be.
    await getReportWriter(client).whenThrough(id);
    let mayBeFree = false;
    for (;;) {
      const unsent = findUnsent(job.id);
      const report = readPage();
      const wrong = definition.definition.sections.find(
        (section) => !readOnePageSection(section, report.sections[section.name] ?? {}).isValid,
      );
      if (wrong) {
        const message = `Report has missing or invalid fields: ${getSectionTitle(wrong)}`;
        mainToasts.showToast(message, { mode: 'error' });
        return;
      }
      if (!mayBeFree && (await paysNothing(client, job, report))) {
        if (!(await saysYes(withoutCosts))) return;
        mayBeFree = true;
      }
      if (unsent.length === 0) {
        if ((await submitSeen(seen)) && rawNavigation.isFocused()) goBack();
        return;
      }
      // One may be saved again on its way, or wait for the engineer's word, who may take what somebody else has.
      const isSent = await sendSections(unsent);
      if (!isSent || findUnsent(job.id).some(hasClashes)) return;
    }
  });
  return [start, isStarting || isHeld] as const;
}
