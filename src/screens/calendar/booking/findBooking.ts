import type { ApolloClient } from '@apollo/client';
import type { ScheduleAppointment, ScheduleAppointmentVariables } from '@/api/types';
import { refreshJob } from '@/jobs/actions/refreshJob';

/** Whether a booking stands whose answer got lost. */
export async function findBooking(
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
