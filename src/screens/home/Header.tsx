import { useWindowDimensions, View } from 'react-native';
import { useTradespersonDetails } from '@/api/generated/TradespersonDetails';
import { now } from '@/device/clock';
import { SettingsButton } from '@/ui/connected/SettingsButton';
import { Heading3 } from '@/ui/kit/Heading';
import { P } from '@/ui/kit/P';
import { theme } from '@/ui/theme';
import { greet } from './greeting';

/** Greets the engineer and says which day it is. */
export function Header() {
  const { greeting, formattedDate } = useGreeting();
  const maxWidth = useWindowDimensions().width - BESIDE;
  return (
    <>
      <SettingsButton />
      <View style={{ maxWidth }}>
        <Heading3 aria-level={1} numberOfLines={1}>
          {greeting}
        </Heading3>
        <P size={1} lineHeight={1} color="dark" allowFontScaling={false}>
          {formattedDate}
        </P>
      </View>
    </>
  );
}

function useGreeting() {
  const { data } = useTradespersonDetails({ shouldUsePullToRefresh: true });
  return greet(now(), data?.tradesperson?.fullName);
}

/** The settings button and the edge of the screen. */
const BESIDE = 62 + theme.tokens.space[4];
