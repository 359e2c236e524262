import { useIsFocused } from '@react-navigation/native';
import { useMemo } from 'react';
import { PullToRefreshProvider, usePullToRefresh } from '@/api/pullToRefresh';
import { useAppState } from '@/core/appState/useAppState';
import { useFlag } from '@/core/flags/flags';
import { startOfDay } from '@/core/time/dates';
import { usePJLaunchFlowTrainTracks } from '@/core/tracks/usePJLaunchFlowTrainTracks';
import { now, toUKDate } from '@/device/clock';
import { updates, useUpdateStatus } from '@/device/updates';
import { Screen } from '@/ui/frame/Screen';
import { UpdatePill } from '@/ui/frame/UpdatePill';
import { Margin } from '@/ui/kit/layout';
import { Stack } from '@/ui/kit/Stack';
import { Header } from './Header';
import { IncomeSummary } from './income/IncomeSummary';
import { SkillsReminder } from './SkillsReminder';
import { SuggestionSummary } from './SuggestionSummary';
import { WorkSummary } from './work/WorkSummary';

/** In one look: how today, this week and this month are going. */
export function HomeScreen() {
  const { context, refresh } = usePullToRefresh();
  const showsUpdates = useFlag('codePushHomeScreenNotification');
  const today = useToday();
  usePJLaunchFlowTrainTracks();

  return (
    <PullToRefreshProvider value={context}>
      <Screen
        left={<Header>{showsUpdates && <UpdateStatusWidget />}</Header>}
        refresh={refresh}
        testID="home-screen"
      >
        <SkillsReminder />
        <Margin horizontal={4} top={4} bottom={12}>
          <Stack spaceBetween={6}>
            <WorkSummary today={today} />
            <IncomeSummary today={today} />
            <SuggestionSummary />
          </Stack>
        </Margin>
      </Screen>
    </PullToRefreshProvider>
  );
}

/** Tells of a new version that comes over the air; once it is there, a press starts it. */
function UpdateStatusWidget() {
  const { status, progress } = useUpdateStatus();
  if (status === 'DOWNLOADING_PACKAGE')
    return <UpdatePill text={`Downloading updates... ${Math.round(100 * progress)}%`} />;
  if (status === 'INSTALLING_UPDATE') return <UpdatePill text="Preparing updates..." />;
  if (status !== 'UPDATE_INSTALLED') return null;
  return <UpdatePill text="Tap to update now" onPress={() => void updates.restart()} />;
}

/** The day, as midnight. A phone that was put away yesterday shows the new one when it is taken up. */
function useToday() {
  useIsFocused();
  useAppState();
  const time = startOfDay(now()).getTime();
  return useMemo(() => toUKDate(time), [time]);
}
