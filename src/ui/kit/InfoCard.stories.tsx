/*
 * Shows the info card in the catalogue with a text, a link text and a press that does nothing.
 */
import { Story, type StorySet } from '@/ui/catalogue';
import { InfoCard } from './InfoCard';

export default {
  Standard: () => (
    <Story title="Simple">
      <InfoCard
        infoText="Bulk select the jobs you want to send to Autobook or decline."
        linkText="Learn more about Autobook"
        onPress={() => {}}
      />
    </Story>
  ),
} satisfies StorySet;
