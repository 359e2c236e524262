import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsMounted } from '@/core/react/hooks';
import { trackEventAndTriggerUploading } from '@/core/services/analytics';
import { mainToasts } from '@/core/toast';
import { useNetworkCheck } from '@/core/writes/networkCheck';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { errorReporter } from '@/device/errorReporter';
import { PageSheet } from '@/ui/frame/PageSheet';
import { Heading3 } from '@/ui/kit/Heading';
import { Icon } from '@/ui/kit/Icon';
import { Input } from '@/ui/kit/Input';
import { Notification } from '@/ui/kit/Notification';
import { P } from '@/ui/kit/P';
import { SecondaryButtonWithoutPadding } from '@/ui/kit/SecondaryButtonWithoutPadding';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';

/** For visitors who have no account yet and can't make one themselves. */
export function InviteCard() {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.card}>
      <P>
        To apply to join our network of tradespeople, please fill out the form below and we’ll be in
        touch.
      </P>
      <SecondaryButtonWithoutPadding onPress={() => setOpen(true)} style={styles.button}>
        <Icon name="launch" color="action" />
        <Heading3 color="action"> Join Zervio</Heading3>
      </SecondaryButtonWithoutPadding>
      {isOpen && <InviteModal onClose={() => setOpen(false)} />}
    </View>
  );
}

function InviteModal({ onClose }: { onClose(): void }) {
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

const { space, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  card: {
    gap: space[2],
    padding: space[4],
    borderRadius: borderRadius.medium,
    backgroundColor: theme.tokens.colors.tag.teal.background,
  },
  button: { minHeight: 44, justifyContent: 'center' },
  page: { padding: space[4] },
});
