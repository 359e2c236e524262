import { StyleSheet, View } from 'react-native';
import { Card } from '@/ui/kit/Card';
import { P, Strong } from '@/ui/kit/P';
import { theme } from '@/ui/theme';
import type { JobWithSheet } from '../useJobSheetData';
import { DisputeCard } from './DisputeCard';
import { JobSheetCard } from './JobSheetCard';

type Props = { job: JobWithSheet };

/** In the partner's own portal. Its sheet can then neither be filled in nor submitted here. */
export const isDoneElsewhere = ({ completedBy }: JobWithSheet) => completedBy === 'partner';

/** What the partner has to say about this job, above the sections of its sheet. */
export const PartnerCards = ({ job }: Props) => (
  <>
    <JobInstructionsCard job={job} />
    <DisputeCard job={job} />
    {isDoneElsewhere(job) && (
      <JobSheetCard title="Job Complete" mark="done">
        <P>This job was completed in the web portal. You can see the job sheet there.</P>
      </JobSheetCard>
    )}
  </>
);

function JobInstructionsCard({ job }: Props) {
  const shown = (job.additionalInformation ?? []).filter((each) => each.displayOnJobSheet);
  if (shown.length === 0) return null;
  return (
    <Card shadow style={styles.instructions}>
      {shown.map(({ key, label, value }) => (
        <View key={key}>
          <P>
            <Strong>{label}</Strong>
          </P>
          <P color="dark">{value}</P>
        </View>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({ instructions: { gap: theme.tokens.space[2] } });
