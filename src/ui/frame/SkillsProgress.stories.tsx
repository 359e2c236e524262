import { Story, type StorySet } from '@/ui/catalogue';
import { SkillsProgress } from './SkillsProgress';

export default {
  Standard: () => (
    <Story title="Basic">
      <SkillsProgress progress={0.25} onPress={() => {}} />
    </Story>
  ),
} satisfies StorySet;
