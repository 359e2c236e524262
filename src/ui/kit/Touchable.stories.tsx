import { action, Content, Story, type StorySet } from '@/ui/catalogue';
import { Touchable } from './Touchable';

export default {
  Standard: () => (
    <Story title="Default">
      <Touchable onPress={action('Touch')}>
        <Content outline="dashed" />
      </Touchable>
    </Story>
  ),
} satisfies StorySet;
