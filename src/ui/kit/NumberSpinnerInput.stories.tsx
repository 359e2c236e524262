import { useState, type ComponentProps } from 'react';
import { action, Story, type StorySet } from '@/ui/catalogue';
import { InvertedRoundPlusIcon } from './InvertedRoundPlusIcon';
import { NumberSpinnerInput } from './NumberSpinnerInput';
import { InvertedRoundMinusIcon } from './RoundIcons';

type Props = Partial<ComponentProps<typeof NumberSpinnerInput>>;

function Example({ value: first, ...props }: Props) {
  const [value, setValue] = useState(first);
  return (
    <NumberSpinnerInput
      accessibilityLabel="Jobs per slot"
      possibleValues={[1, 2, 3]}
      onRejectLow={action('too low')}
      onRejectHigh={action('too high')}
      {...props}
      value={value}
      onChange={setValue}
    />
  );
}

export default {
  Standard: () => (
    <>
      <Story title="Rings">
        <Example value={2} />
      </Story>
      <Story title="Discs, without a value yet">
        <Example DecrementIcon={InvertedRoundMinusIcon} IncrementIcon={InvertedRoundPlusIcon} />
      </Story>
    </>
  ),
} satisfies StorySet;
