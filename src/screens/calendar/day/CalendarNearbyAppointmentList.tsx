import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useNearbyUnbookedAppointments } from '@/api/generated/NearbyUnbookedAppointments';
import { useParseQuery } from '@/api/queryResults';
import { useRefetchOnFocus } from '@/core/data/useRefetchOnFocus';
import { trackEvent } from '@/core/services/analytics';
import { CalendarJobDetailsCard } from '@/jobs/cards/CalendarJobDetailsCard';
import { NestedListContainer } from '@/ui/kit/NestedListContainer';
import { palette } from '@/ui/theme/palette';
import { getAnalyticsProps, parseNearbyAppointments } from './dayRows';

const ACTIONS = {
  actions: { canCall: true, canDecline: true, canBook: true },
  colors: { color: 'action', labelColor: 'action' },
} as const;

/** Unbooked jobs close to where the engineer will be anyway, folded away under their number. */
export function CalendarNearbyAppointmentList({ appointmentIds }: { appointmentIds: string[] }) {
  const query = useNearbyUnbookedAppointments({
    variables: { nearTo: appointmentIds },
    // Others may have taken a job meanwhile.
    fetchPolicy: 'cache-and-network',
    sparing: true,
  });
  useRefetchOnFocus(query);
  const { data: appointments = none } = useParseQuery(query, parseNearbyAppointments);

  useEffect(() => {
    if (appointments.length > 0)
      trackEvent('Nearby jobs available', getAnalyticsProps(appointments));
  }, [appointments]);

  if (appointments.length === 0) return null;
  return (
    <NestedListContainer
      title={`${appointments.length} Nearby Jobs`}
      isInitiallyCollapsed
      isNewDesign
      useIcon
      useArrows
      onToggleContent={(isCollapsed) => {
        if (!isCollapsed) trackEvent('Nearby jobs viewed', getAnalyticsProps(appointments));
      }}
    >
      {appointments.map(({ id, jobId }) => (
        <CalendarJobDetailsCard
          key={jobId}
          jobId={jobId!}
          appointmentId={id}
          jobStatus="Unbooked"
          greekColor="grey"
          hideMissing
          actionListOptions={ACTIONS}
          noShadow
          style={styles.card}
        />
      ))}
    </NestedListContainer>
  );
}

const none: ReturnType<typeof parseNearbyAppointments> = [];

// Paler than what is booked.
const styles = StyleSheet.create({ card: { backgroundColor: palette.translucentWhite } });
