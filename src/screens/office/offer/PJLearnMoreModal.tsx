import { StyleSheet } from 'react-native';
import { useNavigation } from '@/core/navigation/useNavigation';
import { messenger } from '@/device/messenger';
import { InlineBanner } from '@/ui/frame/Banner';
import { InfoBanner } from '@/ui/frame/InfoBanner';
import { ModalScreen } from '@/ui/frame/ModalScreen';
import { Heading2 } from '@/ui/kit/Heading';
import { Margin } from '@/ui/kit/layout';
import { P, Strong } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';
import privateData from '../../../../assets/carousels/pj-launch-2.png';
import moreProfessional from '../../../../assets/carousels/pj-launch-3.png';
import saveTime from '../../../../assets/carousels/pj-launch-4.png';
import { getHighlightText, type OfferState } from './offer';
import { usePrivateJobsInterest } from './usePrivateJobsInterest';

/** What private jobs are good for. */
export function PJLearnMoreModal() {
  const { navigate, goBack } = useNavigation();
  const { state, numberOfDaysRemaining, join, isJoining } =
    usePrivateJobsInterest('PJLearnMoreModal');
  const joinAndLeave = async (copy: string) => {
    if (await join(copy)) goBack();
  };

  return (
    <ModalScreen
      testID="pj-learn-more-modal"
      title="Introducing Private Jobs"
      background="darkPurple"
      close={{ icon: 'cross', accessibilityLabel: 'Close', onPress: () => navigate('Office') }}
      busy={isJoining}
    >
      <Stack spaceBetween={4} spaceBefore={4} spaceAfter={8}>
        <Stack spaceBetween={2} style={styles.intro}>
          <Heading2 color="white" align="center">
            All your work, sorted!
          </Heading2>
          <P color="white" align="center">
            Now you can manage the work you do beyond Brightwell Cover. Use our great scheduling
            tools and manage your private work with your personal contacts as well. All on the same
            calendar!
          </P>
        </Stack>
        {state === 'optIn' && (
          <InlineBanner theme="purple" text={getHighlightText(numberOfDaysRemaining)!} />
        )}
        {benefits.map((benefit) => (
          <InfoBanner
            key={benefit.title}
            {...benefit}
            primaryAction={{
              text: joinTexts[state],
              busy: isJoining,
              onPress: () => void joinAndLeave(benefit.title),
            }}
          />
        ))}
        <Margin vertical={4}>
          <P color="lightPurple" align="center">
            Got questions?
          </P>
          <P
            role="link"
            color="white"
            align="center"
            decoration="underline"
            onPress={() => void messenger.presentMessenger()}
            style={styles.link}
          >
            Get in touch with us
          </P>
        </Margin>
      </Stack>
    </ModalScreen>
  );
}

const joinTexts: { [State in OfferState]?: string } = {
  optIn: 'Join Private Jobs for free!',
  joinWaitList: 'Join the waitlist!',
};

const benefits = [
  {
    title: 'Save time every day',
    icon: 'calendar',
    colorTheme: 'purple',
    text: 'Take the pain out of scheduling with calendar, job booking and reminders.',
    graphic: saveTime,
  },
  {
    title: 'Look more professional',
    icon: 'smile',
    colorTheme: 'orange',
    text: 'Easily create beautiful, professional and personalised invoices, quotes and records.',
    graphic: moreProfessional,
  },
  {
    title: 'Keep your data private',
    icon: 'roundLock',
    colorTheme: 'green',
    text: (
      <>
        Rest assured that the information you add will remain private.{' '}
        <Strong>We will not share it</Strong> with Brightwell Cover or anyone else.
      </>
    ),
    graphic: privateData,
  },
] as const;

const { space } = theme.tokens;
const styles = StyleSheet.create({
  intro: { marginHorizontal: space[4] },
  link: { paddingVertical: space[3] },
});
