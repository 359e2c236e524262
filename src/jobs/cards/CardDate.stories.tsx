/*
 * Shows the card's date once in the catalogue, with a label and a day.
 */
import { Story, type StorySet } from '@/ui/catalogue';
import { CardDate } from './cardParts';

export default {
  Standard: () => (
    <Story title="Simple">
      <CardDate dateLabel="Sent" dateText="Tue 25 Jan" />
    </Story>
  ),
} satisfies StorySet;
