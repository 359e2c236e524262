import { useNavigation } from '@/core/navigation/useNavigation';
import { findTag } from '@/jobs/labels';
import { ActionCard } from '@/ui/kit/ActionCard';
import { P } from '@/ui/kit/P';
import { LoadFailure } from '../CardColumn';
import { useJobHistory } from '../history/JobHistoryCard';
import type { JobDetails } from '../useJobInfoScreenData';

/** The way to the earlier work at the property, if there is any. */
export function JobHistoryCardNew({ data: { job, isWhole } }: { data: JobDetails }) {
  const { push } = useNavigation();
  const addressReferenceId = job.address?.referenceId ?? '';
  const jobReferenceId = findTag(job.tags, 'id')?.label ?? '';
  const { query, isQuerySkipped } = useJobHistory({ addressReferenceId, jobReferenceId });
  const { data: visits, error } = query;

  if (error && !visits) return <LoadFailure query={query} what="job history" />;
  if (!isWhole || (!visits && !isQuerySkipped))
    return <ActionCard leftIcon="jobHistory" label={<P.Skeleton characters={24} />} />;
  if (!visits?.length)
    return <ActionCard leftIcon="jobHistory" color="dark" label="No previous job history" />;
  return (
    <ActionCard
      leftIcon="jobHistory"
      leftIconColor="action"
      color="black"
      icon="arrowRight"
      rightIconColor="action"
      label="Job History"
      onPress={() => push('JobHistory', { addressReferenceId, jobReferenceId })}
    />
  );
}
