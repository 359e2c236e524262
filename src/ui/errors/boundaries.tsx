import { StyleSheet, View } from 'react-native';
import { useAuth } from '@/core/session/AuthProvider';
import { messenger } from '@/device/messenger';
import { SplashHeader } from '@/ui/frame/SplashHeader';
import { P } from '../kit/P';
import { createErrorBoundary } from './createErrorBoundary';
import { ErrorMessage } from './ErrorMessage';

const reopen = 'Please reopen the app and try again.';

/** Outside everything: all that it can count on is itself. */
export const AppErrorBoundary = createErrorBoundary({
  name: 'AppErrorBoundary',
  ErrorView: () => <ErrorMessage instructions={reopen} />,
});

export const AppErrorBoundaryWithIntercom = createErrorBoundary({
  name: 'AppErrorBoundaryWithIntercom',
  ErrorView: () => <ErrorMessage instructions={reopen} contactUsOverride={<ContactUs />} />,
});

/** Around one screen: its failure takes nothing else with it. */
export const ScreenErrorBoundary = createErrorBoundary({
  name: 'ScreenErrorBoundary',
  ErrorView: () => (
    <View style={styles.screen}>
      <SplashHeader back />
      <ErrorMessage
        instructions="Please go back and try again."
        contactUsOverride={<ContactUs />}
      />
    </View>
  ),
});

/** The way to the support chat, which knows signed-in engineers only. */
function ContactUs() {
  const { isAuthenticated } = useAuth();
  if (!isAuthenticated) return 'contact us';
  return (
    <P role="link" color="action" weight="600" onPress={() => void messenger.presentMessenger()}>
      contact us
    </P>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
