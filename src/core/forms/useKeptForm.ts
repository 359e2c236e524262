import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { errorReporter } from '@/device/errorReporter';
import { useAppState } from '../appState/useAppState';
import { useUpdatingRef } from '../react/useUpdatingRef';
import { useAuth } from '../session/AuthProvider';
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
 * Keeps the values of an open form on the phone whenever the app leaves the front, and when a link from
 * outside opens a screen in its place. Otherwise they are forgotten when the form closes: saved or left.
 * `read` gives nothing while there is nothing to lose. Returns what keeps the values of a form that has
 * closed, or forgets them when it gets none: a save may end only then.
 */
export function useKeepForm(form: string, read: () => unknown) {
  const userId = useAuth().user?.userId ?? '';
  const latest = useUpdatingRef(read);
  const navigation = useNavigation();
  // Taken in time: as a form closes, its fields go first.
  const swept = useRef<unknown>(undefined);

  const keep = useCallback(
    (values?: unknown) =>
      (values === undefined
        ? keptForms.remove(userId, form)
        : keptForms.write(userId, form, values)
      ).catch(errorReporter.captureException),
    [userId, form],
  );

  useAppState({ onBackground: () => void keep(latest.current()) });
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data }) => {
        swept.current = data.action.type === 'NAVIGATE' ? latest.current() : undefined;
      }),
    [navigation, latest],
  );
  useEffect(() => () => void keep(swept.current), [keep]);

  return keep;
}
