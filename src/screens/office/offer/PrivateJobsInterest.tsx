import type { ComponentProps } from 'react';
import { Banner } from '@/ui/frame/Banner';
import { InfoBanner } from '@/ui/frame/InfoBanner';
import { theme } from '@/ui/theme';
import { getHighlightText } from './offer';
import { usePrivateJobsInterest } from './usePrivateJobsInterest';

/** Offers private jobs to who doesn't have them, and says how that stands. */
export function PrivateJobsInterest() {
  const { state, numberOfDaysRemaining, join, isJoining, learnMore } =
    usePrivateJobsInterest('Office');
  if (state === 'doNotShow') return null;

  if (state === 'onWaitList' || state === 'congratulations')
    return (
      <InfoBanner
        align="left"
        tagText="Coming soon"
        {...answers[state]}
        primaryAction={{ text: learnMoreText, onPress: learnMore }}
        bottomMargin={theme.tokens.space[6]}
      />
    );
  const offer = offers[state];
  return (
    <Banner
      subtitle="Introducing Private Jobs"
      text="Schedule and manage your work with both BWC and personal clients in one place. Stay on top of your paperwork. Look more professional."
      highlightText={getHighlightText(numberOfDaysRemaining)}
      {...offer}
      primaryButtonAction={() => void join(offer.title)}
      primaryButtonBusy={isJoining}
      secondaryButtonText={learnMoreText}
      secondaryButtonAction={learnMore}
      margin={6}
    />
  );
}

const learnMoreText = 'Learn more about Private Jobs';

const offers = {
  optIn: {
    theme: 'purple',
    title: 'Don’t miss out!',
    smallText: 'You are among the few to get this limited time offer.',
    primaryButtonText: 'Join Private Jobs for free!',
  },
  joinWaitList: {
    theme: 'white',
    title: 'Join the waitlist!',
    highlightText: 'Limited time offer is over',
    smallText: 'Please join our waitlist, and we will let you know when we have more availability.',
    primaryButtonText: 'Join the Private Jobs waitlist',
  },
} satisfies Record<string, ComponentProps<typeof Banner>>;

const answers = {
  congratulations: {
    title: 'Congratulations!🎉\nYou are a Private Jobs user',
    text: 'We will let you know as soon as the feature is ready and live.',
  },
  onWaitList: {
    title: 'You are currently on the waitlist\nfor Private Jobs. ⏳',
    text: 'We will let you know as soon as we have availability.',
  },
};
