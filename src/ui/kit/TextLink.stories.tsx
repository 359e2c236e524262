import { action, Story, type StorySet } from '@/ui/catalogue';
import { TextLink } from './TextLink';

export default {
  Primary: () => (
    <Story title="Default">
      <TextLink onPress={action('Edit')}>Edit</TextLink>
    </Story>
  ),
} satisfies StorySet;
