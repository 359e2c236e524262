import { action, Story, type StorySet } from '@/ui/catalogue';
import { InfoCard } from './InfoCard';

const infoText = 'These customers have not answered yet. Call them to find a time.';

export default {
  Standard: () => (
    <>
      <Story title="With a link">
        <InfoCard infoText={infoText} linkText="Find out more" onPress={action('Find out more')} />
      </Story>
      <Story title="Text only">
        <InfoCard infoText={infoText} />
      </Story>
    </>
  ),
} satisfies StorySet;
