import { useEffect } from 'react';
import { useDataClient } from '../data/useDataClient';
import { useIsOpen } from '../react/useIsOpen';
import { useUpdatingRef } from '../react/useUpdatingRef';
import { noteSave } from './newestSave';
import type { Draft } from './useDraft';
import { useHoldSaved, useKeepForm, useKeptForm } from './useKeptForm';

type Editor<Values, Saved> = {
  draft: Draft & { change(values: Values): void };
  read(): Values;
  save(values: Values): Promise<Saved | undefined>;
  /** It makes something, and what it makes next is something else. */
  isNew?: boolean;
};

/**
 * Keeps the draft of an editor on the phone, and puts it back when the form opens again: a link may have
 * closed it, the phone may have ended the app, and a save may fail after the engineer has left. Returns
 * what saves it.
 */
export function useKeepDraft<Values extends object, Saved>(
  form: string,
  { draft, read, save, isNew = false }: Editor<Values, Saved>,
) {
  const { isChanged, change } = draft;
  const client = useDataClient();
  const isOpen = useIsOpen();
  const keep = useKeepForm(form, () => (isChanged() ? read() : undefined));
  const hold = useHoldSaved(keep);

  const kept = useKeptForm<Values>(form)?.values;
  const latest = useUpdatingRef(read);
  useEffect(() => {
    if (!kept || isChanged()) return;
    // Its save got through after all.
    if (JSON.stringify(kept) === JSON.stringify(latest.current())) return;
    // The phone keeps no fields without a value.
    const empty = Object.keys(latest.current()).map((field) => [field, undefined]);
    change({ ...Object.fromEntries(empty), ...kept });
  }, [kept, isChanged, change, latest]);

  return async function saveDraft() {
    const values = read();
    const { isReplaced } = noteSave(isNew ? undefined : form);
    // Something new that got through all the same would be made twice.
    if (!isNew) hold(values);
    const saved = await save(values);
    hold();
    if (!isOpen.current && !client.isStopped && !isReplaced())
      await keep(saved ? undefined : values);
    return saved;
  };
}
