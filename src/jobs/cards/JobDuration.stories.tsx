/*
 * Shows the duration once in the catalogue, as a ready-made text.
 */
import { Story, type StorySet } from '@/ui/catalogue';
import { JobDuration } from './cardParts';

export default {
  Standard: () => (
    <Story title="Simple">
      <JobDuration duration="45 mins" />
    </Story>
  ),
} satisfies StorySet;
