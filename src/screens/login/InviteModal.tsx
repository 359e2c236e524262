import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsMounted } from '@/core/react/useIsMounted';
import { trackEventAndTriggerUploading } from '@/core/services/analytics';
import { mainToasts } from '@/core/toast';
import { useNetworkCheck } from '@/core/writes/networkCheck';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { errorReporter } from '@/device/errorReporter';
import { PageSheet } from '@/ui/frame/PageSheet';
import { Input } from '@/ui/kit/Input';
import { Notification } from '@/ui/kit/Notification';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';

export function InviteModal({ onClose }: { onClose(): void }) {
  const [name, setName] = useState('');
  const [emailAddress, setEmailAddress] = useState('');
  const isOpen = useIsMounted();
  const { checkNetworkBeforePress } = useNetworkCheck();

  // Nobody but analytics hears of an application, so this one event has to arrive.
  const [send, busy] = useAsyncAction(
    () =>
      trackEventAndTriggerUploading('Join Zervio form submitted', {
        email_address: emailAddress,
        name,
      }),
    {
      onComplete() {
        if (isOpen.current) onClose();
        mainToasts.showToast("Thank you, we'll be in touch!", { mode: 'success' });
      },
      onError(error) {
        mainToasts.showToast('Failed to submit the application', { mode: 'error' });
        errorReporter.captureException(error);
      },
    },
  );

  const sendOnline = checkNetworkBeforePress(send);
  const submit = () => {
    if (!name.trim()) mainToasts.showToast('Please enter your name', { mode: 'error' });
    else if (!emailAddress.trim())
      mainToasts.showToast('Please enter your email address', { mode: 'error' });
    else void sendOnline();
  };

  return (
    <PageSheet
      title="Join Zervio"
      onClose={onClose}
      action={{ title: 'Submit', onPress: submit, isBusy: busy }}
    >
      <View style={styles.page}>
        <Notification variant="neutral" align="center">
          Thank you for your interest in using the Zervio app to manage and complete your work
        </Notification>
      </View>
      <Stack dividers>
        <Input label="Your name" value={name} onValueChange={setName} mandatory />
        <Input
          label="Your email address"
          value={emailAddress}
          onValueChange={setEmailAddress}
          type="email-address"
          autoCapitalize="none"
          mandatory
        />
      </Stack>
    </PageSheet>
  );
}

const styles = StyleSheet.create({ page: { padding: theme.tokens.space[4] } });
