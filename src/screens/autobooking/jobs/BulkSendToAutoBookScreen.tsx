import { StyleSheet, View } from 'react-native';
import { useSelection } from '@/core/lists/useSelection';
import { useNavigation } from '@/core/navigation/useNavigation';
import { mainToasts } from '@/core/toast';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { useAutobookJobs, useDeclineJobs } from '@/jobs/actions/manyJobs';
import { BusyOverlay } from '@/ui/frame/BusyOverlay';
import { ModalScreen } from '@/ui/frame/ModalScreen';
import { CTAButton } from '@/ui/kit/CTAButton';
import { InfoCard } from '@/ui/kit/InfoCard';
import { FAILURE, ServiceList } from './ServiceList';
import type { Service } from './services';
import { useServices } from './useServices';

/** For whoever knows Autobook: many jobs go to it, or back to the partner, at one press. */
export function BulkSendToAutoBookScreen() {
  const { navigate, goBack } = useNavigation();
  const query = useServices();
  const services = query.data ?? [];
  const ids = services.map(({ id }) => id);
  const selection = useSelection(ids);
  const isAllSelected = selection.ids.length === ids.length;

  const [decline, isDeclining] = useDeclineJobs(services, 'Jobs declined successfully');
  const [autobook, isSending] = useAutobookJobs(services, {
    success: 'Jobs sent to autobook successfully',
    failure: 'Could not send jobs to autobook',
  });
  // Both act on the same jobs: one waits for the other.
  const [press, isBusy] = useAsyncAction(
    async (send: (jobs: Service[]) => Promise<unknown>, missing: string) => {
      const chosen = services.filter(({ id }) => selection.ids.includes(id));
      if (chosen.length === 0) mainToasts.showToast(missing, { mode: 'error' });
      else if (await send(chosen)) goBack();
    },
  );

  return (
    <ModalScreen
      title={`${selection.ids.length} of ${ids.length} Selected`}
      action={{
        title: isAllSelected ? 'Clear All' : 'Select All',
        onPress: () => selection.toggle(...ids),
        show: !isBusy,
      }}
      background="grey"
      body="fixed"
      query={query}
      failure={FAILURE}
      footer={
        <View style={styles.actions}>
          <CTAButton
            variant="destructive"
            width="inline"
            small
            busy={isDeclining}
            onPress={() => void press(decline, 'Select jobs to decline')}
          >
            Decline
          </CTAButton>
          <CTAButton
            variant="white"
            width="inline"
            small
            busy={isSending}
            onPress={() => void press(autobook, 'Select jobs to send to Autobook')}
          >
            Send to Autobook
          </CTAButton>
        </View>
      }
    >
      {() => (
        <View style={styles.list}>
          {/* A job that is ticked now would look as if it went along. */}
          <BusyOverlay busy={isBusy} />
          <ServiceList
            useNewJobCard
            query={query}
            isSelected={({ id }) => selection.isSelected(id)}
            isDisabled={({ canBeAutobooked }) => !canBeAutobooked}
            onSelect={selection.toggle}
            intro={
              <InfoCard
                infoText="Bulk select the jobs you want to send to Autobook or decline."
                linkText="Learn more about Autobook"
                // From there to a setting: this screen closes, too.
                onPress={() => navigate('AutobookEducationalModal', { popCount: 2 })}
              />
            }
          />
        </View>
      )}
    </ModalScreen>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  actions: { flexDirection: 'row', justifyContent: 'space-between' },
});
