import { useCallback } from 'react';
import { useAppointmentDetails } from '@/api/generated/AppointmentDetails';
import { useUnbookedAppointment } from '@/api/generated/UnbookedAppointment';
import { useParseQuery } from '@/api/queryResults';
import type { AppointmentDetails, UnbookedAppointment } from '@/api/types';

/** The job's appointment, as long as it isn't booked. */
export function useAppointmentForJobDetails(jobId: string) {
  const parse = useCallback(
    ({ unbookedAppointment }: UnbookedAppointment) => {
      if (!unbookedAppointment) throw new Error(`No appointment exists for id ${jobId}`);
      return unbookedAppointment;
    },
    [jobId],
  );
  return useParseQuery(useUnbookedAppointment({ variables: { jobId } }), parse);
}

export function useAppointment(appointmentId: string) {
  const parse = useCallback(
    ({ appointment }: AppointmentDetails) => {
      if (!appointment) throw new Error(`No Appointment exists for id ${appointmentId}`);
      return appointment;
    },
    [appointmentId],
  );
  return useParseQuery(useAppointmentDetails({ variables: { appointmentId } }), parse);
}
