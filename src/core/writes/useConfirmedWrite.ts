import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { ask } from '@/device/ask';
import { trackEvent } from '../services/analytics';
import { useAsyncAction } from './useAsyncAction';
import { useWrite } from './useWrite';

export type Question = {
  title: string;
  message: string;
  no: string;
  yes: string;
  /** What "yes" does can't be taken back. */
  isFinal?: boolean;
  /** Tells that the engineer said yes. */
  event?: [name: string, properties?: object];
};

let lastAnswer: Promise<unknown> = Promise.resolve();

/** What a screen does by itself waits until no question is open over it, and until the answer has had its effect. */
export const whenAnswered = () => lastAnswer;

/** Asks, and resolves to whether the engineer said yes. */
export function saysYes(question: Question) {
  const answer = askFor(question);
  lastAnswer = answer;
  return answer;
}

async function askFor({ title, message, no, yes, isFinal, event }: Question) {
  const answer = await ask(title, message, [
    { text: no, style: 'cancel' },
    { text: yes, style: isFinal ? 'destructive' : 'default' },
  ]);
  if (answer !== 1) return false;
  if (event) trackEvent(...event);
  return true;
}

type WriteOptions<Data, Variables extends OperationVariables> = NonNullable<
  Parameters<typeof useWrite<Data, Variables>>[1]
>;

/** A write that asks first. A second press waits for the answer to the first. */
export function useConfirmedWrite<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  question: Question | ((variables: Variables) => Question),
  options: WriteOptions<Data, Variables>,
) {
  const [write, busy] = useWrite(document, options);

  const [start] = useAsyncAction(async (variables: Variables) => {
    const asked = typeof question === 'function' ? question(variables) : question;
    if (await saysYes(asked)) await write(variables);
  });

  return [start, busy] as const;
}
