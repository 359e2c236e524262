/*
 * Shows the three levels of heading in the catalogue, once as they are and once for each
 * alignment. Both stories draw the same set, in which a paragraph follows each heading to compare
 * it with body text.
 */
import { Example, Outline, Story, type StorySet } from '@/ui/catalogue';
import type { TextAlign } from './BaseText';
import { Heading1, Heading2, Heading3 } from './Heading';
import { P } from './P';

const alignments: TextAlign[] = ['center', 'left', 'right'];

export default {
  Default: () => (
    <Story>
      <Headings />
    </Story>
  ),
  // Gives an array of stories, hence the key on each.
  Alignment: () =>
    alignments.map((align) => (
      <Story key={align}>
        <Example code={`align="${align}"`}>
          <Headings align={align} />
        </Example>
      </Story>
    )),
} satisfies StorySet;

/**
 * The default story passes no `align` and so leaves it to the headings.
 */
function Headings({ align }: { align?: TextAlign }) {
  const text = <P>Lorem ipsum dolor sit amet, consectetur adipiscing elit. Donec at.</P>;
  return (
    <>
      <Outline>
        <Heading1 align={align}>Heading 1</Heading1>
        {text}
      </Outline>
      <Outline>
        <Heading2 align={align}>Heading 2</Heading2>
        {text}
      </Outline>
      <Outline>
        <Heading3 align={align}>Heading 3</Heading3>
        {text}
      </Outline>
    </>
  );
}
