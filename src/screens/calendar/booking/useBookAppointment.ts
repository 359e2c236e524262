import type { ApolloClient } from '@apollo/client';
import { CalendarJobsDocument } from '@/api/generated/CalendarJobs';
import { ScheduleAppointmentDocument } from '@/api/generated/ScheduleAppointment';
import type { ScheduleAppointment, ScheduleAppointmentVariables } from '@/api/types';
import { useDataClient } from '@/core/data/client';
import { gatewayErrors } from '@/core/data/gatewayErrors';
import { triggerFeedbackRequest } from '@/core/feedback/requests';
import { useNavigation } from '@/core/navigation/useNavigation';
import { whenInFront } from '@/core/navigation/whenInFront';
import { parseISO } from '@/core/time/dates';
import { mainToasts } from '@/core/toast';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { useWrite } from '@/core/writes/useWrite';
import { hasContactDetails, type Reachable } from '@/customers/phoneNumbers';
import { ask } from '@/device/ask';
import { now } from '@/device/clock';
import { errorReporter } from '@/device/errorReporter';
import { createErrorClass } from '@/device/errors';
import { refreshJob, staleAfter } from '@/jobs/actions/jobWrites';
import { trackJobBooked } from '@/jobs/jobEvents';
import type { JobView } from '@/jobs/jobView';
import { weekVariables } from '../week/weeks';

const AppointmentBookingError = createErrorClass('AppointmentBookingError');

export type AppointmentToBook = {
  id: string;
  jobId: string;
  showNotifyCustomerPromptOnManualBooking?: boolean | null;
};

type Booking = {
  appointment: AppointmentToBook;
  view: JobView;
  window: { startDateTime: string; endDateTime: string };
};

/** Books a job or moves its booking, then leads back. A second press waits for the first. */
export function useBookAppointment(jobId: string, previousScreen: string, onOver: () => void) {
  const client = useDataClient();
  const { goBack, rawNavigation } = useNavigation();

  const [schedule, busy] = useWrite(ScheduleAppointmentDocument, {
    success: 'Job successfully booked',
    failure: (error) =>
      gatewayErrors(error).length > 0
        ? 'Failed to save appointment'
        : 'Connection lost. Please confirm the booking again.',
    reportAs: (error) => AppointmentBookingError.from(error, 'Failed to save appointment'),
    findMade: (booking, _before, client) => findBooking(jobId, booking, client),
    refetch: staleAfter.booked,
  });

  const [bookAppointment] = useAsyncAction(async ({ appointment, view, window }: Booking) => {
    const { job, primaryContact, fulfillmentWindow } = view;
    const isAsked = !job.isPrivateJob && appointment.showNotifyCustomerPromptOnManualBooking;
    // The phone may have lain there since the slot was chosen, or while the question was open.
    const isOver = () => parseISO(window.endDateTime) < now();
    const bookingCommsEnabled =
      isAsked && !isOver() ? await askToNotifyCustomer(primaryContact) : false;
    if (bookingCommsEnabled === undefined) return;
    if (isOver()) {
      mainToasts.showToast('This slot is over', { mode: 'error' });
      return onOver();
    }

    const answer = await schedule({
      appointmentId: appointment.id,
      // The gateway refuses a booking without a contact.
      contactId: primaryContact?.id as string,
      ...window,
      bookingCommsEnabled,
    });
    if (!answer) return;

    const before = fulfillmentWindow?.startDateTime;
    refreshWeeks(client, before ? [before, window.startDateTime] : [window.startDateTime]);
    trackJobBooked(job, window, previousScreen, Boolean(before));
    void triggerFeedbackRequest('jobs', client);
    whenInFront(rawNavigation, goBack);
  });

  return [bookAppointment, busy] as const;
}

/** Also weeks that no screen shows now: the calendar first shows what it last knew of them. */
function refreshWeeks(client: ApolloClient, dates: string[]) {
  const answers = dates.map((date) =>
    client.query({
      query: CalendarJobsDocument,
      variables: weekVariables(parseISO(date)),
      fetchPolicy: 'network-only',
    }),
  );
  Promise.all(answers).catch(errorReporter.captureException);
}

/**
 * Whether the gateway tells the customer of the booking. Nothing when the engineer turned away from
 * the question: then nothing is booked.
 */
async function askToNotifyCustomer(contact: Reachable | undefined) {
  if (!hasContactDetails(contact)) {
    const answer = await ask(
      'Confirm booking',
      'No email or mobile number available for this customer. Please call them to confirm the booking.',
    );
    return answer < 0 ? undefined : false;
  }
  const answer = await ask(
    'Notify customer?',
    'Would you like to notify your customer of this booking?',
    [{ text: 'No', style: 'destructive' }, { text: 'Yes' }],
  );
  return answer < 0 ? undefined : answer === 1;
}

/** Whether a booking stands whose answer got lost. */
async function findBooking(
  jobId: string,
  { startDateTime }: ScheduleAppointmentVariables,
  client: ApolloClient,
): Promise<ScheduleAppointment | undefined> {
  const appointment = (await refreshJob(jobId, client))?.appointment;
  const isBooked = Date.parse(appointment?.windowStart ?? '') === Date.parse(startDateTime);
  if (!appointment || !isBooked) return undefined;
  return {
    scheduleAppointment: {
      __typename: 'ScheduleAppointmentResult',
      appointment,
      changedDays: [],
    },
  };
}
