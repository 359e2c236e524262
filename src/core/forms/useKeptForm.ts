import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { errorReporter } from '@/device/errorReporter';
import { useAppState } from '../appState/useAppState';
import { useDataClient } from '../data/useDataClient';
import { useApolloEvents } from '../events';
import { useIsOpen } from '../react/useIsOpen';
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
 * Keeps the values of an open form on the phone whenever the app leaves the front, when a link from outside
 * opens a screen in its place, and when the gateway ends the session. Otherwise they are forgotten when the
 * form closes: saved or left. `read` gives nothing while there is nothing to lose. Returns what keeps the
 * values of a form that has closed, or forgets them when it gets none: a save may end only then.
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
  const takeAlong = () => void (swept.current = latest.current());
  useApolloEvents({ onTokenRefreshFailed: takeAlong, onNoRefreshToken: takeAlong });
  useEffect(
    () => () => {
      void keep(swept.current);
      // Without a session the form may still be drawn once more, for nobody.
      swept.current = undefined;
    },
    [keep],
  );

  return keep;
}

/**
 * Returns what takes the values that a form is saving, and nothing once that has ended. An engineer who
 * leaves meanwhile trusts the save, and the phone may end the app before it has got through. `keep` is that
 * of `useKeepForm`, called before.
 */
export function useHoldSaved(keep: (values: unknown) => unknown) {
  const client = useDataClient();
  const isOpen = useIsOpen();
  const held = useRef<unknown>(undefined);
  const keepHeld = useCallback(() => {
    // A sign-out has forgotten all forms.
    if (held.current && !client.isStopped) void keep(held.current);
  }, [client, keep]);
  useEffect(() => keepHeld, [keepHeld]);

  return useCallback(
    (values?: unknown) => {
      held.current = values;
      if (!isOpen.current) keepHeld();
    },
    [isOpen, keepHeld],
  );
}
