import { useEffect } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { ConfigurationProvider } from '@/core/configuration';
import { ApolloProvider } from '@/core/data/ApolloProvider';
import { EventRegisterProvider } from '@/core/events';
import { NotificationProvider } from '@/core/NotificationProvider';
import { AppVersionCheckProvider } from '@/core/version/newVersion';
import { hideSplash } from '@/device/splash';
import { RootNavigationContainer } from '@/navigation/RootNavigationContainer';
import { RootNavigator } from '@/navigation/RootNavigator';
import { TourGuideProvider } from '@/navigation/TourGuideProvider';
import { TermsAndConditionsGuard } from '@/screens/flows/TermsAndConditionsGuard';
import { KeyboardProvider } from '@/ui/frame/keyboard';
import { Toaster } from '@/ui/Toaster';
import { FeatureFlagsProvider } from './core/flags/FeatureFlagsProvider';
import { AuthProvider } from './core/session/AuthProvider';
import { AppErrorBoundary, AppErrorBoundaryWithIntercom } from './ui/errors/boundaries';

const CONFIGURATION_POLL_MS = 300_000;

/** Everything inside `ApolloProvider` starts afresh for the next user. */
export function App() {
  useEffect(hideSplash, []);

  return (
    <AppErrorBoundary>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <KeyboardProvider>
          <EventRegisterProvider>
            <AuthProvider>
              <FeatureFlagsProvider>
                <ApolloProvider>
                  <ConfigurationProvider pollInterval={CONFIGURATION_POLL_MS}>
                    <NotificationProvider>
                      <TermsAndConditionsGuard>
                        <RootNavigationContainer>
                          {(start) => (
                            <AppErrorBoundaryWithIntercom>
                              <TourGuideProvider>
                                <AppVersionCheckProvider>
                                  <RootNavigator start={start} />
                                </AppVersionCheckProvider>
                              </TourGuideProvider>
                            </AppErrorBoundaryWithIntercom>
                          )}
                        </RootNavigationContainer>
                      </TermsAndConditionsGuard>
                    </NotificationProvider>
                  </ConfigurationProvider>
                </ApolloProvider>
              </FeatureFlagsProvider>
            </AuthProvider>
          </EventRegisterProvider>
          <Toaster />
        </KeyboardProvider>
      </SafeAreaProvider>
    </AppErrorBoundary>
  );
}
