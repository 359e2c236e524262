import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useAppVersion } from '@/core/version/appVersion';
import { Screen } from '@/ui/frame/Screen';
import { CTAButton } from '@/ui/kit/CTAButton';
import { useJobSheet, type JobWithSheet } from '../useJobSheet';
import { SheetPage } from './SheetPage';
import type { UnsentSections } from './unsentSections';
import { useSubmitReport } from './useSubmitReport';
import { useUnsentSections } from './useUnsentSections';

/** The job sheet on one page: the newer way to tell a partner what was done and what it costs. */
export function ConsolidatedJobSheetScreen() {
  const { jobId } = useRouteParams('ConsolidatedJobSheet');
  const query = useJobSheet(jobId);
  const { isAppVersionCompatible } = useAppVersion();
  const job = query.data;
  const unsent = useUnsentSections(job?.jobSheet.id);
  const isCurrent = job && isAppVersionCompatible(job.jobSheet.definition);

  return (
    <Screen
      title="Job Sheet"
      back
      testID="consolidated-job-sheet-screen"
      query={unsent ? query : { ...query, data: undefined }}
      failure="Failed to load jobsheet, tap to retry"
      footer={isCurrent && unsent && <SubmitButton job={job} unsent={unsent} />}
    >
      {(loaded) => unsent && <SheetPage job={loaded} unsent={unsent} isCurrent={isCurrent} />}
    </Screen>
  );
}

function SubmitButton({ job, unsent }: { job: JobWithSheet; unsent: UnsentSections }) {
  const [submit, isBusy] = useSubmitReport(job, unsent);
  return (
    <CTAButton busy={isBusy} onPress={submit}>
      Submit Job Sheet
    </CTAButton>
  );
}
