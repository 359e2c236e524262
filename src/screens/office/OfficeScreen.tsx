import { StyleSheet } from 'react-native';
import { useFlag } from '@/core/flags/flags';
import { usePartners } from '@/core/partners/partners';
import { useCanDoPrivateJobs } from '@/core/session/AuthProvider';
import { usePJLaunchFlowTrainTracks } from '@/core/tracks/usePJLaunchFlowTrainTracks';
import { SettingsButton } from '@/ui/connected/SettingsButton';
import { Screen } from '@/ui/frame/Screen';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';
import { PrivateJobsInterest } from './offer/PrivateJobsInterest';
import { PartnerSection } from './PartnerSection';
import { PrivateJobsSection } from './PrivateJobsSection';
import { SaveTimeAutobooking } from './SaveTimeAutobooking';

/** The way to all jobs and papers, by whom the work is for. */
export function OfficeScreen() {
  usePJLaunchFlowTrainTracks();
  const canDoPrivateJobs = useCanDoPrivateJobs();
  const { partners = {}, statusQuery, ...allowed } = usePartners('cache-and-network');
  // Without a connection, what is known stays within reach.
  const query = statusQuery.data ? { ...statusQuery, error: undefined } : statusQuery;
  const { isBWCAllowed, isZRVAllowed, canDoBWCJobs, privatePartnerId } = allowed;

  return (
    <Screen
      title="Office"
      smallTitle={useFlag('smallScreenTitle')}
      left={<SettingsButton />}
      scrollTestID="screen-office"
      query={query}
      failure="Failed to load your partners"
    >
      {() => (
        <>
          <Stack spaceBetween={3} spaceBefore={3} spaceAfter={8} style={styles.sections}>
            {isBWCAllowed && <SaveTimeAutobooking origin="office screen" />}
            {partners.bwc && (
              <PartnerSection
                label="BWC"
                partner={partners.bwc}
                isAllowed={isBWCAllowed}
                iconColor="orange"
              />
            )}
            {partners.zrv && isZRVAllowed && (
              <PartnerSection label="Zervio" partner={partners.zrv} iconColor="lightBlue" />
            )}
            {canDoPrivateJobs && privatePartnerId && (
              <PrivateJobsSection privatePartnerId={privatePartnerId} hasHeading={canDoBWCJobs} />
            )}
          </Stack>
          <PrivateJobsInterest />
        </>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({ sections: { marginHorizontal: theme.tokens.space[4] } });
