import { ask } from '@/device/ask';
import { Story, type StorySet } from '@/ui/catalogue';
import { Micro } from './Micro';
import { SecondaryButtonWithoutPadding } from './SecondaryButtonWithoutPadding';

export default {
  Standard: () => (
    <Story title="Simple">
      <EditButton onEdit={() => void ask('Edit button pressed')} />
    </Story>
  ),
} satisfies StorySet;

function EditButton({ onEdit }: { onEdit: () => void }) {
  return (
    <SecondaryButtonWithoutPadding
      testID="job-card-edit-button"
      accessibilityLabel="Edit"
      onPress={onEdit}
    >
      <Micro color="action">Edit</Micro>
    </SecondaryButtonWithoutPadding>
  );
}
