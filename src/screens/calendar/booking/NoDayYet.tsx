import { ScrollView, StyleSheet } from 'react-native';
import { P } from '@/ui/kit/P';
import { theme } from '@/ui/theme';
import { BookingJobCard } from './jobCards';
import { SlotPicker } from './SlotPicker';

/** How booking goes, and which job it is. */
export function NoDayYet(job: { jobId: string }) {
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <P align="center">First select a day and then a slot</P>
      <SlotPicker />
      <BookingJobCard {...job} />
    </ScrollView>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({ content: { paddingVertical: space[3] } });
