import { Story, type StorySet } from '@/ui/catalogue';
import { CTAButton } from './CTAButton';
import { Margin } from './layout';
import { P } from './P';
import { Stack } from './Stack';

const paragraph = (
  <P>
    Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut
    labore et dolore magna aliqua. Ut enim ad minim veniam, quis nostrud exercitation ullamco
    laboris nisi ut aliquip ex ea commodo consequat.
  </P>
);
const button = <CTAButton onPress={() => {}}>Button</CTAButton>;

export default {
  Standard: () => (
    <>
      <Story title="Default">
        <Stack>{paragraph}</Stack>
      </Story>
      <Story title="Multiple Items">
        <Stack>
          {paragraph}
          <Margin top={2} />
          {paragraph}
        </Stack>
      </Story>
      <Story title="Items with divider">
        <Stack dividers spaceBetween={6} dividerColor="warning" dividerPosition="top">
          {button}
          {button}
          {button}
        </Stack>
      </Story>
    </>
  ),
} satisfies StorySet;
