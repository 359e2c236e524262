import { ask } from '@/device/ask';
import { Story, type StorySet } from '@/ui/catalogue';
import { autobookPictures } from './autobookPictures';
import { InfoBanner, type InfoBannerProps } from './InfoBanner';

const primaryAction = {
  text: 'Learn more about Private Jobs',
  onPress: () => void ask('Primary action pressed'),
};
const congratulations: InfoBannerProps = {
  title: 'Congratulations!🎉\nYou are a Private Jobs user',
  text: 'We will let you know as soon as the feature is ready and live.',
  primaryAction,
};
const withIcon: InfoBannerProps = {
  ...congratulations,
  icon: 'calendar',
  graphic: autobookPictures.availability,
};
const noJobs: InfoBannerProps = {
  colorTheme: 'blue',
  placeholderImage: 'calendar',
  title: 'No jobs today? Sit back, Relax \nOr... Book more jobs!',
  text: 'View your unbooked jobs in the Office section or create a new job from the “+” button on the bottom bar',
  primaryAction,
};

export default {
  Standard: () => (
    <>
      <Story title="White theme with Tag">
        <InfoBanner {...congratulations} tagText="Coming soon" />
      </Story>
      <Story title="Info Banner with icon and graphic">
        <InfoBanner {...withIcon} colorTheme="purple" />
      </Story>
      <Story title="Info Banner with placeholder">
        <InfoBanner {...noJobs} />
      </Story>
      <Story title="Info Banner with Secondary Action">
        <InfoBanner
          {...noJobs}
          secondaryAction={{
            text: 'Sign up for Private Jobs',
            onPress: () => void ask('Secondary action pressed'),
          }}
          bottomMargin={6}
        />
      </Story>
    </>
  ),
  Themes: () => (
    <>
      <Story title="Purple">
        <InfoBanner {...withIcon} colorTheme="purple" />
      </Story>
      <Story title="Green">
        <InfoBanner {...withIcon} colorTheme="green" />
      </Story>
      <Story title="Orange">
        <InfoBanner {...withIcon} colorTheme="orange" />
      </Story>
      <Story title="Blue">
        <InfoBanner {...withIcon} colorTheme="blue" bottomMargin={6} />
      </Story>
    </>
  ),
} satisfies StorySet;
