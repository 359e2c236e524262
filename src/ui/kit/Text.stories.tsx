import { Story, type StorySet } from '@/ui/catalogue';
import type { TextColorKey } from './colorStyles';
import { P, Strong } from './P';

const sentence = 'Lorem ipsum dolor sit amet, consectetur adipiscing elit. Donec at.';
const withStrong = (color?: TextColorKey) => (
  <P>
    Lorem ipsum dolor sit amet, <Strong color={color}>consectetur adipiscing</Strong> elit. Donec
    at.
  </P>
);

export default {
  Body: () => (
    <>
      <Story title="Default">
        <P>{sentence}</P>
      </Story>
      <Story title="Alignment">
        <P align="left">Left aligned.</P>
        <P align="center">Center aligned.</P>
        <P align="right">Right aligned.</P>
      </Story>
      <Story title="Colour">
        <P color="blue">{sentence}</P>
      </Story>
      <Story title="Strong">{withStrong()}</Story>
      <Story title="Strong with colour">{withStrong('success')}</Story>
      <Story title="Skeleton">
        <P.Skeleton characters={16} />
      </Story>
    </>
  ),
} satisfies StorySet;
