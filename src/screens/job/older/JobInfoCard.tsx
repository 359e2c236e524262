import { useNavigation } from '@/core/navigation/useNavigation';
import { JobActionList } from '@/jobs/actions/JobActionList';
import { AddressCard } from '@/jobs/cards/AddressCard';
import { JobCard } from '@/jobs/cards/JobCard';
import type { JobDetails } from '../useJobInfoScreenData';
import { JobSummary } from './JobSummary';

/** The job in short, with all that can be done with it. */
export function JobInfoCard({ data }: { data: JobDetails }) {
  const { job, contactName, isBooked, isComplete, actionList, noAccessCallAttempts } = data;
  const { goBack } = useNavigation();
  // A long action takes the row for itself.
  const isCrowded = actionList.length > 2 && actionList.includes('DurationAndStart');

  return (
    <JobCard tags={job.tags} contactName={contactName} hideContactName={job.isPrivateJob}>
      {(!isBooked || isComplete) && <AddressCard address={job.address} />}
      <JobSummary data={data} />
      {actionList.length > 0 && (
        <JobActionList
          divider
          view={data}
          actions={actionList}
          noAccessCallAttempts={noAccessCallAttempts}
          customOverflowNumber={isCrowded ? 1 : undefined}
          onRemoved={goBack}
        />
      )}
    </JobCard>
  );
}
