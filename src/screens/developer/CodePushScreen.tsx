import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useObservedState } from '@/core/react/observe';
import { restartWasTriggered } from '@/core/stores';
import { mainToasts } from '@/core/toast';
import { DATE_LAST_USED_APP_KEY } from '@/core/version/newVersion';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { clipboard } from '@/device/clipboard';
import { updates, useUpdateStatus } from '@/device/updates';
import { UpdatePill } from '@/ui/frame/UpdatePill';
import { CTAButton } from '@/ui/kit/CTAButton';
import { Heading1, Heading3 } from '@/ui/kit/Heading';
import { Input } from '@/ui/kit/Input';
import { P } from '@/ui/kit/P';
import { StoredDates } from './StoredDates';
import { StateWord, ToolPage } from './ToolPage';

const dates = [{ key: DATE_LAST_USED_APP_KEY, label: 'Last used', name: 'last used date' }];

/** Where updates over the air stand, and every way to start one by hand. */
export function CodePushScreen() {
  const { status } = useUpdateStatus();
  const hasRestarted = useObservedState(restartWasTriggered);
  const [running, setRunning] = useState(updates.running);
  const [key, setKey] = useState('');
  const isWaiting = status === 'UPDATE_INSTALLED';

  const [copyKey] = useAsyncAction(async () => {
    await clipboard.copy(running?.channel ?? '');
    mainToasts.showToast('Deployment key copied to clipboard', { mode: 'success' });
  });
  const [sync] = useAsyncAction(updates.syncNow);
  const [restart] = useAsyncAction(updates.restart);

  return (
    <ToolPage testID="screen-login">
      <View style={styles.status}>
        <DeveloperUpdateStatusWidget />
      </View>
      <Heading1>CodePush Version</Heading1>
      <CTAButton onPress={() => setRunning(updates.running)}>Refresh update metadata</CTAButton>
      <CTAButton onPress={copyKey}>Copy to clipboard deploymentKey</CTAButton>
      <Heading3>Update metadata:</Heading3>
      <P>appVersion: {running?.version}</P>
      <P>deploymentKey: {running?.channel}</P>
      <P>updateId: {running?.updateId}</P>
      <P>createdAt: {running?.createdAt?.toISOString()}</P>
      <P>isEmergencyLaunch: {running && String(running.isEmergencyLaunch)}</P>
      <P>isPending: {running && String(isWaiting)}</P>

      <Heading3>Set Deployment Key</Heading3>
      <Input label="Deployment Key" value={key} onValueChange={setKey} autoCapitalize="none" />
      <CTAButton
        onPress={() => {
          updates.followChannel(key);
          void sync(true);
        }}
      >
        Sync immediate with deployment key
      </CTAButton>

      <Heading3>Other controls</Heading3>
      <CTAButton onPress={() => void sync()}>Download Latest (sync with codePushOptions)</CTAButton>
      <CTAButton onPress={() => void sync(true)}>
        Download and Restart (sync installMode: IMMEDIATE)
      </CTAButton>
      <CTAButton onPress={restart}>Hard Restart - restartApp(false)</CTAButton>
      <CTAButton onPress={() => isWaiting && void restart()}>
        Soft Restart - restartApp(true)
      </CTAButton>
      <StateWord label="Restarted on boot" color={hasRestarted ? 'green' : 'error'}>
        {String(hasRestarted)}
      </StateWord>
      <P>
        Note: Even if the above value is true, it won't actually have restarted if there was not a
        new codepush version available.
      </P>

      <Heading1>Last used date</Heading1>
      <StoredDates dates={dates} />
    </ToolPage>
  );
}

/** The same as engineers see on the home screen, in every state and by its name. */
function DeveloperUpdateStatusWidget() {
  const { status, progress } = useUpdateStatus();
  if (status === 'UPDATE_INSTALLED')
    return (
      <UpdatePill
        text="UPDATE_INSTALLED: Tap to update now"
        onPress={() => void updates.restart()}
      />
    );
  const detail = status === 'DOWNLOADING_PACKAGE' ? `... ${Math.round(100 * progress)}%` : '';
  return <UpdatePill text={`Status: ${status}${detail}`} />;
}

const styles = StyleSheet.create({ status: { alignItems: 'flex-end' } });
