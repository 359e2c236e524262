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
  /** The write can't be taken back. */
  isFinal?: boolean;
  /** Tells that the engineer said yes. */
  event?: [name: string, properties?: object];
};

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
    const { title, message, no, yes, isFinal, event } =
      typeof question === 'function' ? question(variables) : question;
    const answer = await ask(title, message, [
      { text: no, style: 'cancel' },
      { text: yes, style: isFinal ? 'destructive' : 'default' },
    ]);
    if (answer !== 1) return;
    if (event) trackEvent(...event);
    await write(variables);
  });

  return [start, busy] as const;
}
