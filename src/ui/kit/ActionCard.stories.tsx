import { Story, type StorySet } from '@/ui/catalogue';
import { ActionCard } from './ActionCard';

export default {
  Standalone: () => (
    <>
      <Story title="Simple">
        <ActionCard label="Add Item" onPress={() => {}} />
      </Story>
      <Story title="With title">
        <ActionCard
          label="Tap to search"
          title="autocomplete address"
          icon="search"
          onPress={() => {}}
        />
      </Story>
    </>
  ),
} satisfies StorySet;
