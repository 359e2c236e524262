import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { Platform } from 'react-native';
import { useUpdatingRef } from '../react/hooks';
import { saysYes, type Question } from '../writes/saysYes';

/** `prevent` stops the way back without a word: the caller has done something in its place. */
type Behaviour = 'pass' | 'prevent' | 'ask' | boolean;

type Options = {
  /** In other words than usual. */
  question?: Question;
  /** Before the question, whatever the answer will be. */
  onAsk?(): void;
  /** On "Yes". */
  onLeave?(): void;
};

/** Before what was typed is lost. */
export const leavingQuestion: Question = {
  title: 'Are you sure you want to leave this section?',
  message: 'You will lose unsaved changes.',
  no: 'Cancel',
  yes: 'Yes',
};

/** Asks before a back action throws away what was typed. Leaving after a save is never questioned. */
export function useGoBackConfirmation(
  behaviour: () => Behaviour,
  { question = leavingQuestion, onAsk, onLeave }: Options = {},
) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const latest = useUpdatingRef(behaviour);
  const latestOptions = useUpdatingRef({ question, onAsk, onLeave });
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
        const { question, onAsk } = latestOptions.current;
        onAsk?.();
        void saysYes(question).then((isLeaving) => {
          isAsking.current = false;
          if (!isLeaving) return;
          latestOptions.current.onLeave?.();
          // Something may have come over this screen while it asked, or taken its place: that stays.
          const own = { source: key, target: navigation.getState()?.key };
          navigation.dispatch(navigation.isFocused() ? action : { ...action, ...own });
        });
      }),
    [navigation, key, latest, latestOptions],
  );

  // A browser can also be pulled down by accident, which loads the app anew: it asks in its own words.
  useEffect(() => {
    if (Platform.OS !== 'web') return;
    function check(event: BeforeUnloadEvent) {
      const answer = latest.current();
      if (answer !== 'pass' && answer !== false) event.preventDefault();
    }
    addEventListener('beforeunload', check);
    return () => removeEventListener('beforeunload', check);
  }, [latest]);
}
