/*
 * Shows the edit button in the catalogue; a press calls `ask` with a fixed text.
 */
import { ask } from '@/device/ask';
import { Story, type StorySet } from '@/ui/catalogue';
import { EditButton } from './EditButton';

export default {
  Standard: () => (
    <Story title="Simple">
      <EditButton onEdit={() => void ask('Edit button pressed')} />
    </Story>
  ),
} satisfies StorySet;
