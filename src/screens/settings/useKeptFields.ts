import { equal } from '@wry/equality';
import { useState } from 'react';
import { useDraft } from '@/core/forms/useDraft';
import { useKeepDraft } from '@/core/forms/useKeepDraft';
import { useDeepCompareEffect } from '@/core/react/useDeepCompareEffect';
import type { EditorProps } from './ProfileEditor';

/**
 * The draft of a settings form, its save, and what the untouched fields show. It opens with what was typed
 * and never saved.
 */
export function useKeptFields<Fields extends object, Saved>(
  { name, values }: EditorProps['kept'],
  stored: Fields,
  save: (fields: Fields) => Promise<Saved | undefined>,
) {
  const draft = useDraft<Fields>(values ?? stored, (is) => !equal(is, stored), stored);

  // Who left an earlier save to itself has opened the form with what was there before. Once that has
  // ended, the next save must not bring it back: what wasn't touched here follows.
  const [shown, setShown] = useState(stored);
  useDeepCompareEffect(() => {
    const untouched = Object.entries(stored).filter(([name]) => {
      const field = name as keyof Fields;
      return equal(draft.value[field], shown[field]);
    });
    const changes = Object.fromEntries(untouched) as Partial<Fields>;
    draft.change(changes);
    setShown({ ...shown, ...changes });
  }, [stored]);

  return [draft, useKeepDraft(name, { draft, read: () => draft.value, save }), shown] as const;
}
