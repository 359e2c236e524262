import { useNavigation } from '@/core/navigation/useNavigation';
import { trackEvent } from '@/core/services/analytics';
import { useTrackStep } from '@/core/tracks/useTrackStep';
import { CTAButton } from '@/ui/kit/CTAButton';
import { P, Strong } from '@/ui/kit/P';
import { WelcomeImage } from './pictures';
import { PictureStep } from './PictureStep';

/** The older set-up begins: or not now. */
export function WelcomeScreen() {
  const { navigate } = useNavigation();
  const { skip, busy } = useTrackStep();
  async function leave() {
    await skip();
    trackEvent('introducing-autobooking-not-now');
  }
  return (
    <PictureStep
      header="Autobook"
      picture={<WelcomeImage />}
      pictureRatio={375 / 347}
      title={'Save Time By Letting\nResidents Autobook'}
      testID="autobook-welcome-screen"
    >
      <P color="dark" align="center">
        <Strong>Autobook</Strong> lets residents book in their own boiler services, giving you more
        time to focus on what matters to you.
      </P>
      <CTAButton testID="setup-autobook-button" onPress={() => navigate('DeclineJobs')}>
        Set Up Autobook
      </CTAButton>
      <CTAButton variant="secondary" busy={busy} onPress={leave}>
        Not now
      </CTAButton>
    </PictureStep>
  );
}
