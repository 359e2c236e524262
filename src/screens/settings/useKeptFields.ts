import { useApolloClient } from '@apollo/client/react';
import type { DataClient } from '@/core/data/client';
import { useDraft } from '@/core/forms/useDraft';
import { useKeepForm } from '@/core/forms/useKeptForm';
import { useIsOpen } from '@/core/react/useIsOpen';
import type { EditorProps } from './ProfileEditor';

/**
 * The draft of a settings form, and its save. What couldn't be saved is there when the form opens again: the
 * phone may end the app while the engineer looks up a number in the bank's, and a save may fail after they left.
 */
export function useKeptFields<Fields extends object, Saved>(
  { name, values }: EditorProps['kept'],
  stored: Fields,
  save: (fields: Fields) => Promise<Saved | undefined>,
) {
  const client = useApolloClient() as DataClient;
  const isOpen = useIsOpen();
  const draft = useDraft<Fields>(values ?? stored, undefined, stored);
  const keep = useKeepForm(name, () => (draft.isChanged() ? draft.value : undefined));

  async function saveDraft() {
    const saved = await save(draft.value);
    if (!isOpen.current && !client.isStopped) await keep(saved ? undefined : draft.value);
    return saved;
  }
  return [draft, saveDraft] as const;
}
