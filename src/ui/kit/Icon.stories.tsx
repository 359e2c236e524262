/*
 * Shows the theme's icons in the catalogue, sorted by name, in the default colour and in two
 * others.
 */
import { Story, type StorySet } from '@/ui/catalogue';
import { theme, type IconName, type MessageColorKey } from '@/ui/theme';
import { Icon } from './Icon';

/**
 * Read from the theme, so a new icon appears here by itself.
 */
const names = (Object.keys(theme.icons) as IconName[]).sort();
const everyIcon = (color?: MessageColorKey) =>
  names.map((name) => (
    <Story key={name} title={name}>
      <Icon name={name} color={color} />
    </Story>
  ));

export default {
  default: () => everyIcon(),
  action: () => everyIcon('action'),
  error: () => everyIcon('error'),
} satisfies StorySet;
