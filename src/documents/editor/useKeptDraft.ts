import { useDraft } from '@/core/forms/useDraft';
import { useEffectOnce } from '@/core/react/useEffectOnce';

/** The draft of a form, with what the phone has kept of it: that is still to be saved. */
export function useKeptDraft<Form extends object>(initial: Form, { values }: { values?: Form }) {
  const draft = useDraft(initial);
  useEffectOnce(() => {
    if (values) draft.change(values);
  });
  return draft;
}
