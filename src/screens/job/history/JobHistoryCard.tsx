import { StyleSheet, View } from 'react-native';
import type { JobHistories } from '@/api/types';
import { formatBookingDateTime } from '@/jobs/bookingTime';
import { Tags } from '@/jobs/cards/Tags';
import { Card } from '@/ui/kit/Card';
import { Heading2 } from '@/ui/kit/Heading';
import { P, Strong } from '@/ui/kit/P';
import { Spinner } from '@/ui/kit/Spinner';
import { Stack } from '@/ui/kit/Stack';
import { SummaryItem } from '@/ui/kit/SummaryItem';
import { theme } from '@/ui/theme';
import { LoadFailure } from '../LoadFailure';
import { useJobHistory, type JobHistoryOf } from './useJobHistory';

type Visit = NonNullable<JobHistories['jobHistory']>[number];

type Props = JobHistoryOf & { shouldRenderTitle?: boolean };

/** What was found, done and replaced on earlier visits to the property. */
export function JobHistoryCard({ shouldRenderTitle = true, ...of }: Props) {
  return (
    <View style={styles.section}>
      {shouldRenderTitle && <Heading2 style={styles.title}>Job History</Heading2>}
      <Visits {...of} />
    </View>
  );
}

function Visits(of: JobHistoryOf) {
  const { query, isQuerySkipped } = useJobHistory(of);
  const { data: visits, error } = query;
  if (error && !visits) return <LoadFailure query={query} what="job history" />;
  if (!visits && !isQuerySkipped) return <Spinner />;
  if (!visits?.length)
    return (
      <Card>
        <P>No previous work found for this property</P>
      </Card>
    );
  return visits.map((visit, index) => <VisitCard key={index} {...visit} />);
}

function VisitCard(visit: Visit) {
  const { tags, jobTypeGroup, faultFound, actionTaken, partsReplaced, appointmentDate } = visit;
  const findings = [
    ['Fault Description', faultFound],
    ['Action Taken', actionTaken],
    ['Parts Replaced', partsReplaced],
  ] as const;
  return (
    <Card>
      <Stack dividers spaceBetween={4}>
        <Tags tags={tags} />
        {jobTypeGroup !== 'service' &&
          findings.map(([label, text]) => (
            <SummaryItem key={label} label={label}>
              {toParagraphs(text).map((paragraph, index) => (
                <P key={index}>{paragraph}</P>
              ))}
            </SummaryItem>
          ))}
        <SummaryItem label="Booked for">
          <P>
            <Strong>
              {formatBookingDateTime('history', {
                fulfillmentWindow: { startDateTime: appointmentDate },
              })}
            </Strong>
          </P>
        </SummaryItem>
      </Stack>
    </Card>
  );
}

/** The partner's texts mark a new line by a backslash and an n. */
const toParagraphs = (text?: string | null) => (text || 'N/A').split('\\n');

const { space } = theme.tokens;
const styles = StyleSheet.create({
  section: { gap: space[2] },
  title: { marginTop: space[3], marginBottom: space[2] },
});
