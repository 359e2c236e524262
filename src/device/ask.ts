import { Alert } from 'react-native';
import { appState } from './appState';

export type Answer = { text: string; style?: 'default' | 'cancel' | 'destructive' };

/** Asks or tells; resolves to the index of the pressed button, -1 when dismissed. */
export async function ask(title: string, message = '', answers: Answer[] = [{ text: 'OK' }]) {
  await whenAppIsInFront();
  return new Promise<number>((resolve) =>
    Alert.alert(
      title,
      message,
      answers.map((answer, index) => ({ ...answer, onPress: () => resolve(index) })),
      { cancelable: true, onDismiss: () => resolve(-1) },
    ),
  );
}

/** Android forgets a question that comes while another app is in front: nobody would ever answer it. */
function whenAppIsInFront() {
  if (appState.current() !== 'background') return undefined;
  return new Promise<void>((resolve) => {
    const stop = appState.onChange((state) => {
      if (state !== 'active') return;
      stop();
      resolve();
    });
  });
}

/** For when nobody can act on the answer any more. A phone's own questions can't be taken back. */
export const closeQuestions = () => {};
