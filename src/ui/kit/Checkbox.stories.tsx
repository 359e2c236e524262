import { useState, type ComponentProps } from 'react';
import { Story, type StorySet } from '@/ui/catalogue';
import { Checkbox } from './Checkbox';

export default {
  Standard: () => (
    <>
      <Story title="Default">
        <ActiveCheckbox />
      </Story>
      <Story title="Lighter">
        <ActiveCheckbox uncheckedColor="dark" />
      </Story>
      <Story title="Action">
        <ActiveCheckbox uncheckedColor="action" />
      </Story>
      <Story title="Error">
        <ActiveCheckbox uncheckedColor="error" checkedColor="error" />
      </Story>
      <Story title="Less Spacing">
        <ActiveCheckbox paddingVertical={2} />
      </Story>
      <Story title="Extra Spacing">
        <ActiveCheckbox paddingVertical={8} />
      </Story>
    </>
  ),
} satisfies StorySet;

function ActiveCheckbox(look: Partial<ComponentProps<typeof Checkbox>>) {
  const [isSelected, setIsSelected] = useState(false);
  return (
    <Checkbox
      label="Lorem ipsum dolor sit amet"
      {...look}
      isSelected={isSelected}
      onPress={() => setIsSelected(!isSelected)}
    />
  );
}
