import { useConfiguration } from '@/core/configuration';
import { useNavigation } from '@/core/navigation/useNavigation';
import { JobActionList } from '@/jobs/actions/JobActionList';
import { formatBookingDateTime } from '@/jobs/bookingTime';
import { appointmentActions } from '@/jobs/jobActions';
import { ActionCard } from '@/ui/kit/ActionCard';
import type { JobDetails } from '../useJobInfoScreenData';

/** When the job is booked, and the way to book it. */
export function AppointmentCard({ data }: { data: JobDetails }) {
  const { job, jobCategory, isComplete, isBooked, appointmentId } = data;
  const { navigate, goBack } = useNavigation();
  const { dailySlotShape } = useConfiguration();
  const actions = appointmentActions[jobCategory];

  const book = () =>
    isBooked && appointmentId
      ? navigate('RescheduleBooking', { appointmentId })
      : navigate('JobBooking', { jobId: job.id });

  return (
    <ActionCard
      title="Appointment"
      testID="tapToBook"
      leftIcon="calendar"
      icon="arrowRight"
      label={formatBookingDateTime('appointmentCard', { ...job, dailySlotShape })}
      placeholder={isComplete ? 'Not booked' : 'Tap to book'}
      disabled={isComplete}
      onPress={book}
      actionList={
        actions.length > 0 && (
          <JobActionList view={data} actions={actions} fontSize="small" onRemoved={goBack} />
        )
      }
    />
  );
}
