import { StyleSheet, View } from 'react-native';
import { useSelection } from '@/core/lists/useSelection';
import { useNavigation } from '@/core/navigation/useNavigation';
import { trackEvent } from '@/core/services/analytics';
import { mainToasts } from '@/core/toast';
import { saysYes, type Question } from '@/core/writes/saysYes';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { useDeclineJobs } from '@/jobs/actions/manyJobs';
import { Screen } from '@/ui/frame/Screen';
import { BulkActionPanel } from '@/ui/kit/BulkActionPanel';
import { Icon } from '@/ui/kit/Icon';
import { InfoBox } from '@/ui/kit/InfoBox';
import { P, Strong } from '@/ui/kit/P';
import { theme } from '@/ui/theme';
import { FAILURE, ServiceList } from './ServiceList';
import { useServices } from './useServices';

/** Before Autobook is set up: the partner gets back what the engineer doesn't want. */
export function DeclineJobsScreen() {
  const { navigate, rawNavigation } = useNavigation();
  const query = useServices();
  const services = query.data ?? [];
  const selection = useSelection(services.map(({ id }) => id));
  const [decline, isDeclining] = useDeclineJobs(services, 'Jobs successfully declined');

  const goOn = () => navigate('AutobookingDriveTimeLimit');
  const [press] = useAsyncAction(async () => {
    const chosen = services.filter(({ id }) => selection.ids.includes(id));
    if (chosen.length === 0)
      return mainToasts.showToast('Select at least 1 job to Decline.', { mode: 'error' });
    if (!(await saysYes(question))) return selection.clear();

    const selectedJobs = chosen.map(({ jobId }) => jobId);
    const numSelected = selectedJobs.length;
    trackEvent('onboarding-decline-jobs', { action: 'Decline', selectedJobs, numSelected });
    if ((await decline(chosen)) && rawNavigation.isFocused()) goOn();
  });

  return (
    <Screen
      title="Decline Jobs"
      back
      actions={[{ title: 'Skip', testID: 'skip', onPress: goOn }]}
      body="list"
      // What is known of the list may be old: nobody chooses from it yet.
      query={{ ...query, data: query.loading ? undefined : query.data }}
      failure={FAILURE}
      busy={isDeclining}
      footer={
        services.length > 0 && (
          <BulkActionPanel
            selectedCount={selection.ids.length}
            actions={[{ title: 'Decline', onAction: press, isBusy: isDeclining }]}
          />
        )
      }
      testID="decline-jobs-screen"
    >
      {() => (
        <ServiceList
          query={query}
          isSelected={({ id }) => selection.isSelected(id)}
          onSelect={selection.toggle}
          intro={
            <View style={styles.intro}>
              <InfoBox icon={<Icon name="crossCircle" color="error" />}>
                <P>
                  First, select the jobs you don’t want to do and tap<Strong> ‘Decline’</Strong>.
                  These will be sent back to Brightwell Cover.
                </P>
              </InfoBox>
            </View>
          }
        />
      )}
    </Screen>
  );
}

const question: Question = {
  title: 'Decline',
  message:
    'Are you sure you want to decline these jobs? These will be sent back to Brightwell Cover.',
  no: 'Cancel',
  yes: 'OK',
};

const { space } = theme.tokens;
const styles = StyleSheet.create({
  intro: { marginHorizontal: space[4], marginBottom: space[2] },
});
