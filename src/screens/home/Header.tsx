/*
 * Draws the bar with the settings button, a greeting above the date, and whatever the caller adds.
 * The name comes from a query, the time from the clock at each render, so the greeting turns from
 * morning to afternoon only when something renders the bar again.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTradespersonDetails } from '@/api/generated/TradespersonDetails';
import { now } from '@/device/clock';
import { SettingsButton } from '@/ui/connected/SettingsButton';
import { Heading3 } from '@/ui/kit/Heading';
import { P } from '@/ui/kit/P';
import { theme } from '@/ui/theme';
import { greet } from './greeting';

type Props = {
  /** At the right edge. */
  children?: ReactNode;
};

/** Greets the engineer and says which day it is. */
export function Header({ children }: Props) {
  const { greeting, formattedDate } = useGreeting();
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.bar, { width }]}>
      <SettingsButton />
      <View style={styles.texts}>
        <Heading3 aria-level={1} numberOfLines={1}>
          {greeting}
        </Heading3>
        <P size={1} lineHeight={1} color="dark" allowFontScaling={false} numberOfLines={1}>
          {formattedDate}
        </P>
      </View>
      {children}
    </View>
  );
}

/**
 * Until the name has loaded, greet leaves it out: "Good Morning" first, then "Good Morning, Sam".
 */
function useGreeting() {
  const { data } = useTradespersonDetails({ shouldUsePullToRefresh: true });
  return greet(now(), data?.tradesperson?.fullName);
}

const { space } = theme.tokens;
/**
 * The texts take the width that the button and the children leave over; a longer name is cut to
 * its one line.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingRight: space[3] },
  texts: { flex: 1, paddingRight: space[1] },
});
