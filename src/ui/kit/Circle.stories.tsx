import { Story, type StorySet } from '@/ui/catalogue';
import { Circle } from './Circle';
import { Heading3 } from './Heading';

export default {
  Standard: () => (
    <>
      <Story title="Size multiplier: 0.3">
        <Circle sizeMultiplier={0.3}>
          <Heading3>A</Heading3>
        </Circle>
      </Story>
      <Story title="Size multiplier: 0.5">
        <Circle sizeMultiplier={0.5}>
          <Heading3>B</Heading3>
        </Circle>
      </Story>
      <Story title="Size multiplier: 0.8">
        <Circle sizeMultiplier={0.8}>
          <Heading3>C</Heading3>
        </Circle>
      </Story>
    </>
  ),
} satisfies StorySet;
