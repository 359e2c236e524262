import { StyleSheet, View } from 'react-native';
import { format } from '@/core/time/dates';
import { P } from '@/ui/kit/P';
import { theme } from '@/ui/theme';
import { weekStyles } from './WeekRow';

const weekdays = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'];

type Props = {
  selectedDate?: Date;
  /** Stands above whole months. */
  monthlyCalendarView?: boolean;
  /** Off while another week than the selected day's is in sight. */
  highlightSelectedDay?: boolean;
};

/** The weekdays' initials. Screen readers leave them out: each day below has its full name. */
export function CurrentWeekHeader({
  selectedDate,
  monthlyCalendarView = false,
  highlightSelectedDay = true,
}: Props) {
  const selected = highlightSelectedDay && selectedDate && format(selectedDate, 'EEE');
  return (
    <View aria-hidden style={[weekStyles.row, styles.row, monthlyCalendarView && styles.months]}>
      {weekdays.map((weekday) => (
        <View key={weekday} style={weekStyles.place}>
          <View style={[styles.initial, weekday === selected && styles.selected]}>
            <P size={0} color={weekday === selected ? 'white' : 'dark'} allowFontScaling={false}>
              {weekday[0]}
            </P>
          </View>
        </View>
      ))}
    </View>
  );
}

const { space, colors } = theme.tokens;
const HEIGHT = 30;
const DISC = 22;
const styles = StyleSheet.create({
  row: { height: HEIGHT, alignItems: 'center' },
  months: {
    height: HEIGHT + space[2],
    borderBottomWidth: space[1],
    borderColor: colors.border.grey,
  },
  initial: {
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  selected: { backgroundColor: colors.message.blue },
});
