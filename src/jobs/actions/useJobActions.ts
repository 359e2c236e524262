import { CancelAppointmentDocument } from '@/api/generated/CancelAppointment';
import { useNavigation } from '@/core/navigation/useNavigation';
import { activeRouteName } from '@/core/stores';
import { useConfirmedWrite } from '@/core/writes/useConfirmedWrite';
import { getFullAddress } from '@/customers/addresses';
import { openMaps } from '@/device/maps';
import type { JobRecord } from '../job';
import type { JobActionName } from '../jobActions';
import { identifyJob } from '../jobEvents';
import type { JobView } from '../jobView';
import { refreshJob, staleAfter } from './jobWrites';
import { useDeclineJob, useDeleteJob } from './removeJob';
import { useAutobookJob } from './useAutobookJob';
import { useSubmitForNoAccessFlow } from './useSubmitForNoAccessFlow';

export type SheetName = Extract<
  JobActionName,
  'Call' | 'SMS' | 'DurationAndStart' | 'StartTime' | 'Duration'
>;

type Options = {
  appointmentId?: string;
  noAccessCallAttempts?: number;
  /** The job was declined or deleted: who shows only this job goes back. */
  onRemoved?(): void;
  openSheet(name: SheetName): void;
};

type Doing = { onPress(): void; busy?: boolean };

/** What a press on each action does with the job. */
export function useJobActions(view: JobView, options: Options): Record<JobActionName, Doing> {
  const { job, appointment, primaryContact } = view;
  const { appointmentId = view.appointmentId ?? '', noAccessCallAttempts = 3, openSheet } = options;
  const { navigate, push } = useNavigation();

  const outcome = { onComplete: options.onRemoved };
  const [decline, isDeclining] = useDeclineJob(job, outcome);
  const [remove, isDeleting] = useDeleteJob(job, outcome);
  const [reportNoAccess, isReporting] = useSubmitForNoAccessFlow(noAccessCallAttempts);
  const [resetBooking, isResetting] = useResetBooking(job);
  const [autobook, isAutobooking] = useAutobookJob(job.id, {
    appointmentID: appointmentId,
    canBeAutobooked: appointment?.canBeAutobooked,
  });
  const sheet = (name: SheetName) => ({ onPress: () => openSheet(name) });

  return {
    Book: { onPress: () => navigate('JobBooking', { jobId: job.id }) },
    Reschedule: { onPress: () => navigate('RescheduleBooking', { appointmentId }) },
    Reset: { onPress: () => void resetBooking({ appointmentId }), busy: isResetting },
    Autobook: { onPress: () => void autobook(), busy: isAutobooking },
    NoAccess: { onPress: () => void reportNoAccess([job.id]), busy: isReporting },
    Decline: { onPress: () => void decline(), busy: isDeclining },
    Delete: { onPress: () => void remove(), busy: isDeleting },

    Call: sheet('Call'),
    SMS: sheet('SMS'),
    DurationAndStart: sheet('DurationAndStart'),
    StartTime: sheet('StartTime'),
    Duration: sheet('Duration'),

    ContactInfo: {
      onPress: () => push('ContactDetails', { customerId: primaryContact?.customerId ?? '' }),
    },
    Directions: { onPress: () => void openMaps(getFullAddress(job.address)) },
  };
}

const resetQuestion = {
  title: 'Reset booking',
  message: 'Are you sure you want to reset existing booking details?',
  no: 'Dismiss',
  yes: 'OK',
  isFinal: true,
};

/** Takes a booking back: the job stays, without a day. */
function useResetBooking(job: Pick<JobRecord, 'id' | 'type'>) {
  return useConfirmedWrite(CancelAppointmentDocument, resetQuestion, {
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
