import { Story, type StorySet } from '@/ui/catalogue';
import { P } from './P';

export default {
  Standard: () => (
    <Story title="Private">
      <P width={60} color="purple" textTransform="none">
        Private
      </P>
    </Story>
  ),
} satisfies StorySet;
