import { useState, type ComponentProps } from 'react';
import { Input } from '@/ui/kit/Input';
import { editSortCode, formatSortCodeInput } from './sortCode';

type Props = Omit<ComponentProps<typeof Input>, 'value' | 'onValueChange'> & {
  value: string;
  onValueChange(sortCode: string): void;
};

/** Writes the hyphens by itself, and leaves the cursor where it is. */
export function SortCodeInput({ value, onValueChange, ...field }: Props) {
  const [typed, setTyped] = useState('');
  const shown = typed && formatSortCodeInput(typed) === value ? typed : value;

  function edit(text: string) {
    const edited = editSortCode(text, shown);
    setTyped(edited);
    onValueChange(formatSortCodeInput(edited));
  }
  return <Input {...field} value={shown} onValueChange={edit} onBlur={() => setTyped('')} />;
}
