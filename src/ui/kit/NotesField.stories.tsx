import { useState, type ComponentProps } from 'react';
import { Story, type StorySet } from '@/ui/catalogue';
import { NotesField } from './NotesField';

export default {
  Standard: () => (
    <>
      <Story title="Default">
        <WrappedNotesField title="Default input" showIcon />
      </Story>
      <Story title="Custom label">
        <WrappedNotesField title="Default input" showIcon label="Some custom label" />
      </Story>
      <Story title="Simple">
        <WrappedNotesField title="Simple input" showIcon={false} showFieldTitle={false} />
      </Story>
    </>
  ),
} satisfies StorySet;

function WrappedNotesField(field: ComponentProps<typeof NotesField>) {
  const [text, setText] = useState('');
  return <NotesField {...field} value={text} onValueChange={setText} />;
}
