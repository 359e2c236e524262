import { Story, type StorySet } from '@/ui/catalogue';
import { palette } from '@/ui/theme/palette';
import { Avatar } from './Avatar';

const { orange, red, green, yellow } = palette;
const shades = ({ darker, lighter }: typeof orange) => ({ top: darker, bottom: lighter });

export default {
  Standard: () => (
    <>
      <Story title="Small Default">
        <Avatar>TA</Avatar>
      </Story>
      <Story title="Small Center">
        <Avatar align="center">TA</Avatar>
      </Story>
      <Story title="Small Right">
        <Avatar align="right">TA</Avatar>
      </Story>
      <Story title="Large Default">
        <Avatar size="large">TA</Avatar>
      </Story>
      <Story title="Large Center">
        <Avatar size="large" align="center">
          TA
        </Avatar>
      </Story>
      <Story title="Large Right">
        <Avatar size="large" align="right">
          TA
        </Avatar>
      </Story>
    </>
  ),
  Variations: () =>
    Object.entries({ Orange: orange, Red: red, Green: green, Yellow: yellow }).map(
      ([name, ramp]) => (
        <Story key={name} title={name}>
          <Avatar colors={shades(ramp)}>TA</Avatar>
        </Story>
      ),
    ),
} satisfies StorySet;
