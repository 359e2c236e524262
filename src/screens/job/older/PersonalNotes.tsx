import { useNavigation } from '@/core/navigation/useNavigation';
import { Card } from '@/ui/kit/Card';
import { P } from '@/ui/kit/P';
import { SummaryItem } from '@/ui/kit/SummaryItem';
import type { JobDetails } from '../useJobInfoScreenData';

/** The engineer's own notes: nobody else reads them. */
export function PersonalNotes({ data: { job } }: { data: JobDetails }) {
  const { navigate } = useNavigation();
  return (
    <Card onPress={() => navigate('EditPersonalNote', { jobId: job.id })}>
      <SummaryItem label="Personal Notes" iconRight="pencil">
        {job.notes ? <P>{job.notes}</P> : <P color="mid">Tap to add notes</P>}
      </SummaryItem>
    </Card>
  );
}
