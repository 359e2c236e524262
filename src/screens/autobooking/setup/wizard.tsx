import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@/core/navigation/useNavigation';
import { usePartners } from '@/core/partners/partners';
import { activeTabStore } from '@/core/stores';
import { Screen } from '@/ui/frame/Screen';
import { CTAButton } from '@/ui/kit/CTAButton';
import { InfoBox } from '@/ui/kit/InfoBox';
import { P } from '@/ui/kit/P';
import { theme } from '@/ui/theme';
import { TextBanner } from '../explanations/TextBanner';
import { NumberPicker, POSSIBLE_TRAVEL_TIMES, useProfileNumber } from '../numbers/NumberPicker';
import { LearnMore, SetupStep } from './SetupStep';

const frame = { title: 'Autobook Setup Wizard', smallTitle: true, back: true };

export function AutobookingWizardIntroScreen() {
  const { navigate } = useNavigation();
  return (
    <Screen {...frame}>
      <View style={styles.page}>
        <TextBanner
          isBlue
          placeholderImage="calendarWithLightningThreeDimensions"
          title="Save Time with Autobook"
          lines={[
            'This 3-step setup will take you through the necessary settings for Autobook.',
            'Autobook saves you time by allowing customers to book in their own jobs, giving you more time to focus on what matters most to you.',
          ]}
        >
          <CTAButton
            variant="white"
            onPress={() => navigate('Flows', { screen: 'AutobookingAvailabilityTemplate' })}
          >
            Continue
          </CTAButton>
          <CTAButton onPress={() => navigate('AutobookEducationalModal')}>
            Learn more about Autobook
          </CTAButton>
        </TextBanner>
      </View>
    </Screen>
  );
}

/** The last step. What wasn't touched stays unset. */
export function WizardDriveTimeScreen() {
  const { navigate, rawNavigation } = useNavigation();
  const number = useProfileNumber({
    field: 'maxTravelTime',
    fallback: 20,
    failure: 'Failed to save maximum travel time',
  });
  async function goOn() {
    if ((await number.savePicked()) && rawNavigation.isFocused())
      navigate('AutobookingWizardComplete');
  }
  return (
    <SetupStep
      step={{ number: 2, title: 'Max Driving Time' }}
      onNext={goOn}
      isBusy={number.isSaving}
    >
      <View style={styles.intro}>
        <InfoBox>
          <P>You can set your preferred maximum driving time between jobs.</P>
          <LearnMore topic="DriveTime">Learn more about Max Driving Time</LearnMore>
        </InfoBox>
      </View>
      <NumberPicker
        number={number}
        choices={POSSIBLE_TRAVEL_TIMES}
        unit="mins"
        label="Max Driving Time"
      />
    </SetupStep>
  );
}

export function AutobookingWizardCompleteScreen() {
  const { goToTab } = useNavigation();
  const partnerId = usePartners().bwcPartnerId;
  return (
    <Screen {...frame}>
      <View style={styles.page}>
        <TextBanner
          isBlue
          placeholderImage="thumbsUp"
          title="Setup is complete!"
          lines={[
            'Nice! Now you only need to go to Unbooked Jobs and send those you want to Autobook. We’ll do the rest.',
            'Remember you can run this wizard anytime or change any setting independently from the Menu.',
          ]}
        >
          <CTAButton
            variant="white"
            // Above the tabs the same list only picks a job.
            onPress={() => partnerId && goToTab(activeTabStore(), 'BWCPartnerJobs', { partnerId })}
          >
            Go to Unbooked Jobs
          </CTAButton>
        </TextBanner>
      </View>
    </Screen>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  page: { paddingVertical: space[4] },
  intro: { paddingHorizontal: space[4] },
});
