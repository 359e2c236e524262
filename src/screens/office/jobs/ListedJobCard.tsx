import type { ComponentProps } from 'react';
import { PaginatedJobsDocument } from '@/api/generated/PaginatedJobs';
import type { PaginatedJobsVariables } from '@/api/types';
import { byPage } from '@/core/lists/listSource';
import { CalendarJobDetailsCard } from '@/jobs/cards/CalendarJobDetailsCard';
import { NoJobsToDisplayIcon } from '@/ui/kit/NoJobsToDisplayIcon';
import { P } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';

export const jobsSource = (asked: Omit<PaginatedJobsVariables, 'paging'>) =>
  byPage(PaginatedJobsDocument, asked, (data) => data.tradesperson?.paginatedJobs);

type Props = Pick<
  ComponentProps<typeof CalendarJobDetailsCard>,
  'hideActionList' | 'onPress' | 'shouldNavigateOnPress'
> & {
  job: { id: string; appointmentId?: string | null };
};

/** A job among many: with its day, and what can be done with it now. */
export const ListedJobCard = ({ job, ...card }: Props) => (
  <CalendarJobDetailsCard
    jobId={job.id}
    appointmentId={job.appointmentId ?? undefined}
    hideMissing
    shouldShowBookingDate
    shouldShowStatusName={false}
    shouldIgnoreJobCategoryForCallAction={false}
    {...card}
  />
);

export const NoJobs = () => (
  <Stack spaceBetween={8}>
    <NoJobsToDisplayIcon />
    <P align="center">There are no jobs to display</P>
  </Stack>
);
