import { StyleSheet } from 'react-native';
import { getJobPrimaryContact } from '@/jobs/primaryContact';
import { Card } from '@/ui/kit/Card';
import { P, Strong } from '@/ui/kit/P';
import { SummaryItem } from '@/ui/kit/SummaryItem';
import { theme } from '@/ui/theme';
import type { JobWithSheet } from '../useJobSheetData';

/** For whom the work was done, and where. */
export function CustomerCardJobsheet({ job }: { job: JobWithSheet }) {
  const { contact } = getJobPrimaryContact(job);
  const { line1, line2, postcode } = job.address ?? {};
  return (
    <Card rounded={false}>
      <SummaryItem label="Customer">
        {!!contact?.fullName && (
          <P style={styles.name}>
            <Strong>{contact.fullName}</Strong>
          </P>
        )}
        {!!line1 && <P color="mid">{line1}</P>}
        {!!line2 && <P color="mid">{line2}</P>}
        {!!postcode && (
          <P>
            <Strong>{postcode}</Strong>
          </P>
        )}
      </SummaryItem>
    </Card>
  );
}

const styles = StyleSheet.create({ name: { paddingTop: theme.tokens.space[1] } });
