import { Alert } from 'react-native';

export type Answer = { text: string; style?: 'default' | 'cancel' | 'destructive' };

/** Asks or tells; resolves to the index of the pressed button, -1 when dismissed. */
export const ask = (title: string, message = '', answers: Answer[] = [{ text: 'OK' }]) =>
  new Promise<number>((resolve) =>
    Alert.alert(
      title,
      message,
      answers.map((answer, index) => ({ ...answer, onPress: () => resolve(index) })),
      { cancelable: true, onDismiss: () => resolve(-1) },
    ),
  );

/** For when nobody can act on the answer any more. A phone's own questions can't be taken back. */
export const closeQuestions = () => {};
