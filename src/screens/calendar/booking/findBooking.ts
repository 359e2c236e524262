import type { ApolloClient } from '@apollo/client';
import { JobCardDetailsDocument } from '@/api';
import type { ScheduleAppointment, ScheduleAppointmentVariables } from '@/api/types';

/** Whether a booking stands whose answer got lost. The job's cards hear the truth either way. */
export async function findBooking(
  jobId: string,
  { startDateTime }: ScheduleAppointmentVariables,
  client: ApolloClient,
): Promise<ScheduleAppointment | undefined> {
  const { data } = await client.query({
    query: JobCardDetailsDocument,
    variables: { id: jobId },
    fetchPolicy: 'network-only',
  });
  const appointment = data?.appointment;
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
