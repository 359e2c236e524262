import type { ComponentProps } from 'react';
import { Story, type StorySet } from '@/ui/catalogue';
import { theme } from '@/ui/theme';
import { Notification } from './Notification';

type Variant = ComponentProps<typeof Notification>['variant'];
const variants = Object.keys(theme.notification.variant) as Variant[];

export default Object.fromEntries(
  variants.map((variant) => [
    variant,
    () => (
      <Story>
        <Notification variant={variant}>
          Lorem ipsum dolor sit amet, consectetur adipiscing elit. Donec at.
        </Notification>
      </Story>
    ),
  ]),
) satisfies StorySet;
