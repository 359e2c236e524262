import { StyleSheet, View } from 'react-native';
import { SplashHeader } from '@/ui/frame/SplashHeader';
import { ContactUs } from './ContactUs';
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

const styles = StyleSheet.create({ screen: { flex: 1 } });
