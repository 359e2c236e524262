/*
 * Shows the divider in the catalogue in four variants: the defaults, a label in the middle, other
 * colours and other spacing. Each variant goes through one helper that sets two dividers between
 * three buttons, so that the space above and below a divider can be seen.
 */
import type { ComponentProps } from 'react';
import { Story, type StorySet } from '@/ui/catalogue';
import { CTAButton } from './CTAButton';
import { DividerComponent } from './dividers';

type DividerProps = ComponentProps<typeof DividerComponent>;

export default {
  Standard: () => (
    <>
      <Dividers title="Default" first={{}} second={{}} />
      <Dividers
        title="With Middle Label"
        first={{ color: 'selected', middleLabel: 'OR' }}
        second={{ color: 'warning', middleLabel: 'AND' }}
      />
      <Dividers title="Custom color" first={{ color: 'error' }} second={{ color: 'selected' }} />
      <Dividers title="Custom space" first={{ space: 6 }} second={{ space: 2 }} />
    </>
  ),
} satisfies StorySet;

type DividersProps = { title: string; first: DividerProps; second: DividerProps };

function Dividers({ title, first, second }: DividersProps) {
  // One element serves in all three places, as React elements are only descriptions.
  const button = <CTAButton onPress={() => {}}>Button</CTAButton>;
  return (
    <Story title={title}>
      {button}
      <DividerComponent {...first} />
      {button}
      <DividerComponent {...second} />
      {button}
    </Story>
  );
}
