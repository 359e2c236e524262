import { addMonths } from 'date-fns/addMonths';
import { startOfMonth } from 'date-fns/startOfMonth';
import { memo, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, type ScrollViewInstance } from 'react-native';
import { format } from '@/core/time/dates';
import { now } from '@/device/clock';
import { P } from '@/ui/kit/P';
import { PressableOpacity } from '@/ui/kit/PressableOpacity';
import { theme } from '@/ui/theme';
import { formatDateToTitle } from './months';

const MAX_MONTHS_FORWARD = 12;

/** The same name is enough: a month of last year stands out as the one to come. */
const isSameMonthName = (one: Date, other: Date) => one.getMonth() === other.getMonth();

type Props = { selectedDate: Date; onSelectMonth(day: Date): void };

/** This month and those after it. A press leads to its first day, and this month's to today. */
export const MonthNavigator = memo(function MonthNavigator({ selectedDate, onSelectMonth }: Props) {
  const months = Array.from({ length: MAX_MONTHS_FORWARD }, (_, ahead) =>
    addMonths(startOfMonth(now()), ahead),
  );
  const selected = months.findIndex((month) => isSameMonthName(month, selectedDate));

  const row = useRef<ScrollViewInstance>(null);
  const lefts = useRef<number[]>([]);
  const bringIntoView = (index: number) =>
    row.current?.scrollTo({ x: lefts.current[index] - MARGIN, animated: true });
  useEffect(() => {
    if (lefts.current[selected] !== undefined) bringIntoView(selected);
  }, [selected]);

  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.months}
    >
      {months.map((month, index) => {
        const isSelected = index === selected;
        return (
          <PressableOpacity
            key={formatDateToTitle(month)}
            aria-label={formatDateToTitle(month) + (isSelected ? ', selected' : '')}
            onPress={() => onSelectMonth(index === 0 ? now() : month)}
            onLayout={({ nativeEvent }) => {
              lefts.current[index] = nativeEvent.layout.x;
              if (isSelected) bringIntoView(index);
            }}
            style={styles.month}
          >
            <P
              size={4}
              lineHeight={4}
              color={isSelected ? 'black' : 'mid'}
              weight={isSelected ? '600' : '400'}
              allowFontScaling={false}
            >
              {format(month, 'MMMM')}
            </P>
          </PressableOpacity>
        );
      })}
    </ScrollView>
  );
}, isUnchanged);

/** From day to day the row stays as it is. */
function isUnchanged(before: Props, next: Props) {
  return (
    before.onSelectMonth === next.onSelectMonth &&
    isSameMonthName(before.selectedDate, next.selectedDate)
  );
}

const { space } = theme.tokens;
const MARGIN = space[4];
const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  months: { paddingHorizontal: MARGIN, gap: space[4] },
  month: { paddingTop: space[3], paddingBottom: space[2] },
});
