import { StyleSheet, View } from 'react-native';
import { useSelection } from '@/core/lists/useSelection';
import { useNavigation } from '@/core/navigation/useNavigation';
import { trackEvent } from '@/core/services/analytics';
import { mainToasts } from '@/core/toast';
import { askToSkip, useTrackStep } from '@/core/tracks/useTrackStep';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { ask } from '@/device/ask';
import { useAutobookJobs } from '@/jobs/actions/manyJobs';
import { counted } from '@/ui/counted';
import { Screen } from '@/ui/frame/Screen';
import { BulkActionPanel } from '@/ui/kit/BulkActionPanel';
import { Icon } from '@/ui/kit/Icon';
import { InfoBox } from '@/ui/kit/InfoBox';
import { P, Strong } from '@/ui/kit/P';
import { theme } from '@/ui/theme';
import { FAILURE, ServiceList } from './ServiceList';
import type { Service } from './services';
import { useServices } from './useServices';

const LATER = 'at any time by selecting them in your unbooked jobs list.';
const EVENT = 'onboarding-autobook-appointments';

/** The end of Autobook's set-up: the first jobs go to it, unless the engineer takes some out. */
export function AutobookScreen() {
  const { rawNavigation } = useNavigation();
  const { complete, skip, busy: isLeaving } = useTrackStep();
  const query = useServices();
  const services = query.data ?? [];
  const takenOut = useSelection(services.map(({ id }) => id));
  const isSelected = (service: Service) => !isDisabled(service) && !takenOut.isSelected(service.id);
  const chosen = services.filter(isSelected);
  const [autobook, isSending] = useAutobookJobs(services, { failure: 'Could not autobook jobs' });

  const [press] = useAsyncAction(async () => {
    if (chosen.length === 0)
      return mainToasts.showToast('Select at least 1 job to Autobook.', { mode: 'error' });
    const selectedAppointments = chosen.map(({ id }) => id);
    trackEvent(EVENT, { action: 'Autobook', selectedAppointments, numSelected: chosen.length });

    const sent = await autobook(chosen);
    if (!sent) return;
    if (sent.failed.length === 0)
      await ask(
        'We’ll get them booked!',
        `You have ${counted(services.length - sent.changed.length, 'job')} left to book manually. You can do this ${LATER}`,
        [{ text: 'OK' }],
      );
    // Who went back meanwhile is still setting up.
    if (rawNavigation.isFocused()) await complete();
  });

  const [leave] = useAsyncAction(async () => {
    if (!(await askToSkip(`You can Autobook jobs ${LATER}`))) return;
    trackEvent(EVENT, { action: 'Skip' });
    await skip();
  });

  return (
    <Screen
      title="Send To Autobook"
      back
      actions={[{ title: 'Skip', onPress: leave, isBusy: isLeaving }]}
      body="list"
      query={query}
      failure={FAILURE}
      busy={isSending}
      footer={
        <BulkActionPanel
          selectedCount={chosen.length}
          actions={[
            {
              title: 'Autobook',
              testID: 'autobook-button',
              onAction: press,
              isBusy: isSending || isLeaving,
            },
          ]}
        />
      }
      testID="autobook-job-selection-screen"
    >
      {() => (
        <ServiceList
          query={query}
          isSelected={isSelected}
          isDisabled={isDisabled}
          onSelect={takenOut.toggle}
          intro={
            <View style={styles.intro}>
              <InfoBox icon={<Icon name="calendarChecked" color="action" />}>
                <P>
                  Now let's select some jobs to<Strong> send to autobook. </Strong>
                </P>
              </InfoBox>
            </View>
          }
        />
      )}
    </Screen>
  );
}

const isDisabled = ({ canBeAutobooked }: Service) => !canBeAutobooked;

const { space } = theme.tokens;
const styles = StyleSheet.create({
  intro: { marginHorizontal: space[4], marginBottom: space[2] },
});
