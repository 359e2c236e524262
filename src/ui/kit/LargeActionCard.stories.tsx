import { Story, type StorySet } from '@/ui/catalogue';
import { Heading2 } from './Heading';
import { LargeActionCard } from './LargeActionCard';
import { Margin } from './layout';
import { P, Strong } from './P';

export default {
  Standard: () => (
    <>
      <Story title="Default">
        <LargeActionCard onPress={() => {}}>
          <Margin bottom={5}>
            <Heading2>This is a large action card</Heading2>
          </Margin>
          <P>It's different to a standard action card in that it's larger</P>
          <P>
            <Strong>And the arrow on the right stays centered</Strong>
          </P>
        </LargeActionCard>
      </Story>
      <Story title="Disabled">
        <LargeActionCard disabled onPress={() => {}}>
          <Margin bottom={5}>
            <Heading2>This is a disabled large action card</Heading2>
          </Margin>
          <P>When disabled the tap event won't register</P>
          <P>
            <Strong>And the arrow on the right is removed</Strong>
          </P>
        </LargeActionCard>
      </Story>
    </>
  ),
} satisfies StorySet;
