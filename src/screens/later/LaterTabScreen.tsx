import { useRoute } from '@react-navigation/native';
import { useTradespersonDetails } from '@/api/generated/TradespersonDetails';
import { useNavigation } from '@/core/navigation/useNavigation';
import { SettingsButton } from '@/ui/connected/SettingsButton';
import { Screen } from '@/ui/frame/Screen';
import { CTAButton } from '@/ui/kit/CTAButton';
import { Margin } from '@/ui/kit/layout';
import { P } from '@/ui/kit/P';

/** Stands in for a tab's first screen, which is still to be built. */
export function LaterTabScreen() {
  const { name } = useRoute();
  const { goToTab } = useNavigation();
  const { data } = useTradespersonDetails();
  return (
    <Screen title={name} left={<SettingsButton />}>
      <Margin horizontal={4}>
        <P marginBottom={16}>{data?.tradesperson?.fullName}</P>
        <CTAButton onPress={() => goToTab('CalendarTab', 'Calendar')}>Open the calendar</CTAButton>
      </Margin>
    </Screen>
  );
}
