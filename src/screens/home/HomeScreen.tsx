import { PullToRefreshProvider, usePullToRefresh } from '@/api/pullToRefresh';
import { useFlag } from '@/core/flags/flags';
import { usePJLaunchFlowTrainTracks } from '@/core/tracks/usePJLaunchFlowTrainTracks';
import { Screen } from '@/ui/frame/Screen';
import { Margin } from '@/ui/kit/layout';
import { Stack } from '@/ui/kit/Stack';
import { Header } from './Header';
import { IncomeSummary } from './income/IncomeSummary';
import { SkillsReminder } from './SkillsReminder';
import { SuggestionSummary } from './suggestions/SuggestionSummary';
import { UpdateStatusWidget } from './UpdateStatusWidget';
import { useToday } from './useToday';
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
