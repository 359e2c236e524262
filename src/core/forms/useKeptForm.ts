import { useEffect, useState } from 'react';
import { useAppState } from '@/core/appState/useAppState';
import { useUpdatingRef } from '@/core/react/useUpdatingRef';
import { useAuth } from '@/core/session/AuthProvider';
import { errorReporter } from '@/device/errorReporter';
import { keptForms } from './keptForms';

/**
 * What the phone has kept of a form that was open when the app ended. Nothing at all until the phone
 * has answered: wait with the form.
 */
export function useKeptForm<Values>(form: string): { values?: Values } | undefined {
  const userId = useAuth().user?.userId ?? '';
  const [kept, setKept] = useState<{ values?: Values }>();

  useEffect(() => {
    keptForms
      .read(userId, form)
      .catch(errorReporter.captureException)
      .then((values) => setKept({ values: values as Values | undefined }));
  }, [userId, form]);

  return kept;
}

/**
 * Keeps the values of an open form on the phone whenever the app leaves the front, until the form
 * closes: saved or left. `read` gives nothing while there is nothing to lose. Returns what keeps values
 * of a form that has closed, for a save that fails only then.
 */
export function useKeepForm(form: string, read: () => unknown) {
  const userId = useAuth().user?.userId ?? '';
  const latest = useUpdatingRef(read);

  useAppState({
    onBackground() {
      const values = latest.current();
      const keeping =
        values === undefined
          ? keptForms.remove(userId, form)
          : keptForms.write(userId, form, values);
      keeping.catch(errorReporter.captureException);
    },
  });
  useEffect(
    () => () => void keptForms.remove(userId, form).catch(errorReporter.captureException),
    [userId, form],
  );

  return (values: unknown) =>
    keptForms.write(userId, form, values).catch(errorReporter.captureException);
}
