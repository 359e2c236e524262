import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { addDays } from '@/core/time/dates';
import { theme } from '@/ui/theme';

const week = [0, 1, 2, 3, 4, 5, 6];

/** Seven equal places, Monday to Sunday. */
export function WeekRow({
  monday,
  renderDay,
}: {
  monday: Date;
  renderDay(day: Date): ReactElement;
}) {
  return (
    <View style={weekStyles.row}>
      {week.map((days) => (
        <View key={days} style={weekStyles.place}>
          {renderDay(addDays(monday, days))}
        </View>
      ))}
    </View>
  );
}

/** Days and weekday initials stand exactly below each other. */
export const weekStyles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: theme.tokens.space[2] },
  place: { flex: 1, alignItems: 'center' },
});
