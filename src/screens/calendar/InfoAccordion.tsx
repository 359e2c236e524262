import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUpdatingRef } from '@/core/react/useUpdatingRef';
import { Heading3 } from '@/ui/kit/Heading';
import { theme } from '@/ui/theme';
import { CalendarKeys } from './CalendarKeys';

/** Explains the calendar's colours until it is closed or its screen is left. */
export function InfoAccordion({ close }: { close(): void }) {
  const isFocused = useIsFocused();
  const latestClose = useUpdatingRef(close);
  useEffect(() => {
    if (!isFocused) latestClose.current();
  }, [isFocused, latestClose]);

  return (
    <View style={styles.panel}>
      <Heading3 color="dark" align="center" textTransform="uppercase" marginBottom={14}>
        Calendar Colour Key
      </Heading3>
      <CalendarKeys />
    </View>
  );
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  panel: {
    height: 280,
    paddingVertical: space[3],
    paddingHorizontal: space[4],
    backgroundColor: colors.background.white,
  },
});
