import { StyleSheet } from 'react-native';
import { useNavigateToJobs } from '@/core/navigation/partnerLists';
import { counted } from '@/ui/counted';
import { AlertWidget } from '@/ui/kit/AlertWidget';
import { Spinner } from '@/ui/kit/Spinner';
import { theme, type IconName } from '@/ui/theme';
import { useGetUnbookedCallouts } from './useInboxCounts';

/** Leads to the partner firm's jobs while repairs wait to be booked. */
export function UnbookedCalloutsBanner() {
  const { unbookedCallouts, partnerId, loading } = useGetUnbookedCallouts();
  const navigateToJobs = useNavigateToJobs();
  if (loading) return <Spinner />;
  if (unbookedCallouts === 0) return null;
  return (
    <UnbookedCalloutsAlertBanner
      text={counted(unbookedCallouts, 'Unbooked Callout')}
      onPress={() => navigateToJobs({ partnerId: partnerId ?? '' })}
    />
  );
}

type Props = { text: string; subText?: string; iconName?: IconName; onPress(): void };

const UnbookedCalloutsAlertBanner = ({
  subText = 'Tap to review',
  iconName = 'alert',
  ...alert
}: Props) => (
  <AlertWidget
    {...alert}
    subText={subText}
    iconName={iconName}
    subTextColor="black"
    style={styles}
  />
);

const { tagMessage } = theme.tokens.colors;
const styles = StyleSheet.create({
  container: { backgroundColor: tagMessage.orange },
  iconContainer: { width: 50, height: 50, backgroundColor: tagMessage.bronze },
});
