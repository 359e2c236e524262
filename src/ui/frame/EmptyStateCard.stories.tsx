import { ask } from '@/device/ask';
import { Story, type StorySet } from '@/ui/catalogue';
import { InfoBanner, type InfoBannerProps } from './InfoBanner';

const card: InfoBannerProps = {
  colorTheme: 'blue',
  title: 'Example title',
  text: 'Example text that can be broken up with either\none line or\n\ntwo lines',
  primaryAction: { text: 'Primary Action', onPress: () => void ask('Primary action pressed') },
};

export default {
  Standard: () => (
    <>
      <Story title="Card with primary action">
        <InfoBanner {...card} placeholderImage="lightning" />
      </Story>
      <Story title="Card with secondary action">
        <InfoBanner
          {...card}
          placeholderImage="tools"
          secondaryAction={{
            text: 'Optional Secondary Action',
            onPress: () => void ask('Secondary action pressed'),
          }}
        />
      </Story>
    </>
  ),
} satisfies StorySet;
