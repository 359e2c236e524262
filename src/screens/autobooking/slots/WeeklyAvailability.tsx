import { ScrollView, StyleSheet } from 'react-native';
import { useDataClient } from '@/core/data/client';
import { useEffectOnce } from '@/core/react/hooks';
import { addSkill } from '@/core/skills/addSkill';
import { P } from '@/ui/kit/P';
import { SlotWeek } from './SlotWeek';
import { useWeeklyAvailability } from './useAvailability';

/** When the engineer works, week by week the same. */
export function WeeklyAvailability() {
  const week = useWeeklyAvailability();
  const client = useDataClient();
  useEffectOnce(() => void addSkill('view_availability_for_autobook', client));

  return (
    <ScrollView style={styles.list}>
      <SlotWeek
        title="Job per slot for every week"
        query={week}
        failure="Failed to load default availabilities."
        days={week.data ?? []}
      >
        {!week.data && week.loading && <P align="center">Loading</P>}
      </SlotWeek>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
