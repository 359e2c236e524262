import type { LayoutChangeEvent } from 'react-native';
import { CalendarTimeSlot } from '../CalendarTimeSlot';
import { BookedJobCard, BookingJobCard } from './jobCards';
import type { BookingWindow } from './useBookingDaySlots';

type DayOverviewProps = {
  windows: BookingWindow[];
  jobId: string;
  selectedSlot?: string;
  isReschedule: boolean;
  /** Tells where in the day the job came to stand. */
  onPlaceJob(event: LayoutChangeEvent): void;
};

/** The chosen day as it will be: its jobs, with this one in the chosen slot. */
export function DayOverview({ windows, selectedSlot, onPlaceJob, ...job }: DayOverviewProps) {
  return windows.map(({ timeFrame, rating, jobIds }) => {
    const isChosen = timeFrame === selectedSlot?.toLowerCase();
    const jobsCount = jobIds.length + Number(isChosen);
    return (
      <CalendarTimeSlot key={timeFrame} {...{ timeFrame, rating, jobsCount }}>
        {isChosen && <BookingJobCard {...job} onLayout={onPlaceJob} />}
        {jobIds.map((jobId) => (
          <BookedJobCard key={jobId} jobId={jobId} />
        ))}
      </CalendarTimeSlot>
    );
  });
}
