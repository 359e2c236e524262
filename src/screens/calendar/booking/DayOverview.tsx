import type { Ref } from 'react';
import type { View } from 'react-native';
import type { JobWindow } from '@/jobs/job';
import { CalendarTimeSlot } from '../day/CalendarTimeSlot';
import { BookedJobCard, BookingJobCard } from './jobCards';
import type { BookingWindow } from './useBookingDaySlots';

type Props = {
  windows: BookingWindow[];
  jobId: string;
  selectedSlot?: string;
  selectedWindow?: JobWindow;
  jobRef: Ref<View>;
};

/** The chosen day as it will be: its jobs, with this one in the chosen slot. */
export function DayOverview({ windows, jobId, selectedSlot, selectedWindow, jobRef }: Props) {
  return windows.map(({ timeFrame, rating, jobIds }) => {
    const isChosen = timeFrame === selectedSlot?.toLowerCase();
    const jobsCount = jobIds.length + Number(isChosen);
    return (
      <CalendarTimeSlot key={timeFrame} timeFrame={timeFrame} rating={rating} jobsCount={jobsCount}>
        {isChosen && <BookingJobCard ref={jobRef} jobId={jobId} window={selectedWindow} />}
        {jobIds.map((id) => (
          <BookedJobCard key={id} jobId={id} />
        ))}
      </CalendarTimeSlot>
    );
  });
}
