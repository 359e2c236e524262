import { useRouteParams } from '@/core/navigation/useRouteParams';
import { BookingScreenContainer } from './BookingScreenContainer';
import { useAppointment } from './useAppointmentToBook';

export function JobRescheduleScreen() {
  const { appointmentId } = useRouteParams('RescheduleBooking');
  const query = useAppointment(appointmentId);
  return <BookingScreenContainer query={query} isReschedule testID="screen-manualbooking" />;
}
