import { useCallback } from 'react';
import { useBookingDay } from '@/api/generated/BookingDay';
import { useParseQuery } from '@/api/queryResults';
import type { Query } from '@/api/queryResults';
import type { BookingDay } from '@/api/types';
import { useConfiguration } from '@/core/configuration';
import { bookingDayVariables, parseBookingDay } from './dayToBook';

export type BookingWindow = ReturnType<typeof parseBookingDay>[number];

/** The chosen day's windows: what is booked there, and how well the appointment would fit. */
export function useBookingDaySlots(
  day: Date,
  jobId: string,
  appointmentId: string,
): Query<BookingWindow[]> {
  const { dailySlotShape, isReady, error, refetch } = useConfiguration();
  const variables = bookingDayVariables(day, appointmentId, dailySlotShape);
  const query = useBookingDay({
    variables: variables!,
    skip: !variables,
    fetchPolicy: 'cache-and-network',
  });

  const parse = useCallback(
    (data: BookingDay) => parseBookingDay(data, day, dailySlotShape, jobId),
    [day, dailySlotShape, jobId],
  );
  const windows = useParseQuery(query, parse);
  // Without the configured hours there are no slots to ask about.
  return isReady ? windows : { data: undefined, loading: true, error, refetch };
}
