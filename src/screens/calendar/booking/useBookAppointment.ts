import { useApolloClient } from '@apollo/client/react';
import { parseISO } from 'date-fns/parseISO';
import { ScheduleAppointmentDocument } from '@/api';
import type { JobCardDetails } from '@/api/types';
import { gatewayErrors } from '@/core/data/gatewayErrors';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAsyncAction } from '@/core/useAsyncAction';
import { useWrite } from '@/core/useWrite';
import { staleAfter } from '@/jobs/actions/staleAfter';
import { trackJobBooked } from '@/jobs/jobEvents';
import type { JobView } from '@/jobs/jobView';
import { findBooking } from './findBooking';
import { askToNotifyCustomer } from './notifyCustomer';
import { refreshCalendar } from './refreshCalendar';

export type BookedJob = JobView<NonNullable<JobCardDetails['job']>>;

type Booking = {
  appointment: { id: string; showNotifyCustomerPromptOnManualBooking?: boolean | null };
  view: BookedJob;
  startDatetime: Date;
  endDatetime: Date;
};

/** Books an appointment or moves its booking, then leads back. A second press waits for the first. */
export function useBookAppointment(jobId: string, parentScreen?: string) {
  const client = useApolloClient();
  const { goBack } = useNavigation();

  const [schedule, busy] = useWrite(ScheduleAppointmentDocument, {
    success: 'Job successfully booked',
    failure: (error) =>
      gatewayErrors(error).length > 0
        ? 'Failed to save appointment'
        : 'Connection lost. Please confirm the booking again.',
    findMade: (booking) => findBooking(jobId, booking, client),
    refetch: staleAfter.booked,
  });

  const [bookAppointment] = useAsyncAction(
    async ({ appointment, view, startDatetime, endDatetime }: Booking) => {
      const { job, primaryContact, fulfillmentWindow } = view;
      const mayNotify =
        !job.isPrivateJob && appointment.showNotifyCustomerPromptOnManualBooking;
      const bookingCommsEnabled = mayNotify ? await askToNotifyCustomer(primaryContact) : false;
      if (bookingCommsEnabled === undefined) return;

      const window = {
        startDateTime: startDatetime.toISOString(),
        endDateTime: endDatetime.toISOString(),
      };
      const isBooked = await schedule({
        appointmentId: appointment.id,
        // Without a contact the gateway refuses the booking.
        contactId: primaryContact?.id ?? '',
        ...window,
        bookingCommsEnabled,
      });
      if (!isBooked) return;

      const before = fulfillmentWindow?.startDateTime;
      refreshCalendar(client, [startDatetime, ...(before ? [parseISO(before)] : [])]);
      trackJobBooked(job, window, parentScreen, Boolean(before));
      goBack();
    },
  );

  return [bookAppointment, busy] as const;
}
