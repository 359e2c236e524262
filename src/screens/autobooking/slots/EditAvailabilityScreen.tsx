import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEffectOnce } from '@/core/react/hooks';
import { trackEvent } from '@/core/services/analytics';
import { Screen } from '@/ui/frame/Screen';
import { Notification } from '@/ui/kit/Notification';
import { theme } from '@/ui/theme';
import { AvailabilityViewSwitch } from './AvailabilityViewSwitch';
import { DailyAvailability } from './DailyAvailability';
import { WeeklyAvailability } from './WeeklyAvailability';

/** When customers can book the engineer: every week, and where a date differs. */
export function EditAvailabilityScreen() {
  const [view, setView] = useState<'weekly' | 'daily'>('weekly');
  useEffectOnce(() => trackEvent('Availability Editing Started', { default_availability: false }));

  return (
    <Screen title="Edit Availability" back body="fixed" testID="edit-availability-screen">
      <AvailabilityViewSwitch
        selectedValue={view}
        switchLeft={{ value: 'weekly', title: 'Weekly', onPress: () => setView('weekly') }}
        switchRight={{ value: 'daily', title: 'Daily', onPress: () => setView('daily') }}
      />
      <View style={styles.notice}>
        <Notification variant="neutral" align="center">
          {view === 'weekly'
            ? 'Set your recurring weekly availability. You can override this in the Daily view.'
            : 'Override your recurring weekly availability on specific days. '}
        </Notification>
      </View>
      {view === 'weekly' ? <WeeklyAvailability /> : <DailyAvailability />}
    </Screen>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  notice: { marginHorizontal: space[4], marginVertical: space[3] },
});
