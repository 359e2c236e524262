import { addYears } from 'date-fns/addYears';
import { useCallback, useMemo } from 'react';
import { FlatList, type ListViewToken } from 'react-native';
import { useTradespersonCreatedAt } from '@/api/generated/TradespersonCreatedAt';
import { parseISO, startOfDay } from '@/core/time/dates';
import { now } from '@/device/clock';
import { useGetUnavailableDates } from '../useGetUnavailableDates';
import { DAY_HEIGHT } from '../week/Day';
import { MonthlyCalendarWeek, type DayChoice } from './MonthlyCalendarWeek';
import { generateMonthCalendarMatrix, getCurrentHeader } from './months';

const HALF_IN_SIGHT = { itemVisiblePercentThreshold: 50 };
const EARLIEST = parseISO('2020-01-01');

type Props = DayChoice & {
  /** Tells the month at the top of the list whenever another one gets there. */
  onMonth?(title: string): void;
};

/** All months since the engineer joined and two years ahead; it opens at the current one. */
export function MonthlyCalendar({ onMonth, ...choice }: Props) {
  const createdAt = useTradespersonCreatedAt().data?.tradesperson?.createdAt;
  const { calendar2DArray, rowToMonthMap, rowOfCurrentMonthStart } = useMemo(() => {
    const start = createdAt ? startOfDay(parseISO(createdAt)) : EARLIEST;
    return generateMonthCalendarMatrix(start, addYears(now(), 2), now());
  }, [createdAt]);
  const unavailableDateRanges = useGetUnavailableDates('cache-and-network');

  const tellMonth = useCallback(
    ({ viewableItems }: { viewableItems: ListViewToken[] }) =>
      onMonth?.(getCurrentHeader(viewableItems, rowToMonthMap, now())),
    [onMonth, rowToMonthMap],
  );

  return (
    <FlatList
      // With other months above it, the list finds the current one again.
      key={createdAt}
      data={calendar2DArray}
      keyExtractor={(_, row) => String(row)}
      renderItem={({ item }) => (
        <MonthlyCalendarWeek
          week={item}
          unavailableDateRanges={unavailableDateRanges}
          {...choice}
        />
      )}
      getItemLayout={(_, index) => ({ index, length: DAY_HEIGHT, offset: index * DAY_HEIGHT })}
      initialScrollIndex={rowOfCurrentMonthStart}
      initialNumToRender={15}
      maxToRenderPerBatch={5}
      windowSize={1.5}
      removeClippedSubviews
      onViewableItemsChanged={tellMonth}
      viewabilityConfig={HALF_IN_SIGHT}
    />
  );
}
