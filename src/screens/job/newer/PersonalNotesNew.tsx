import { useNavigation } from '@/core/navigation/useNavigation';
import { ActionCard } from '@/ui/kit/ActionCard';
import type { JobDetails } from '../useJobInfoScreenData';

/** The engineer's own notes: nobody else reads them. */
export function PersonalNotesNew({ data: { job } }: { data: JobDetails }) {
  const { navigate } = useNavigation();
  return (
    <ActionCard
      title="Notes"
      label={job.notes}
      boldLabel={false}
      placeholder="Tap to edit"
      icon="pencil"
      rightIconColor="disabled"
      onPress={() => navigate('EditPersonalNote', { jobId: job.id })}
    />
  );
}
