import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { Platform } from 'react-native';
import { ask } from '@/device/ask';
import { isOpeningApp } from '@/device/links';
import { useUpdatingRef } from '../react/useUpdatingRef';

/** `prevent` stops the way back without a word: the caller has done something in its place. */
type Behaviour = 'pass' | 'prevent' | 'ask' | boolean;

type Listeners = {
  /** Before the question, whatever the answer will be. */
  onAsk?(): void;
};

/** Asks before a back action throws away what was typed. Leaving after a save is never questioned. */
export function useGoBackConfirmation(behaviour: () => Behaviour, { onAsk }: Listeners = {}) {
  const navigation = useNavigation();
  const latest = useUpdatingRef(behaviour);
  const latestOnAsk = useUpdatingRef(onAsk);
  const isAsking = useRef(false);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        const { action } = event.data;
        if (action.type !== 'GO_BACK') return;
        // A second tap while the question is open would leave two screens.
        if (isAsking.current) return event.preventDefault();
        const answer = latest.current();
        if (answer === 'pass' || answer === false) return;

        event.preventDefault();
        if (answer === 'prevent') return;
        isAsking.current = true;
        latestOnAsk.current?.();
        void ask('Are you sure you want to leave this section?', 'You will lose unsaved changes.', [
          { text: 'Cancel', style: 'cancel' },
          { text: 'Yes' },
        ]).then((pressed) => {
          isAsking.current = false;
          if (pressed === 1) navigation.dispatch(action);
        });
      }),
    [navigation, latest, latestOnAsk],
  );

  // A browser can also be pulled down by accident, which loads the app anew: it asks in its own words.
  useEffect(() => {
    if (Platform.OS !== 'web') return;
    function check(event: BeforeUnloadEvent) {
      if (isOpeningApp()) return;
      const answer = latest.current();
      if (answer !== 'pass' && answer !== false) event.preventDefault();
    }
    addEventListener('beforeunload', check);
    return () => removeEventListener('beforeunload', check);
  }, [latest]);
}
