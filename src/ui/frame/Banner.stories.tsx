import { action, Story, type StorySet } from '@/ui/catalogue';
import { Banner } from './Banner';

const offer = {
  subtitle: 'Introducing something',
  text: 'Schedule your work in one place and stay on top of your paperwork.',
  smallText: 'You are among the few to get this.',
  primaryButtonText: 'Join for free!',
  primaryButtonAction: action('Join'),
  secondaryButtonText: 'Learn more',
  secondaryButtonAction: action('Learn more'),
};

export default {
  Standard: () => (
    <>
      <Story title="Purple">
        <Banner
          {...offer}
          theme="purple"
          title="Don’t miss out!"
          highlightText="Only 3 days left"
        />
      </Story>
      <Story title="White">
        <Banner {...offer} title="Join the waitlist!" highlightText="The offer is over" />
      </Story>
    </>
  ),
} satisfies StorySet;
