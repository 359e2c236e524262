import { Story, type StorySet } from '@/ui/catalogue';
import { ChoiceDropdown } from './ChoiceDropdown';

export default {
  Default: () => (
    <Story>
      <ChoiceDropdown label="header" options={['Option1', 'Option2', 'Option3']} />
    </Story>
  ),
} satisfies StorySet;
