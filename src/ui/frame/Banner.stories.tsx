import type { ComponentProps } from 'react';
import { ask } from '@/device/ask';
import { Story, type StorySet } from '@/ui/catalogue';
import { Banner } from './Banner';

const offer: ComponentProps<typeof Banner> = {
  title: 'Main title',
  subtitle: 'a subtitle',
  text: 'Some content goes here.',
  highlightText: 'Some highlighted text',
  smallText: 'You can have some smaller text for a longer description here',
  primaryButtonText: 'Primary button',
  primaryButtonAction: () => void ask('Primary action pressed'),
  secondaryButtonText: 'Secondary Button',
  secondaryButtonAction: () => void ask('Secondary action pressed'),
};

export default {
  Standard: () => (
    <Story title="Default Theme">
      <Banner {...offer} />
    </Story>
  ),
  'Banner Themes': () => (
    <Story title="Purple Theme">
      <Banner {...offer} theme="purple" />
    </Story>
  ),
} satisfies StorySet;
