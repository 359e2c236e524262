import { CancelAppointmentDocument } from '@/api/generated/CancelAppointment';
import { activeRouteName } from '@/core/stores';
import { useConfirmedWrite } from '@/core/writes/useConfirmedWrite';
import type { JobRecord } from '../job';
import { identifyJob } from '../jobEvents';
import { refreshJob } from './refreshJob';
import { staleAfter } from './staleAfter';

const question = {
  title: 'Reset booking',
  message: 'Are you sure you want to reset existing booking details?',
  no: 'Dismiss',
  yes: 'OK',
  isFinal: true,
};

/** Takes a booking back: the job stays, without a day. */
export function useResetBooking(job: Pick<JobRecord, 'id' | 'type'>) {
  return useConfirmedWrite(CancelAppointmentDocument, question, {
    failure: 'Could not reset the booking',
    async findMade(_variables, _before, client) {
      const appointment = (await refreshJob(job.id, client))?.appointment;
      return appointment && !appointment.windowStart ? {} : undefined;
    },
    refetch: staleAfter.booked,
    event: () => [
      'Job Booking Cancelled',
      { ...identifyJob(job), selected_screen_name: activeRouteName() },
    ],
  });
}
