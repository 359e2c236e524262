import { equal } from '@wry/equality';
import { useDraft } from '@/core/forms/useDraft';
import { useKeepDraft } from '@/core/forms/useKeepDraft';
import type { EditorProps } from './ProfileEditor';

/**
 * The draft of a settings form, and its save. It opens with what was typed and isn't saved yet: an earlier
 * save that was left to itself may store that while the form is open.
 */
export function useKeptFields<Fields extends object, Saved>(
  { name, values }: EditorProps['kept'],
  stored: Fields,
  save: (fields: Fields) => Promise<Saved | undefined>,
) {
  const draft = useDraft<Fields>(values ?? stored, (is) => !equal(is, stored), stored);
  return [draft, useKeepDraft(name, { draft, read: () => draft.value, save })] as const;
}
