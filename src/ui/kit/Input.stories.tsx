import { useState, type ComponentProps } from 'react';
import { Story, type StorySet } from '@/ui/catalogue';
import { Input } from './Input';
import { Margin } from './layout';
import { Stack } from './Stack';

type InputProps = ComponentProps<typeof Input>;

export default {
  Standard: () => (
    <>
      <Pair
        title="Default"
        inputs={[{ label: 'name' }, { label: 'email', type: 'email-address' }]}
      />
      <Pair
        title="Multiline"
        inputs={[
          { label: 'description', multiline: true, returnKeyCloseKeyboard: true },
          { label: 'text default', multiline: true, returnKeyType: 'default' },
        ]}
      />
      <Pair
        title="Mandatory"
        inputs={[
          { label: 'company name', mandatory: true },
          { label: 'town/city', mandatory: true },
        ]}
      />
      <Pair
        title="Keyboard Variations"
        inputs={[
          { label: 'mobile number', type: 'phone-pad' },
          { label: 'email', type: 'email-address' },
        ]}
      />
      <Pair
        title="With Icon"
        inputs={[
          { label: 'address lookup', icon: 'search' },
          {
            label: 'multiline with icon alignment',
            icon: 'pencil',
            multiline: true,
            iconAlignment: 'flex-start',
          },
        ]}
      />
    </>
  ),
} satisfies StorySet;

function Pair({ title, inputs: [first, second] }: { title: string; inputs: InputProps[] }) {
  return (
    <Story title={title}>
      <Stack dividers>
        <TypedInput {...first} />
        <Margin top={2} />
        <TypedInput {...second} />
      </Stack>
    </Story>
  );
}

function TypedInput(input: InputProps) {
  const [text, setText] = useState('');
  return <Input {...input} value={text} onValueChange={setText} />;
}
