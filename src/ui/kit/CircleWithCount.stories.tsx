import { Story, type StorySet } from '@/ui/catalogue';
import { CircleWithCount } from './CircleWithCount';

export default {
  Standard: () => (
    <>
      <Story title="One digit">
        <CircleWithCount spaceBetween={1} align="center" backgroundColor="green" textValue="5" />
      </Story>
      <Story title="Two digits">
        <CircleWithCount spaceBetween={1} align="center" backgroundColor="red" textValue="12" />
      </Story>
    </>
  ),
} satisfies StorySet;
