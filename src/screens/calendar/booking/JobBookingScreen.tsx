import { useCallback } from 'react';
import { useAppointmentDetails } from '@/api/generated/AppointmentDetails';
import { useUnbookedAppointment } from '@/api/generated/UnbookedAppointment';
import { useParseQuery } from '@/api/queryResults';
import type { AppointmentDetails, UnbookedAppointment } from '@/api/types';
import { useRouteParams } from '@/core/navigation/useNavigation';
import { BookingScreenContainer } from './BookingScreenContainer';

export function JobBookingScreen() {
  const { jobId } = useRouteParams('JobBooking');
  const query = useAppointmentForJobDetails(jobId);
  return <BookingScreenContainer query={query} jobId={jobId} testID="new-job-booking-screen" />;
}

export function JobRescheduleScreen() {
  const { appointmentId } = useRouteParams('RescheduleBooking');
  const query = useAppointment(appointmentId);
  return <BookingScreenContainer query={query} isReschedule testID="screen-manualbooking" />;
}

/** The job's appointment, as long as it isn't booked. */
function useAppointmentForJobDetails(jobId: string) {
  const parse = useCallback(
    ({ unbookedAppointment }: UnbookedAppointment) => {
      if (!unbookedAppointment) throw new Error(`No appointment exists for id ${jobId}`);
      return unbookedAppointment;
    },
    [jobId],
  );
  return useParseQuery(useUnbookedAppointment({ variables: { jobId } }), parse);
}

function useAppointment(appointmentId: string) {
  const parse = useCallback(
    ({ appointment }: AppointmentDetails) => {
      if (!appointment) throw new Error(`No Appointment exists for id ${appointmentId}`);
      return appointment;
    },
    [appointmentId],
  );
  return useParseQuery(useAppointmentDetails({ variables: { appointmentId } }), parse);
}
