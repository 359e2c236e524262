import { useState } from 'react';
import { useTradespersonJobTypes } from '@/api/generated/TradespersonJobTypes';
import { JobActionList } from '@/jobs/actions/JobActionList';
import { calculateDurationLabel } from '@/jobs/durations/duration';
import { jobActions } from '@/jobs/jobActions';
import { ActionCard } from '@/ui/kit/ActionCard';
import { P, Strong } from '@/ui/kit/P';
import { JobTypeModal } from '../JobTypeModal';
import type { JobDetails } from '../useJobInfoScreenData';
import { useChangeJob } from './useChangeJob';

/** What is to be done, and how long it takes. */
export function JobTypeCard({ data }: { data: JobDetails }) {
  const { job, isComplete, mark, label } = data;
  const isEditable = job.isPrivateJob && !isComplete;
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const duration = useDurationLabel(job);
  const [change, isSaving] = useChangeJob(job.id, close);

  return (
    <>
      <ActionCard
        title="Job type"
        testID="job-type-card"
        leftIcon="spanner"
        icon="arrowRight"
        label={
          (mark || label) && (
            <P testID="action-card-value">
              {mark && <Strong color="warning">{mark} </Strong>}
              <Strong>{label}</Strong>
            </P>
          )
        }
        placeholder={isEditable ? 'Tap to select' : 'Not specified'}
        disabled={!isEditable}
        onPress={() => setIsOpen(true)}
        actionList={
          !isComplete && (
            <JobActionList view={data} actions={['Duration']} labels={{ Duration: duration }} />
          )
        }
      />
      {isOpen && (
        <JobTypeModal
          jobType={{ value: job.type?.name }}
          setJobType={({ value }) => void change({ jobType: value })}
          closeModal={close}
          isLoading={isSaving}
        />
      )}
    </>
  );
}

/** "Set Duration (currently 1h 30m)": the job's own, else what the engineer set for its type. */
function useDurationLabel({ duration, type }: JobDetails['job']) {
  const { data } = useTradespersonJobTypes({ skip: typeof duration === 'number' });
  const ofType = data?.tradesperson?.jobTypes?.find((each) => each?.name === type?.name);
  const label = calculateDurationLabel(duration ?? ofType?.duration);
  return label ? `${jobActions.Duration.label} (currently ${label})` : jobActions.Duration.label;
}
