import { useRouteParams } from '@/core/navigation/useRouteParams';
import { BookingScreenContainer } from './BookingScreenContainer';
import { useAppointmentForJobDetails } from './useAppointmentToBook';

export function JobBookingScreen() {
  const { jobId } = useRouteParams('JobBooking');
  const query = useAppointmentForJobDetails(jobId);
  return <BookingScreenContainer query={query} testID="new-job-booking-screen" />;
}
