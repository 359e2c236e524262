import { useLayoutEffect, useMemo } from 'react';
import { randomUUID } from '@/device/randomUUID';
import { toFirstRow } from '../sheet/editing';
import type { FieldRules, Form } from './form';
import { useField } from './useForm';

const keys = new WeakMap<object, string>();

/** Stays with a row while it is edited, so that its inputs do, too. It isn't stored. */
export function getRowKey(row: object) {
  const key = keys.get(row) ?? randomUUID();
  keys.set(row, key);
  return key;
}

/**
 * Binds a list of the form. Rows are changed by their keys: an upload may end after others have gone.
 * Saved empty, the list is answered, unless its first row has rules: then it needs one.
 */
export function useRows<Row extends object>(
  form: Form,
  name: string,
  checkRow: FieldRules['checkRow'],
  firstRow?: FieldRules,
) {
  const [rows = []] = useField<readonly Row[]>(form, name, { checkRow });
  useLayoutEffect(
    () => (firstRow ? form.register(toFirstRow(name), firstRow) : undefined),
    [form, name, firstRow],
  );

  const edits = useMemo(() => {
    const edit = (change: (rows: readonly Row[]) => readonly Row[]) =>
      form.setValue(name, change((form.getValue(name) ?? []) as readonly Row[]));
    const changeIn = (key: string, changes: Partial<Row>) => (all: readonly Row[]) =>
      all.map((row) => {
        if (getRowKey(row) !== key) return row;
        const changed = { ...row, ...changes };
        keys.set(changed, key);
        return changed;
      });
    return {
      add: (row: Row) => edit((all) => [...all, row]),
      remove: (key: string) => edit((all) => all.filter((row) => getRowKey(row) !== key)),
      change: (key: string, changes: Partial<Row>) => edit(changeIn(key, changes)),
      /** What the app finds out about a row: leaving the form doesn't lose it. */
      amend: (key: string, changes: Partial<Row>) => form.amend(name, changeIn(key, changes)),
    };
  }, [form, name]);

  return { rows, ...edits };
}
