import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { saysYes, type Question } from './saysYes';
import { useAsyncAction } from './useAsyncAction';
import { useWrite, type WriteOptions } from './useWrite';

/** A write that asks first. Until it is through, another press does nothing. */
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
