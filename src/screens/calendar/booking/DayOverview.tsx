import type { Ref } from 'react';
import type { View } from 'react-native';
import { CalendarTimeSlot } from '../day/CalendarTimeSlot';
import { BookedJobCard, BookingJobCard } from './jobCards';
import type { BookingWindow } from './useBookingDaySlots';

type Props = {
  windows: BookingWindow[];
  jobId: string;
  selectedSlot?: string;
  isReschedule: boolean;
  jobRef: Ref<View>;
};

/** The chosen day as it will be: its jobs, with this one in the chosen slot. */
export function DayOverview({ windows, selectedSlot, jobRef, ...job }: Props) {
  return windows.map(({ timeFrame, rating, jobIds }) => {
    const isChosen = timeFrame === selectedSlot?.toLowerCase();
    const jobsCount = jobIds.length + Number(isChosen);
    return (
      <CalendarTimeSlot key={timeFrame} timeFrame={timeFrame} rating={rating} jobsCount={jobsCount}>
        {isChosen && <BookingJobCard ref={jobRef} {...job} />}
        {jobIds.map((jobId) => (
          <BookedJobCard key={jobId} jobId={jobId} />
        ))}
      </CalendarTimeSlot>
    );
  });
}
