import { useCallback } from 'react';
import { useBookingDay, useParseQuery } from '@/api';
import type { BookingDay } from '@/api/types';
import { useConfiguration } from '@/core/configuration';
import { bookingDayVariables, parseBookingDay } from '../bookingDay';

export type BookingWindow = ReturnType<typeof parseBookingDay>[number];

/** The chosen day's windows: what is booked there, and how well the appointment would fit. */
export function useBookingDaySlots(day: Date, jobId: string, appointmentId: string) {
  const { dailySlotShape } = useConfiguration();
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
  return useParseQuery(query, parse);
}
