import { StyleSheet, View } from 'react-native';
import { useSelection } from '@/core/lists/useSelection';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useToast } from '@/core/toast';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { useAutobookJobs, useDeclineJobs } from '@/jobs/actions/manyJobs';
import { ModalScreen } from '@/ui/frame/ModalScreen';
import { CTAButton } from '@/ui/kit/CTAButton';
import { InfoCard } from '@/ui/kit/InfoCard';
import { FAILURE, ServiceList } from './ServiceList';
import type { Service } from './services';
import { useServices } from './useServices';

/** For whoever knows Autobook: many jobs go to it, or back to the partner, at one press. */
export function BulkSendToAutoBookScreen() {
  const { navigate } = useNavigation();
  const query = useServices();
  const services = query.data ?? [];
  const ids = services.map(({ id }) => id);
  const selection = useSelection(ids);
  const isAllSelected = selection.ids.length === ids.length;

  return (
    <ModalScreen
      title={`${selection.ids.length} of ${ids.length} Selected`}
      action={{
        title: isAllSelected ? 'Clear All' : 'Select All',
        onPress: () => selection.toggle(...ids),
      }}
      background="grey"
      body="fixed"
      query={query}
      failure={FAILURE}
      footer={
        <Actions
          services={services}
          chosen={services.filter(({ id }) => selection.ids.includes(id))}
        />
      }
    >
      {() => (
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
      )}
    </ModalScreen>
  );
}

function Actions({ services, chosen }: { services: Service[]; chosen: Service[] }) {
  const { goBack } = useNavigation();
  const { showToast } = useToast();
  const [decline, isDeclining] = useDeclineJobs(services, 'Jobs declined successfully');
  const [autobook, isSending] = useAutobookJobs(services, {
    success: 'Jobs sent to autobook successfully',
    failure: 'Could not send jobs to autobook',
  });
  // Both act on the same jobs: one waits for the other.
  const [press] = useAsyncAction(
    async (send: (jobs: Service[]) => Promise<unknown>, missing: string) => {
      if (chosen.length === 0) showToast(missing, { mode: 'error' });
      else if (await send(chosen)) goBack();
    },
  );

  return (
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
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', justifyContent: 'space-between' },
});
