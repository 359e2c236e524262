import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useTradespersonJobStats } from '@/api/generated/TradespersonJobStats';
import { useTrackStep } from '@/core/tracks/useTrackStep';
import { counted } from '@/ui/counted';
import { ErrorGuard } from '@/ui/frame/ErrorGuard';
import { Fallback } from '@/ui/frame/Fallback';
import { CTAButton } from '@/ui/kit/CTAButton';
import { Heading2 } from '@/ui/kit/Heading';
import { P } from '@/ui/kit/P';
import { Spinner } from '@/ui/kit/Spinner';
import { theme } from '@/ui/theme';
import { palette } from '@/ui/theme/palette';
import { SpannerImage } from './SpannerImage';

/** Tells a partner engineer that the jobs so far are here. */
export function TotalJobsScreen() {
  const stats = useTradespersonJobStats();
  const { complete, busy } = useTrackStep();
  return (
    <ErrorGuard
      query={stats}
      message="Something went wrong, tap to try again"
      testID="total-jobs-screen"
    >
      <Fallback query={stats} fallback={!stats.error && <Spinner fill />}>
        {({ tradesperson }) => (
          <SafeAreaView edges={['bottom']} role="main" style={styles.screen}>
            <LinearGradient
              colors={[palette.blue.light, palette.blue.base]}
              start={{ x: 0.38, y: 0 }}
              end={{ x: 0.62, y: 1 }}
              style={styles.picture}
            >
              <SpannerImage />
            </LinearGradient>
            <View style={styles.words}>
              <View>
                <Heading2 align="center">
                  {counted(tradesperson?.jobStats?.total ?? 0, 'job')} from
                </Heading2>
                <Heading2 align="center">Brightwell Cover</Heading2>
              </View>
              <P color="dark" align="center">
                All your pre-existing jobs have been securely imported from Brightwell Cover portal,
                and can now be viewed, managed and completed within this app.
              </P>
              <CTAButton busy={busy} onPress={complete}>
                Ok
              </CTAButton>
            </View>
          </SafeAreaView>
        )}
      </Fallback>
    </ErrorGuard>
  );
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.background.white },
  picture: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    padding: space[14],
    overflow: 'hidden',
  },
  // Half of the screen, or more where the letters are large: "Ok" is the only way on.
  words: { minHeight: '50%', justifyContent: 'space-evenly', gap: space[2], padding: space[4] },
});
